import { useEffect, useState } from 'react';
import { countTokens } from '@/helpers/text/tokens';
import { useTokenizerReady } from './useTokenizerReady';

/** Counting tokens is slow, so long texts are counted only after a pause: this many ms per character. */
const MS_A_CHARACTER = 0.02;

/** Number of tokens in a text; 0 until the tokenizer has loaded. */
export function useTokenCount(text: string) {
  const isReady = useTokenizerReady();
  const [counted, setCounted] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setCounted(text), text.length * MS_A_CHARACTER);
    return () => clearTimeout(timer);
  }, [text]);
  return isReady ? countTokens(counted) : 0;
}
