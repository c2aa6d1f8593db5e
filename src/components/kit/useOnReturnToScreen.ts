import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `onReturn` when the user comes back to this screen, but not when it first opens. */
export function useOnReturnToScreen(onReturn: () => void) {
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (!isFocused) wasAway.current = true;
    else if (wasAway.current) comeBack();
  }, [isFocused]);
}
