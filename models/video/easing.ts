export const progressWithin = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));
export const easeInOut = (value: number) => value * value * (3 - 2 * value);
export const clampedEaseInOut = (value: number) => easeInOut(progressWithin(value, 0, 1));
/** Rises from 0 to 1 and falls back to 0 while `part` goes from 0 to 1. */
export const thereAndBack = (part: number) => (1 - Math.cos(part * 2 * Math.PI)) / 2;
