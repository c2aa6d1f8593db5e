import type { Href } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { currentTabId, openTabIds } from '@/helpers/device/window/tabs';
import { isEquivalent } from '@/helpers/flow/equivalence';
import { showMessage } from '@/services/ask';
import { goBack } from '@/services/goBack';
import { unsentText } from '@/services/unsentText';
import { useLeaveGuard } from '../form/useLeaveGuard';

interface State<Value> {
  /** What it began with. */
  start: Value;
  copy: Value;
  /** In which it is written. */
  tab: string;
}

/**
 * What a sub-screen of an editor works on until "Apply": a copy of its own, which nobody loses without a question. It
 * begins as soon as `seed` is known, and is not filled again. `finish` leads back to the editor. The device keeps the copy
 * until then: `part` tells the sub-screens of an editor apart.
 */
export function useWorkingCopy<Value extends object>(seed: Value | undefined, editor: Href, part: string) {
  const { t } = useTranslation();
  const [state, setState] = useState<State<Value>>();
  const [isDone, setDone] = useState(false);
  const kept = unsentText(`part ${editor} ${part}`, true);
  const isChanged = state !== undefined && !isEquivalent(state.start, state.copy);

  const begin = useEffectEvent(async () => {
    const fresh = { start: seed!, copy: seed! };
    const [json, tab, living] = await Promise.all([kept.get(), currentTabId(), openTabIds()]);
    const left = stateIn<Value>(json);
    // What another tab is still writing belongs there.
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

  useLeaveGuard(!isDone && isChanged, { onLeave: kept.forget });
  // Once the guard is off.
  useEffect(() => {
    if (isDone) goBack(editor);
  }, [isDone]);

  const setCopy = (change: (copy: Value) => Value) => setState(now => now && { ...now, copy: change(now.copy) });
  return {
    copy: state?.copy,
    start: state?.start,
    /** For changes that build on each other, as they come while something is looked up. */
    setCopy,
    change: (changes: Partial<Value>) => setCopy(copy => ({ ...copy, ...changes })),
    /** For what was looked up, and is no change of the author's. */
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
