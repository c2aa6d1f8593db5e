/** Letters that write some languages joined need a sign between them that nobody sees. */
const JOINED =
  '\\p{scx=Arabic}\\p{scx=Syriac}\\p{scx=Devanagari}\\p{scx=Bengali}\\p{scx=Gurmukhi}\\p{scx=Gujarati}\\p{scx=Oriya}\\p{scx=Tamil}\\p{scx=Telugu}\\p{scx=Kannada}\\p{scx=Malayalam}\\p{scx=Sinhala}\\p{scx=Khmer}\\p{scx=Myanmar}';

/** Signs that change how the one before them looks: in Persian and Hindi, in emoji and flags, in Japanese names. */
const NEEDED = [
  `(?<=(?=[\\p{L}\\p{M}])[${JOINED}])[\\u200c\\u200d](?![\\u200c\\u200d])`,
  '(?<=[\\p{Extended_Pictographic}\\p{Emoji_Modifier}\\ufe0f])\\u200d(?=\\p{Extended_Pictographic})',
  '(?<=\\p{Extended_Pictographic})[\\ufe0e\\ufe0f]',
  '(?<=[\\d#*])\\ufe0f(?=\\u20e3)',
  '(?<=\\u{1f3f4}[\\u{e0061}-\\u{e007a}]{0,6})[\\u{e0061}-\\u{e007f}]',
  '(?<=\\p{Ideographic})[\\u{e0100}-\\u{e01ef}]',
].join('|');

/** Letters without a picture: nobody's, those of one maker, a dot of scholars, and the place of a thing. An emoji may be newer than this server. */
const BLANK = '(?!\\p{Extended_Pictographic})[\\p{Cn}\\p{Co}\\ua78f\\ufffc]';

const unseen = new RegExp(
  `(?!${NEEDED})[\\p{Default_Ignorable_Code_Point}\\p{Cc}\\p{Cs}\\u2028\\u2029\\u070f\\u2800\\ufff9-\\ufffb\\u{13430}-\\u{1343f}\\u{1d159}]|${BLANK}`,
  'gu',
);

/** Marks that stand above and below no letter. */
const loose = /(?<!\S)[\p{Mn}\p{Me}]+/gu;

/** One line of what can be seen: nothing that hides in a name, or makes two of them look alike. */
export const visibleLine = (text: string) => text.replace(/\s+/g, ' ').replace(unseen, '').replace(loose, '').trim();

/**
 * Marks above and below a letter, beyond those that any language writes there: they climb over what others say. And signs
 * that mirror whatever follows: nobody who writes from right to left needs them.
 */
const distorting = /[\p{Mn}\p{Me}](?<=(?:[\p{Mn}\p{Me}]\p{Cf}*){9})|[\u202d\u202e]/gu;

export const isDistorted = (text: string) => text.search(distorting) >= 0;

/** A comment is as high as what it says: so many lines, the rest runs on, and never two blank ones in a row. */
const MAX_LINES = 40;
/** Letters that are each as wide as a line. */
const wide = /[\ufdfd\ua9c5\u2e3a\u2e3b\u{12219}\u{1242b}]/gu;
export const isWide = (text: string) => text.search(wide) >= 0;

/** What somebody says to everybody, without the room that nothing fills. Empty when there is nothing to be seen. */
export function cleanText(text: string): string {
  const lines = text
    .split(/\r\n?|[\n\v\f\u0085\u2028\u2029]/)
    .map(line => (visibleLine(line) ? line.replace(distorting, '').trimEnd() : ''))
    .filter((line, i, all) => line || all[i - 1]);
  const rest = lines.splice(MAX_LINES).filter(Boolean);
  // Whoever begins with one has it, however much follows.
  let left = Math.max(3, MAX_LINES - lines.length);
  return [lines.join('\n').trim(), ...rest]
    .join(' ')
    .replace(wide, letter => (left-- > 0 ? letter : ''))
    .trim();
}

/** The same for a title or a name, which has one line. */
export const cleanLine = (text: string) => visibleLine(cleanText(text));
