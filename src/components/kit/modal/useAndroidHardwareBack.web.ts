import { useEffect, useEffectEvent } from 'react';
import { addHistoryEntryBelowPage, blockBrowserNavigation } from '@/helpers/device/window/browserNavigation';
import { useEscapeKey } from '../keyboard/useEscapeKey';
import { useIsPageVisible } from './useIsPageVisible';

/** In browsers, the Escape key and the browser's back button call `onBack`. */
export function useAndroidHardwareBack(active: boolean, onBack: () => unknown) {
  const answer = useEffectEvent(onBack);
  const isInFront = useEffectEvent(useIsPageVisible());
  useEscapeKey(active, onBack);
  useEffect(() => {
    if (!active) return;
    addHistoryEntryBelowPage();
    // If the page is left by one of its own buttons, its open dialogs close with it.
    return blockBrowserNavigation(({ isOwn, isBack }) => isOwn && isBack && isInFront() && answer() !== false);
  }, [active]);
}
