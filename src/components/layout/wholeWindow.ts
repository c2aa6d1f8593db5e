import { useEffect } from 'react';
import { createObservable } from '@/helpers/flow/observable';

/** How many things have the window to themselves: what floats above every screen stays away meanwhile. */
export const wholeWindow = createObservable(0);

/** Has the window to itself for as long as it is there. */
export function useWholeWindow() {
  useEffect(() => {
    wholeWindow.set(wholeWindow.get() + 1);
    return () => wholeWindow.set(wholeWindow.get() - 1);
  }, []);
}
