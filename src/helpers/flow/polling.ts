import { type Clock, systemClock } from './clock';

/**
 * Calls `ask` at once and then repeatedly, one call at a time, until it reports that it is done. Returns the function
 * to stop; `isWanted` then returns false, so that a late response can be ignored.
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
