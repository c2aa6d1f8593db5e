import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { useInFront } from './useInFront';

/**
 * While active, the system's back button runs the handler instead of leaving the screen; the newest one goes first. What
 * is on its way out already answers false: then the button is meant for what lies below.
 */
export function useAndroidHardwareBack(active: boolean, onBack: () => unknown) {
  const answer = useEffectEvent(onBack);
  const isInFront = useEffectEvent(useInFront());
  useEffect(() => {
    if (!active) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => isInFront() && answer() !== false);
    return () => subscription.remove();
  }, [active]);
}
