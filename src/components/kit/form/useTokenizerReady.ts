import { useEffect, useSyncExternalStore } from 'react';
import { tokenizer, warmTokenizer } from '@/helpers/text/tokens';

/** Whether the tokenizer for `countTokens` has loaded. Renders the component again when it has. */
export function useTokenizerReady(): boolean {
  const isReady = useSyncExternalStore(tokenizer.subscribe, tokenizer.isReady, tokenizer.isReady);
  useEffect(() => {
    if (!isReady) warmTokenizer().catch(() => {});
  }, [isReady]);
  return isReady;
}
