import { useEffect } from 'react';
import { createObservable } from '@/helpers/flow/observable';

/**
 * Number of open viewers, dialogs and players on the page. While there are any, the music player doesn't float above
 * it.
 */
export const openOverlayCount = createObservable(0);

/** Includes this component in `openOverlayCount` while `isTaken` is true. */
export function useCountAsOpenOverlay(isTaken = true) {
  useEffect(() => {
    if (!isTaken) return;
    openOverlayCount.set(openOverlayCount.get() + 1);
    return () => openOverlayCount.set(openOverlayCount.get() - 1);
  }, [isTaken]);
}
