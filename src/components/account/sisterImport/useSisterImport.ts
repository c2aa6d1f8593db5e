/*
 * Binds a sister import object to a component's lifetime and merges its page state, current list
 * and actions into one result.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useOnReturn } from '@/components/kit/useOnReturn';
import { useRetryOnReconnect } from '@/components/kit/useRetryOnReconnect';
import { createSisterImport } from '@/services/sisterImport';

export function useSisterImport() {
  // Kept in state so that renders share one instance and its subscriptions stay valid.
  const [work] = useState(() => createSisterImport());
  const state = useSyncExternalStore(work.subscribe, work.get, work.get);
  const list = work.lists[state.kind];
  const shown = useSyncExternalStore(list.subscribe, list.get, list.get);
  useEffect(() => {
    void work.open();
    return work.close;
  }, [work]);
  useRetryOnReconnect(work.retry);
  useOnReturn(() => void work.lookAgain());
  // work comes last, so its members win over equally named state.
  return { ...state, list: { ...shown, loadMore: list.loadMore }, ...work };
}

export type SisterImportPage = ReturnType<typeof useSisterImport>;
