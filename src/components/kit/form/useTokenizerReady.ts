import { useEffect, useSyncExternalStore } from 'react';
import { tokenizer, warmTokenizer } from '@/helpers/text/tokens';

/** Whether `countTokens` answers already; whoever uses this is drawn again when it does. */
export function useTokenizerReady(): boolean {
  const isReady = useSyncExternalStore(tokenizer.subscribe, tokenizer.isReady, tokenizer.isReady);
  useEffect(() => {
    if (!isReady) warmTokenizer().catch(() => {});
  }, [isReady]);
  return isReady;
}
