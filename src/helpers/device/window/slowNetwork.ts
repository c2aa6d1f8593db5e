/** Always false on phones, because lists and players there adapt to the network themselves. */
export const isSlowConnection = () => false;

export function runWhenNetworkIsIdle(work: () => void) {
  work();
  return () => {};
}
