import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { createRecord, type LoadRecord } from '@/helpers/flow/record';
import { useRetryOnReconnect } from './useRetryOnReconnect';

interface Options<Value> {
  /** Names what is read: a different text begins anew. */
  key: string;
  load: LoadRecord<Value>;
  /** Nothing is read while false. */
  enabled?: boolean;
}

/** One thing read from the server: `const { value, isLoading, error, reload } = useRecord({ key: id, load })`. */
export function useRecord<Value>({ key, load, enabled = true }: Options<Value>) {
  const [record] = useState(() => createRecord<Value>());
  useLayoutEffect(() => {
    if (!enabled) return;
    void record.start(load);
    return record.leave;
  }, [record, key, enabled]);
  const { reload, setValue } = record;
  useRetryOnReconnect(() => record.get().error && reload());
  return { ...useSyncExternalStore(record.subscribe, record.get, record.get), reload, setValue };
}
