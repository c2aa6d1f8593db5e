import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { limitsOf } from '@/helpers/media/filmRules';
import { dimsForResolution } from '@/helpers/story/videoPrices';
import type { Server, SignedIn } from '../../kit/area';
import type { Pace } from '../../kit/pace';
import { createStudio } from '../../kit/thread';
import { voices } from '../../world/voices';
import { sizeOfFile } from '../media/dimensions';
import type { DrawnPlan, DrawnShot } from './drawn';
import { effortOf } from './effort';
import { befriended } from './folk';
import { homeFor, openAt } from './homes';
import { introduced } from './introducing';
import { type Mime, withBlinks } from './mimes';
import { movesIn } from './moves';
import type { PlannedShot } from './plan';
import { hasOwnAir } from './portraits/airs';
import type { Portrayed } from './portrayed';
import type { Footage, Shot } from './reel';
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
  // Two film whatever there is, and one what is short.
  const studio = createStudio<Task>(join(__dirname, 'studio.ts'), { threads: 3, workOf: effortOf });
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

type Tools = Pick<Server, 'artist' | 'camera' | 'files' | 'reading' | 'speech' | 'store'> & Pick<SignedIn, 'user'>;

/** Makes the film that a description asks for, from the pictures that belong to it. */
export async function shootFilm(tools: Tools, wish: FilmWish) {
  const { camera, files } = tools;
  const { ratio, resolution, seconds, firstFrame, lastFrame, references, take } = wish;
  const size = dimsForResolution(resolution, ratio)!;
  const isDrawn = !firstFrame && !lastFrame && !references?.length;
  const known = isDrawn ? await knownFor(tools, wish) : undefined;
  const { steps, ...reel } = await (isDrawn && !known
    ? fromWords(tools, wish, size)
    : fromPictures(tools, known ? { ...wish, firstFrame: known } : wish, size));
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

/** The cover or place of a story in which all of it is to be seen already; a wide film would show a strip of that. */
export async function knownFor(
  { reading }: Pick<Tools, 'reading'>,
  { prompt, ratio = '' }: Pick<FilmWish, 'prompt' | 'ratio'>,
) {
  const [across = 1, down = 0] = ratio.split(':').map(Number);
  const path = across > down ? undefined : await reading.ask('films', 'shelved', prompt);
  return path && `media://${path}`;
}

/** What is heard in a picture of a film. */
type Step = Pick<DrawnShot, 'text' | 'said'>;
type Pictured = Omit<Task, 'width' | 'height' | 'seconds' | 'seed' | 'heard'> & { steps: readonly Step[] };

async function fromWords(
  tools: Tools,
  { prompt, seconds, take }: FilmWish,
  size: { width: number; height: number },
): Promise<Pictured> {
  const known = await befriended(tools, prompt);
  const plan = await tools.reading.ask('films', 'wordsPlan', { ...known, seconds, seed: seedOf(take) });
  const home = homeFor(known.sitters, plan);
  const source = home && (await tools.files.sourceOf(home.picture));
  return {
    ground: source ? await openAt(source.file, size) : undefined,
    ...plan.look,
    steps: plan.shots,
    isLoop: plan.isLoop,
    // Each take has a camera of its own.
    camera: 'still',
    isShaky: false,
    beginsWhole: false,
    endsOnLast: false,
    shots: plan.portrayed
      ? [seatedIn(plan, prompt, plan.portrayed, Boolean(source))]
      : takenFrom(plan).map(shot => ({
          ...shot,
          take: source && shot.take && home.fits(shot.take.where) ? { ...shot.take, isGiven: true } : shot.take,
        })),
  };
}

/** Somebody as in their portrait, where the film is. */
function seatedIn({ shots: [first] }: DrawnPlan, told: string, { who, moments }: Portrayed, isGiven: boolean): Shot {
  const { setting, place, ground, isIndoors, isNight, where } = first!.take;
  const empty = { setting, place, ground, isIndoors, isNight, where, isGiven, cast: [], before: [], after: [] };
  // Rain and snow fall in the place itself.
  const { air } = movesIn(told);
  const isOwn = air !== undefined && !/^(?:snow|rain|mist|gust|clouds|surf)$/.test(air) && !hasOwnAir(moments, air);
  return { file: BLANK, stirs: [], ...(isOwn && { air }), seated: { who, moments, where: empty } };
}

/** The takes of a film, each with a camera of its own. */
const takenFrom = ({ shots }: DrawnPlan): Shot[] =>
  shots.map(({ take }, i) => ({ file: BLANK, take, stirs: [], isCut: i > 0 }));

async function fromPictures(
  { artist, files, reading }: Tools,
  { lastFrame, references = [], ...wish }: FilmWish,
  size: { width: number; height: number },
): Promise<Pictured> {
  const { prompt, seconds, isCameraFixed, take } = wish;
  const pictures = wish.firstFrame ? [wish.firstFrame] : references;
  const shown = lastFrame ? [] : await Promise.all(pictures.map(artist.who));
  const plan = await reading.ask('films', 'planFor', {
    prompt,
    seconds,
    seed: seedOf(take),
    isLoop: wish.isLoop,
    isCameraFixed,
    hasFirst: Boolean(wish.firstFrame),
    hasLast: Boolean(lastFrame),
    hasOneReference: references.length === 1,
    before: introduced(shown),
    sitters: shown.flatMap(one => one?.people ?? []),
    had: shown.length === 1 ? shown[0]?.had : undefined,
    parts: shown.length === 1 ? shown[0]?.parts : undefined,
  });
  const { isLoop, isOfReference, shots, acted, mimes, played, doers, moments: parts, moves, ...look } = plan;
  const firstFrame = isOfReference ? references[0] : wish.firstFrame;
  const fileOf = async (ref: string) => (await fileIn(files, ref)).file;
  const plain = { ...moves, isCut: false };
  const reel = { ...look, ...moves, isLoop, endsOnLast: Boolean(lastFrame), beginsWhole: true };
  if (!firstFrame && !lastFrame) {
    // Whoever was drawn here acts; photographs are shown one after the other, whole.
    if (acted && shown.every(Boolean))
      return { ...reel, steps: acted.shots, beginsWhole: false, shots: takenFrom(acted) };
    const given = references.slice(0, shots.length).map(async (ref, i) => {
      const { seen: prompt, moves } = shots[i]!;
      const own = (await sizeOfFile(await fileOf(ref))) ?? size;
      const file = await artist.draw({ prompt, take, ...own, references: [ref], isFrame: true });
      return { ...moves, file };
    });
    return { ...reel, steps: shots, beginsWhole: false, shots: await Promise.all(given) };
  }
  const first = firstFrame ? [{ ...plain, file: await fileOf(firstFrame) }] : [];
  const isPortrait = shown.some(one => one?.had && !one.had.isFar);
  if (acted)
    return {
      ...reel,
      ground:
        firstFrame && acted.shots.some(({ take }) => take.isGiven)
          ? isPortrait
            ? await artist.left(firstFrame)
            : await readFile(await fileOf(firstFrame))
          : undefined,
      // What was given is seen first, as it is.
      lead: LEAD_S,
      steps: [{ text: '', said: [] }, ...acted.shots],
      shots: [...first, ...takenFrom(acted).map((shot, i) => ({ ...shot, isCut: i > 0 || !shot.take?.isGiven }))],
    };
  if (lastFrame && !isLoop) {
    const last = { ...plain, file: await fileOf(lastFrame) };
    return { ...reel, steps: shots, shots: [...first, last] };
  }
  const picture = firstFrame!;
  const moments = played
    ? await momentsIn(played, (moved, isUsual) =>
        isUsual ? fileOf(picture) : artist.moved({ picture, moved, doers, width: size.width }),
      )
    : parts && (await momentsIn(parts, moment => artist.parts({ picture, moment, width: size.width })));
  if (moments) return { ...reel, isCutToMoves: Boolean(parts), steps: shots, shots: [{ ...first[0]!, moments }] };
  const faces = mimes && (await facesIn(artist, firstFrame!, withBlinks(mimes, seconds)));
  const changed = isLoop || mimes?.length ? [] : await changedIn(artist, files, firstFrame!, shots);
  return { ...reel, steps: shots, shots: [{ ...first[0]!, faces }, ...changed.map(file => ({ ...plain, file }))] };
}

/** A picture as it is in each frame; whatever is the same is drawn once. */
async function momentsIn<T>(
  all: readonly T[],
  draw: (moment: T, isUsual: boolean) => Promise<string | Uint8Array | null>,
): Promise<Shot['moments']> {
  const keys = all.map(one => JSON.stringify(one));
  const own = [...new Set(keys)];
  const drawn = await Promise.all(own.map(key => draw(all[keys.indexOf(key)]!, key === '{}')));
  const files = drawn.flatMap(one => one ?? []);
  return files.length === own.length ? { files, at: keys.map(key => own.indexOf(key)) } : undefined;
}

/** What changes in a picture changes there; a photograph stays as it is, and only moves. */
async function changedIn(artist: Tools['artist'], files: Tools['files'], first: string, shots: readonly PlannedShot[]) {
  const changed: Uint8Array[] = [];
  let picture = first;
  for (const { seen } of shots.length > 1 ? shots.slice(1) : shots) {
    const next = await artist.again({ picture, told: seen });
    if (!next) break;
    picture = await files.save('drafts', 'webp', next);
    changed.push(next);
  }
  return changed;
}

const seedOf = (take: string) => [...take].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 99_991, 7);

/** Nothing of it is seen. */
const BLANK = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320"/>');

async function fileIn(files: Tools['files'], ref: string) {
  const source = await files.sourceOf(ref);
  if (!source) throw new Error('A picture of this film is gone.');
  return source;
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

/** The sounds that a film is made with: each begins where it is named, "@Audio2", or as soon as there is silence. */
async function givenSounds({ files }: Tools, { sounds = [], seconds }: FilmWish, shots: readonly Step[]) {
  const sources = await Promise.all(sounds.map(files.sourceOf));
  return sources.flatMap((source, i) => {
    const shot = shots.findIndex(({ text }) => text.toLowerCase().includes(`@audio${i + 1}`));
    return source ? [{ file: source.file, from: (Math.max(0, shot) * seconds) / shots.length }] : [];
  });
}

/** Faster than anybody here speaks. */
const LETTERS_A_SECOND = 30;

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
      // Nobody hears what the film is too short for.
      const sound = await speech.speak(words.slice(0, (seconds - from) * LETTERS_A_SECOND), voice.speaker);
      heard.push({ from, sound });
      free = from + sound.length / 16_000 + 0.3;
    }
  }
  return heard;
}
