/*
 * Blends a cone of light into a layer's pixels in place. It walks the box around the beam, clipped
 * to the picture, and each pixel's place along and aside from the middle line decides how much
 * colour it takes.
 */
import type { Layer } from '../lens';

/** A beam of light through the night, wider and fainter the further it goes. */
export function ray(
  { data, width, height }: Layer,
  from: { x: number; y: number },
  to: { x: number; y: number },
  strength: number,
  [r, g, b]: readonly [number, number, number] = [255, 240, 190],
) {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const long = Math.hypot(dx, dy);
  // This also keeps a length of zero from being divided by.
  if (long < 2) return;
  const [ux, uy] = [dx / long, dy / long];
  const spread = 0.14 * long + 2;
  const [left, right] = [Math.min(from.x, to.x) - spread, Math.max(from.x, to.x) + spread];
  const [top, low] = [Math.min(from.y, to.y) - spread, Math.max(from.y, to.y) + spread];
  for (let row = Math.max(0, Math.floor(top)); row <= Math.min(height - 1, low); row++)
    for (let column = Math.max(0, Math.floor(left)); column <= Math.min(width - 1, right); column++) {
      const [px, py] = [column - from.x, row - from.y];
      const along = (px * ux + py * uy) / long;
      if (along <= 0 || along >= 1) continue;
      // In a beam 100 long the half width is 9 halfway: 4.5 aside gives 0.5, which leaves 0.75 of
      // the strength before the fading along it.
      const aside = Math.abs(px * uy - py * ux) / (2 + 0.14 * long * along);
      if (aside >= 1) continue;
      const share = Math.min(1, strength * (1 - aside ** 2) * (1 - along) ** 0.6);
      const at = (row * width + column) * 3;
      data[at] = data[at]! + (r - data[at]!) * share;
      data[at + 1] = data[at + 1]! + (g - data[at + 1]!) * share;
      data[at + 2] = data[at + 2]! + (b - data[at + 2]!) * share;
    }
}
