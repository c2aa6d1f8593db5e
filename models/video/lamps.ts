import { seededRandomNumber } from './effects';
import type { VideoPictureLayer } from './lens';

/** When the first and the last lamp are switched on, as shares of the video. */
const [FIRST, LAST] = [0.16, 0.88];
/** Minimum size of a lamp, as a share of the picture; smaller spots are stars or snowflakes. */
const LEAST = 1 / 30_000;
const DARK = [38, 44, 74];
const WALL_LIGHT_RGB = [0.2, 0.16, 0.07];

/**
 * Whether a pixel belongs to a lamp. At night, only lamps are both bright and warm; wood, for example, is warm but
 * dark.
 */
const isLit = (data: Uint8Array, at: number) =>
  data[at]! > 200 && data[at + 1]! > 180 && data[at]! - data[at + 2]! > 45;

const unlit = (light: number, c: number) => light * 0.12 + DARK[c]!;

function darkenWallAroundLamp(data: Buffer, width: number, height: number, lamp: Int32Array, dark: number) {
  const middle = lamp[lamp.length >> 1]!;
  const [x, y] = [middle % width, Math.floor(middle / width)];
  const reach = 3 * Math.sqrt(lamp.length) + 10;
  for (let row = Math.max(0, Math.ceil(y - reach)); row <= Math.min(height - 1, y + reach); row++)
    for (let column = Math.max(0, Math.ceil(x - reach)); column <= Math.min(width - 1, x + reach); column++) {
      const near = 1 - Math.hypot(column - x, row - y) / reach;
      if (near <= 0) continue;
      for (let c = 0, at = (row * width + column) * 3; c < 3; c++, at++)
        data[at] = data[at]! * (1 - WALL_LIGHT_RGB[c]! * dark * near);
    }
}

/** Finds the lamps in a picture of the night. The returned function draws those dark that are not yet switched on. */
export function createLampDarkener(
  night: VideoPictureLayer,
): (layer: VideoPictureLayer, part: number) => VideoPictureLayer {
  const { data, width, height } = night;
  const lamp = new Int16Array(width * height).fill(-1);
  const lamps: Int32Array[] = [];
  for (let start = 0; start < lamp.length; start++) {
    if (lamp[start] !== -1 || !isLit(data, start * 3)) continue;
    const found = [start];
    lamp[start] = lamps.length;
    for (let i = 0; i < found.length; i++) {
      const [x, y] = [found[i]! % width, Math.floor(found[i]! / width)];
      for (const [nx, ny] of [
        [x - 1, y],
        [x + 1, y],
        [x, y - 1],
        [x, y + 1],
      ] as const) {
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
    .toSorted((a, b) => seededRandomNumber(a * 7.3) - seededRandomNumber(b * 7.3));
  return (layer, part) => {
    const shown = Buffer.from(layer.data);
    for (const [turn, i] of turns.entries()) {
      const from = FIRST + ((LAST - FIRST) * turn) / turns.length;
      const dark = Math.min(1, Math.max(0, 1 - (part - from) * 40));
      if (dark <= 0) continue;
      const own = lamps[i]!;
      for (const pixel of own)
        for (let c = 0, at = pixel * 3; c < 3; c++, at++) {
          shown[at] = shown[at]! + (unlit(shown[at]!, c) - shown[at]!) * dark;
        }
      darkenWallAroundLamp(shown, width, height, own, dark);
    }
    return { ...layer, data: shown };
  };
}
