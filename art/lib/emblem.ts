/*
 * Builds the logo as layers in a group: an optional glow at the back, two mirrored halves and a
 * spark on top.
 */
import { ink } from './colour';
import { circle, smooth, spark } from './path';
import { beam, group, lamp, path, stop } from './svg';

/**
 * The halves mirror each other at x = 50, as 14 and 86 do, so moving a point here needs the same
 * move in the other list.
 */
const left = smooth([
  [14, 25, 0.4],
  [31, 24.5, 0.8],
  [45, 42],
  [50, 78, 0.2],
  [50, 86, 0.2],
  [31, 66],
  [20, 40],
]);
const right = smooth([
  [86, 25, 0.4],
  [69, 24.5, 0.8],
  [55, 42],
  [50, 78, 0.2],
  [50, 86, 0.2],
  [69, 66],
  [80, 40],
]);

/** Logo in a square of 100. */
export function emblem({ glow = true } = {}): string {
  return group(
    {},
    glow &&
      path(circle(50, 44, 48), {
        fill: lamp([stop(0, ink.rose, 0.55), stop(0.5, ink.violet, 0.35), stop(1, ink.violet, 0)], 50, 44, 48),
      }),
    path(left, { fill: beam(['#F1E6FF', ink.lilac, '#8B45EE'], 18, 20, 52, 86) }),
    path(right, { fill: beam(['#FFE1E6', ink.rose, '#C62FA6'], 84, 20, 50, 86) }),
    path(spark(50, 27, 17, 0.2, 0.72), { fill: '#FFFFFF', halo: ink.rose, haloSize: 2.5 }),
  );
}
