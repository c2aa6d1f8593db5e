import { useEffect, useEffectEvent } from 'react';
import { useInFront } from '../modal/useInFront';

interface Way {
  isInFront: () => boolean;
  onEscape: () => unknown;
}
const ways: Way[] = [];

// A menu in a window of its own answers the same key on the document and does not let it through to here.
if (typeof window !== 'undefined') {
  window.addEventListener('keyup', event => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    const way = ways.findLast(({ isInFront }) => isInFront());
    if (!way) return;
    event.preventDefault();
    way.onEscape();
  });
}

/** For what a keyboard can end, but a system's back button should not. The newest goes first. */
export function useEscapeKey(active: boolean, onEscape: () => unknown) {
  const answer = useEffectEvent(onEscape);
  const isInFront = useEffectEvent(useInFront());
  useEffect(() => {
    if (!active) return;
    const way = { isInFront: () => isInFront(), onEscape: () => answer() };
    ways.push(way);
    return () => {
      ways.splice(ways.indexOf(way), 1);
    };
  }, [active]);
}
