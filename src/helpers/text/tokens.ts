import { createObservable } from '@/helpers/flow/observable';
import { copySubstringWithoutOriginal } from './copyString';

type Count = (text: string) => number;

/** The token encoder is a megabyte large, so it is loaded on first use. */
const counter = createObservable<Count | null>(null);
let loading: Promise<void> | undefined;

/** Loads the token encoder; resolves when `countTokens` can use it. */
export function warmTokenizer(): Promise<void> {
  loading ??= import('gpt-tokenizer/encoding/cl100k_base')
    .then(({ countTokens, clearMergeCache }) => {
      let read = 0;
      counter.set(piece => {
        read += piece.length;
        if (read > MAX_READ) {
          clearMergeCache();
          read = piece.length;
        }
        // Counts the model's special markers as normal text.
        return countTokens(piece, { disallowedSpecial: new Set() });
      });
    })
    .catch(error => {
      loading = undefined;
      throw error;
    });
  return loading;
}

/**
 * In characters. The encoder caches every word and becomes slower when its cache is full, so it is cleared after this
 * much text.
 */
const MAX_READ = 200_000;

const [SHORT, LONG, LONGEST_WORD] = [40, 2000, 200];

/**
 * Splits long text at positions that don't change the token count: after a line or before a word. The encoder's time
 * grows with the square of the length of a run without spaces.
 */
function* piecesOf(text: string) {
  let line = -1;
  for (let from = 0, to = 0; from < text.length; from = to) {
    // Remembers where the next line ends, so that the text isn't searched again for each piece.
    if (line < from + SHORT) line = text.indexOf('\n', from + SHORT);
    if (line < 0) line = text.length;
    to = Math.min(line + 1, text.length);
    while (text[to] === '\n' && to - from < LONG) to++;
    if (to - from > LONG) to = from + (text.slice(from, from + LONG + 1).lastIndexOf(' ') || -1);
    if (to <= from) to = from + LONGEST_WORD;
    yield text.slice(from, to);
  }
}

/** Token counts by piece. When a user edits a long text, only the changed piece is counted again. */
let known = new Map<string, number>();
let older = known;
/** Maximum number of characters in each of the two caches of token counts. */
const MAX_KNOWN = 8_000_000;
const EACH = 50;
let lettersKnown = 0;

function remember(piece: string, tokens: number) {
  lettersKnown += piece.length + EACH;
  if (lettersKnown > MAX_KNOWN) {
    older = known;
    known = new Map();
    lettersKnown = piece.length + EACH;
  }
  known.set(piece, tokens);
  return tokens;
}

/** State of `countTokensWithinTimeLimit`: known counts, the deadline, and the pieces that are still uncounted. */
let hasty: { counted: ReadonlyMap<string, number>; until: number; left: Set<string> } | undefined;

function countPiece(cut: string, count: Count) {
  const before = known.get(cut);
  if (before !== undefined) return before;
  const tokens = older.get(cut) ?? hasty?.counted.get(cut);
  if (tokens === undefined && hasty && performance.now() > hasty.until) {
    hasty.left.add(cut);
    return 0;
  }
  const piece = copySubstringWithoutOriginal(cut);
  return remember(piece, tokens ?? count(piece));
}

/** Number of tokens in a text; 0 until the encoder is loaded. */
export function countTokens(text: string | null | undefined): number {
  if (!text) return 0;
  const count = counter.get();
  if (!count) {
    warmTokenizer().catch(() => {});
    return 0;
  }
  let sum = 0;
  for (const piece of piecesOf(text)) sum += countPiece(piece, count);
  return sum;
}

/** Thrown when counting would take longer than the deadline. */
export class TokenCountTimeoutError extends Error {
  constructor(readonly pieces: string[]) {
    super('Too much is still to be counted.');
  }
}

/** Time limit for counting tokens in `countTokensWithinTimeLimit`, in milliseconds. */
const HASTE = 10;

/**
 * Runs `work`, which counts tokens, with a short deadline. If it takes too long, it throws a `TokenCountTimeoutError`
 * with the remaining pieces. Count these with `countTokens` first and then try again.
 */
export function countTokensWithinTimeLimit<T>(counted: ReadonlyMap<string, number>, work: () => T): T {
  const own = { counted, until: performance.now() + HASTE, left: new Set<string>() };
  hasty = own;
  try {
    const result = work();
    if (own.left.size) throw new TokenCountTimeoutError([...own.left]);
    return result;
  } finally {
    hasty = undefined;
  }
}

export const tokenizer = { isReady: () => counter.get() !== null, subscribe: counter.subscribe };
