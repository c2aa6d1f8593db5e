import { useSyncExternalStore } from 'react';
import { createObservable } from '@/helpers/flow/observable';

const listener = createObservable<(() => void) | null>(null);
export const isStopHeld = () => listener.get() !== null;

/** The finger may leave the stop control before it lifts: the whole screen tells of every touch that ends. */
export const setStopHoldEndListener = (onRelease: () => void) => listener.set(onRelease);
export const clearStopHoldEndListener = () => {
  if (listener.get()) listener.set(null);
};
export const notifyGlobalTouchRelease = () => listener.get()?.();

/** Until the finger lifts, nothing else may take the control's place: it would be pressed instead. */
export const useStopHeld = () => useSyncExternalStore(listener.subscribe, isStopHeld, isStopHeld);
