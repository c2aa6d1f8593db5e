import { useCallback, useContext, useReducer, useRef } from 'react';
import { UnsavedScope } from '@/components/kit/form/unsavedScope';
import { askToLeave } from '@/services/ask';

/**
 * What is typed in the settings and not saved belongs to the branch that is played. Whatever puts another one in its place
 * asks first, and gives it up: it would be saved to the wrong one.
 */
export function useBranchGuard() {
  const around = useContext(UnsavedScope);
  const unsaved = useRef(0);
  const hold = useCallback(
    (change: 1 | -1) => {
      unsaved.current += change;
      around(change);
    },
    [around],
  );
  const [givenUp, giveUp] = useReducer((times: number) => times + 1, 0);
  /** Answers whether the branch may be left; a branch that is gone takes everything along. */
  async function leaveBranch({ isGone = false } = {}) {
    if (!unsaved.current) return true;
    if (!isGone && !(await askToLeave())) return false;
    giveUp();
    return true;
  }
  return { hold, givenUp, leaveBranch };
}
