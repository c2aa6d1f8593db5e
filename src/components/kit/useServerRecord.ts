/*
 * Loads one record and redraws the component when its state changes. Each component creates its
 * own loader once; the layout effect starts it and leaves it again when the key changes, loading
 * is disabled or the component unmounts.
 */
import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { createRecordLoader, type LoadRecord } from '@/helpers/flow/recordLoader';
import { useRetryOnReconnect } from './useRetryOnReconnect';

interface Options<Value> {
  /** Identifies the record: a new key loads another one. */
  key: string;
  load: LoadRecord<Value>;
  enabled?: boolean;
}

export function useServerRecord<Value>({ key, load, enabled = true }: Options<Value>) {
  const [record] = useState(() => createRecordLoader<Value>());
  useLayoutEffect(() => {
    if (!enabled) return;
    // load is not a dependency, so the key has to change with everything that load relies on.
    void record.start(load);
    return record.leave;
  }, [record, key, enabled]);
  const { reload, setValue } = record;
  useRetryOnReconnect(() => record.get().error && reload());
  return { ...useSyncExternalStore(record.subscribe, record.get, record.get), reload, setValue };
}
