/*
 * Returns the logo as one SVG group: an optional round glow at the back, then the two mirrored
 * halves, then a white spark on top. The outlines of the halves are computed once, when the module
 * loads, and `drawLogo` adds the gradients.
 */
import { brandColours } from './colour';
import { circle, smooth, sparkPath } from './path';
import { gradientFillBetween, group, path, radialGradientFill, stop } from './svg';

const left = smooth([
  [14, 25, 0.4],
  [31, 24.5, 0.8],
  [45, 42],
  [50, 78, 0.2],
  [50, 86, 0.2],
  [31, 66],
  [20, 40],
]);
/**
 * Mirrors `left` about x = 50 (14 becomes 86), so both must change together to stay symmetrical.
 */
const right = smooth([
  [86, 25, 0.4],
  [69, 24.5, 0.8],
  [55, 42],
  [50, 78, 0.2],
  [50, 86, 0.2],
  [69, 66],
  [80, 40],
]);

export function drawLogo({ glow = true } = {}): string {
  return group(
    {},
    glow &&
      path(circle(50, 44, 48), {
        fill: radialGradientFill(
          [stop(0, brandColours.rose, 0.55), stop(0.5, brandColours.violet, 0.35), stop(1, brandColours.violet, 0)],
          50,
          44,
          48,
        ),
      }),
    path(left, { fill: gradientFillBetween(['#F1E6FF', brandColours.lilac, '#8B45EE'], 18, 20, 52, 86) }),
    path(right, { fill: gradientFillBetween(['#FFE1E6', brandColours.rose, '#C62FA6'], 84, 20, 50, 86) }),
    path(sparkPath(50, 27, 17, 0.2, 0.72), { fill: '#FFFFFF', halo: brandColours.rose, haloSize: 2.5 }),
  );
}
