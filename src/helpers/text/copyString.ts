/** Copies a substring. In JavaScript engines, a substring keeps the whole original text in memory. */
export const copyStringFromParent = (piece: string) => ` ${piece}`.slice(1);
