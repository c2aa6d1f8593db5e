/** Letters that names may add to one text: it may say a name on every line, and no name is a text. */
const MOST = 20_000;

/** A text of an author with the names of the player and of the first of the cast where they belong. A name is only read as one. */
export function withNames(text: string, { user = '', char = '' }: { user?: string; char?: string }): string {
  let left = MOST;
  return text.replace(/\{\{(user|char)\}\}/g, (_, who) => {
    const name = who === 'user' ? user : char;
    left -= name.length;
    return left > 0 ? name : '';
  });
}
