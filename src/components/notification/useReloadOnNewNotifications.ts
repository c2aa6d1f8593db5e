/*
 * Calls reload when the notification counters in the store change in value. A first effect waits
 * for the settling time, and a second then subscribes to the store directly, so counter changes
 * alone don't render the component.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { type RootState, store } from '@/redux/store';

/** Opening the list changes the counters itself, so changes within this time in milliseconds are ignored. */
const SETTLE_MS = 2000;

export function useReloadOnNewNotifications(enabled: boolean, reload: () => unknown) {
  const [isSettled, setSettled] = useState(false);
  const onNews = useEffectEvent(reload);
  useEffect(() => {
    if (!enabled) return;
    const timer = setTimeout(() => setSettled(true), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [enabled]);
  useEffect(() => {
    if (!enabled || !isSettled) return;
    // Taken when the subscription starts, so changes from the settling time are already included.
    let known = countersOf(store.getState());
    return store.subscribe(() => {
      const now = countersOf(store.getState());
      if (now === known) return;
      const isSame = shallowEqual(now, known);
      // Updated before reload runs, so store changes that it causes are compared with the new
      // counters.
      known = now;
      if (!isSame) onNews();
    });
  }, [enabled, isSettled]);
}

const countersOf = ({ app }: RootState) => app.notifications;
