/** Chinese, Japanese, Korean and Thai text is shown character by character, because it has no spaces between words. */
const WITHOUT_SPACES = /[\u4E00-\u9FFF\u3040-\u30FF\uAC00-\uD7AF\u0E00-\u0E7F]/;

export const shouldUseCharacterMode = (text: string) => WITHOUT_SPACES.test(text);

/** The units that the typewriter shows one by one: words with the space before them, or characters. */
export const getTextUnits = (text: string): string[] =>
  text.match(shouldUseCharacterMode(text) ? /[\uD800-\uDBFF][\uDC00-\uDFFF]|[\s\S]/g : /\s*\S+|\s+$/g) ?? [];

/** Duration of a unit in animation steps: a word is shown for twice as long as a character or a space. */
export const unitTicks = (unit: string) => (/^\s+\S/.test(unit) ? 2 : 1);
