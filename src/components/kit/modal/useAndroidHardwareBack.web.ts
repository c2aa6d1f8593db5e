import { useEffect, useEffectEvent } from 'react';
import { holdPage, layFloor } from '@/helpers/device/window/pageMoves';
import { useEscapeKey } from '../keyboard/useEscapeKey';
import { useInFront } from './useInFront';

/** In the browser Escape and its back button are the ways back out of what lies on top. */
export function useAndroidHardwareBack(active: boolean, onBack: () => unknown) {
  const answer = useEffectEvent(onBack);
  const isInFront = useEffectEvent(useInFront());
  useEscapeKey(active, onBack);
  useEffect(() => {
    if (!active) return;
    layFloor();
    // A page that is left by a button of its own takes along what lies on it.
    return holdPage(({ isOwn, isBack }) => isOwn && isBack && isInFront() && answer() !== false);
  }, [active]);
}
