import { useEffect, useEffectEvent } from 'react';
import { holdPage, layFloor } from '@/helpers/device/window/pageMoves';
import { useEscapeKey } from '../keyboard/useEscapeKey';
import { useInFront } from './useInFront';

/** In browsers, the Escape key and the browser's back button call `onBack`. */
export function useAndroidHardwareBack(active: boolean, onBack: () => unknown) {
  const answer = useEffectEvent(onBack);
  const isInFront = useEffectEvent(useInFront());
  useEscapeKey(active, onBack);
  useEffect(() => {
    if (!active) return;
    layFloor();
    // If the page is left by one of its own buttons, its open dialogs close with it.
    return holdPage(({ isOwn, isBack }) => isOwn && isBack && isInFront() && answer() !== false);
  }, [active]);
}
