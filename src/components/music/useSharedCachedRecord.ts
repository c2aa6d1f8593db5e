import { useLayoutEffect, useSyncExternalStore } from 'react';
import { useRetryOnReconnect } from '@/components/kit/useRetryOnReconnect';
import { createRecordLoader, type LoadRecord } from '@/helpers/flow/recordLoader';

/** A new component shows the cached value at once, while the record is loaded again. */
export function createSharedCachedRecord<Value>(load: LoadRecord<Value>) {
  const record = createRecordLoader<Value>();
  let owner: string | undefined;
  return {
    ...record,
    /** A new key clears the cached value. */
    visit(key: string) {
      void (owner === key ? record.reload() : record.start(load));
      owner = key;
    },
  };
}

/** `key` identifies the record's owner; nothing is loaded while it is undefined. */
export function useSharedCachedRecord<Value>(
  kept: ReturnType<typeof createSharedCachedRecord<Value>>,
  key: string | undefined,
) {
  useLayoutEffect(() => {
    if (key !== undefined) kept.visit(key);
  }, [kept, key]);
  useRetryOnReconnect(() => kept.get().error && kept.reload());
  return { ...useSyncExternalStore(kept.subscribe, kept.get, kept.get), reload: kept.reload };
}
