import { type Clock, systemClock } from './clock';

/**
 * Asks at once and then again and again, never a second time before the first has answered, until `ask` says that it is
 * done. The function returned ends it; what is still answered then comes too late, which `isWanted` tells.
 */
export function startPolling(
  ask: (isWanted: () => boolean) => Promise<boolean>,
  everyMs: number,
  clock: Clock = systemClock,
) {
  let isWanted = true;
  let timer: unknown;
  const run = async () => {
    const isDone = await ask(() => isWanted);
    if (isWanted && !isDone) timer = clock.set(run, everyMs);
  };
  void run();
  return () => {
    isWanted = false;
    clock.clear(timer);
  };
}
