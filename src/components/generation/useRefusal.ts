import { useState } from 'react';
import { useIsGone } from '@/components/kit/useIsGone';
import { asStreamError } from '@/helpers/net/streamError';

export interface Refusal {
  message: string;
  /** The nearest wish that can be fulfilled. */
  offer?: string;
}

/** Keeps why a wish was refused beside its words, until they change. What `listenFor` answers goes along with the request. */
export function useRefusal(prompt: string) {
  const isGone = useIsGone();
  const [refused, setRefused] = useState<(Refusal & { prompt: string }) | null>(null);
  function listenFor(asked: string) {
    setRefused(null);
    return (reason: unknown) => {
      const { message, data } = asStreamError(reason);
      const { isWish, offer } = (data ?? {}) as { isWish?: boolean; offer?: string };
      if (isGone() || !isWish || !message) return false;
      setRefused({ prompt: asked, message, offer });
      return true;
    };
  }
  return { refusal: refused?.prompt === prompt ? refused : null, listenFor };
}
