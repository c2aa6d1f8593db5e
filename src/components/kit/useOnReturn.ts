import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Called whenever the reader comes back to this screen from another one, and not when it first opens. */
export function useOnReturn(onReturn: () => void) {
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (!isFocused) wasAway.current = true;
    else if (wasAway.current) comeBack();
  }, [isFocused]);
}
