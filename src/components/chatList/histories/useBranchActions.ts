/*
 * Creates the branch actions once per mounted screen and ties them to the dialogs, the API and the
 * current rows.
 */
import { useState } from 'react';
import { useLatestValue } from '@/components/kit/useLatestValue';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { api } from '@/helpers/net/api';
import { type BranchListCallbacks, createBranchActions } from '@/services/chat/branchActions';
import { askConfirmation, showMessage } from '@/services/dialogs';
import type { useBranches } from './useBranches';

export function useBranchActions(
  screen: BranchListCallbacks,
  { list, change, refresh }: ReturnType<typeof useBranches>,
) {
  // The actions outlive the render that made them, so they ask for the screen and list through
  // `now()` instead of capturing values that would go stale.
  const now = useLatestValue({ screen, list: { items: list.items, change, refresh } });
  const [actions] = useState(() =>
    createBranchActions({ api, ask: askConfirmation, say: showMessage, alert: showSystemAlert, now: () => now() }),
  );
  return actions;
}
