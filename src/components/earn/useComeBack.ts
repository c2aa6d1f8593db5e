import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useReturn } from '@/components/kit/useReturn';

/** Called whenever somebody comes back to this screen: from another one, or to the application from a page elsewhere. */
export function useComeBack(onBack: () => void) {
  useReturn(onBack);
  const isFocused = useIsFocused();
  const comeBack = useEffectEvent((isActive: boolean) => {
    if (isActive && isFocused) onBack();
  });
  useEffect(() => {
    const watch = AppState.addEventListener('change', state => comeBack(state === 'active'));
    return () => watch.remove();
  }, []);
}
