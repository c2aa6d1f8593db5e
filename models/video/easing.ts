export const progressWithin = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));
export const easeInOut = (value: number) => value * value * (3 - 2 * value);
export const clampedEaseInOut = (value: number) => easeInOut(progressWithin(value, 0, 1));
