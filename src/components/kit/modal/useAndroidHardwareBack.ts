import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useIsPageVisible } from './useIsPageVisible';

/**
 * While `active`, the system's back button calls `onBack` instead of leaving the screen; only the newest handler is
 * called. If `onBack` returns false, because its dialog is already closing, the next handler is called.
 */
export function useAndroidHardwareBack(active: boolean, onBack: () => unknown) {
  const answer = useEffectEvent(onBack);
  const isInFront = useEffectEvent(useIsPageVisible());
  useEffect(() => {
    if (!active) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => isInFront() && answer() !== false);
    return () => subscription.remove();
  }, [active]);
}
