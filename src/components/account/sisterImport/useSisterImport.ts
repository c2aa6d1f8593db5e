import { useEffect, useState, useSyncExternalStore } from 'react';
import { useRecovery } from '@/components/kit/useRecovery';
import { useReturn } from '@/components/kit/useReturn';
import { createSisterImport } from '@/services/sisterImport';

/** What the sister edition has, as far as the open page shows it. */
export function useSisterImport() {
  const [work] = useState(() => createSisterImport());
  const state = useSyncExternalStore(work.subscribe, work.get, work.get);
  const list = work.lists[state.kind];
  const shown = useSyncExternalStore(list.subscribe, list.get, list.get);
  useEffect(() => {
    void work.open();
    return work.close;
  }, [work]);
  useRecovery(work.retry);
  useReturn(() => void work.lookAgain());
  return { ...state, list: { ...shown, loadMore: list.loadMore }, ...work };
}

export type SisterImportPage = ReturnType<typeof useSisterImport>;
