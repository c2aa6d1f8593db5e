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
import type { Plan, PlannedShot } from './plan';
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
  const { artist, camera, files, reading } = tools;
  const { prompt, ratio, resolution, seconds, firstFrame, isCameraFixed, hasSound, lastFrame, references, take } = wish;
  const size = dimsForResolution(resolution, ratio)!;
  const plan = await reading.ask('films', 'planFor', {
    prompt,
    seconds,
    isLoop: wish.isLoop,
    isCameraFixed,
    hasFirst: Boolean(firstFrame),
    hasLast: Boolean(lastFrame),
    hasReferences: Boolean(references?.length),
  });
  const { isLoop, shots, isChange, moves, isClose, isOnFace } = plan;
  const scripts =
    plan.scripts && plan.isGiven
      ? await portrayedIn(artist, plan.scripts, { firstFrame, references, isByNewcomers: plan.isByNewcomers })
      : plan.scripts;
  const wanted = { ...size, seed: seedOf(take), camera: moves.camera, isClose, isOnFace };
  const lay: Parameters<typeof sceneFor>[0]['lay'] = (...all) => reading.ask('films', 'layOut', ...all);
  // What was given is seen first, as it is.
  const given = scripts && firstFrame ? [{ file: (await fileIn(files, firstFrame)).file }] : [];
  const staged = scripts?.map(script =>
    sceneFor({ artist, lay }, script, {
      ...wanted,
      seconds: seconds / (given.length + scripts.length),
    }),
  );
  const pictures: Still[] = staged
    ? [...given, ...(await Promise.all(staged)).map(scene => ({ file: scene.plate.picture, scene }))]
    : await picturesFor(tools, { ...wish, isLoop }, plan, size);
  const shown = pictures.map((_, i) => shots[Math.min(i, shots.length - 1)]!);
  const { camera: way, isShaky } = moves;
  const footage = await camera.roll({
    ...size,
    seconds,
    isLoop,
    endsOnLast: Boolean(lastFrame),
    seed: seedOf(take),
    // Whoever goes along with somebody pans by that.
    camera: plan.isGoing && (way === 'left' || way === 'right') ? 'still' : way,
    isShaky,
    mood: plan.mood,
    isClose,
    beginsWhole: Boolean(firstFrame || lastFrame || isLoop),
    isChange,
    areLampsLit: plan.areLampsLit,
    orb: plan.orb,
    shots: pictures.map((shot, i) => ({
      ...shot,
      ...(shot.scene ? moves : shown[i]!.moves),
      ...(isChange ? { light: undefined } : { isCut: shot.scene ? i > 0 : shots[i]?.isCut }),
    })),
    heard: hasSound
      ? {
          steps: shown.map(({ text }) => text),
          voices: await spoken(tools, shown, seconds),
          given: await givenSounds(tools, wish, shown),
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

const seedOf = (take: string) => [...take].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 99_991, 7);

type Still = Pick<Shot, 'file' | 'play' | 'scene' | 'depths' | 'isIndoors' | 'isErupting'>;

async function fileIn(files: Tools['files'], ref: string) {
  const source = await files.sourceOf(ref);
  if (!source) throw new Error('A picture of this film is gone.');
  return source;
}

/** One picture for each step: what is given comes first and last, the others show what is told. */
async function picturesFor(
  { artist, files }: Tools,
  { firstFrame, lastFrame, references = [], take, isLoop }: FilmWish,
  { shots, most, orb }: Plan,
  size: { width: number; height: number },
): Promise<Still[]> {
  // The same place in all of them.
  const kin = shots.some(({ isCut }) => isCut) ? shots[0]!.text + take : undefined;
  const fileOf = (ref: string) => fileIn(files, ref);
  const pictures: Still[] = [];
  let before = references;
  let drawn = size;
  if (firstFrame) {
    const source = await fileOf(firstFrame);
    pictures.push({ file: source.file });
    // In the same shape, so that everything stands where it was.
    drawn = (await sizeOfFile(source.file)) ?? size;
    // What was drawn here can be drawn on; a photograph stays as it is, and only moves.
    if (!isLoop && (await isDrawnHere(source))) before = [firstFrame];
    else if (!lastFrame || isLoop) return pictures;
    else before = [];
  }
  // Whoever was drawn here can be brought together in one picture; photographs are shown one after the other, whole.
  const sources = firstFrame ? [] : await Promise.all(references.map(fileOf));
  if (sources.length && !(await areDrawnHere(sources))) {
    const given = sources.slice(0, most).map(async ({ file }, i) => {
      const prompt = shots[Math.min(i, shots.length - 1)]!.seen;
      const own = (await sizeOfFile(file)) ?? size;
      return { file: await artist.draw({ prompt, take, ...own, references: [references[i]!], isFrame: true }) };
    });
    return Promise.all(given);
  }
  const rest = firstFrame ? (lastFrame ? [] : shots.length > 1 ? shots.slice(1) : shots) : shots;
  for (const { staging, isCut } of rest) {
    const { wish, play: played, isPlayedAnyway } = staging!;
    const { picture, stage, depths } = await artist.still({
      ...wish,
      // Rockets need a dark sky.
      isMoonless: orb !== undefined || shots[0]!.moves.air === 'fireworks',
      take,
      kin,
      ...drawn,
      references: isCut ? references : before,
    });
    if (depths && drawn === size && isAtRest(played)) {
      const isErupting = played.acts.length > 0;
      pictures.push({ file: picture, depths, isIndoors: stage?.isIndoors, isErupting });
    } else {
      const set = stage ?? (isPlayedAnyway ? { ground: picture, isOpen: true, actors: [] } : undefined);
      pictures.push({ file: picture, play: set && drawn === size ? { ...played, ...set } : undefined });
    }
    before = [await files.save('drafts', 'webp', picture)];
  }
  if (lastFrame) pictures.push({ file: (await fileOf(lastFrame)).file });
  return pictures;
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
async function givenSounds({ files }: Tools, { sounds = [], seconds }: FilmWish, shots: readonly PlannedShot[]) {
  const sources = await Promise.all(sounds.map(files.sourceOf));
  return sources.flatMap((source, i) => {
    const shot = shots.findIndex(({ text }) => text.toLowerCase().includes(`@audio${i + 1}`));
    return source ? [{ file: source.file, from: (Math.max(0, shot) * seconds) / shots.length }] : [];
  });
}

/** What the description has people say, in the shot in which it stands. */
async function spoken({ speech }: Tools, shots: readonly PlannedShot[], seconds: number) {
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
