import { useState } from 'react';
import { useNewest } from '@/components/kit/useNewest';
import { systemAlert } from '@/helpers/device/systemAlert';
import { api } from '@/helpers/net/api';
import { askConfirmation, say } from '@/services/ask';
import { type BranchesScreen, createBranchActions } from '@/services/chat/branchActions';
import type { useBranches } from './useBranches';

export function useBranchActions(screen: BranchesScreen, { list, change, refresh }: ReturnType<typeof useBranches>) {
  const now = useNewest({ screen, list: { items: list.items, change, refresh } });
  const [actions] = useState(() =>
    createBranchActions({ api, ask: askConfirmation, say, alert: systemAlert, now: () => now() }),
  );
  return actions;
}
