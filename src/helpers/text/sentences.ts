/** Where a sentence may end, with the marks that close what somebody says. */
export const SENTENCE_END = /[.!?…。！？]["'”’»」』]*/g;

/** Letters of East Asia are twice as wide as others. */
const widthOf = (text: string) => [...text].reduce((sum, letter) => sum + (letter > '\u2e7f' ? 2 : 1), 0);

/** About how many letters so many lines hold: each is half as wide as high, and hardly a line is full. */
export const lettersIn = (lineWidth: number, fontSize: number, lines: number) =>
  Math.floor((0.92 * lines * lineWidth) / (0.5 * fontSize));

/**
 * The sentences with which a text begins, as many as a place for about so many letters holds, and at least one, or the
 * beginning of one that never ends. It may just fit; whoever draws it cuts it off where it does not.
 */
export function sentencesWithin(text: string, letters: number) {
  // A long text is not read to its end.
  const max = 2 * letters;
  if (text.length <= max && widthOf(text) <= letters) return text;
  let kept = '';
  for (const { index, 0: mark } of text.slice(0, max).matchAll(SENTENCE_END)) {
    const end = index + mark.length;
    // Neither an abbreviation's dot within a word nor one within a number.
    if (/[^\s\u2e80-\uffff]/.test(text[end] ?? ' ')) continue;
    const start = text.slice(0, end);
    if (kept && widthOf(start) > letters) break;
    kept = start;
  }
  return kept || text.slice(0, 10 * letters);
}
