/*
 * Asks before browser navigation leads away from `path`, for as long as `isOn` holds.
 */
import { useEffect, useEffectEvent } from 'react';
import { blockBrowserNavigation } from '@/helpers/device/window/browserNavigation';
import type { ConfirmLeaveCallback } from './useConfirmBrowserLeave';

/** When the page is closed or reloaded, the browser shows its own question. */
export function useConfirmBrowserLeave(isOn: boolean, path: string, ask: ConfirmLeaveCallback) {
  // Calls the latest `ask` without making it a dependency, so a new callback on each render
  // doesn't register the listeners again.
  const tell = useEffectEvent(ask);
  useEffect(() => {
    if (!isOn) return;
    const stop = blockBrowserNavigation(({ goOn }) => {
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
