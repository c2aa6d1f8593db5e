/*
 * Binds one controller to a component's lifetime: options count only on the first render, and
 * unmounting cancels the pending timeout.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { createDiceRollController } from './diceRollController';

export function useDiceRollController(options: Parameters<typeof createDiceRollController>[0]) {
  const [table] = useState(() => createDiceRollController(options));
  useEffect(() => table.leave, [table]);
  return { table, ...useSyncExternalStore(table.subscribe, table.get, table.get) };
}
