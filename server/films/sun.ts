import { glow } from './effects';
import type { Layer } from './lens';

/** The sun itself, where a wish has it rise or set: it comes up from behind whatever ends the sky. */

/** By parts of the picture's height and width. */
const [LARGE, ACROSS, HIGH] = [0.075, 0.64, 0.24];
/** Until then it is night, by parts of the film. */
const FIRST = 0.3;
/** So much two neighbours differ at most in the same sky. */
const SOFT = 26;

/** All that hangs together with the upper edge of the picture, without an edge of its own. */
function skyOf({ data, width, height }: Layer): Uint8Array {
  const sky = new Uint8Array(width * height);
  const found = Array.from({ length: width }, (_, x) => x);
  for (const pixel of found) sky[pixel] = 1;
  for (let i = 0; i < found.length; i++) {
    const pixel = found[i]!;
    for (const next of [pixel + width, pixel + 1, pixel - 1]) {
      if (next >= sky.length || next < 0 || sky[next]) continue;
      const [a, b] = [pixel * 3, next * 3];
      const apart = [0, 1, 2].reduce((sum, c) => sum + Math.abs(data[a + c]! - data[b + c]!), 0);
      if (apart > SOFT) continue;
      sky[next] = 1;
      found.push(next);
    }
  }
  return sky;
}

/** `land` says where its sky ends; the same place is drawn with a sun that has come so far up. */
export function sunIn(land: Layer): (layer: Layer, part: number) => Layer {
  const { width, height } = land;
  const sky = skyOf(land);
  const x = Math.round(width * ACROSS);
  let end = 0;
  while (end < height - 1 && sky[end * width + x]) end++;
  const radius = height * LARGE;
  return (layer, part) => {
    const frame = Buffer.from(layer.data);
    const up = Math.min(1, Math.max(0, (part - FIRST) / (1 - FIRST)));
    const y = end + radius * 1.3 - (height * HIGH + radius) * up;
    glow({ ...layer, data: frame }, x, Math.min(y, end), radius * 5, [255, 190, 110], 0.4 * Math.min(1, up * 2));
    for (let row = Math.max(0, Math.floor(y - radius)); row < Math.min(height, y + radius); row++)
      for (let column = Math.floor(x - radius); column < x + radius; column++) {
        const cover = Math.min(1, Math.max(0, radius - Math.hypot(column - x, row - y)));
        if (!cover || !sky[row * width + column]) continue;
        for (let c = 0, at = (row * width + column) * 3; c < 3; c++, at++)
          frame[at] = frame[at]! + ([255, 240, 196][c]! - frame[at]!) * cover;
      }
    return { ...layer, data: frame };
  };
}
