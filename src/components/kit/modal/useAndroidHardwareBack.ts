import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** While active, the system's back button runs the handler instead of leaving the screen; the newest one goes first. */
export function useAndroidHardwareBack(active: boolean, onBack: () => void) {
  const newest = useRef(onBack);
  useEffect(() => {
    newest.current = onBack;
  });
  useEffect(() => {
    if (!active) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      newest.current();
      return true;
    });
    return () => subscription.remove();
  }, [active]);
}
