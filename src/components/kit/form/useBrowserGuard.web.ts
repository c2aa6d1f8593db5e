import { useEffect, useEffectEvent } from 'react';
import { guardPageMoves } from '@/helpers/device/pageMoves';
import type { AskToLeave } from './useBrowserGuard';

interface Entry {
  index: number;
}
interface Entries extends EventTarget {
  currentEntry: Entry | null;
}

/** How many pages the browser's buttons have just gone; one back where it does not tell. */
let step = -1;
const entries = (window as { navigation?: Entries }).navigation;
entries?.addEventListener('currententrychange', event => {
  const { from } = event as Event & { from: Entry };
  step = (entries.currentEntry?.index ?? 0) - from.index;
});

/**
 * Asks before the browser's own buttons lead away from the page at `path`. They have changed the address by then: it is
 * put back, and the router, which would follow at once, hears of neither. Before the page is closed or loaded anew, the
 * browser asks in its own words.
 */
export function useBrowserGuard(isOn: boolean, path: string, ask: AskToLeave) {
  const tell = useEffectEvent(ask);
  useEffect(() => {
    if (!isOn) return;
    let isReturning = false;
    const stop = guardPageMoves(() => {
      if (!isReturning && window.location.pathname === path) return false;
      isReturning = !isReturning;
      if (!isReturning) return true;
      const way = step || -1;
      window.history.go(-way);
      tell(() => window.history.go(way));
      return true;
    });
    const onClose = (event: BeforeUnloadEvent) => event.preventDefault();
    window.addEventListener('beforeunload', onClose);
    return () => {
      stop();
      window.removeEventListener('beforeunload', onClose);
    };
  }, [isOn, path]);
}
