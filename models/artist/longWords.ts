const MAX_WORD_LENGTH = 60;
const SCRIPTS_WITHOUT_SPACES =
  '\\p{scx=Han}\\p{scx=Hiragana}\\p{scx=Katakana}\\p{scx=Thai}\\p{scx=Lao}\\p{scx=Khmer}\\p{scx=Myanmar}';
const endless = new RegExp(
  `([^\\s${SCRIPTS_WITHOUT_SPACES}]{${MAX_WORD_LENGTH}})[^\\s${SCRIPTS_WITHOUT_SPACES}]+`,
  'gu',
);

/**
 * The time of the regular expressions grows with the square of a word's length; a single such prompt blocked the artist
 * for minutes.
 */
export const shortenEndlessWords = (text: string) => text.replace(endless, '$1');
