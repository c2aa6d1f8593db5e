import { useEffect, useState } from 'react';
import { countTokens } from '@/helpers/text/tokens';
import { useTokenizerReady } from './useTokenizerReady';

/** Counting takes longer than a key may: a long text is counted when the typing rests. */
const MS_A_CHARACTER = 0.02;

/** What a text takes of the storyteller's memory; 0 until that can be told. */
export function useTokenCount(text: string) {
  const isReady = useTokenizerReady();
  const [counted, setCounted] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setCounted(text), text.length * MS_A_CHARACTER);
    return () => clearTimeout(timer);
  }, [text]);
  return isReady ? countTokens(counted) : 0;
}
