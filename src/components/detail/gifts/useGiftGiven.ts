import { useEffect, useEffectEvent } from 'react';
import { lastGiven } from '@/services/wallet/gifts';

/** Calls `onGiven` after the user has sent a gift for the given record. */
export function useGiftGiven(id: string | undefined, onGiven: () => void) {
  const hear = useEffectEvent(() => {
    if (lastGiven.get() === id) onGiven();
  });
  useEffect(() => lastGiven.subscribe(hear), []);
}
