/**
 * The same text, so that its longest lines can be laid out in good time. For each line on the screen, browsers go through
 * all that was written without a break: a hundred thousand letters stop the page, in whatever is drawn with several fonts
 * (Arabic, Hebrew, Hindi, Korean, emoji, and the spaces between them) and in words that never end most of all. Texts of
 * short lines stay as they are.
 */
export function withLineBreaks(text: string) {
  if (!hasLongLine(text)) return text;
  const marked = text.replace(HEAPS, (_, first: string) => first);
  const parted = ENDLESS.test(marked) ? marked.replace(PORTIONS, part => `${part}${HAIR}`) : marked;
  return parted.replace(STRETCHES, stretch => `${stretch}${SEAM}`);
}

/** Longer than most paragraphs. */
const LONG = 1000;

/** Looks only at the text's every thousandth letter, and at the end of the line before it. */
function hasLongLine(text: string) {
  for (let from = 0; text.length - from > LONG; ) {
    const next = text.lastIndexOf('\n', from + LONG) + 1;
    if (next <= from) return true;
    from = next;
  }
  return false;
}

/** The thinnest space. Letters that stand closer to each other than they are wide do so across a space without width. */
export const HAIR = '\u200A';

/**
 * Keeps letters from being joined. Browsers begin anew behind it, and nobody sees it where letters don't join anyway:
 * behind a space, Chinese, Japanese, Korean and emoji.
 */
export const SEAM = '\u200C';

/** Accents, joiners and the colours of skin. A letter keeps as many as any language has: thousands on one stop the page, too. */
const MARK = '[\\p{M}\\u200C\\u200D\\u{1F3FB}-\\u{1F3FF}]';
const HEAPS = new RegExp(`(${MARK}{8})${MARK}+`, 'gu');

/** Chinese, Japanese, Korean and emoji end their lines anywhere. */
const BREAKING = '\\s\\u200B\\u2E80-\\uFFEF\\p{Extended_Pictographic}';
const LETTER = `[^${BREAKING}]`;
const ENDLESS = new RegExp(`${LETTER}{200}`, 'u');
const PORTIONS = new RegExp(`${LETTER}{200,220}(?![\\p{M}\\u200D])|${LETTER}{220}`, 'gu');

const STRETCHES = new RegExp(
  `[^\\n]{${LONG}}(?:[^\\n]{0,250}?[${BREAKING}]${MARK}*(?<!\\u200D)(?!${MARK})|[^\\n]{250})`,
  'gu',
);
