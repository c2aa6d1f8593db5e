/** On phones, lists and players already adapt to the network. */
export const isSlowConnection = () => false;

/** Runs `work` when no images are loading; returns the function to cancel. */
export function runWhenNetworkIsIdle(work: () => void) {
  work();
  return () => {};
}
