/**
 * Finds the mention being typed at the cursor, completes it, and cuts text into plain pieces and
 * mentions. `start` is the position of the "@" and `end` the cursor, so `completeMention` can
 * replace exactly that range.
 */
export interface PartialMention {
  term: string;
  start: number;
  end: number;
}

export function findMentionBeforeCursor(text: string, caret: number): PartialMention | null {
  const [, term] = /(?:^|\s)@([a-zA-Z0-9_-]{0,29})$/.exec(text.slice(0, caret)) ?? [];
  return term === undefined ? null : { term, start: caret - term.length - 1, end: caret };
}

export function completeMention(text: string, { start, end }: PartialMention, username: string) {
  const before = `${text.slice(0, start)}@${username} `;
  return { text: before + text.slice(end).replace(/^ /, ''), caret: before.length };
}

interface Piece {
  text: string;
  name?: string;
}

export const findMentionsInDraft = (text: string) =>
  cut(text, /@([\w-]+)/g, start => start === 0 || /\s/.test(text[start - 1]!));

/** Finds mentions in a saved comment, where names must have the form of existing user names. */
export const findMentionsInComment = (text: string) => cut(text, /@([a-z\d][\w-]{2,29})/gi);

/**
 * The pieces joined together give the whole text again. `names` needs the g flag, or `matchAll`
 * throws.
 */
function cut(text: string, names: RegExp, isName = (_start: number) => true): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const match of text.matchAll(names)) {
    // `end` stays where it is, so a rejected match becomes part of the next plain piece.
    if (!isName(match.index)) continue;
    if (match.index > end) pieces.push({ text: text.slice(end, match.index) });
    pieces.push({ text: match[0], name: match[1] });
    end = match.index + match[0].length;
  }
  if (end < text.length) pieces.push({ text: text.slice(end) });
  return pieces;
}
