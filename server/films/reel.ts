import sharp from 'sharp';
import { FRAMES_A_SECOND, filmOf } from '../../models/artist/comics/webm';
import { smooth } from './easing';
import { cutToMoves } from './framing';
import { gradedAs } from './grade';
import { lampsIn } from './lamps';
import { type Layer, layInto } from './lens';
import type { Medium } from './medium';
import type { Mood } from './mood';
import type { Camera, Moves } from './moves';
import { type Seated, seatedFilmed } from './portraits/seated';
import { spotIn } from './spot';
import { type Filmed, takeFilmed } from './takes/filming';
import { heldFor, texturedAs } from './texture';
import { titled } from './titles';
import { BEYOND, viewAt } from './views';
import { inTheAir } from './weather';

/** A picture and what moves in it. */
export interface Shot extends Omit<Moves, 'camera' | 'isShaky'> {
  file: string | Uint8Array;
  /** Somebody does one thing in it, and it has a place and a camera of its own; the file shows nothing. */
  take?: Filmed;
  /** Somebody does all of it as in their portrait. */
  seated?: Seated;
  /** It comes at once, and not out of the one before. */
  isCut?: boolean;
  /** The same picture with other faces, and when these are made, by parts of its time. */
  faces?: readonly { file: Uint8Array; spans: readonly { from: number; till: number }[] }[];
  /** The same picture at its moments, and which of them each frame shows. */
  moments?: { files: readonly (string | Uint8Array)[]; at: readonly number[] };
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
  /** It has to begin with the whole of its first picture, which somebody has given. */
  beginsWhole: boolean;
  /** What moves in it is seen, whatever has to be cut off. */
  isCutToMoves?: boolean;
  /** Goes round: the end meets the beginning. */
  isLoop: boolean;
  /** The lights of the first picture go out. */
  areLampsOut?: boolean;
  /** So many seconds the first picture is seen; the others share the rest. */
  lead?: number;
  /** The last picture is what the film has to end with. */
  endsOnLast: boolean;
  seed: number;
  sound?: Int16Array;
  /** The first picture without whoever is in it: there the others act. */
  ground?: Uint8Array;
}

export interface Footage {
  clip: Uint8Array;
  poster: Uint8Array;
  /** The same in the size of a card, of a loop only. */
  small?: Uint8Array;
}

const DISSOLVE_S = 0.7;
/** Whoever begins to act in the same picture isn't seen twice for long. */
const QUICK = 3;
/** So long before its end a loop becomes its beginning. */
const LOOP_S = 0.6;
const CARD_WIDTH = 270;

/** What each frame of a film shows, in three bytes a pixel: the first is the first picture itself, and a loop ends where it has begun. */
async function projected(reel: Reel) {
  const { width, height, seconds, shots, isLoop, endsOnLast, seed } = reel;
  const count = Math.max(2, Math.round(seconds * FRAMES_A_SECOND));
  const { layers, faces, layerOf } = await layersOf(reel);
  let moment: { index: number; layer: Layer } | undefined;
  /** The whole pictures of the frame that is asked for next, by their shots. */
  const composed = new Map<number, Buffer>();
  const withLight = reel.areLampsOut ? lampsIn(layers.at(-1)!) : undefined;
  const startOf = startsOf(reel, count);
  const lengthOf = (i: number) => startOf(i + 1) - startOf(i);
  const spot = spotIn(layers[0]!);
  const shortest = Math.min(...shots.map((_, i) => lengthOf(i)));
  const dissolve = Math.min(Math.round(DISSOLVE_S * FRAMES_A_SECOND), Math.floor(shortest / 2));
  const air = shots.map(shot => inTheAir(shot.air, seed));
  // The frame that would be the first one again is left out of a loop.
  const whole = isLoop ? count : count - 1;
  const time = (frame: number) => frame / FRAMES_A_SECOND;
  const total = whole / FRAMES_A_SECOND;

  function draw(i: number, frame: number) {
    const { stirs, light } = shots[i]!;
    const taken = composed.get(i);
    const part = Math.min(1, frame / whole);
    if (taken) {
      // Weather of its own has only the place.
      if (shots[i]!.seated) air[i]?.(taken, width, height, part, total, 1);
      return taken;
    }
    // The camera comes back where the end is given: to the picture as it is.
    const comesBack = isLoop || endsOnLast;
    const way = comesBack ? (1 - Math.cos(part * 2 * Math.PI)) / 2 : part;
    const picture = Buffer.alloc(width * height * 3);
    const own = Math.min(1, Math.max(0, (frame - startOf(i)) / lengthOf(i)));
    const shown = withLight?.(layers[i]!, 1 - part) ?? moment?.layer ?? facing(layers[i]!, faces[i]!, own);
    layInto(picture, width, height, shown, {
      ...viewAt(reel, way, time(frame), spot),
      stirs,
      light: light && { name: light, part: way },
      time: time(frame),
      total,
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
    const over = shots[i + 1]?.take ? QUICK : dissolve;
    if (i < shots.length - 1 && !shots[i + 1]!.isCut && left <= over)
      mix(picture, draw(i + 1, frame), smooth(1 - left / (over + 1)));
    const shown = graded?.(picture) ?? picture;
    textured?.(shown, time(frame));
    written?.(shown, Math.min(1, frame / whole));
    return shown;
  };
  const ground = reel.ground && (await layerOf(reel.ground));
  const groundFor = ({ isGiven }: Filmed) => (isGiven ? ground : undefined);
  const takes = shots.map(({ take, seated }) =>
    seated
      ? seatedFilmed(seated, width, height, groundFor(seated.where))
      : take && takeFilmed(take, width, height, groundFor(take)),
  );
  /** Before its frame is asked for. */
  async function compose(frame: number) {
    const i = shotAt(frame);
    const filmed = takes[i];
    composed.clear();
    const { moments } = shots[i]!;
    const index = moments?.at[frame] ?? 0;
    if (moments?.files[index] && moment?.index !== index)
      moment = { index, layer: await layerOf(moments.files[index]) };
    const next = takes[i + 1];
    if (next && !shots[i + 1]!.isCut && Math.ceil(startOf(i + 1)) - frame <= QUICK)
      composed.set(i + 1, await next(0, lengthOf(i + 1) / FRAMES_A_SECOND));
    if (!filmed) return;
    const taken = lengthOf(i) / FRAMES_A_SECOND;
    const picture = await filmed((frame - startOf(i)) / lengthOf(i), taken);
    composed.set(i, picture);
    // A loop ends as it begins.
    const late = isLoop ? (time(frame) - total + LOOP_S) / LOOP_S : 0;
    if (late > 0) mix(picture, await takes[0]!(0, taken), smooth(late));
  }
  return { count, frameAt, compose };
}

/** The frame with which each shot begins, and the one after the last. */
function startsOf({ shots, lead }: Reel, count: number) {
  const first = lead === undefined ? 0 : lead * FRAMES_A_SECOND;
  const shares = shots.map(({ take }, i) => (i === 0 && lead !== undefined ? 0 : (take?.share ?? 1)));
  const sumTo = (i: number) => shares.slice(0, i).reduce((sum, share) => sum + share, 0);
  const whole = sumTo(shots.length) || 1;
  return (i: number) => (i ? first + ((count - first) * sumTo(i)) / whole : 0);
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
async function layersOf({ shots, camera, beginsWhole, isCutToMoves, width, height }: Reel) {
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
    const moving = isCutToMoves ? shots.find(one => one.moments)?.moments?.files : undefined;
    if (cut?.whole !== whole && moving)
      cut = { whole, ...(await cutToMoves(moving, covering.info, { width, height })) };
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
  for (const { file, faces: made = [] } of shots) {
    layers.push(await layerOf(file));
    const own: (typeof faces)[0] = [];
    for (const { file: face, spans } of made) own.push({ layer: await layerOf(face), spans });
    faces.push(own);
  }
  return { layers, faces, layerOf };
}
