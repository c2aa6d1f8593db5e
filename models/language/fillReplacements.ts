/**
 * Fills "$1" with the first group of a match, "$2" with the second, and so on. Unlike `replace`, it works with texts
 * from a table.
 */
export const fillRegExpGroups = (words: string, found: readonly unknown[]) =>
  words.replace(/\$(\d)/g, (_, i) => String(found[Number(i)] ?? ''));

export const applyReplacements = (text: string, rows: readonly (readonly [said: RegExp, words: string])[]): string =>
  rows.reduce((told, [said, words]) => told.replace(said, (...found) => fillRegExpGroups(words, found)), text);
