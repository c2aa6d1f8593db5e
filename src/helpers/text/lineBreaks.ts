/**
 * Inserts invisible break points into very long lines. Without them, browsers need so much time for line breaking that
 * 100,000 characters block the page, most of all in text with several fonts (Arabic, Hebrew, Hindi, Korean, emoji) and
 * in words without an end. Texts with short lines stay unchanged.
 */
export function addLineBreakPoints(text: string) {
  if (!hasLongLine(text)) return text;
  const marked = text.replace(HEAPS, (_, first: string) => first);
  const parted = ENDLESS.test(marked) ? marked.replace(PORTIONS, part => `${part}${HAIR_SPACE}`) : marked;
  return parted.replace(STRETCHES, stretch => `${stretch}${ZERO_WIDTH_NON_JOINER}`);
}

const MAX_UNBROKEN_LINE_LENGTH = 1000;

/** Jumps ahead instead of reading every line, to be fast. */
function hasLongLine(text: string) {
  for (let from = 0; text.length - from > MAX_UNBROKEN_LINE_LENGTH; ) {
    const next = text.lastIndexOf('\n', from + MAX_UNBROKEN_LINE_LENGTH) + 1;
    if (next <= from) return true;
    from = next;
  }
  return false;
}

/** Thinnest visible space (hair space). With a zero-width space, neighbouring characters could overlap. */
export const HAIR_SPACE = '\u200A';

/**
 * Zero-width non-joiner: browsers start a new text run after it. It is invisible after spaces, Chinese, Japanese,
 * Korean and emoji, where characters don't join.
 */
export const ZERO_WIDTH_NON_JOINER = '\u200C';

/**
 * Accents, joiners and skin tones. The number kept for each character is limited, because thousands of them also block
 * the page.
 */
const MARK = '[\\p{M}\\u200C\\u200D\\u{1F3FB}-\\u{1F3FF}]';
const HEAPS = new RegExp(`(${MARK}{8})${MARK}+`, 'gu');

/** Chinese, Japanese, Korean and emoji allow a line break after each character. */
const BREAKING = '\\s\\u200B\\u2E80-\\uFFEF\\p{Extended_Pictographic}';
const LETTER = `[^${BREAKING}]`;
const ENDLESS = new RegExp(`${LETTER}{200}`, 'u');
const PORTIONS = new RegExp(`${LETTER}{200,220}(?![\\p{M}\\u200D])|${LETTER}{220}`, 'gu');

const STRETCHES = new RegExp(
  `[^\\n]{${MAX_UNBROKEN_LINE_LENGTH}}(?:[^\\n]{0,250}?[${BREAKING}]${MARK}*(?<!\\u200D)(?!${MARK})|[^\\n]{250})`,
  'gu',
);
