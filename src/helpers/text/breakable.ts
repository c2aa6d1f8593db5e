/**
 * The same text, in which words that never end can break. Browsers measure a word anew for each of its lines: one of a
 * hundred thousand letters stops the page, in scripts that are joined or have no spaces most of all. Chinese, Japanese and
 * Korean end their lines anywhere. A letter keeps its marks, as many as any language has: thousands on one letter stop the
 * page, too.
 */
export function breakable(text: string) {
  const marked = text.replace(HEAPS, (_, first: string) => first);
  return ENDLESS.test(marked) ? marked.replace(PORTIONS, part => `${part}${HAIR}`) : marked;
}

/** The thinnest space. Letters that stand closer to each other than they are wide do so across a space without width. */
export const HAIR = '\u200A';

/** Accents, joiners and the colours of skin. */
const MARK = '[\\p{M}\\u200C\\u200D\\u{1F3FB}-\\u{1F3FF}]';
const HEAPS = new RegExp(`(${MARK}{8})${MARK}+`, 'gu');

const LETTER = '[^\\s\\u200B\\u2E80-\\uFFEF\\p{Extended_Pictographic}]';
const ENDLESS = new RegExp(`${LETTER}{200}`, 'u');
const PORTIONS = new RegExp(`${LETTER}{200,220}(?![\\p{M}\\u200D])|${LETTER}{220}`, 'gu');
