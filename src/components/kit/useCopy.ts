import { useEffect, useState } from 'react';
import { copyWithMessage } from '@/services/copyWithMessage';

const SHOWN_MS = 1500;

/** For a button that copies a text, and says for a moment that it has. */
export function useCopy() {
  const [copiedAt, setCopiedAt] = useState(0);
  useEffect(() => {
    if (!copiedAt) return;
    const timer = setTimeout(() => setCopiedAt(0), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [copiedAt]);
  return {
    isCopied: copiedAt > 0,
    async copy(text: string) {
      if (await copyWithMessage(text)) setCopiedAt(Date.now());
    },
  };
}
