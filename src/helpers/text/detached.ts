/** Copies a substring. In JavaScript engines, a substring keeps the whole original text in memory. */
export const detached = (piece: string) => ` ${piece}`.slice(1);
