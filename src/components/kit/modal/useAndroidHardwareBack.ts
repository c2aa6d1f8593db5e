import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useIsPageVisible } from './useIsPageVisible';

/** Only the newest active handler is called; if its `onBack` returns false, the next handler is called. */
export function useAndroidHardwareBack(active: boolean, onBack: () => unknown) {
  const answer = useEffectEvent(onBack);
  const isInFront = useEffectEvent(useIsPageVisible());
  useEffect(() => {
    if (!active) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => isInFront() && answer() !== false);
    return () => subscription.remove();
  }, [active]);
}
