/*
 * Supplies repeatable pseudo-random numbers and a round glow that is blended in place into the
 * three colour channels of a layer.
 */
import type { VideoPictureLayer } from './lens';

export const seededRandomNumber = (seed: number) => {
  const value = Math.sin(seed * 12.9898) * 43_758.545;
  return value - Math.floor(value);
};

export function addGlow(
  { data, width, height }: VideoPictureLayer,
  x: number,
  y: number,
  radius: number,
  colour: readonly number[],
  strength: number,
) {
  for (let row = Math.max(0, Math.floor(y - radius)); row <= Math.min(height - 1, y + radius); row++)
    for (let column = Math.max(0, Math.floor(x - radius)); column <= Math.min(width - 1, x + radius); column++) {
      const near = 1 - Math.hypot(column - x, row - y) / radius;
      if (near <= 0) continue;
      // Full strength reaches to about 29% of the radius, where `near` is 1 / 1.4; from there it
      // fades to nothing at the edge.
      const share = Math.min(1, near * 1.4) * strength;
      for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++)
        data[i] = data[i]! + (colour[c]! - data[i]!) * share;
    }
}
