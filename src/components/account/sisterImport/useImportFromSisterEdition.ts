/*
 * Connects the import service to React: one store for the page and one for the list of the
 * selected kind. It opens on mount, closes on unmount, and looks again on return to the screen.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useRetryOnReconnect } from '@/components/kit/useRetryOnReconnect';
import { createSisterEditionImport } from '@/services/sisterImport';

export function useImportFromSisterEdition() {
  // The lazy initializer creates the service once per mounted component.
  const [work] = useState(() => createSisterEditionImport());
  const state = useSyncExternalStore(work.subscribe, work.get, work.get);
  // A new kind switches the second subscription to that kind's list.
  const list = work.lists[state.kind];
  const shown = useSyncExternalStore(list.subscribe, list.get, list.get);
  useEffect(() => {
    void work.open();
    return work.close;
  }, [work]);
  useRetryOnReconnect(work.retry);
  useOnReturnToScreen(() => void work.lookAgain());
  return { ...state, list: { ...shown, loadMore: list.loadMore }, ...work };
}

export type SisterEditionImport = ReturnType<typeof useImportFromSisterEdition>;
