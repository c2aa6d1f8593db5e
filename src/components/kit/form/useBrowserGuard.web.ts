import { useEffect, useEffectEvent } from 'react';
import { holdPage } from '@/helpers/device/window/pageMoves';
import type { AskToLeave } from './useBrowserGuard';

/**
 * Asks before the browser's own buttons lead away from the page at `path`. Before the page is closed or loaded anew, the
 * browser asks in its own words.
 */
export function useBrowserGuard(isOn: boolean, path: string, ask: AskToLeave) {
  const tell = useEffectEvent(ask);
  useEffect(() => {
    if (!isOn) return;
    const stop = holdPage(({ goOn }) => {
      if (window.location.pathname === path) return false;
      tell(goOn);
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
