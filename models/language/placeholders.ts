/**
 * Maximum number of characters that inserted names may add to a text. Without this limit, a text full of placeholders
 * could become extremely long.
 */
const MAX_COUNT = 20_000;

interface Names {
  user?: string;
  char?: string;
}

/** Placeholders within the inserted names are not replaced. */
export const insertNamesIntoText = (text: string, names: Names): string => createNameInserter(names)(text);

/** All texts share one limit for the added characters. */
export function createNameInserter({ user = '', char = '' }: Names, max = MAX_COUNT) {
  let left = max;
  return (text: string): string =>
    text.replace(/\{\{(user|char)\}\}/g, (_, who) => {
      const name = who === 'user' ? user : char;
      left -= name.length;
      return left > 0 ? name : '';
    });
}
