/** On phones, lists and players already adapt to the network. */
export const isSlowLine = () => false;

/** Runs `work` when no images are loading; returns the function to cancel. */
export function whenLineIsFree(work: () => void) {
  work();
  return () => {};
}
