import { createObservable } from '@/helpers/flow/observable';
import { copySubstringToSaveMemory } from './copyString';

type Count = (text: string) => number;

/** The token encoder is a megabyte large, so it is loaded on first use. */
const counter = createObservable<Count | null>(null);
let loading: Promise<void> | undefined;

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

/** When a user edits a long text, only the changed piece is counted again. */
let tokenCountsByPiece = new Map<string, number>();
let older = tokenCountsByPiece;
/** Applies to each of the two caches of token counts. */
const MAX_CACHED_CHARACTERS = 8_000_000;
const EACH = 50;
let lettersKnown = 0;

function remember(piece: string, tokens: number) {
  lettersKnown += piece.length + EACH;
  if (lettersKnown > MAX_CACHED_CHARACTERS) {
    older = tokenCountsByPiece;
    tokenCountsByPiece = new Map();
    lettersKnown = piece.length + EACH;
  }
  tokenCountsByPiece.set(piece, tokens);
  return tokens;
}

let timeLimitedCount: { counted: ReadonlyMap<string, number>; until: number; left: Set<string> } | undefined;

function countPiece(cut: string, count: Count) {
  const before = tokenCountsByPiece.get(cut);
  if (before !== undefined) return before;
  const tokens = older.get(cut) ?? timeLimitedCount?.counted.get(cut);
  if (tokens === undefined && timeLimitedCount && performance.now() > timeLimitedCount.until) {
    timeLimitedCount.left.add(cut);
    return 0;
  }
  const piece = copySubstringToSaveMemory(cut);
  return remember(piece, tokens ?? count(piece));
}

/** Returns 0 until the encoder is loaded. */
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

export class TokenCountTimeoutError extends Error {
  constructor(readonly pieces: string[]) {
    super('Too much is still to be counted.');
  }
}

const COUNT_TIME_LIMIT_MS = 10;

/**
 * Runs `work`, which counts tokens, with a short deadline. If it takes too long, it throws a `TokenCountTimeoutError`
 * with the remaining pieces. Count these with `countTokens` first and then try again.
 */
export function countTokensWithinTimeLimit<T>(counted: ReadonlyMap<string, number>, work: () => T): T {
  const own = { counted, until: performance.now() + COUNT_TIME_LIMIT_MS, left: new Set<string>() };
  timeLimitedCount = own;
  try {
    const result = work();
    if (own.left.size) throw new TokenCountTimeoutError([...own.left]);
    return result;
  } finally {
    timeLimitedCount = undefined;
  }
}

export const tokenizer = { isReady: () => counter.get() !== null, subscribe: counter.subscribe };
