import { useState } from 'react';
import { useLatest } from '@/components/kit/useLatest';
import { systemAlert } from '@/helpers/device/systemAlert';
import { api } from '@/helpers/net/api';
import { askConfirmation, showMessage } from '@/services/ask';
import { type BranchesScreen, createBranchActions } from '@/services/chat/branchActions';
import type { useBranches } from './useBranches';

export function useBranchActions(screen: BranchesScreen, { list, change, refresh }: ReturnType<typeof useBranches>) {
  const now = useLatest({ screen, list: { items: list.items, change, refresh } });
  const [actions] = useState(() =>
    createBranchActions({ api, ask: askConfirmation, say: showMessage, alert: systemAlert, now: () => now() }),
  );
  return actions;
}
