/*
 * Runs a callback when the screen regains focus after losing it. The first focus is skipped
 * because wasAway is still false then.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

export function useOnReturnToScreen(onReturn: () => void) {
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (!isFocused) wasAway.current = true;
    else if (wasAway.current) comeBack();
  }, [isFocused]);
}
