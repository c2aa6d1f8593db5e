import { withStraightQuotes } from './quotes';

/** Maximum characters to analyse. */
const MAX_SIGNS = 3000;
const LONGEST_WORD = 40;

/**
 * Normalizes a message: single spaces, straight quotes, limited word length. This also limits the running time of all
 * later patterns.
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
