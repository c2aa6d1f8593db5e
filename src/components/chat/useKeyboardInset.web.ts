import { useEffect, useEffectEvent, useState } from 'react';
import { watchKeyboard } from '@/helpers/watchKeyboard';

/** What the keyboard covers of the screen; 0 without one. `onShown` runs once the screen has made room. */
export function useKeyboardInset(onShown?: () => void) {
  const [height, setHeight] = useState(0);
  const shown = useEffectEvent(() => onShown?.());
  useEffect(() => watchKeyboard(setHeight), []);
  useEffect(() => {
    if (!height) return;
    const frame = requestAnimationFrame(shown);
    return () => cancelAnimationFrame(frame);
  }, [height]);
  return height;
}
