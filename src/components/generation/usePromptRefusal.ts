import { useState } from 'react';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { asStreamError } from '@/helpers/net/streamError';

export interface PromptRefusal {
  message: string;
  /** Closest prompt that would be accepted. */
  offer?: string;
}

/** Reason why a prompt was refused, kept until the prompt changes. Send the result of `listenFor` with the request. */
export function usePromptRefusal(prompt: string) {
  const isUnmounted = useIsUnmounted();
  const [refused, setRefused] = useState<(PromptRefusal & { prompt: string }) | null>(null);
  function listenFor(asked: string) {
    setRefused(null);
    return (reason: unknown) => {
      const { message, data } = asStreamError(reason);
      const { isWish, offer } = (data ?? {}) as { isWish?: boolean; offer?: string };
      if (isUnmounted() || !isWish || !message) return false;
      setRefused({ prompt: asked, message, offer });
      return true;
    };
  }
  return { refusal: refused?.prompt === prompt ? refused : null, listenFor };
}
