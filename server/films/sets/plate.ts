import { mix } from '../../../art/lib/colour';
import type { Layer } from '../lens';
import type { Place } from './places';
import type { Light } from './set';

/** A picture that somebody has given as the place of a take: whoever acts stands before it, in its light. */

interface Plate {
  picture: Layer;
  /** Pixels of a unit of the stage, and how far up all of the picture reaches. */
  unit: number;
  top: number;
  isIndoors: boolean;
}

/** It is behind those who act, and grows less than they do when the camera comes nearer. */
const FAR = 0.4;

/** At both sides it goes on as in a mirror. */
export function plateOf({ picture, unit, top, isIndoors }: Plate): Place {
  const { data, width, height } = picture;
  const wide = 2 * width;
  const pixels = new Int32Array(wide * height);
  const half = width >> 1;
  for (let x = 0; x < wide; x++) {
    const at = x - half;
    const column = at < 0 ? -at - 1 : at < width ? at : 2 * width - 1 - at;
    for (let y = 0; y < height; y++) {
      const i = (y * width + column) * 3;
      pixels[y * wide + x] = data[i]! | (data[i + 1]! << 8) | (data[i + 2]! << 16) | -16777216;
    }
  }
  const sheet = { far: FAR, width: wide, height, top: -top, scale: unit, pixels, isEndless: true };
  return { set: { isIndoors, ground: 'flat', layers: [], light: lightOf(picture) }, sheets: [sheet] };
}

const hex = (colour: readonly number[]) =>
  `#${colour.map(value => Math.round(Math.min(255, value)).toString(16).padStart(2, '0')).join('')}`;

/** What falls on people there: the colour of the whole picture, and from its brighter side an edge. */
function lightOf({ data, width, height }: Layer): Light {
  const sums = [
    [0, 0, 0],
    [0, 0, 0],
  ] as [number[], number[]];
  for (let i = 0; i < width * height; i += 13)
    for (let c = 0; c < 3; c++) sums[i % width < width / 2 ? 0 : 1][c]! += data[i * 3 + c]!;
  const count = (width * height) / 26;
  const [left, right] = sums.map(side => side.map(sum => sum / count)) as [number[], number[]];
  const all = left.map((value, c) => (value + right[c]!) / 2);
  const bright = Math.max(...all, 1);
  // In the dark everybody is darker, but is still seen.
  const power = Math.min(1, 0.66 + bright / 420);
  const air = hex(all.map(value => 255 * (0.72 + 0.28 * (value / bright)) * power));
  const isLeft = sumOf(left) > sumOf(right);
  return {
    air,
    edges: 0.12,
    rim: { colour: mix(hex(isLeft ? left : right), '#FFFFFF', 0.45), side: isLeft ? 'left' : 'right' },
  };
}
const sumOf = (colour: readonly number[]) => colour.reduce((sum, value) => sum + value, 0);
