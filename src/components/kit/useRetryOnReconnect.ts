import { useEffect, useEffectEvent } from 'react';
import { onBackOnline } from '@/helpers/device/window/watchOnline';
import { watchReduxStore } from '@/services/watchReduxStore';

/** Calls `retry` when a failed request may succeed: the device is online again, or the account has finally loaded. */
export function useRetryOnReconnect(retry: () => unknown) {
  const again = useEffectEvent(retry);
  useEffect(() => {
    let wasMissed = false;
    const unwatch = watchReduxStore(
      ({ auth }) => [auth.authError !== null],
      isMissed => {
        if (wasMissed && !isMissed) void again();
        wasMissed = isMissed;
      },
    );
    const unwatchLine = onBackOnline(() => void again());
    return () => {
      unwatch();
      unwatchLine();
    };
  }, []);
}
