/** A phone's lists and players wait by themselves; there is nothing to ask about its line. */
export const isSlowLine = () => false;

/** Runs `work` when no picture is on its way; answers how to give it up. */
export function whenLineIsFree(work: () => void) {
  work();
  return () => {};
}
