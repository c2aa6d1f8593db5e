import { withStraightQuotes } from './quotes';

/** What a message says, it says in its first few hundred words. */
const MAX_SIGNS = 3000;
const LONGEST_WORD = 40;

/**
 * A message as the storyteller reads it: one blank between words, straight quotes, no word without end. Everything after
 * this works on a text of limited length, whatever was typed.
 */
export function plainText(text: string): string {
  let plain = '';
  for (const [piece] of text.matchAll(/\n|[^\s]+/g)) {
    if (plain.length > MAX_SIGNS) break;
    if (piece === '\n') {
      if (/[\p{L}\d]$/u.test(plain)) plain += '.';
      continue;
    }
    plain += (plain && ' ') + (piece.length > LONGEST_WORD ? piece.slice(0, LONGEST_WORD) : piece);
  }
  return withStraightQuotes(plain);
}
