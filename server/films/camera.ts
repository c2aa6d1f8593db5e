import { join } from 'node:path';
import sharp from 'sharp';
import { limitsOf } from '@/helpers/media/filmRules';
import { dimsForResolution } from '@/helpers/story/videoPrices';
import type { Server } from '../kit/area';
import type { Pace } from '../kit/pace';
import { createStudio } from '../kit/thread';
import { sizeOfFile } from '../media/dimensions';
import { hasNote } from '../media/drawnFrom';
import type { Source } from '../media/files';
import { voices } from '../world/voices';
import type { DrawnShot } from './drawn';
import { type Mime, withBlinks } from './mimes';
import type { Plan } from './plan';
import type { Play } from './play';
import { portrayedIn } from './portrayed';
import type { Footage, Shot } from './reel';
import { sceneFor } from './scenes/making';
import type { Task } from './studio';

export interface FilmWish {
  prompt: string;
  /** "16:9" */
  ratio?: string;
  resolution: string;
  seconds: number;
  /** The pictures that it begins and ends with; a loop ends with its first one. */
  firstFrame?: string;
  lastFrame?: string;
  /** Pictures of whoever and whatever is to be seen. */
  references?: string[];
  isLoop?: boolean;
  isCameraFixed?: boolean;
  hasSound?: boolean;
  /** What has to be heard in it. */
  sounds?: string[];
  /** The same words and the same take are the same film, in any resolution. */
  take: string;
}

/** So many seconds a given picture is seen before somebody acts there. */
const LEAD_S = 1.2;

/** Of the pixels across: what is only tried out is filmed roughly. */
const ROUGH = 0.3;

/** Films pictures in threads of its own: no page waits for a film. */
export function createCamera(pace: Pace) {
  const studio = createStudio<Task>(join(__dirname, 'studio.ts'), { threads: 2 });
  return {
    roll({ width, height, ...task }: Task): Promise<Footage> {
      const scale = pace.isFullSpeed() ? ROUGH : 1;
      const [across, down] = [width, height].map(side => Math.round((side * scale) / 2) * 2) as [number, number];
      return studio.ask({ ...task, width: across, height: down });
    },
    close: studio.close,
  };
}

export type Camera = ReturnType<typeof createCamera>;

type Tools = Pick<Server, 'artist' | 'camera' | 'files' | 'reading' | 'speech'>;

/** Makes the film that a description asks for, from the pictures that belong to it. */
export async function shootFilm(tools: Tools, wish: FilmWish) {
  const { camera, files } = tools;
  const { ratio, resolution, seconds, firstFrame, lastFrame, references, take } = wish;
  const size = dimsForResolution(resolution, ratio)!;
  const isDrawn = !firstFrame && !lastFrame && !references?.length;
  const { steps, ...reel } = await (isDrawn ? fromWords(tools, wish) : fromPictures(tools, wish, size));
  const footage = await camera.roll({
    ...size,
    ...reel,
    seconds,
    seed: seedOf(take),
    heard: wish.hasSound
      ? {
          steps: steps.map(({ text }) => text),
          voices: await spoken(tools, steps, seconds),
          given: await givenSounds(tools, wish, steps),
          mostSeconds: limitsOf(null).soundSeconds,
        }
      : undefined,
  });
  const [url, thumbnailUrl, cardUrl] = await Promise.all([
    files.save('films', 'webm', footage.clip),
    files.save('films', 'webp', footage.poster),
    footage.small && files.save('films', 'webm', footage.small),
  ]);
  return {
    url,
    thumbnailUrl,
    ...size,
    ...(cardUrl && wish.isLoop && { isLoop: true, videoCoverUrl: url, videoCoverThumbnailUrl: cardUrl }),
  };
}

/** What is heard in a picture of a film. */
type Step = Pick<DrawnShot, 'text' | 'said'>;
type Pictured = Omit<Task, 'width' | 'height' | 'seconds' | 'seed' | 'heard'> & { steps: readonly Step[] };

async function fromWords({ reading }: Tools, { prompt, seconds, take }: FilmWish): Promise<Pictured> {
  const plan = await reading.ask('films', 'drawnPlan', { prompt, seconds, seed: seedOf(take) });
  return {
    ...plan.look,
    steps: plan.shots,
    isLoop: plan.isLoop,
    // Each take has a camera of its own.
    camera: 'still',
    isShaky: false,
    beginsWhole: false,
    endsOnLast: false,
    shots: plan.shots.map((shot, i) => ({ file: BLANK, take: shot.take, stirs: [], isCut: i > 0 })),
  };
}

async function fromPictures(tools: Tools, wish: FilmWish, size: { width: number; height: number }): Promise<Pictured> {
  const { artist, files, reading } = tools;
  const { prompt, seconds, isCameraFixed, lastFrame, references, take } = wish;
  const plan = await reading.ask('films', 'planFor', {
    prompt,
    seconds,
    isLoop: wish.isLoop,
    isCameraFixed,
    hasFirst: Boolean(wish.firstFrame),
    hasLast: Boolean(lastFrame),
    hasOneReference: references?.length === 1,
  });
  const firstFrame = plan.isOfReference ? references![0] : wish.firstFrame;
  const { isLoop, shots, isChange, moves, isClose, isOnFace } = plan;
  const scripts = plan.mimes?.length
    ? undefined
    : plan.scripts &&
      (await portrayedIn(artist, plan.scripts, { firstFrame, references, isByNewcomers: plan.isByNewcomers }));
  const wanted = { ...size, seed: seedOf(take), camera: moves.camera, isClose, isOnFace };
  const lay: Parameters<typeof sceneFor>[0]['lay'] = (...all) => reading.ask('films', 'layOut', ...all);
  // What was given is seen first, as it is.
  const given = scripts && firstFrame ? [{ file: (await fileIn(files, firstFrame)).file }] : [];
  const lead = given.length ? LEAD_S : undefined;
  const staged = scripts?.map(script =>
    sceneFor({ artist, lay }, script, {
      ...wanted,
      seconds: (seconds - (lead ?? 0)) / scripts.length,
    }),
  );
  const pictures: Still[] = staged
    ? [...given, ...(await Promise.all(staged)).map(scene => ({ file: scene.plate.picture, scene }))]
    : await picturesFor(tools, { ...wish, firstFrame, isLoop }, plan, size);
  const shown = pictures.map((_, i) => shots[Math.min(i, shots.length - 1)]!);
  const { camera: way, isShaky } = moves;
  return {
    steps: shown,
    isLoop,
    endsOnLast: Boolean(lastFrame),
    lead,
    // Whoever goes along with somebody pans by that.
    camera: plan.isGoing && (way === 'left' || way === 'right') ? 'still' : way,
    isShaky,
    title: plan.title,
    isClose,
    beginsWhole: Boolean(firstFrame || lastFrame || isLoop),
    isChange,
    areLampsLit: plan.areLampsLit,
    areLampsOut: plan.areLampsOut && !staged,
    orb: plan.orb,
    shots: pictures.map((shot, i) => ({
      ...shot,
      ...(shot.scene ? moves : shown[i]!.moves),
      ...(isChange ? { light: undefined } : { isCut: shot.scene ? i > 0 : shots[i]?.isCut }),
    })),
  };
}

const seedOf = (take: string) => [...take].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 99_991, 7);

/** Nothing of it is seen. */
const BLANK = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320"/>');

type Still = Pick<Shot, 'file' | 'play' | 'scene' | 'depths' | 'isIndoors' | 'isErupting' | 'faces'>;

async function fileIn(files: Tools['files'], ref: string) {
  const source = await files.sourceOf(ref);
  if (!source) throw new Error('A picture of this film is gone.');
  return source;
}

/** One picture for each step: what is given comes first and last, the others show what is told. */
async function picturesFor(
  { artist, files }: Tools,
  { firstFrame, lastFrame, references = [], take, isLoop, seconds }: FilmWish,
  { shots, most, orb, mimes }: Plan,
  size: { width: number; height: number },
): Promise<Still[]> {
  // The same place in all of them.
  const kin = shots.some(({ isCut }) => isCut) ? shots[0]!.text + take : undefined;
  const fileOf = (ref: string) => fileIn(files, ref);
  const pictures: Still[] = [];
  let before = references;
  if (firstFrame) {
    const { file } = await fileOf(firstFrame);
    const faces = mimes && (await facesIn(artist, firstFrame, withBlinks(mimes, seconds)));
    pictures.push({ file, faces });
    if (lastFrame && !isLoop) return [...pictures, { file: (await fileOf(lastFrame)).file }];
    // What changes there changes in the same picture; a photograph stays as it is, and only moves.
    let picture = firstFrame;
    for (const { seen } of isLoop || mimes?.length ? [] : shots.length > 1 ? shots.slice(1) : shots) {
      const changed = await artist.again({ picture, told: seen });
      if (!changed) break;
      picture = await files.save('drafts', 'webp', changed);
      pictures.push({ file: changed });
    }
    return pictures;
  }
  // Whoever was drawn here can be brought together in one picture; photographs are shown one after the other, whole.
  const sources = await Promise.all(references.map(fileOf));
  if (sources.length && !(await areDrawnHere(sources))) {
    const given = sources.slice(0, most).map(async ({ file }, i) => {
      const prompt = shots[Math.min(i, shots.length - 1)]!.seen;
      const own = (await sizeOfFile(file)) ?? size;
      return { file: await artist.draw({ prompt, take, ...own, references: [references[i]!], isFrame: true }) };
    });
    return Promise.all(given);
  }
  for (const { staging, isCut } of shots) {
    const { wish, play: played, isPlayedAnyway } = staging;
    const { picture, stage, depths } = await artist.still({
      ...wish,
      // Rockets need a dark sky.
      isMoonless: orb !== undefined || shots[0]!.moves.air === 'fireworks',
      take,
      kin,
      ...size,
      references: isCut ? references : before,
    });
    if (depths && isAtRest(played)) {
      const isErupting = played.acts.length > 0;
      pictures.push({ file: picture, depths, isIndoors: stage?.isIndoors, isErupting });
    } else {
      const set = stage ?? (isPlayedAnyway ? { ground: picture, isOpen: true, actors: [] } : undefined);
      pictures.push({ file: picture, play: set && { ...played, ...set } });
    }
    before = [await files.save('drafts', 'webp', picture)];
  }
  if (lastFrame) pictures.push({ file: (await fileOf(lastFrame)).file });
  return pictures;
}

/** The same picture with every face that is made in it, if it can be drawn again. */
async function facesIn(artist: Tools['artist'], picture: string, mimes: readonly Mime[]): Promise<Shot['faces']> {
  const kinds = new Set(mimes.map(({ feel }) => feel));
  const faces = [...kinds].flatMap(feel =>
    [true, false, undefined].map(async she => {
      const spans = mimes.filter(one => one.feel === feel && one.she === she);
      const file = spans.length ? await artist.again({ picture, feel, she }) : null;
      return file ? [{ file, spans }] : [];
    }),
  );
  return (await Promise.all(faces)).flat();
}

/** Nothing happens there: it is a place to look at. */
const isAtRest = ({ acts, going, pane, aerial, isOverhead, isSteaming, built = {} }: Partial<Play>) =>
  acts?.every(({ deed }) => deed === 'erupt') &&
  !going &&
  !pane &&
  !aerial &&
  !isOverhead &&
  !isSteaming &&
  !Object.values(built).some(Boolean);

/** The places and people of the world, and pictures that carry what the artist has drawn them from; covers are prints. */
async function isDrawnHere({ path, file }: Source) {
  if (/^(scenes|faces|figures)\//.test(path)) return true;
  const { exif } = await sharp(file).metadata();
  return hasNote(exif);
}

const areDrawnHere = async (sources: readonly Source[]) => (await Promise.all(sources.map(isDrawnHere))).every(Boolean);

/** The sounds that a film is made with: each begins where it is named, "@Audio2", or as soon as there is silence. */
async function givenSounds({ files }: Tools, { sounds = [], seconds }: FilmWish, shots: readonly Step[]) {
  const sources = await Promise.all(sounds.map(files.sourceOf));
  return sources.flatMap((source, i) => {
    const shot = shots.findIndex(({ text }) => text.toLowerCase().includes(`@audio${i + 1}`));
    return source ? [{ file: source.file, from: (Math.max(0, shot) * seconds) / shots.length }] : [];
  });
}

/** What the description has people say, in the shot in which it stands. */
async function spoken({ speech }: Tools, shots: readonly Step[], seconds: number) {
  const heard: { from: number; sound: Int16Array }[] = [];
  let free = 0.4;
  for (const [i, shot] of shots.entries()) {
    // The same words stand with two pictures where there are more pictures than steps.
    if (shots.findIndex(({ text }) => text === shot.text) !== i) continue;
    for (const { words, isMan } of shot.said) {
      const voice = voices.find(({ gender }) => gender === (isMan ? 'male' : 'female')) ?? voices[0]!;
      const from = Math.max(free, (i * seconds) / shots.length + 0.4);
      if (from >= seconds - 0.5) break;
      const sound = await speech.speak(words, voice.speaker);
      heard.push({ from, sound });
      free = from + sound.length / 16_000 + 0.3;
    }
  }
  return heard;
}
