/** Smaller letters are hard to read. */
const MIN_FONT_SIZE = 11;

/**
 * Font size for a label in a narrow space that fits about `letters` characters at `size`. Longer translations shrink to
 * 75 % at most.
 */
export const fontSizeToFitLine = (label: string, letters: number, size: number) =>
  Math.max(MIN_FONT_SIZE, size * Math.max(0.75, Math.min(1, letters / label.length)));

/** Words break only at hyphens, including soft hyphens. */
export const fontSizeToFitWords = (label: string, letters: number, size: number) =>
  Math.min(...label.split(/[\s\u00ad]+|(?<=-)/).map(word => fontSizeToFitLine(word, letters, size)));
