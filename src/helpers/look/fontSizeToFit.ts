/** Smaller letters are hard to read. */
const MIN_FONT_SIZE = 11;

/** Chinese, Japanese and Korean letters are about twice as wide as others. */
const WIDE_LETTERS = /[\u3000-\u9fff\uac00-\ud7af\uff00-\uff60]/g;

/**
 * Font size for a label in a narrow space that fits about `letters` characters at `size`. Longer translations shrink to
 * 75 % at most.
 */
export const fontSizeToFitLine = (label: string, letters: number, size: number) =>
  Math.max(MIN_FONT_SIZE, size * Math.max(0.75, Math.min(1, letters / label.replace(WIDE_LETTERS, '  ').length)));

/** Size that labels side by side have in common. */
export const fontSizeToFitEach = (labels: readonly string[], letters: number, size: number) =>
  Math.min(...labels.map(label => fontSizeToFitLine(label, letters, size)));

/** Words break only at hyphens, including soft hyphens. */
export const fontSizeToFitWords = (label: string, letters: number, size: number) =>
  fontSizeToFitEach(label.split(/[\s\u00ad]+|(?<=-)/), letters, size);
