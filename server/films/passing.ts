import { dice } from '../../assets/src/world/light';
import type { Ready } from './cutouts';
import { glow } from './effects';
import { eased, REST, within } from './grips';
import type { Layer } from './lens';
import type { Moment, Move } from './moment';
import type { Play } from './play';

/** Where the far ground meets the sky. */
const SKYLINE = 0.56;

/** What is seen of the ground: it comes closer to whoever walks into the picture, and turns with the camera. */
export function groundSeen({ going, isBehind, isGoing: isWalking, isAbove, isRising }: Play, part: number) {
  const at = (zoom: number) => ({ zoom, x: 0, y: (SKYLINE - 0.5) * (1 - zoom) });
  if (going === 'around') return { ...at(0.62), x: 0.36 * (part - 0.5) };
  if (isRising) {
    const up = eased(within(part, 0.35, 1));
    return { ...at(1 - 0.34 * up), y: 0.05 * up };
  }
  if (isAbove) return { zoom: 0.4, x: 0, y: 0.3 };
  return isBehind && isWalking ? at(1 - 0.34 * part) : at(1);
}

/** How whoever stays on the ground becomes small below a camera that rises. */
export function leftBelow({ foot, left, width }: Ready, part: number, edge: number): Move {
  const up = eased(within(part, 0.35, 1));
  const size = 1 - 0.58 * up;
  return { ...REST, y: (0.96 - foot) * up, x: (0.5 - left - width / 2) * edge * 0.3 * up, wide: size, high: size };
}

/** The light around a lantern that hangs in the sky. */
export function shine(layer: Layer, { left, top, pixels }: Ready, { x, y, high }: Move, height: number) {
  const side = (layer.width - 2 * layer.left) * left + pixels.width / 2;
  const low = layer.height - 2 * layer.top;
  const at = [
    layer.left + side + x * height,
    layer.top + top * low + pixels.height * (1 - high / 2) + y * height,
  ] as const;
  glow(layer, ...at, pixels.height * high * 0.9, [255, 176, 84], 0.55);
}
export function mirrored(layer: Layer): Layer {
  const { data, width, height } = layer;
  const turned = Buffer.alloc(data.length);
  for (let row = 0; row < height; row++)
    for (let x = 0; x < width; x++) {
      const [to, from] = [(row * width + x) * 3, (row * width + width - 1 - x) * 3];
      turned[to] = data[from]!;
      turned[to + 1] = data[from + 1]!;
      turned[to + 2] = data[from + 2]!;
    }
  return { ...layer, data: turned };
}

const outs = new WeakMap<Ready, Buffer>();
/** A cake or a candle without its flames: what is bright and yellow near the top. */
export function snuffed(one: Ready) {
  const known = outs.get(one);
  if (known) return known;
  const { width, height } = one.pixels;
  const picture = Buffer.from(one.pictures[0]!);
  for (let i = 0; i < width * Math.round(height * 0.34); i++) {
    const [red = 0, green = 0, blue = 0] = picture.subarray(i * 4, i * 4 + 3);
    const isFlame = red > 190 && green > 105 && red - blue > 60;
    if (isFlame) picture[i * 4 + 3] = 0;
  }
  outs.set(one, picture);
  return picture;
}

const OTHERS = 46;

/** Many of a thing all over the sky, the far ones small, which slowly rise. */
export function manyOf(one: Ready, edge: number) {
  const [picture] = one.pictures;
  const random = dice(one.pixels.width);
  return Array.from({ length: OTHERS }, () => {
    const near = 0.24 + 0.46 * random() ** 2;
    const [x, y] = [random() * edge, random() * 0.62 - 0.04];
    const sway = random() * 6;
    return ({ time }: Moment): [Buffer, Ready, Move] => {
      const up = y - time * 0.016 * near * 2;
      const move = {
        ...REST,
        x: x - (one.left + one.width / 2) * edge + 0.01 * Math.sin(time * 0.8 + sway),
        y: up - one.top - one.height,
        wide: near,
        high: near,
      };
      return [picture!, { ...one, isFree: true }, move];
    };
  });
}

/** A loop passes its ground and the mirrored one whole. */
export const widthsAt = (speed: number, { time, total, isLoop, part }: Moment) =>
  isLoop ? 2 * Math.max(1, Math.round((speed * total) / 2)) * part : speed * time;

/** Where the ground begins that passes, and how little of the way what lies behind it takes. */
export const [HORIZON, FAR] = [0.58, 0.06];

/** The ground, so many pixels further on: behind its end it goes on as in a mirror. */
export function passed(
  { data, width: w, height: h, left, top }: Layer,
  width: number,
  height: number,
  by: number,
  far: number | undefined,
) {
  const copy = Buffer.alloc(data.length);
  const round = 2 * width;
  for (let row = 0; row < h; row++) {
    const near = far === undefined ? 1 : far + (1 - far) * within((row - top) / height, HORIZON, 1);
    const way = (((by * near - left) % round) + round) % round;
    for (let x = 0; x < w; x++) {
      const at = ((x + way) % round) | 0;
      const from = left + (at < width ? at : round - 1 - at);
      const [to, source] = [(row * w + x) * 3, (row * w + from) * 3];
      copy[to] = data[source]!;
      copy[to + 1] = data[source + 1]!;
      copy[to + 2] = data[source + 2]!;
    }
  }
  return copy;
}
