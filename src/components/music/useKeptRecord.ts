import { useLayoutEffect, useSyncExternalStore } from 'react';
import { useRetryOnReconnect } from '@/components/kit/useRetryOnReconnect';
import { createRecord, type LoadRecord } from '@/helpers/flow/record';

/** A record that several components share. A new component shows the cached value at once, while it is loaded again. */
export function createKeptRecord<Value>(load: LoadRecord<Value>) {
  const record = createRecord<Value>();
  let owner: string | undefined;
  return {
    ...record,
    /** Loads the record for a component that is now visible. A new key clears the cached value. */
    visit(key: string) {
      void (owner === key ? record.reload() : record.start(load));
      owner = key;
    },
  };
}

/** `key` identifies the record's owner; nothing is loaded while it is undefined. */
export function useKeptRecord<Value>(kept: ReturnType<typeof createKeptRecord<Value>>, key: string | undefined) {
  useLayoutEffect(() => {
    if (key !== undefined) kept.visit(key);
  }, [kept, key]);
  useRetryOnReconnect(() => kept.get().error && kept.reload());
  return { ...useSyncExternalStore(kept.subscribe, kept.get, kept.get), reload: kept.reload };
}
