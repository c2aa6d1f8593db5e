/*
 * Loads the notification settings on mount and saves one switch at a time. Both paths write to the
 * same answer: a load replaces it, a saved change is merged into it once the request has
 * succeeded. Loading and error flags are derived from that answer, so they can't contradict it.
 */
import { useEffect, useState } from 'react';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { createLatestLoadTracker } from '@/helpers/flow/latestLoad';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showMessage } from '@/services/dialogs';
import { changeNotificationPreference, type NotificationPreferences } from './notificationPreferences';

interface Answer {
  preferences?: NotificationPreferences;
  hasWebPush?: boolean;
}

export function useNotificationPreferences() {
  const [newest] = useState(createLatestLoadTracker);
  const [answer, setAnswer] = useState<Answer | null>(null);
  const [error, setError] = useState<unknown>(null);
  // A list instead of a flag, because several switches can be saving at once.
  const [busy, setBusy] = useState<readonly string[]>([]);
  const isUnmounted = useIsUnmounted();

  const read = async () => {
    const turn = newest.begin();
    setError(null);
    try {
      const { data } = await api.get<Answer | undefined>('notifications/preferences', { signal: turn.signal });
      // An empty response becomes {}, which ends the loading state and leaves the switches at
      // their default. A load overtaken by a newer one is dropped.
      if (turn.isNewest()) setAnswer(data ?? {});
    } catch (failure) {
      if (turn.isNewest()) setError(failure);
    }
  };
  useEffect(() => {
    void read();
    // Ends the tracker's work on unmount.
    return newest.leave;
  }, [newest]);

  const change = async (group: string, key: string, value: boolean) => {
    setBusy(keys => [...keys, key]);
    try {
      await api.put('notifications/preferences', { [key]: value });
      // Works on the latest state, so changes that overlap don't overwrite each other. If nothing
      // has loaded yet, the result holds just this switch.
      setAnswer(known => ({
        ...known,
        preferences: changeNotificationPreference(known?.preferences ?? {}, group, key, value),
      }));
    } catch (failure) {
      showMessage(userErrorMessage(failure), 'error');
      // Loads the server's state, whether or not the request succeeded.
      if (!isUnmounted()) await read();
    }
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
