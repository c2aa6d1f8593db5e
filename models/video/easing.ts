/** Position of a value between `from` and `to`, limited to 0 to 1. */
export const progressWithin = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));
/** Starts and ends smoothly (smoothstep). */
export const easeInOut = (value: number) => value * value * (3 - 2 * value);
export const clampedEaseInOut = (value: number) => easeInOut(progressWithin(value, 0, 1));
