import { type Clock, systemClock } from '@/helpers/flow/clock';
import { createObservable } from '@/helpers/flow/observable';

export const LONG_PRESS_MS = 1000;

/**
 * A full hold triggers its action before the finger is lifted, and the release is then not a tap. A shorter hold does
 * nothing.
 */
export function createLongPressTracker({ onHeld, clock = systemClock }: { onHeld: () => void; clock?: Clock }) {
  /** Time when the user began to hold the control; null if it isn't held. */
  const since = createObservable<number | null>(null);
  let timer: unknown;
  let hasActed = false;

  const release = () => {
    clock.clear(timer);
    if (since.get() !== null) since.set(null);
  };
  return {
    since,
    begin() {
      release();
      hasActed = false;
      since.set(clock.now());
      timer = clock.set(() => {
        since.set(null);
        hasActed = true;
        onHeld();
      }, LONG_PRESS_MS);
    },
    release,
    /** Called when the control is released; returns whether that counts as a tap. */
    endInTap() {
      release();
      const isTap = !hasActed;
      hasActed = false;
      return isTap;
    },
  };
}
