/**
 * The size of letters for a label in a narrow place that holds about `letters` of them at `size`: a longer word of another
 * language gets smaller ones, down to three quarters.
 */
export const sizeToFit = (label: string, letters: number, size: number) =>
  size * Math.max(0.75, Math.min(1, letters / label.length));

/** The same for a label that may take several lines: its words are broken at hyphens only, soft ones included. */
export const sizeToFitWords = (label: string, letters: number, size: number) =>
  Math.min(...label.split(/[\s\u00ad]+|(?<=-)/).map(word => sizeToFit(word, letters, size)));
