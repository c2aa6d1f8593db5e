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
      counter.set(text => countTokens(text, { disallowedSpecial: new Set() }));
    })
    .catch(error => {
      loading = undefined;
      throw error;
    });
  return loading;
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
