/** Splits an identifier into words: "create_characterNo2" becomes create, character, No, 2. */
const wordsOf = (text: string) =>
  text.match(/\d+(?:st|nd|rd|th)(?!\p{L})|\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+|[\p{Lo}\p{M}]+|\d+/gu) ?? [];

/**
 * Leaves the rest of each word as it is, so "newHP" becomes "New HP".
 */
export const startCase = (text: string) =>
  wordsOf(text)
    .map(word => word[0]!.toUpperCase() + word.slice(1))
    .join(' ');

/**
 * Lowers the rest, unlike startCase: "HP" becomes "Hp". For an empty word charAt gives an empty
 * string, so it stays empty.
 */
export const capitaliseWord = <Word extends string>(word: Word) =>
  (word.charAt(0).toUpperCase() + word.slice(1).toLowerCase()) as Capitalize<Lowercase<Word>>;

export const kebabCase = (text: string) => wordsOf(text).join('-').toLowerCase();
