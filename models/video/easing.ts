/** Returns the position of a value between `from` and `to`, as a number from 0 to 1. */
export const progressWithin = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));
/** Changes a steady movement into one that begins and ends slowly (smoothstep). */
export const easeInOut = (value: number) => value * value * (3 - 2 * value);
export const clampedEaseInOut = (value: number) => easeInOut(progressWithin(value, 0, 1));
