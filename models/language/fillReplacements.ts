/** Fills "$1" with the first group of a match. Unlike `replace`, it also works with replacements from a table. */
export const fillMatchGroups = (words: string, found: readonly unknown[]) =>
  words.replace(/\$(\d)/g, (_, i) => String(found[Number(i)] ?? ''));

/** Applies all replacements of a table in their order. */
export const applyReplacements = (text: string, rows: readonly (readonly [said: RegExp, words: string])[]): string =>
  rows.reduce((told, [said, words]) => told.replace(said, (...found) => fillMatchGroups(words, found)), text);
