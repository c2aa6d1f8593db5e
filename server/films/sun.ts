import { glow } from './effects';
import type { Layer } from './lens';

/** The sun itself, where a wish has it rise or set: it comes up from behind whatever ends the sky. */

/** By parts of the picture's height and width. */
const [LARGE, ACROSS, HIGH] = [0.075, 0.64, 0.24];
/** Until then it is night, by parts of the film. */
const FIRST = 0.3;
/** So many rows further down something else begins where they differ by more than that; clouds are thinner than that. */
const [STEP, THICK, EDGE] = [4, 16, 40];
/** Where one column doesn't show it, those beside it do. */
const BESIDE = 26;

/** How far down the sky goes in each column. */
function skylineOf({ data, width, height }: Layer): number[] {
  const ends = Array.from({ length: width }, (_, x) => {
    const apart = (one: number, other: number) => {
      const [a, b] = [(one * width + x) * 3, (other * width + x) * 3];
      return [0, 1, 2].reduce((sum, c) => sum + Math.abs(data[a + c]! - data[b + c]!), 0);
    };
    const isEnd = (row: number) => apart(row, row + STEP) > EDGE && apart(row, row + THICK) > EDGE;
    let row = Math.round(height * 0.08);
    while (row < height * 0.7 && !isEnd(row)) row++;
    return row + STEP / 2;
  });
  return ends.map((_, x) => {
    const around = ends.slice(Math.max(0, x - BESIDE), x + BESIDE + 1).toSorted((one, other) => one - other);
    return around[around.length >> 1]!;
  });
}

/** `land` says where its sky ends; the same place is drawn with a sun that has come so far up. */
export function sunIn(land: Layer): (layer: Layer, part: number) => Layer {
  const { width, height } = land;
  const skyline = skylineOf(land);
  // Where the land is lowest.
  const x = skyline.reduce(
    (best, end, at) => (at > width * 0.25 && at < width * 0.75 && end > skyline[best]! ? at : best),
    Math.round(width * ACROSS),
  );
  const end = skyline[x]!;
  const radius = height * LARGE;
  // No land beside it is so much higher: that was a cloud.
  const endAt = (column: number) => {
    const own = skyline[column] ?? 0;
    return own < end - 2 * radius ? end : own;
  };
  return (layer, part) => {
    const frame = Buffer.from(layer.data);
    const up = Math.min(1, Math.max(0, (part - FIRST) / (1 - FIRST)));
    const y = end + radius * 1.3 - (height * HIGH + radius) * up;
    glow({ ...layer, data: frame }, x, Math.min(y, end), radius * 5, [255, 190, 110], 0.4 * Math.min(1, up * 2));
    for (let row = Math.max(0, Math.floor(y - radius)); row < Math.min(height, y + radius); row++)
      for (let column = Math.floor(x - radius); column < x + radius; column++) {
        const cover = Math.min(1, Math.max(0, radius - Math.hypot(column - x, row - y)));
        if (!cover || row > endAt(column)) continue;
        for (let c = 0, at = (row * width + column) * 3; c < 3; c++, at++)
          frame[at] = frame[at]! + ([255, 240, 196][c]! - frame[at]!) * cover;
      }
    return { ...layer, data: frame };
  };
}
