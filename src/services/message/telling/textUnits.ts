/** Chinese, Japanese, Korean and Thai do not part their words: one such letter, and the text goes letter by letter. */
const WITHOUT_SPACES = /[\u4E00-\u9FFF\u3040-\u30FF\uAC00-\uD7AF\u0E00-\u0E7F]/;

export const shouldUseCharacterMode = (text: string) => WITHOUT_SPACES.test(text);

/** The smallest pieces that the typewriter shows: words with the space before them, or letters. */
export const getTextUnits = (text: string): string[] =>
  text.match(shouldUseCharacterMode(text) ? /[\uD800-\uDBFF][\uDC00-\uDFFF]|[\s\S]/g : /\s*\S+|\s+$/g) ?? [];

/** A word takes twice as long as a letter or a space: the eye needs the pause. */
export const unitTicks = (unit: string) => (/^\s+\S/.test(unit) ? 2 : 1);
