/**
 * The size of letters for a label in a narrow place that holds about `letters` of them at `size`: a longer word of another
 * language gets smaller ones, down to three quarters.
 */
export const sizeToFit = (label: string, letters: number, size: number) =>
  size * Math.max(0.75, Math.min(1, letters / label.length));
