import { useSyncExternalStore } from 'react';
import { createObservable } from '@/helpers/flow/observable';

const listener = createObservable<(() => void) | null>(null);
export const isStopButtonPressed = () => listener.get() !== null;

/** The finger may leave the stop button before it is lifted, so the whole screen reports the end of touches. */
export const setStopHoldEndListener = (onRelease: () => void) => listener.set(onRelease);
export const clearStopHoldEndListener = () => {
  if (listener.get()) listener.set(null);
};
export const notifyGlobalTouchRelease = () => listener.get()?.();

/** Until the finger is lifted, no other button may replace the stop button, because it would receive the press. */
export const useIsStopButtonPressed = () =>
  useSyncExternalStore(listener.subscribe, isStopButtonPressed, isStopButtonPressed);
