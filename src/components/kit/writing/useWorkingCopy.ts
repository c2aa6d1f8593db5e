import type { Href } from 'expo-router';
import { useEffect, useState } from 'react';
import { isSame } from '@/helpers/flow/same';
import { goBack } from '@/services/goBack';
import { useLeaveGuard } from '../form/useLeaveGuard';

/**
 * What a sub-screen of an editor works on until "Apply": a copy of its own, which nobody loses without a question. It
 * begins as soon as `seed` is known, and is not filled again. `finish` leads back to the editor.
 */
export function useWorkingCopy<Value extends object>(seed: Value | undefined, editor: Href) {
  const [start, setStart] = useState(seed);
  const [copy, setCopy] = useState(seed);
  if (!start && seed) {
    setStart(seed);
    setCopy(seed);
  }
  const [isDone, setDone] = useState(false);
  useLeaveGuard(!isDone && copy !== undefined && !isSame(start, copy));
  // Once the guard is off.
  useEffect(() => {
    if (isDone) goBack(editor);
  }, [isDone]);
  return {
    copy,
    /** What it began with. */
    start,
    /** For changes that build on each other, as they come while something is looked up. */
    setCopy: (change: (copy: Value) => Value) => setCopy(copy => copy && change(copy)),
    change: (changes: Partial<Value>) => setCopy(copy => copy && { ...copy, ...changes }),
    finish: () => setDone(true),
  };
}
