import sharp from 'sharp';
import { FRAMES_A_SECOND, filmOf } from '../comics/webm';
import type { Depths } from '../drawing/relief';
import { rehearsed } from './acting';
import { gradedAs } from './grade';
import { lampsIn } from './lamps';
import { type Layer, layInto, lit } from './lens';
import type { Mood } from './mood';
import type { Air, Camera, Moves, Stir } from './moves';
import { deepened, passing } from './parallax';
import { groundSeen } from './passing';
import type { Play } from './play';
import { filmed, type SceneReel } from './scenes/filming';
import { type Spot, spotIn } from './spot';
import type { Orb } from './sun';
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
  /** It comes at once, and not out of the one before. */
  isCut?: boolean;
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
  /** It rises there, or sets. */
  orb?: Orb;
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
const OUTSIDE = new Set<Air>(['rain', 'snow', 'leaves', 'clouds', 'stars']);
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
  const layers = await layersOf(reel);
  const withLight = reel.areLampsLit ? lampsIn(layers.at(-1)!) : undefined;
  const plays = await Promise.all(shots.map(({ play }) => play && rehearsed(play, width, height)));
  const scenes = await Promise.all(
    shots.map(({ scene }) => scene && filmed(scene, width, height, seconds / shots.length)),
  );
  const isFree = (isLoop ? reel.camera !== 'out' : !reel.beginsWhole) && !endsOnLast;
  const reliefs = shots.map(({ depths, air, isErupting }, i) =>
    depths && isFree ? deepened(layers[i]!, depths, { isMisty: air === 'mist', orb: reel.orb, isErupting }) : undefined,
  );
  const spot = shots[0]!.play ? undefined : spotIn(layers[0]!);
  const length = count / shots.length;
  const dissolve = reel.isChange
    ? Math.floor(length * 0.8)
    : Math.min(Math.round(DISSOLVE_S * FRAMES_A_SECOND), Math.floor(length / 2));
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
    const part = Math.min(1, frame / whole);
    // The camera comes back where the end is given: to the picture as it is.
    const comesBack = isLoop || endsOnLast;
    const way = comesBack ? (1 - Math.cos(part * 2 * Math.PI)) / 2 : part;
    const picture = Buffer.alloc(width * height * 3);
    const own = Math.min(1, Math.max(0, (frame - i * length) / length));
    const moment = { time: Math.max(0, time(frame - i * length)), part: own, total: total / shots.length, isLoop };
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
    const shown = withLight?.(layers[i]!, part) ?? layers[i]!;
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
  const frameAt = (frame: number) => {
    const i = Math.min(shots.length - 1, Math.floor(frame / length));
    const picture = draw(i, frame);
    const left = Math.ceil((i + 1) * length) - frame;
    if (i < shots.length - 1 && !shots[i + 1]!.isCut && left <= dissolve)
      mix(picture, draw(i + 1, frame), smooth(1 - left / (dissolve + 1)));
    return graded?.(picture) ?? picture;
  };
  return { count, frameAt };
}

export async function drawReel(reel: Reel, end: AbortSignal): Promise<Footage> {
  const { width, height, isLoop, sound } = reel;
  const { count, frameAt } = await projected(reel);
  const size = { width, height, channels: 3 as const };
  let poster: Buffer | undefined;
  const cards: Buffer[] = [];
  const cardSize = { width: CARD_WIDTH, height: Math.round((CARD_WIDTH * height) / width / 2) * 2 };
  async function* frames() {
    for (let frame = 0; frame < count; frame++) {
      end.throwIfAborted();
      const picture = frameAt(frame);
      const drawn = () => sharp(picture, { raw: size });
      poster ??= await drawn().webp({ quality: 82 }).toBuffer();
      if (isLoop) cards.push(await drawn().resize(cardSize).webp({ quality: 60, effort: 1 }).toBuffer());
      yield await drawn().webp({ quality: 72, effort: 1 }).toBuffer();
    }
  }
  const clip = await filmOf({ width, height }, frames(), sound);
  const small = isLoop ? await filmOf(cardSize, eachOf(cards)) : undefined;
  return { clip, poster: poster!, small };
}

async function* eachOf(frames: readonly Buffer[]) {
  yield* frames;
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
async function layersOf({ shots, camera, beginsWhole, width, height }: Reel): Promise<Layer[]> {
  const beyond = camera === 'out' && beginsWhole ? BEYOND : 0;
  const [across, down] = [Math.round(width * beyond), Math.round(height * beyond)];
  const layers: Layer[] = [];
  let cut: { whole: string; left: number; top: number } | undefined;
  for (const { file, play } of shots) {
    const covering = await sharp(await wholeIn(play?.ground ?? file, width, height))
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
    layers.push({ data, width: info.width, height: info.height, left: across, top: down });
  }
  return layers;
}
