/** In JavaScript engines, a substring keeps the whole original text in memory. */
export const copySubstringToSaveMemory = (piece: string) => ` ${piece}`.slice(1);
