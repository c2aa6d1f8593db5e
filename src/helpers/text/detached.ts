/**
 * A piece of a text for whoever keeps it for long. A piece that was only cut out has the whole text stay in memory: a thousand
 * words of as many books are a thousand books.
 */
export const detached = (piece: string) => ` ${piece}`.slice(1);
