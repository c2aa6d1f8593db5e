import sharp from 'sharp';
import { FRAMES_A_SECOND, filmOf } from '../comics/webm';
import type { Depths } from '../drawing/relief';
import { rehearsed } from './acting';
import { gradedAs } from './grade';
import { lampsIn } from './lamps';
import { type Layer, layInto, lit } from './lens';
import type { Medium } from './medium';
import type { Mood } from './mood';
import type { Air, Camera, Moves, Stir } from './moves';
import { deepened, passing } from './parallax';
import { groundSeen } from './passing';
import type { Play } from './play';
import { filmed, type SceneReel } from './scenes/filming';
import { type Spot, spotIn } from './spot';
import type { Orb } from './sun';
import { type Filmed, takeFilmed } from './takes/filming';
import { heldFor, texturedAs } from './texture';
import { titled } from './titles';
import { BEYOND, nearTo, smooth, type View, viewAt } from './views';
import { inTheAir } from './weather';

/** A picture and what moves in it. */
export interface Shot extends Omit<Moves, 'camera' | 'isShaky'> {
  file: string | Uint8Array;
  /** The same taken apart, where somebody moves in it. */
  play?: Play;
  /** Of a place in which nobody moves. */
  depths?: Depths;
  isIndoors?: boolean;
  /** A volcano is the middle of it. */
  isErupting?: boolean;
  /** All of it is played on a stage; the file shows only the place. */
  scene?: SceneReel;
  /** Somebody does one thing in it, and it has a place and a camera of its own; the file shows nothing. */
  take?: Filmed;
  /** It comes at once, and not out of the one before. */
  isCut?: boolean;
  /** The same picture with other faces, and when these are made, by parts of its time. */
  faces?: readonly { file: Uint8Array; spans: readonly { from: number; till: number }[] }[];
}

export interface Reel {
  width: number;
  height: number;
  seconds: number;
  shots: Shot[];
  /** One way for the whole film: where pictures change into each other, nothing jumps. */
  camera: Camera;
  isShaky: boolean;
  mood?: Mood;
  medium?: Medium;
  /** Words to be read in the end. */
  title?: string;
  /** It is right before a face or a thing: at the beginning, at the end, or all the time. */
  isClose?: boolean;
  /** It has to begin with the whole of its first picture, which somebody has given. */
  beginsWhole: boolean;
  /** Goes round: the end meets the beginning. */
  isLoop: boolean;
  /** The pictures show the same before and after: one slowly becomes the other. */
  isChange?: boolean;
  /** Its lights go on one by one. */
  areLampsLit?: boolean;
  /** They go out. */
  areLampsOut?: boolean;
  /** It rises there, or sets. */
  orb?: Orb;
  /** So many seconds the first picture is seen; the others share the rest. */
  lead?: number;
  /** The last picture is what the film has to end with. */
  endsOnLast: boolean;
  seed: number;
  sound?: Int16Array;
}

export interface Footage {
  clip: Uint8Array;
  poster: Uint8Array;
  /** The same in the size of a card, of a loop only. */
  small?: Uint8Array;
}

const MIDDLE: Spot = { x: 0.5, y: 0.5 };
const OUTSIDE = new Set<Air>(['rain', 'snow', 'leaves', 'clouds', 'stars', 'gust']);
const DISSOLVE_S = 0.7;
/** So long before its end a loop becomes its beginning. */
const LOOP_S = 0.6;
const CARD_WIDTH = 270;

/** A picture in which water and leaves are somewhere else by now. */
function stirred(layer: Layer, stirs: readonly Stir[], timing: { time: number; total: number }, seen: View): Layer {
  const { width, height } = layer;
  const data = Buffer.alloc(width * height * 3);
  const whole = { ...layer, left: 0, top: 0 };
  layInto(data, width, height, whole, {
    ...seen,
    stirs: stirs.filter(one => one === 'water' || one === 'wind'),
    ...timing,
  });
  return { ...layer, data };
}

/** What each frame of a film shows, in three bytes a pixel: the first is the first picture itself, and a loop ends where it has begun. */
export async function projected(reel: Reel) {
  const { width, height, seconds, shots, isLoop, endsOnLast, seed } = reel;
  const count = Math.max(2, Math.round(seconds * FRAMES_A_SECOND));
  const { layers, faces } = await layersOf(reel);
  /** The whole picture of the frame that is asked for next. */
  let composed: Buffer | undefined;
  const withLight = reel.areLampsLit || reel.areLampsOut ? lampsIn(layers.at(-1)!) : undefined;
  const plays = await Promise.all(shots.map(({ play }) => play && rehearsed(play, width, height)));
  const startOf = startsOf(reel, count);
  const lengthOf = (i: number) => startOf(i + 1) - startOf(i);
  const scenes = await Promise.all(
    shots.map(({ scene }, i) => scene && filmed(scene, width, height, lengthOf(i) / FRAMES_A_SECOND)),
  );
  const isFree = (isLoop ? reel.camera !== 'out' : !reel.beginsWhole) && !endsOnLast;
  const reliefs = shots.map(({ depths, air, isErupting }, i) =>
    depths && isFree ? deepened(layers[i]!, depths, { isMisty: air === 'mist', orb: reel.orb, isErupting }) : undefined,
  );
  const spot = shots[0]!.play ? undefined : spotIn(layers[0]!);
  const shortest = Math.min(...shots.map((_, i) => lengthOf(i)));
  const dissolve = reel.isChange
    ? Math.floor(shortest * 0.8)
    : Math.min(Math.round(DISSOLVE_S * FRAMES_A_SECOND), Math.floor(shortest / 2));
  // Behind a window nothing falls on this side of it.
  const air = shots.map(shot =>
    inTheAir(
      // These fall from a flower.
      shot.scene?.script.beats.some(({ pose }) => pose === 'petals') ||
        shot.play?.pane ||
        ((shot.isIndoors || shot.play?.isIndoors || shot.scene?.plate.isIndoors) && OUTSIDE.has(shot.air!))
        ? undefined
        : shot.air,
      seed,
    ),
  );
  // The frame that would be the first one again is left out of a loop.
  const whole = isLoop ? count : count - 1;
  const time = (frame: number) => frame / FRAMES_A_SECOND;
  const total = whole / FRAMES_A_SECOND;

  function draw(i: number, frame: number) {
    const { stirs, light } = shots[i]!;
    if (composed) return composed;
    const part = Math.min(1, frame / whole);
    // The camera comes back where the end is given: to the picture as it is.
    const comesBack = isLoop || endsOnLast;
    const way = comesBack ? (1 - Math.cos(part * 2 * Math.PI)) / 2 : part;
    const picture = Buffer.alloc(width * height * 3);
    const own = Math.min(1, Math.max(0, (frame - startOf(i)) / lengthOf(i)));
    const moment = {
      time: Math.max(0, time(frame - startOf(i))),
      part: own,
      total: (total * lengthOf(i)) / count,
      isLoop,
    };
    const timing = { time: time(frame), total };
    const stage = scenes[i];
    if (stage) {
      const shown = stage(moment.time);
      const late = isLoop ? (time(frame) - total + LOOP_S) / LOOP_S : 0;
      // It goes on as it began.
      if (late > 0) mix(shown, stage(time(frame) - total), smooth(late));
      if (light !== 'lightning') lit(shown, light && { name: light, part: way });
      const from = isLoop ? undefined : shots[i]!.scene!.script.pours;
      air[i]?.(shown, width, height, part, total, from === undefined ? 1 : smooth((own - from) * 5));
      return shown;
    }
    // The sea moves, and not the legs of whoever stands before it.
    const { play } = shots[i]!;
    const shown = withLight?.(layers[i]!, reel.areLampsOut ? 1 - part : part) ?? facing(layers[i]!, faces[i]!, own);
    const ground = play && groundSeen(play, own);
    const scene = (ground && plays[i]?.(moment, stirred(shown, play.pane ? [] : stirs, timing, ground))) ?? {
      layer: shown,
      spot: spot ?? MIDDLE,
    };
    const isNear = reel.isClose && !reel.beginsWhole && !play?.isNear && scene.face;
    const deep = reliefs[i];
    const view =
      deep && reel.camera === 'drift'
        ? passing(way, seed % 2 === 0)
        : viewAt(reel, way, time(frame), scene.spot, scene.work);
    const place = deep?.(view, { part, time: time(frame) });
    const late = place && isLoop ? (time(frame) - total + LOOP_S) / LOOP_S : 0;
    // Mist and water go on as they began.
    if (late > 0) mix(place!.data, deep!(view, { part: part - 1, time: time(frame) - total }).data, smooth(late));
    layInto(picture, width, height, place ?? scene.layer, {
      // Where several act, nobody is left out of the picture.
      ...(isNear
        ? nearTo(isNear, reel.camera, way)
        : play?.isRising
          ? viewAt({ ...reel, camera: 'still' }, way, time(frame), MIDDLE)
          : play?.isBehind && !play.isGoing && reel.camera === 'drift'
            ? viewAt({ ...reel, camera: 'in' }, way * 0.6, time(frame), MIDDLE)
            : plays[i] && reel.camera === 'drift'
              ? viewAt(reel, way * 0.6, time(frame), MIDDLE)
              : view),
      stirs: plays[i] || deep ? stirs.filter(one => one === 'fire') : stirs,
      light: light && { name: light, part: way },
      ...timing,
    });
    // What falls begins to fall: the first frame is the picture as it is.
    const seen = isLoop ? 1 : Math.min(smooth(part * 6), endsOnLast ? smooth((1 - part) * 6) : 1);
    air[i]?.(picture, width, height, part, total, seen);
    return picture;
  }

  const graded = reel.mood && gradedAs(reel.mood, width, height);
  const written = reel.title ? await titled(reel.title, width, height) : undefined;
  const textured = texturedAs(reel.medium, width, height);
  const shotAt = (frame: number) => shots.findLastIndex((_, shot) => startOf(shot) <= frame);
  const frameAt = (frame: number) => {
    const i = shotAt(frame);
    const picture = draw(i, frame);
    const left = Math.ceil(startOf(i + 1)) - frame;
    if (i < shots.length - 1 && !shots[i + 1]!.isCut && left <= dissolve)
      mix(picture, draw(i + 1, frame), smooth(1 - left / (dissolve + 1)));
    const shown = graded?.(picture) ?? picture;
    textured?.(shown, time(frame));
    written?.(shown, Math.min(1, frame / whole));
    return shown;
  };
  const takes = shots.map(({ take }) => take && takeFilmed(take, width, height));
  /** Before its frame is asked for. */
  async function compose(frame: number) {
    const i = shotAt(frame);
    const filmed = takes[i];
    if (!filmed) return;
    const taken = lengthOf(i) / FRAMES_A_SECOND;
    composed = await filmed((frame - startOf(i)) / lengthOf(i), taken);
    // A loop ends as it begins.
    const late = isLoop ? (time(frame) - total + LOOP_S) / LOOP_S : 0;
    if (late > 0) mix(composed, await takes[0]!(0, taken), smooth(late));
  }
  return { count, frameAt, compose };
}

/** The frame with which each shot begins, and the one after the last. */
function startsOf({ shots, lead }: Reel, count: number) {
  if (shots.some(({ take }) => take?.share)) {
    const shares = shots.map(({ take }) => take?.share ?? 1);
    const sumTo = (i: number) => shares.slice(0, i).reduce((sum, share) => sum + share, 0);
    const whole = sumTo(shots.length);
    return (i: number) => Math.round((count * sumTo(i)) / whole);
  }
  const first = lead === undefined ? count / shots.length : lead * FRAMES_A_SECOND;
  const others = (count - first) / Math.max(1, shots.length - 1);
  return (i: number) => (i === shots.length ? count : i && first + (i - 1) * others);
}

export async function drawReel(reel: Reel): Promise<Footage> {
  const { width, height, isLoop, sound } = reel;
  const { count, frameAt, compose } = await projected(reel);
  const size = { width, height, channels: 3 as const };
  let poster: Buffer | undefined;
  const cards: Buffer[] = [];
  const cardSize = { width: CARD_WIDTH, height: Math.round((CARD_WIDTH * height) / width / 2) * 2 };
  const held = heldFor(reel.medium);
  async function* frames() {
    let shown: Buffer | undefined;
    for (let frame = 0; frame < count; frame++) {
      if (shown && frame % held) {
        if (isLoop) cards.push(cards.at(-1)!);
        yield shown;
        continue;
      }
      await compose(frame);
      const picture = frameAt(frame);
      const drawn = () => sharp(picture, { raw: size });
      poster ??= await drawn().webp({ quality: 82 }).toBuffer();
      if (isLoop) cards.push(await drawn().resize(cardSize).webp({ quality: 60, effort: 1 }).toBuffer());
      shown = await drawn().webp({ quality: 72, effort: 1 }).toBuffer();
      yield shown;
    }
  }
  const clip = await filmOf({ width, height }, frames(), sound);
  const small = isLoop ? await filmOf(cardSize, eachOf(cards)) : undefined;
  return { clip, poster: poster!, small };
}

async function* eachOf(frames: readonly Buffer[]) {
  yield* frames;
}

/** So long a face takes to change, by parts of its picture's time. */
const CHANGING = 0.03;

/** A picture with the face that is made in it at that part of its time. */
function facing(
  layer: Layer,
  faces: readonly { layer: Layer; spans: readonly { from: number; till: number }[] }[],
  part: number,
) {
  for (const { layer: other, spans } of faces)
    for (const { from, till } of spans) {
      if (part < from || part > till) continue;
      // Nobody blinks slowly.
      const edge = Math.min(CHANGING, (till - from) / 8);
      const share = smooth(Math.min((part - from) / edge, till < 1 ? (till - part) / edge : 1));
      if (share === 1) return other;
      const data = Buffer.from(layer.data);
      mix(data, other.data, share);
      return { ...layer, data };
    }
  return layer;
}

function mix(picture: Buffer, next: Buffer, share: number) {
  for (let i = 0; i < picture.length; i++) picture[i] = picture[i]! + (next[i]! - picture[i]!) * share;
}

/** More than this is not cut off. */
const MOST_CUT = 0.28;

/** A picture that would lose its heads or its feet stands whole before itself, large and out of focus. */
async function wholeIn(file: string | Uint8Array, width: number, height: number) {
  const picture = await sharp(file)
    .rotate()
    .flatten({ background: '#0A0613' })
    .png()
    .toBuffer({ resolveWithObject: true });
  const ratio = picture.info.width / picture.info.height / (width / height);
  if (Math.min(ratio, 1 / ratio) >= 1 - MOST_CUT) return picture.data;
  const input = await sharp(picture.data).resize(width, height, { fit: 'inside' }).toBuffer();
  return sharp(picture.data)
    .resize(width, height, { fit: 'cover' })
    .blur(Math.max(4, width / 36))
    .modulate({ brightness: 0.6 })
    .composite([{ input }])
    .png()
    .toBuffer();
}

/** The pictures in the shape of the film, all cut alike, with what is needed of them beyond the edges. */
async function layersOf({ shots, camera, beginsWhole, width, height }: Reel) {
  const beyond = camera === 'out' && beginsWhole ? BEYOND : 0;
  const [across, down] = [Math.round(width * beyond), Math.round(height * beyond)];
  let cut: { whole: string; left: number; top: number } | undefined;
  async function layerOf(file: string | Uint8Array): Promise<Layer> {
    const covering = await sharp(await wholeIn(file, width, height))
      .resize(width, height, { fit: 'outside' })
      .toColourspace('srgb')
      .png({ compressionLevel: 1 })
      .toBuffer({ resolveWithObject: true });
    const whole = `${covering.info.width}×${covering.info.height}`;
    if (cut?.whole !== whole) {
      const { info } = await sharp(covering.data)
        .resize(width, height, { fit: 'cover', position: 'attention' })
        .toBuffer({ resolveWithObject: true });
      cut = { whole, left: Math.abs(info.cropOffsetLeft ?? 0), top: Math.abs(info.cropOffsetTop ?? 0) };
    }
    const { left, top } = cut;
    const fitted = await sharp(covering.data).extract({ left, top, width, height }).removeAlpha().png().toBuffer();
    const { data, info } = await sharp(fitted)
      .extend({ left: across, right: across, top: down, bottom: down, extendWith: 'mirror' })
      .raw()
      .toBuffer({ resolveWithObject: true });
    return { data, width: info.width, height: info.height, left: across, top: down };
  }
  const layers: Layer[] = [];
  const faces: { layer: Layer; spans: readonly { from: number; till: number }[] }[][] = [];
  for (const { file, play, faces: made = [] } of shots) {
    layers.push(await layerOf(play?.ground ?? file));
    const own: (typeof faces)[0] = [];
    for (const { file: face, spans } of made) own.push({ layer: await layerOf(face), spans });
    faces.push(own);
  }
  return { layers, faces };
}
