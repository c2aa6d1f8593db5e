/*
 * Reports whether the tokenizer is ready and starts warming it up if not; a failed attempt is
 * ignored.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { tokenizer, warmTokenizer } from '@/helpers/text/tokens';

export function useTokenizerReady(): boolean {
  const isReady = useSyncExternalStore(tokenizer.subscribe, tokenizer.isReady, tokenizer.isReady);
  useEffect(() => {
    if (!isReady) warmTokenizer().catch(() => {});
  }, [isReady]);
  return isReady;
}
