/*
 * Runs a copy and keeps isCopied true for 1500 ms after it succeeds. The time of the copy serves
 * as the state, so a second copy changes the effect's dependency and restarts the countdown.
 */
import { useEffect, useState } from 'react';
import { copyTextAndShowResult } from '@/services/copyTextAndShowResult';

const SHOWN_MS = 1500;

export function useCopyToClipboard() {
  const [copiedAt, setCopiedAt] = useState(0);
  useEffect(() => {
    if (!copiedAt) return;
    const timer = setTimeout(() => setCopiedAt(0), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [copiedAt]);
  return {
    isCopied: copiedAt > 0,
    async copy(text: string) {
      if (await copyTextAndShowResult(text)) setCopiedAt(Date.now());
    },
  };
}
