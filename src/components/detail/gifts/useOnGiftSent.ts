/*
 * Runs a callback when the shared last-gifted id changes to the given record's id, until unmount.
 */
import { useEffect, useEffectEvent } from 'react';
import { lastGiftedRecordId } from '@/services/wallet/gifts';

export function useOnGiftSent(id: string | undefined, onGiven: () => void) {
  const hear = useEffectEvent(() => {
    if (lastGiftedRecordId.get() === id) onGiven();
  });
  useEffect(() => lastGiftedRecordId.subscribe(hear), []);
}
