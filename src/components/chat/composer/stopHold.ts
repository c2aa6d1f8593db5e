let listener: (() => void) | null = null;

/** The finger may leave the stop control before it lifts: the whole screen tells of every touch that ends. */
export const setStopHoldEndListener = (onRelease: () => void) => {
  listener = onRelease;
};
export const clearStopHoldEndListener = () => {
  listener = null;
};
export const notifyGlobalTouchRelease = () => listener?.();
