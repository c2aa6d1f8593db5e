/** Longer than any word that is one. */
const LONGEST = 60;
/** Some languages are written without a space between words. */
const UNPARTED =
  '\\p{scx=Han}\\p{scx=Hiragana}\\p{scx=Katakana}\\p{scx=Thai}\\p{scx=Lao}\\p{scx=Khmer}\\p{scx=Myanmar}';
const endless = new RegExp(`([^\\s${UNPARTED}]{${LONGEST}})[^\\s${UNPARTED}]+`, 'gu');

/**
 * A text without the rest of words that never end: each rule that reads it goes through such a word from each of its letters,
 * and a picture for somebody else waited for minutes.
 */
export const withoutLongWords = (text: string) => text.replace(endless, '$1');
