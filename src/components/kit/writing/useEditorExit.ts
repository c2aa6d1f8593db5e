import type { Href } from 'expo-router';
import { useEffect, useState } from 'react';
import { goBack } from '@/services/goBack';
import { useLeaveGuard } from '../form/useLeaveGuard';

interface Options {
  draft: { isDirty: boolean; discard: () => void };
  /** Where it leads when nothing lies behind the editor. */
  home: Href;
  message?: string;
}

/** How an editor is left: with a question while something is unsaved, and without one when its work is done. */
export function useEditorExit({ draft, home, message }: Options) {
  const [isDone, setDone] = useState(false);
  useLeaveGuard(!isDone && draft.isDirty, { message, onLeave: draft.discard });
  // Once the guard is off.
  useEffect(() => {
    if (isDone) goBack(home);
  }, [isDone]);
  return {
    leave: () => goBack(home),
    /** The record was saved or deleted: nothing is left to ask about. */
    finish: () => setDone(true),
  };
}
