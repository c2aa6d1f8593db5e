import { useEffect } from 'react';
import { createObservable } from '@/helpers/flow/observable';

/**
 * Number of open viewers, dialogs and players on the page. While there are any, the music player doesn't float above
 * it.
 */
export const openOverlayCount = createObservable(0);

export function useCountAsOpenOverlay(isOpen = true) {
  useEffect(() => {
    if (!isOpen) return;
    openOverlayCount.set(openOverlayCount.get() + 1);
    return () => openOverlayCount.set(openOverlayCount.get() - 1);
  }, [isOpen]);
}
