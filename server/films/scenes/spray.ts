import { glow, scattered } from '../effects';
import type { Layer } from '../lens';

/** Water that something has fallen into: a crown of drops, and rings that grow. */

const [FOAM, CLEAR] = [
  [246, 252, 255],
  [150, 206, 232],
] as const;

export function splash(layer: Layer, { x, y }: { x: number; y: number }, large: number, part: number) {
  const fade = 1 - part ** 3;
  for (let k = 0; k < 3; k++) {
    const age = part * 1.3 - k * 0.22;
    if (age <= 0) continue;
    const wide = large * (0.3 + 1.1 * age);
    for (let i = 0; i < 72; i++) {
      const turn = (i / 72) * 2 * Math.PI;
      const r = large * 0.022;
      glow(layer, x + Math.cos(turn) * wide, y + Math.sin(turn) * wide * 0.2, r, FOAM, 0.55 * fade * (1 - age * 0.6));
    }
  }
  // Each drop on a way of its own, with a tail behind it.
  for (let i = 0; i < 64; i++) {
    const [side, own] = [scattered(i) * 2 - 1, 0.45 + 0.55 * scattered(i * 4.7)];
    const speed = own * (1.15 - 0.55 * Math.abs(side));
    for (let tail = 0; tail < 5; tail++) {
      const at = part - tail * 0.022;
      if (at <= 0) break;
      // The higher they fly, the later they are down again.
      const up = at * (4.4 * speed - 5 * at);
      if (up <= 0) continue;
      const r = large * (0.034 - 0.005 * tail) * (0.6 + 0.6 * scattered(i * 9.1));
      glow(layer, x + side * large * (0.18 + 0.85 * at), y - up * large, r, tail ? CLEAR : FOAM, 0.9 * fade);
    }
  }
}

/** A puddle, with the sky in it. */
export function pool({ data, width, height }: Layer, { x, y }: { x: number; y: number }, large: number) {
  const [wide, high] = [large * 0.8, large * 0.14];
  for (let row = Math.max(0, Math.floor(y - high)); row <= Math.min(height - 1, y + high); row++)
    for (let column = Math.max(0, Math.floor(x - wide)); column <= Math.min(width - 1, x + wide); column++) {
      const far = ((column - x) / wide) ** 2 + ((row - y) / high) ** 2;
      if (far >= 1) continue;
      const share = 0.6 * Math.min(1, (1 - far) * 5);
      for (let c = 0, at = (row * width + column) * 3; c < 3; c++, at++)
        data[at] = data[at]! + ([126, 176, 206][c]! - data[at]!) * share;
    }
}
