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
        if (read > MOST_READ) {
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
const MOST_READ = 200_000;

const [LONG, LONGEST_WORD] = [2000, 200];

/**
 * Where a long text may be cut without another count: behind a line, before a word. The encoder looks at a run without
 * blanks as one word, and its time grows with the square of that.
 */
function* piecesOf(text: string) {
  for (let from = 0, to = 0; from < text.length; from = to) {
    to = text.indexOf('\n', from) + 1 || text.length;
    while (text[to] === '\n' && to - from < LONG) to++;
    if (to - from > LONG) to = text.lastIndexOf(' ', from + LONG);
    if (to <= from) to = from + LONGEST_WORD;
    yield text.slice(from, to);
  }
}

/**
 * What was counted, by its pieces: of a long text that somebody types in, only one is new. What was counted last is still known
 * when there is no room for more, or whoever has counted ahead would count again while everybody waits.
 */
let known = new Map<string, number>();
let older = known;
/** Letters of each of the two, and how many of them an entry takes beside its own. */
const MOST_KNOWN = 8_000_000;
const EACH = 50;
let lettersKnown = 0;

function countPiece(cut: string, count: Count) {
  const before = known.get(cut);
  if (before !== undefined) return before;
  const piece = detached(cut);
  const tokens = older.get(piece) ?? count(piece);
  lettersKnown += piece.length + EACH;
  if (lettersKnown > MOST_KNOWN) {
    older = known;
    known = new Map();
    lettersKnown = piece.length + EACH;
  }
  known.set(piece, tokens);
  return tokens;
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

/** In milliseconds. */
const STEP = 10;

/** Counts every text of a record, however long, with a pause after each step: `countTokens` then knows them all. */
export async function countAhead(record: unknown, pause: () => Promise<unknown>) {
  await warmTokenizer();
  const count = counter.get()!;
  let end = performance.now() + STEP;
  for (const text of textsIn(record)) {
    for (const piece of piecesOf(text)) {
      countPiece(piece, count);
      if (performance.now() < end) continue;
      await pause();
      end = performance.now() + STEP;
    }
  }
}

function* textsIn(value: unknown): Generator<string> {
  if (typeof value === 'string') yield value;
  else if (typeof value === 'object' && value) for (const one of Object.values(value)) yield* textsIn(one);
}

export const tokenizer = { isReady: () => counter.get() !== null, subscribe: counter.subscribe };
