import type { Href } from 'expo-router';
import { useEffect, useState } from 'react';
import { goBack } from '@/services/goBack';
import { useConfirmUnsavedLeave } from '../form/useConfirmUnsavedLeave';

interface Options {
  draft: { isDirty: boolean; discard: () => void };
  /** Where to go if there is no previous page. */
  home: Href;
  message?: string;
}

/** Closes an editor. Asks for confirmation if there are unsaved changes, but not after saving or deleting. */
export function useEditorExit({ draft, home, message }: Options) {
  const [isDone, setDone] = useState(false);
  useConfirmUnsavedLeave(!isDone && draft.isDirty, { message, onLeave: draft.discard });
  // The screen can only close after the next render, which switches off the question about unsaved changes.
  useEffect(() => {
    if (isDone) goBack(home);
  }, [isDone]);
  return {
    leave: () => goBack(home),
    /** Call it after the record was saved or deleted, so that no confirmation is shown. */
    finish: () => setDone(true),
  };
}
