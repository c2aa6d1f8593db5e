/**
 * The same text, in which words that never end can break. Browsers measure a word anew for each of its lines: one of a
 * hundred thousand letters stops the page, in scripts that are joined or have no spaces most of all. Chinese, Japanese and
 * Korean end their lines anywhere. A letter keeps its marks.
 */
export const breakable = (text: string) =>
  ENDLESS.test(text) ? text.replace(PORTIONS, part => `${part}\u200B`) : text;

const LETTER = '[^\\s\\u200B\\u2E80-\\uFFEF\\p{Extended_Pictographic}]';
const ENDLESS = new RegExp(`${LETTER}{200}`, 'u');
const PORTIONS = new RegExp(`${LETTER}{200,220}(?![\\p{M}\\u200D])|${LETTER}{220}`, 'gu');
