import { createObservable } from '@/helpers/flow/observable';

type Count = (text: string) => number;

/** The encoder's tables weigh a megabyte: they come when something is first counted. */
const counter = createObservable<Count | null>(null);
let loading: Promise<void> | undefined;

/** Resolves once texts can be counted. */
export function warmTokenizer(): Promise<void> {
  loading ??= import('gpt-tokenizer/encoding/cl100k_base')
    .then(({ countTokens }) => {
      // A text that spells a marker of the model's is a text like any other.
      const count: Count = text => countTokens(text, { disallowedSpecial: new Set() });
      counter.set(text => partsOf(text).reduce((sum, part) => sum + count(part), 0));
    })
    .catch(error => {
      loading = undefined;
      throw error;
    });
  return loading;
}

/** The encoder looks at a run of letters, signs or blanks as one: no word is that long, and the time grows with its square. */
const LONG_RUN = /\p{L}{200}|[^\s\p{L}\p{N}]{200}|\s{200}/gu;

function partsOf(text: string): string[] {
  const parts: string[] = [];
  let from = 0;
  for (const { index, 0: run } of text.matchAll(LONG_RUN)) {
    parts.push(text.slice(from, index + run.length));
    from = index + run.length;
  }
  return from ? [...parts, text.slice(from)] : [text];
}

/** What a text takes of a model's memory; 0 until the encoder is there. */
export function countTokens(text: string | null | undefined): number {
  if (!text) return 0;
  const count = counter.get();
  if (!count) warmTokenizer().catch(() => {});
  try {
    return count?.(text) ?? 0;
  } catch {
    return 0;
  }
}

export const tokenizer = { isReady: () => counter.get() !== null, subscribe: counter.subscribe };
