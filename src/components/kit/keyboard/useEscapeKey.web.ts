import { useEffect, useEffectEvent } from 'react';
import { useIsPageVisible } from '../modal/useIsPageVisible';

interface Way {
  isInFront: () => boolean;
  onEscape: () => unknown;
}
const ways: Way[] = [];

// Open menus handle the Escape key on the document and stop the event, so it doesn't reach this listener.
if (typeof window !== 'undefined') {
  window.addEventListener('keyup', event => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    const way = ways.findLast(({ isInFront }) => isInFront());
    if (!way) return;
    event.preventDefault();
    way.onEscape();
  });
}

/**
 * Only the newest active handler is called; use `useAndroidHardwareBack` if the back button should trigger the action
 * as well.
 */
export function useEscapeKey(active: boolean, onEscape: () => unknown) {
  const answer = useEffectEvent(onEscape);
  const isInFront = useEffectEvent(useIsPageVisible());
  useEffect(() => {
    if (!active) return;
    const way = { isInFront: () => isInFront(), onEscape: () => answer() };
    ways.push(way);
    return () => {
      ways.splice(ways.indexOf(way), 1);
    };
  }, [active]);
}
