import type { Href } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { currentTabId, getOpenTabIds } from '@/helpers/device/window/tabs';
import { isEquivalent } from '@/helpers/flow/equivalence';
import { showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { createUnsentTextStorage } from '@/services/unsentText';
import { useConfirmUnsavedLeave } from '../form/useConfirmUnsavedLeave';

interface State<Value> {
  start: Value;
  copy: Value;
  /** Id of the browser tab that is editing this copy. */
  tab: string;
}

/** `part` identifies the sub-screen; `finish` returns to the editor, or to `below`. */
export function useWorkingCopy<Value extends object>(
  seed: Value | undefined,
  editor: Href,
  part: string,
  below = editor,
) {
  const { t } = useTranslation();
  const [state, setState] = useState<State<Value>>();
  const [isDone, setDone] = useState(false);
  const kept = createUnsentTextStorage(`part ${editor} ${part}`, true);
  const isChanged = state !== undefined && !isEquivalent(state.start, state.copy);

  const begin = useEffectEvent(async () => {
    const fresh = { start: seed!, copy: seed! };
    const [json, tab, living] = await Promise.all([kept.get(), currentTabId(), getOpenTabIds()]);
    const left = stateIn<Value>(json);
    // A copy that another open tab is editing must not be used here.
    const isOurs = left !== null && (left.tab === tab || !living.has(left.tab));
    setState(now => now ?? { ...(isOurs ? left : fresh), tab });
    if (isOurs) showMessage(t('form.changesAreBack'), 'info');
  });
  const isKnown = seed !== undefined;
  useEffect(() => {
    if (isKnown) void begin();
  }, [isKnown]);
  const keep = useEffectEvent(() => {
    if (isChanged && !isDone) kept.keep(JSON.stringify(state));
    else if (state) kept.forget();
  });
  useEffect(() => keep(), [state, isDone]);

  useConfirmUnsavedLeave(!isDone && isChanged, { onLeave: kept.forget });
  // The screen can only close after the next render, which switches off the question about unsaved changes.
  useEffect(() => {
    if (isDone) goBack(below);
  }, [isDone]);

  const setCopy = (change: (copy: Value) => Value) => setState(now => now && { ...now, copy: change(now.copy) });
  return {
    copy: state?.copy,
    start: state?.start,
    /** A function can be passed for changes that build on each other. */
    setCopy,
    change: (changes: Partial<Value>) => setCopy(copy => ({ ...copy, ...changes })),
    /** Loaded data doesn't count as a change by the author. */
    learn: (change: (value: Value) => Value) =>
      setState(now => now && { ...now, start: change(now.start), copy: change(now.copy) }),
    finish: () => setDone(true),
  };
}

function stateIn<Value>(json: string | null): State<Value> | null {
  try {
    return JSON.parse(json ?? 'null');
  } catch {
    return null;
  }
}
