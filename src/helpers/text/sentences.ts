export const SENTENCE_END_REGEX = /[.!?…。！？]["'”’»」』]*/g;

/** East Asian characters are twice as wide as others. */
const widthOf = (text: string) => [...text].reduce((sum, letter) => sum + (letter > '\u2e7f' ? 2 : 1), 0);

/** Characters are about half as wide as high, and few lines are full. */
export const estimateCharactersInLines = (lineWidth: number, fontSize: number, lines: number) =>
  Math.floor((0.92 * lines * lineWidth) / (0.5 * fontSize));

/**
 * Returns at least one sentence, or the beginning of a very long one, so the component must still cut off what doesn't
 * fit.
 */
export function takeSentencesThatFit(text: string, letters: number) {
  // Limits the search, so that long texts aren't read to the end.
  const max = 2 * letters;
  if (text.length <= max && widthOf(text) <= letters) return text;
  let kept = '';
  for (const { index, 0: mark } of text.slice(0, max).matchAll(SENTENCE_END_REGEX)) {
    const end = index + mark.length;
    // A dot within a word or number doesn't end a sentence.
    if (/[^\s\u2e80-\uffff]/.test(text[end] ?? ' ')) continue;
    const start = text.slice(0, end);
    if (kept && widthOf(start) > letters) break;
    kept = start;
  }
  return kept || text.slice(0, 10 * letters);
}
