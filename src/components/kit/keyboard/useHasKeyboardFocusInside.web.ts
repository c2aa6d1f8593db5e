/*
 * Reports whether an element within `place` has a focus that the browser shows, and updates on the
 * document's focus events.
 */
import { type RefObject, useEffect, useState } from 'react';
import type { View } from 'react-native';

export function useHasKeyboardFocusInside(place: RefObject<View | null>) {
  const [isInside, setInside] = useState(false);
  useEffect(() => {
    const look = ({ type }: Event) => {
      const element = place.current as unknown as HTMLElement | null;
      // Matches descendants only, not `place` itself. A move between two descendants gives false
      // at `focusout`, then true at `focusin`.
      setInside(type === 'focusin' && Boolean(element?.querySelector(':focus-visible')));
    };
    for (const event of ['focusin', 'focusout']) document.addEventListener(event, look);
    return () => {
      for (const event of ['focusin', 'focusout']) document.removeEventListener(event, look);
    };
  }, [place]);
  return isInside;
}
