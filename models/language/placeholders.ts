/** Maximum characters that inserted names may add to a text, because a placeholder can occur on every line. */
const MAX_COUNT = 20_000;

interface Names {
  user?: string;
  char?: string;
}

/**
 * Inserts the names of the player and the main character into an author's text. Placeholders inside names are not
 * replaced.
 */
export const withNames = (text: string, names: Names): string => createNameInserter(names)(text);

/** The same for several texts that share one limit. */
export function createNameInserter({ user = '', char = '' }: Names, max = MAX_COUNT) {
  let left = max;
  return (text: string): string =>
    text.replace(/\{\{(user|char)\}\}/g, (_, who) => {
      const name = who === 'user' ? user : char;
      left -= name.length;
      return left > 0 ? name : '';
    });
}
