import { useEffect, useEffectEvent } from 'react';
import { lastGiftedRecordId } from '@/services/wallet/gifts';

/** Calls `onGiven` after the user has sent a gift for the given record. */
export function useOnGiftSent(id: string | undefined, onGiven: () => void) {
  const hear = useEffectEvent(() => {
    if (lastGiftedRecordId.get() === id) onGiven();
  });
  useEffect(() => lastGiftedRecordId.subscribe(hear), []);
}
