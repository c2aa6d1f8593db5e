/**
 * Turns a value into its share of a span, held between 0 and 1, and smooths such a share at both
 * ends.
 */
export const within = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));
export const eased = (value: number) => value * value * (3 - 2 * value);
