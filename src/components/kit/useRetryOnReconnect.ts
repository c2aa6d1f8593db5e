import { useEffect, useEffectEvent } from 'react';
import { watchOnline } from '@/helpers/device/window/watchOnline';
import { watchStore } from '@/services/watch';

/**
 * Calls `retry` when what had failed may go well now: the line is back, or the server has answered for an account that it
 * had missed. Nobody should have to press for what everybody is waiting for.
 */
export function useRetryOnReconnect(retry: () => unknown) {
  const again = useEffectEvent(retry);
  useEffect(() => {
    let wasMissed = false;
    const unwatch = watchStore(
      ({ auth }) => [auth.authError !== null],
      isMissed => {
        if (wasMissed && !isMissed) void again();
        wasMissed = isMissed;
      },
    );
    const unwatchLine = watchOnline(() => void again());
    return () => {
      unwatch();
      unwatchLine();
    };
  }, []);
}
