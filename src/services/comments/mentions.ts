/** A name that is being typed: where it stands, its sign included. */
export interface Typing {
  term: string;
  start: number;
  end: number;
}

/** What stands right before the caret, if it is the beginning of somebody's name. */
export function nameBefore(text: string, caret: number): Typing | null {
  const [, term] = /(?:^|\s)@([a-zA-Z0-9_-]{0,29})$/.exec(text.slice(0, caret)) ?? [];
  return term === undefined ? null : { term, start: caret - term.length - 1, end: caret };
}

/** The text with the whole name in place of its beginning, and where the caret goes on. */
export function withName(text: string, { start, end }: Typing, username: string) {
  const before = `${text.slice(0, start)}@${username} `;
  return { text: before + text.slice(end).replace(/^ /, ''), caret: before.length };
}

interface Piece {
  text: string;
  /** The name in it, as it is written. */
  name?: string;
}

/** A text while it is written: a sign at the start of a word makes a name of it. */
export const typedNames = (text: string) =>
  cut(text, /@([\w-]+)/g, start => start === 0 || /\s/.test(text[start - 1]!));

/** A text that was said: names are those of people who exist. */
export const saidNames = (text: string) => cut(text, /@([a-z\d][\w-]{2,29})/gi);

function cut(text: string, names: RegExp, isName = (_start: number) => true): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const match of text.matchAll(names)) {
    if (!isName(match.index)) continue;
    if (match.index > end) pieces.push({ text: text.slice(end, match.index) });
    pieces.push({ text: match[0], name: match[1] });
    end = match.index + match[0].length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}
