import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { type RootState, store } from '@/redux/store';

/** Looking at the list changes the counters itself: what they say right after that is no news. */
const SETTLE_MS = 2000;

/** Reads a list anew whenever the counters tell of something that it does not show yet. */
export function useCounterReload(enabled: boolean, reload: () => unknown) {
  const [isSettled, setSettled] = useState(false);
  const onNews = useEffectEvent(reload);
  useEffect(() => {
    if (!enabled) return;
    const timer = setTimeout(() => setSettled(true), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [enabled]);
  useEffect(() => {
    if (!enabled || !isSettled) return;
    let known = countersOf(store.getState());
    return store.subscribe(() => {
      const now = countersOf(store.getState());
      if (now === known) return;
      const isSame = shallowEqual(now, known);
      known = now;
      if (!isSame) onNews();
    });
  }, [enabled, isSettled]);
}

const countersOf = ({ app }: RootState) => app.notifications;
