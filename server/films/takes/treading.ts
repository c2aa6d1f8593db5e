import type { Bend } from '../people/actor';

/** Steps as they are seen from before or behind: the leg that comes forward is shorter, and arms hardly swing. */
export function treading(step: number, isFast = false): { legs: readonly [Bend, Bend]; arms: readonly [Bend, Bend] } {
  const lift = (ahead: number) => Math.max(0, Math.sin((step + ahead) * 2 * Math.PI)) * (isFast ? 0.6 : 0.4);
  const swing = Math.sin(step * 2 * Math.PI);
  const arm = (way: number): Bend => [
    way * (12 + 3 * swing * way),
    way * 4,
    1,
    1 - Math.max(0, way * swing) * (isFast ? 0.5 : 0.24),
  ];
  return {
    legs: [
      [4, 2, 1 - lift(0) * 0.3, 1 - lift(0)],
      [-4, -2, 1 - lift(0.5) * 0.3, 1 - lift(0.5)],
    ],
    arms: [arm(1), arm(-1)],
  };
}
