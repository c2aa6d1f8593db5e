/*
 * Creates one table per mounted component, rerenders on its changes and calls its leave on
 * unmount.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { createTable } from './table';

export function useTable(options: Parameters<typeof createTable>[0]) {
  const [table] = useState(() => createTable(options));
  useEffect(() => table.leave, [table]);
  return { table, ...useSyncExternalStore(table.subscribe, table.get, table.get) };
}
