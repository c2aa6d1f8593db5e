import { type Clock, systemClock } from '@/helpers/flow/clock';
import { createObservable } from '@/helpers/flow/observable';

export const HOLD_MS = 1000;

/**
 * A finger on a control that can be tapped and held. Held to the end it acts at once, before it lifts, and its lifting is
 * no tap any more. Lifted before, wherever that is, it has held nothing.
 */
export function createHold({ onHeld, clock = systemClock }: { onHeld: () => void; clock?: Clock }) {
  /** When the hold began; null while there is none. */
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
      }, HOLD_MS);
    },
    release,
    /** The control was pressed and let go. Answers whether that still means anything. */
    endInTap() {
      release();
      const isTap = !hasActed;
      hasActed = false;
      return isTap;
    },
  };
}
