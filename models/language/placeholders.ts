/** Letters that names may add to one text: it may say a name on every line, and no name is a text. */
const MOST = 20_000;

interface Names {
  user?: string;
  char?: string;
}

/** A text of an author with the names of the player and of the first of the cast where they belong. A name is only read as one. */
export const withNames = (text: string, names: Names): string => naming(names)(text);

/** The same for many texts that are read together: they share what names may add. */
export function naming({ user = '', char = '' }: Names, max = MOST) {
  let left = max;
  return (text: string): string =>
    text.replace(/\{\{(user|char)\}\}/g, (_, who) => {
      const name = who === 'user' ? user : char;
      left -= name.length;
      return left > 0 ? name : '';
    });
}
