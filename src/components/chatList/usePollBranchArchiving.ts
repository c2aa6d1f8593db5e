/*
 * Polls the archive status of branches while at least one is changing. The effect depends only on
 * whether polling is needed, so a changed list doesn't restart it; the effect events read the
 * latest branches and callback.
 */
import { useEffect, useEffectEvent } from 'react';
import { api } from '@/helpers/net/api';
import { type BranchRef, pollBranchStatuses } from '@/services/chat/branches';
import type { ArchiveStatus } from '@/types/chat';

export function usePollBranchArchiving(
  moving: BranchRef[],
  onMoved: (branch: BranchRef, archiveStatus: ArchiveStatus) => void,
) {
  const read = useEffectEvent(() => moving);
  const write = useEffectEvent(onMoved);
  const isNeeded = moving.length > 0;
  useEffect(() => {
    if (isNeeded) return pollBranchStatuses({ server: api, read: () => read(), write: (...news) => write(...news) });
  }, [isNeeded]);
}
