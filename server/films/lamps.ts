import { scattered } from './effects';
import type { Layer } from './lens';

/** Windows and street lamps that are lit one after the other, in a picture in which they are all lit. */

/** Before the first is lit, and after the last, by parts of the film. */
const [FIRST, LAST] = [0.16, 0.88];
/** Smaller spots are stars and snowflakes, by parts of the picture. */
const LEAST = 1 / 30_000;
const DARK = [24, 28, 52];

/** Warm and bright, as nothing else is by night. */
const isLit = (data: Uint8Array, at: number) =>
  data[at]! > 165 && data[at]! - data[at + 2]! > 52 && data[at + 1]! > 96;

/** `night` says where they are; the same place is darkened there until their turn comes. */
export function lampsIn(night: Layer): (layer: Layer, part: number) => Layer {
  const { data, width, height } = night;
  const lamp = new Int16Array(width * height).fill(-1);
  const lamps: Int32Array[] = [];
  for (let start = 0; start < lamp.length; start++) {
    if (lamp[start] !== -1 || !isLit(data, start * 3)) continue;
    const found = [start];
    lamp[start] = lamps.length;
    for (let i = 0; i < found.length; i++) {
      const [x, y] = [found[i]! % width, Math.floor(found[i]! / width)];
      for (const [nx, ny] of [[x - 1, y], [x + 1, y], [x, y - 1], [x, y + 1]] as const) {
        const next = ny * width + nx;
        if (nx < 0 || ny < 0 || nx >= width || ny >= height || lamp[next] !== -1 || !isLit(data, next * 3)) continue;
        lamp[next] = lamps.length;
        found.push(next);
      }
    }
    lamps.push(Int32Array.from(found.length > LEAST * lamp.length ? found : []));
  }
  const turns = lamps
    .map((_, i) => i)
    .filter(i => lamps[i]!.length)
    .toSorted((a, b) => scattered(a * 7.3) - scattered(b * 7.3));
  return (layer, part) => {
    const shown = Buffer.from(layer.data);
    for (const [turn, i] of turns.entries()) {
      const from = FIRST + ((LAST - FIRST) * turn) / turns.length;
      const dark = Math.min(1, Math.max(0, 1 - (part - from) * 40));
      if (dark > 0)
        for (const pixel of lamps[i]!)
          for (let c = 0, at = pixel * 3; c < 3; c++, at++) {
            const own = shown[at]! * 0.12 + DARK[c]!;
            shown[at] = shown[at]! + (own - shown[at]!) * dark;
          }
    }
    return { ...layer, data: shown };
  };
}
