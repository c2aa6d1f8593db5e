import { glow, scattered } from '../effects';
import type { Layer } from '../lens';
import { puff } from '../puffs';
import { FLIGHT } from './world';

/** How the land is drawn that slides, cracks or becomes something else. */

interface Scale {
  unit: number;
  acrossAt: (x: number) => number;
  downAt: (y: number, z?: number) => number;
}

const levelAt = (x: number) =>
  (FLIGHT.high * Math.min(Math.max(x, FLIGHT.from), FLIGHT.to)) / (FLIGHT.to - FLIGHT.from);

/** So many heaps roll behind each other, and so far back they reach, in grown people. */
const [HEAPS, DEEP] = [260, 4.2];

/** Down a slope from the right, its front at `from`: heaps that roll over each other, and what flies before them. */
export function slide(
  layer: Layer,
  { unit, acrossAt, downAt }: Scale,
  { from, time, hue, kind }: { from: number; time: number; hue: readonly number[]; kind: string },
) {
  if (kind === 'lava') return lava(layer, { unit, acrossAt, downAt }, from, time);
  for (let i = HEAPS; i >= 0; i--) {
    // Those at the back are the highest, and lie behind the others.
    const far = DEEP * (i / HEAPS) ** 1.4;
    const turn = time * 4.2 + i * 2.1;
    const x = from + far + 0.06 * Math.cos(turn);
    const top = 0.1 + 1.15 * Math.min(1, far / 1.5) ** 0.7;
    const up = scattered(i * 3.3);
    const radius = unit * (0.14 + 0.2 * scattered(i * 5.7) * (0.4 + up));
    const y = levelAt(x) + top * up + 0.03 * Math.sin(turn);
    const light = 0.82 + 0.2 * up + 0.05 * scattered(i * 7.9);
    puff(
      layer,
      acrossAt(x),
      downAt(y),
      radius,
      hue.map(one => Math.min(255, one * light)),
      0.97,
    );
    // Stones are thrown about in it.
    if (kind !== 'snow' && i % 5 === 0)
      puff(layer, acrossAt(x), downAt(y + 0.1), unit * (0.06 + 0.07 * scattered(i * 9.1)), [96, 88, 84], 1);
  }
  for (let i = 0; i < 60; i++) {
    const age = (scattered(i * 2.7) + time * 1.5) % 1;
    const x = from + 0.35 - (0.3 + 0.75 * scattered(i)) * age;
    const y = levelAt(x) + 0.25 + 1.5 * scattered(i * 4.1) * age * (1 - age);
    const size = unit * (0.012 + 0.026 * scattered(i * 8.3));
    puff(layer, acrossAt(x), downAt(y), size, kind === 'snow' ? [250, 252, 255] : [104, 90, 82], 1 - age ** 3);
  }
}

const HEAT = [
  [70, 26, 26],
  [176, 40, 18],
  [246, 104, 22],
  [255, 176, 46],
  [255, 236, 130],
] as const;

/** Thick and slow, with a crust here and there, and the air glows above it. */
function lava(layer: Layer, { unit, acrossAt, downAt }: Scale, from: number, time: number) {
  const { data, width, height } = layer;
  const start = acrossAt(from);
  for (let px = Math.max(0, Math.round(start)); px < width; px++) {
    const x = from + (px - start) / unit;
    const thick = 0.24 * Math.min(1, (x - from) * 5) ** 0.5 * (1 + 0.14 * Math.sin(x * 7 - time * 2));
    const [top, low] = [downAt(levelAt(x) + thick), downAt(levelAt(x) - 0.06)];
    for (let row = Math.max(0, Math.round(top)); row < Math.min(height, low); row++) {
      const deep = (row - top) / (low - top);
      // It drifts down with the rest.
      const along = x + time * 0.5;
      const own = Math.sin(along * 9 + deep * 5) + Math.sin(along * 21 - deep * 9) + Math.sin(along * 4.3 + deep * 13);
      const heat = Math.min(3.99, Math.max(0, 2.2 + 0.75 * own - 1.1 * deep));
      const [one, next] = [HEAT[Math.floor(heat)]!, HEAT[Math.floor(heat) + 1]!];
      for (let c = 0, at = (row * width + px) * 3; c < 3; c++, at++)
        data[at] = one[c]! + (next[c]! - one[c]!) * (heat % 1);
    }
  }
  for (const far of [0.1, 0.8, 1.6])
    glow(layer, acrossAt(from + far), downAt(levelAt(from + far) + 0.2), unit * 0.7, [255, 150, 50], 0.3);
}

/** From there to both sides, and a little towards us; `open` is how wide it gapes. */
export function crack(
  { data, width, height }: Layer,
  { unit, acrossAt, downAt }: Scale,
  x: number,
  part: number,
  open: number,
) {
  const [middle, level] = [acrossAt(x), downAt(-0.05)];
  const reach = unit * 2.6 * Math.min(1, part * 1.5);
  const jag = (at: number, nth: number) => {
    const step = at / (unit * 0.19) + nth * 17;
    const [low, way] = [Math.floor(step), step - Math.floor(step)];
    return (scattered(low * 3.7) * (1 - way) + scattered((low + 1) * 3.7) * way - 0.5) * unit * 0.2;
  };
  const dark = (px: number, py: number, half: number) => {
    for (let row = Math.max(0, Math.round(py - half)); row <= Math.min(height - 1, py + half); row++) {
      const edge = row >= py + half - Math.max(1.5, half * 0.24);
      for (let c = 0, at = (row * width + px) * 3; c < 3; c++, at++)
        data[at] = edge ? data[at]! * 0.45 + 30 : [22, 14, 18][c]!;
    }
  };
  for (let px = Math.max(0, Math.round(middle - reach)); px <= Math.min(width - 1, middle + reach); px++) {
    const away = Math.abs(px - middle) / reach;
    const half = unit * (0.018 + 0.085 * open * part) * (1 - away ** 1.6) + 0.6;
    dark(px, level + jag(px - middle, 0), half);
    // Finer ones leave it on both sides.
    for (const nth of [1, 2, 3]) {
      const start = reach * (nth * 0.22 - 0.1) * (nth % 2 ? 1 : -1);
      const along = (px - middle - start) * (nth % 2 ? 1 : -1);
      if (along < 0 || along > reach * 0.42) continue;
      const slope = along * (nth === 2 ? -0.16 : 0.3);
      dark(
        px,
        level + jag(start, 0) + slope + 0.5 * jag(px - middle, nth),
        half * 0.45 * (1 - along / reach / 0.42) + 0.5,
      );
    }
  }
}

/** So many flowers or sparks are seen on it. */
const [BLOOMS, GLINTS] = [260, 150];
const PETALS = [
  [244, 92, 128],
  [255, 214, 92],
  [250, 250, 255],
  [196, 116, 236],
] as const;

/** All that is water there, or all of the ground, takes another colour, from its middle on. */
export function altered(
  layer: Layer,
  part: number,
  time: number,
  { hue, how, isWater }: { hue: readonly number[]; how?: string; isWater: boolean },
) {
  const { data, width, height } = layer;
  const isOf = (x: number, y: number) => {
    const at = (y * width + x) * 3;
    const [r, g, b] = [data[at]!, data[at + 1]!, data[at + 2]!];
    return isWater ? y > height * 0.44 && b > r + 14 && b >= g - 18 : y > height * 0.58 && !(b > r + 30 && b > g);
  };
  const reach = (x: number, y: number) => {
    const far = Math.hypot((x / width - 0.5) * 1.1, (y / height - 0.82) * 0.9);
    // Land has no edge where it ends in the distance.
    const near = isWater ? 1 : Math.min(1, Math.max(0, (y / height - 0.58) * 9));
    return near * Math.min(1, Math.max(0, (part * 1.15 - far) * 7));
  };
  const spots: (readonly [number, number, number])[] = [];
  for (let i = 0; i < (how === 'bloom' ? BLOOMS : GLINTS) && how; i++) {
    const [x, y] = [Math.floor(scattered(i * 3.7) * width), Math.floor(height * (0.45 + 0.55 * scattered(i * 7.1)))];
    if (isOf(x, Math.min(height - 1, y))) spots.push([x, y, i]);
  }
  for (let y = Math.floor(height * 0.44); y < height; y++)
    for (let x = 0; x < width; x++) {
      const share = isOf(x, y) ? 0.82 * reach(x, y) : 0;
      if (!share) continue;
      const at = (y * width + x) * 3;
      const light = 0.5 + (data[at]! + data[at + 1]! + data[at + 2]!) / 760;
      for (let c = 0; c < 3; c++)
        data[at + c] = data[at + c]! + (Math.min(255, hue[c]! * light) - data[at + c]!) * share;
    }
  for (const [x, y, i] of spots) {
    const near = (0.35 + y / height) * reach(x, y);
    if (how === 'bloom') {
      const size = height * 0.014 * near;
      const tone = PETALS[i % PETALS.length]!;
      for (const turn of [0, 1, 2, 3, 4])
        puff(layer, x + size * Math.cos(turn * 1.257), y + size * 0.7 * Math.sin(turn * 1.257), size * 0.8, tone, 1);
      puff(layer, x, y, size * 0.5, [255, 196, 60], 1);
    } else
      glow(layer, x, y, height * 0.016 * near, [255, 255, 244], near * (0.5 + 0.5 * Math.sin(time * 5 + i * 2.3)) ** 3);
  }
}

const STARS = 46;

/** Small stars that come and go, and rise. */
export function glints(layer: Layer, part: number, time: number) {
  const { width, height } = layer;
  for (let i = 0; i < STARS * part; i++) {
    const turn = time * (0.35 + 0.3 * scattered(i * 5.1)) + scattered(i * 2.9);
    const light = Math.sin(Math.PI * (turn % 1));
    const x = width * scattered(i * 3.7 + Math.floor(turn));
    const y = height * (0.52 + 0.42 * scattered(i * 7.3) - 0.16 * (turn % 1));
    const size = height * 0.026 * light;
    glow(layer, x, y, size * 1.6, [190, 226, 255], 0.5 * light);
    for (let k = -4; k <= 4; k++) {
      const [away, thin] = [k * size * 0.42, size * (0.4 - 0.075 * Math.abs(k))];
      glow(layer, x + away, y, thin, [255, 255, 250], light);
      glow(layer, x, y + away, thin, [255, 255, 250], light);
    }
  }
}
