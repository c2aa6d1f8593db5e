import { useLayoutEffect, useSyncExternalStore } from 'react';
import { useRetryOnReconnect } from '@/components/kit/useRetryOnReconnect';
import { createRecord, type LoadRecord } from '@/helpers/flow/record';

/** One thing that several places show in turn. Whoever comes later sees at once what was there, while it is read anew. */
export function createKeptRecord<Value>(load: LoadRecord<Value>) {
  const record = createRecord<Value>();
  let owner: string | undefined;
  return {
    ...record,
    /** Reads it for somebody who shows it now; for another owner it begins anew. */
    visit(key: string) {
      void (owner === key ? record.reload() : record.start(load));
      owner = key;
    },
  };
}

/** `key` names whom or what it is read for; nothing is read as long as that is undefined. */
export function useKeptRecord<Value>(kept: ReturnType<typeof createKeptRecord<Value>>, key: string | undefined) {
  useLayoutEffect(() => {
    if (key !== undefined) kept.visit(key);
  }, [kept, key]);
  useRetryOnReconnect(() => kept.get().error && kept.reload());
  return { ...useSyncExternalStore(kept.subscribe, kept.get, kept.get), reload: kept.reload };
}
