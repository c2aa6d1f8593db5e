import { useCallback, useContext, useReducer, useRef } from 'react';
import { UnsavedChangesCounterContext } from '@/components/kit/form/UnsavedChangesCounterContext';
import { confirmDiscardChanges } from '@/services/dialogs';

/**
 * Unsaved text in the settings belongs to the current branch. Switching branches asks first and discards the text,
 * because it would be saved to the wrong branch.
 */
export function useConfirmBranchSwitch() {
  const around = useContext(UnsavedChangesCounterContext);
  const unsaved = useRef(0);
  const hold = useCallback(
    (change: 1 | -1) => {
      unsaved.current += change;
      around(change);
    },
    [around],
  );
  const [givenUp, giveUp] = useReducer((times: number) => times + 1, 0);
  /** Returns whether the user may leave the branch. A deleted branch discards unsaved text without asking. */
  async function leaveBranch({ isGone = false } = {}) {
    if (!unsaved.current) return true;
    if (!isGone && !(await confirmDiscardChanges())) return false;
    giveUp();
    return true;
  }
  return { hold, givenUp, leaveBranch };
}
