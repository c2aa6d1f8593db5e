import { setCallback } from '@/redux/appSlice';
import { store } from '@/redux/store';
import type { PickCallback } from '@/types/requests';

/**
 * How a picker screen answers the screen that opened it. The opener leaves a function with `setCallback` and opens the
 * picker; the picker hands its result back here, once. The function is forgotten before it runs, so that it may ask for
 * a further pick. Answers whether anybody was waiting.
 */
export function handBack(result: unknown): boolean {
  const { callback } = store.getState().app;
  if (!callback) return false;
  store.dispatch(setCallback(null));
  callback(result);
  return true;
}

interface Options {
  /** Called when a pick was abandoned. */
  forget: () => void;
  /** Some pickers go back first and hand back a moment later. */
  grace?: number;
}

/**
 * Notices an abandoned pick: every screen opened since the asking has closed again, and the function still waits. Left
 * alone, it would be called by the next picker and write into the wrong record.
 */
export function createPickWatch({ forget, grace = 500 }: Options) {
  let waiting: PickCallback | null = null;
  let openBefore: string[] = [];
  let picking = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  return {
    callbackIs(callback: PickCallback | null, openScreens: () => string[]) {
      if (callback === waiting) return;
      clearTimeout(timer);
      waiting = callback;
      openBefore = callback ? openScreens() : [];
      picking = false;
    },
    screensAre(open: string[]) {
      if (!waiting) return;
      clearTimeout(timer);
      const pickerOpen = open.some(screen => !openBefore.includes(screen));
      if (picking && !pickerOpen) timer = setTimeout(forget, grace);
      picking ||= pickerOpen;
    },
    stop: () => clearTimeout(timer),
  };
}
