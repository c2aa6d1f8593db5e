/*
 * Finds the box around the mask pixels above 0.5, with all four edges inclusive.
 */
import type { LightCanvas, PixelMask } from '../lib/light';

export function findMaskBounds({ width, height }: LightCanvas, mask: PixelMask) {
  // An empty mask leaves left and top at the canvas size.
  let [left, top, right, low] = [width, height, 0, 0];
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++)
      if (mask[y * width + x]! > 0.5) {
        if (x < left) left = x;
        if (x > right) right = x;
        if (y < top) top = y;
        low = y;
      }
  return { left, top, right, low };
}
