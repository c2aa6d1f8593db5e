import { replaceCurlyQuotes } from './quotes';

const MAX_CHARACTERS = 3000;
const LONGEST_WORD = 40;

/**
 * Simplifies a message: single spaces, straight quotation marks, and no extremely long words. This keeps all regular
 * expressions fast that are applied later.
 */
export function normalizeMessageText(text: string): string {
  let plain = '';
  for (const [piece] of text.matchAll(/\n|[^\s]+/g)) {
    if (plain.length > MAX_CHARACTERS) break;
    if (piece === '\n') {
      if (/[\p{L}\d]$/u.test(plain)) plain += '.';
      continue;
    }
    plain += (plain && ' ') + (piece.length > LONGEST_WORD ? piece.slice(0, LONGEST_WORD) : piece);
  }
  return replaceCurlyQuotes(plain);
}
