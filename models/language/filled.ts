/** What a match becomes: "$1" stands for its first part. A pattern and its words may then come from a table. */
export const filled = (words: string, found: readonly unknown[]) =>
  words.replace(/\$(\d)/g, (_, i) => String(found[Number(i)] ?? ''));

/** A text with all that stands in a table said in other words, row by row. */
export const retold = (text: string, rows: readonly (readonly [said: RegExp, words: string])[]): string =>
  rows.reduce((told, [said, words]) => told.replace(said, (...found) => filled(words, found)), text);
