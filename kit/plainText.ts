/** Scripts whose letters are joined. Words in them may need invisible joiners between the letters. */
const JOINED =
  '\\p{scx=Arabic}\\p{scx=Syriac}\\p{scx=Devanagari}\\p{scx=Bengali}\\p{scx=Gurmukhi}\\p{scx=Gujarati}\\p{scx=Oriya}\\p{scx=Tamil}\\p{scx=Telugu}\\p{scx=Kannada}\\p{scx=Malayalam}\\p{scx=Sinhala}\\p{scx=Khmer}\\p{scx=Myanmar}';

/** Invisible characters that change the previous one: needed in Persian, Hindi, emoji, flags and Japanese names. */
const NEEDED = [
  `(?<=(?=[\\p{L}\\p{M}])[${JOINED}])[\\u200c\\u200d](?![\\u200c\\u200d])`,
  '(?<=[\\p{Extended_Pictographic}\\p{Emoji_Modifier}\\ufe0f])\\u200d(?=\\p{Extended_Pictographic})',
  '(?<=\\p{Extended_Pictographic})[\\ufe0e\\ufe0f]',
  '(?<=[\\d#*])\\ufe0f(?=\\u20e3)',
  '(?<=\\u{1f3f4}[\\u{e0061}-\\u{e007a}]{0,6})[\\u{e0061}-\\u{e007f}]',
  '(?<=\\p{Ideographic})[\\u{e0100}-\\u{e01ef}]',
].join('|');

/**
 * Characters without a visible glyph, such as unassigned and private-use ones. Emoji are excepted, because they may be
 * newer than this Unicode version.
 */
const BLANK = '(?!\\p{Extended_Pictographic})[\\p{Cn}\\p{Co}\\ua78f\\ufffc]';

const unseen = new RegExp(
  `(?!${NEEDED})[\\p{Default_Ignorable_Code_Point}\\p{Cc}\\p{Cs}\\u2028\\u2029\\u070f\\u2800\\ufff9-\\ufffb\\u{13430}-\\u{1343f}\\u{1d159}]|${BLANK}`,
  'gu',
);

const marksWithoutLetter = /(?<!\S)[\p{Mn}\p{Me}]+/gu;

/** Invisible characters could make two names look the same. */
export const toLineWithoutInvisibleCharacters = (text: string) =>
  text.replace(/\s+/g, ' ').replace(unseen, '').replace(marksWithoutLetter, '').trim();

/**
 * More combining marks on a letter than any language uses (they cover neighbouring text), and characters that reverse
 * the text direction.
 */
const distorting = /[\p{Mn}\p{Me}](?<=(?:[\p{Mn}\p{Me}]\p{Cf}*){9})|[\u202d\u202e]/gu;

export const hasDistortingCharacters = (text: string) => text.search(distorting) >= 0;

const MAX_COMMENT_LINES = 40;
const lineWideCharacters = /[\ufdfd\ua9c5\u2e3a\u2e3b\u{12219}\u{1242b}]/gu;
export const hasExtraWideCharacters = (text: string) => text.search(lineWideCharacters) >= 0;

export function cleanPublicText(text: string): string {
  const lines = text
    .split(/\r\n?|[\n\v\f\u0085\u2028\u2029]/)
    .map(line => (toLineWithoutInvisibleCharacters(line) ? line.replace(distorting, '').trimEnd() : ''))
    .filter((line, i, all) => line || all[i - 1]);
  const rest = lines.splice(MAX_COMMENT_LINES).filter(Boolean);
  // Characters as wide as a line count as lines, but the first three are always kept.
  let left = Math.max(3, MAX_COMMENT_LINES - lines.length);
  return [lines.join('\n').trim(), ...rest]
    .join(' ')
    .replace(lineWideCharacters, letter => (left-- > 0 ? letter : ''))
    .trim();
}

export const cleanPublicLine = (text: string) => toLineWithoutInvisibleCharacters(cleanPublicText(text));
