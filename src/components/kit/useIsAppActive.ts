/*
 * Follows whether the application is in the foreground. The inactive and background states both
 * count as not active.
 */
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

export function useIsAppActive() {
  const [isAppActive, setIsAppActive] = useState(AppState.currentState === 'active');
  useEffect(() => {
    const watch = AppState.addEventListener('change', state => setIsAppActive(state === 'active'));
    return () => watch.remove();
  }, []);
  return isAppActive;
}
