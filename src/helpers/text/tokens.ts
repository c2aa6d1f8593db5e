import { createObservable } from '@/helpers/flow/observable';
import { detached } from './detached';

type Count = (text: string) => number;

/** The encoder's tables weigh a megabyte: they come when something is first counted. */
const counter = createObservable<Count | null>(null);
let loading: Promise<void> | undefined;

/** Resolves once texts can be counted. */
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
        // A text that spells a marker of the model's is a text like any other.
        return countTokens(piece, { disallowedSpecial: new Set() });
      });
    })
    .catch(error => {
      loading = undefined;
      throw error;
    });
  return loading;
}

/** Letters. The encoder remembers every word, and once it has no room for another one, each costs more than the last. */
const MAX_READ = 200_000;

const [SHORT, LONG, LONGEST_WORD] = [40, 2000, 200];

/**
 * Where a long text may be cut without another count: behind a line, before a word. The encoder looks at a run without
 * blanks as one word, and its time grows with the square of that.
 */
function* piecesOf(text: string) {
  let line = -1;
  for (let from = 0, to = 0; from < text.length; from = to) {
    // A text without lines or blanks is looked through once, and not for each piece.
    if (line < from + SHORT) line = text.indexOf('\n', from + SHORT);
    if (line < 0) line = text.length;
    to = Math.min(line + 1, text.length);
    while (text[to] === '\n' && to - from < LONG) to++;
    if (to - from > LONG) to = from + (text.slice(from, from + LONG + 1).lastIndexOf(' ') || -1);
    if (to <= from) to = from + LONGEST_WORD;
    yield text.slice(from, to);
  }
}

/** What was counted, by its pieces: of a long text that somebody types in, only one is new. */
let known = new Map<string, number>();
let older = known;
/** Letters of each of the two, and how many of them an entry takes beside its own. */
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

/** What is counted while everybody waits: by the pieces that were counted before, and for so long. */
let hasty: { counted: ReadonlyMap<string, number>; until: number; left: Set<string> } | undefined;

function countPiece(cut: string, count: Count) {
  const before = known.get(cut);
  if (before !== undefined) return before;
  const tokens = older.get(cut) ?? hasty?.counted.get(cut);
  if (tokens === undefined && hasty && performance.now() > hasty.until) {
    hasty.left.add(cut);
    return 0;
  }
  const piece = detached(cut);
  return remember(piece, tokens ?? count(piece));
}

/** What a text takes of a model's memory; 0 until the encoder is there. */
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

/** There is more to count than others can wait for. */
export class Uncounted extends Error {
  constructor(readonly pieces: string[]) {
    super('Too much is still to be counted.');
  }
}

/** In milliseconds. */
const HASTE = 10;

/**
 * Does what counts texts while others wait. Where that takes too long it fails with all that is `Uncounted`: that is counted
 * elsewhere, each piece by `countTokens`, and comes with the next try.
 */
export function countInHaste<T>(counted: ReadonlyMap<string, number>, work: () => T): T {
  const own = { counted, until: performance.now() + HASTE, left: new Set<string>() };
  hasty = own;
  try {
    const result = work();
    if (own.left.size) throw new Uncounted([...own.left]);
    return result;
  } finally {
    hasty = undefined;
  }
}

export const tokenizer = { isReady: () => counter.get() !== null, subscribe: counter.subscribe };
