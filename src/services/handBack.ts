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
  /** Writes the function that the next picker finds. */
  show: (callback: PickCallback | null) => void;
  /** Some pickers go back first and hand back a moment later. */
  grace?: number;
}

interface Pick {
  callback: PickCallback;
  /** What was open when the screen asked: anything else serves the pick. */
  openBefore: string[];
  hasLeft: boolean;
}

/**
 * Keeps every pick with the screen that asked for it. An abandoned one, every screen opened since the asking having
 * closed again, is forgotten: the next picker would call its function and write into the wrong record. A picker that
 * asks for a pick of its own hides the one it serves, which shows again when its own is over.
 */
export function createPickWatch({ show, grace = 500 }: Options) {
  let picks: Pick[] = [];
  let shown: PickCallback | null = null;
  let open: string[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  const isServed = ({ openBefore }: Pick) => open.some(screen => !openBefore.includes(screen));

  const tidy = () => {
    picks = picks.filter(pick => !pick.hasLeft || isServed(pick));
    const newest = picks.at(-1)?.callback ?? null;
    if (newest !== shown) show(newest);
  };
  const tidyLater = () => {
    clearTimeout(timer);
    timer = setTimeout(tidy, grace);
  };

  return {
    callbackIs(callback: PickCallback | null) {
      if (callback === shown) return;
      const answered = shown;
      shown = callback;
      if (!callback) {
        picks = picks.filter(pick => pick.callback !== answered);
        return tidyLater();
      }
      // Whoever puts back the function it found means the same pick; whoever asks again without leaving, another.
      const known = picks.findIndex(pick => pick.callback === callback);
      if (known >= 0) picks = picks.slice(0, known + 1);
      else picks = [...picks.filter(pick => pick.hasLeft), { callback, openBefore: open, hasLeft: false }];
    },
    screensAre(now: string[]) {
      open = now;
      for (const pick of picks) pick.hasLeft ||= isServed(pick);
      tidyLater();
    },
    stop: () => clearTimeout(timer),
  };
}
