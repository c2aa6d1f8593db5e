/** How far a value has come from one to the other: 0 to 1. */
export const within = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));
/** Without a jerk at the beginning and the end. */
export const eased = (value: number) => value * value * (3 - 2 * value);
export const smooth = (value: number) => eased(within(value, 0, 1));
