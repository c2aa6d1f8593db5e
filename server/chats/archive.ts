/*
 * Moves a branch into or out of the archive in two steps: a moving status is stored at once, and
 * the final one after a simulated wait. The wait itself isn't stored, so
 * finishInterruptedArchiving settles any branch still marked as moving.
 */
import type { ArchiveStatus } from '@/types/chat';
import { runAfterPromise, runEachAsServer } from '../../kit/background';
import type { SimulatedDelays } from '../../kit/simulatedDelays';
import type { Store } from '../collections';

const ARRIVES = { archiving: 'archived', restoring: 'hot' } as const satisfies Partial<
  Record<ArchiveStatus, ArchiveStatus>
>;
type Moving = keyof typeof ARRIVES;

const MOVE_MS = 4000;

export function changeArchiveStatus(store: Store, pace: SimulatedDelays, branchId: string, archiveStatus: Moving) {
  store.branches.change(branchId, { archiveStatus });
  runAfterPromise(pace.wait(MOVE_MS), () => arrive(store, branchId));
  return { archiveStatus };
}

export function finishInterruptedArchiving(store: Store) {
  for (const archiveStatus of Object.keys(ARRIVES) as Moving[]) {
    runEachAsServer(store.branches.ids({ archiveStatus }), id => arrive(store, id));
  }
}

function arrive(store: Store, branchId: string) {
  // Read afresh, because the branch may have been deleted, settled or sent the other way during
  // the wait.
  const status = store.branches.get(branchId)?.archiveStatus;
  if (!status || !(status in ARRIVES)) return;
  store.branches.change(branchId, { archiveStatus: ARRIVES[status as Moving] });
}
