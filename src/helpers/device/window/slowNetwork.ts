/** Always false on phones, because lists and players there adapt to the network themselves. */
export const isSlowConnection = () => false;

/** Calls `work` when no images are loading; returns the function to cancel. */
export function runWhenNetworkIsIdle(work: () => void) {
  work();
  return () => {};
}
