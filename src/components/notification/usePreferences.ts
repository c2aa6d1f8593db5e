/*
 * Keeps the server's notification settings in state and exposes a reload and a change function.
 * Each load takes a turn from the tracker, and only the newest turn may store its result or its
 * error. A failed change shows a message and then loads again, as the outcome on the server is
 * unknown at that point.
 */
import { useEffect, useState } from 'react';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { createLatestOnly } from '@/helpers/flow/latestOnly';
import { api } from '@/helpers/net/api';
import { errorText } from '@/helpers/net/errorText';
import { showMessage } from '@/services/ask';
import { type NotificationPreferences, withChoice } from './preferences';

interface Answer {
  preferences?: NotificationPreferences;
  hasWebPush?: boolean;
}

/** Notification settings. A switch changes after the server has accepted the request. */
export function usePreferences() {
  // The function is passed uncalled, so React creates one tracker and keeps it; the effect below
  // depends on that stable identity.
  const [newest] = useState(createLatestOnly);
  // Null means that no load or change has succeeded yet, and an empty object that the server had
  // nothing to say.
  const [answer, setAnswer] = useState<Answer | null>(null);
  const [error, setError] = useState<unknown>(null);
  const [busy, setBusy] = useState<readonly string[]>([]);
  const isUnmounted = useIsUnmounted();

  const read = async () => {
    const turn = newest.begin();
    setError(null);
    try {
      const { data } = await api.get<Answer | undefined>('notifications/preferences', { signal: turn.signal });
      if (turn.isNewest()) setAnswer(data ?? {});
    } catch (failure) {
      // An aborted older request also lands here, and this check keeps its failure from being
      // shown.
      if (turn.isNewest()) setError(failure);
    }
  };
  useEffect(() => {
    void read();
    return newest.leave;
  }, [newest]);

  const change = async (group: string, key: string, value: boolean) => {
    setBusy(keys => [...keys, key]);
    try {
      await api.put('notifications/preferences', { [key]: value });
      // Merges only the one switch, leaving hasWebPush and the other groups as they were.
      setAnswer(known => ({ ...known, preferences: withChoice(known?.preferences ?? {}, group, key, value) }));
    } catch (failure) {
      showMessage(errorText(failure), 'error');
      // Loads the server's state, whether or not the request succeeded.
      if (!isUnmounted()) await read();
    }
    // Comes after the reload in the failure case, so the switch stays busy until the server's
    // state is back.
    setBusy(keys => keys.filter(other => other !== key));
  };
  return {
    preferences: answer?.preferences ?? {},
    hasWebPush: Boolean(answer?.hasWebPush),
    isLoading: !answer && !error,
    // After a successful load, later errors keep the known settings.
    error: answer ? null : error,
    retry: read,
    busy,
    change,
  };
}
