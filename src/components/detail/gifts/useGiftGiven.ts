import { useEffect, useEffectEvent } from 'react';
import { lastGiven } from '@/services/wallet/gifts';

/** Called when the reader has sent a gift for what a page shows. */
export function useGiftGiven(id: string | undefined, onGiven: () => void) {
  const hear = useEffectEvent(() => {
    if (lastGiven.get() === id) onGiven();
  });
  useEffect(() => lastGiven.subscribe(hear), []);
}
