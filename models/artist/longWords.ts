/** Maximum length of a word, in characters. */
const MAX_LENGTH = 60;
/** Languages that are written without spaces. */
const UNPARTED =
  '\\p{scx=Han}\\p{scx=Hiragana}\\p{scx=Katakana}\\p{scx=Thai}\\p{scx=Lao}\\p{scx=Khmer}\\p{scx=Myanmar}';
const endless = new RegExp(`([^\\s${UNPARTED}]{${MAX_LENGTH}})[^\\s${UNPARTED}]+`, 'gu');

/**
 * Shortens extremely long words. The time of the regular expressions grows with the square of a word's length; a single
 * such prompt blocked the artist for minutes.
 */
export const shortenEndlessWords = (text: string) => text.replace(endless, '$1');
