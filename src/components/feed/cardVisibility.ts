/*
 * Polls for cards coming into view and reports the first sighting of each, at most once. Watchers
 * add their checks to one shared set, driven by a single interval that starts with the first check
 * and ends when the set is empty.
 */
import { getLayoutEpoch } from '@/helpers/look/layoutEpoch';

const TICK = 500;
const FIRST_CHECK = 60;
const FAILED_CHECKS_BEFORE_SLOWDOWN = 20;
const RESTING_TICKS = 4;

export interface CardVisibilityWatcher {
  /** The callback isn't called for unmounted cards. */
  look: (answer: (isSeen: boolean) => void) => void;
  onSeen: () => void;
}

type Check = (tick: number) => void;
const running = new Set<Check>();
let tick = 0;
let timer: ReturnType<typeof setInterval> | undefined;

function join(check: Check) {
  running.add(check);
  timer ??= setInterval(() => {
    tick += 1;
    for (const one of [...running]) one(tick);
  }, TICK);
}

function leave(check: Check) {
  running.delete(check);
  if (running.size) return;
  clearInterval(timer);
  timer = undefined;
}

/**
 * Waits until a card is visible; returns a function that stops it. All cards share one timer, which pauses while
 * nothing scrolls.
 */
export function watchCardVisibility({ look, onSeen }: CardVisibilityWatcher) {
  let isSeen = false;
  let misses = 0;
  let lastEpoch = -1;

  const check: Check = now => {
    const isDue = now % RESTING_TICKS === 0;
    if (isSeen || (misses >= FAILED_CHECKS_BEFORE_SLOWDOWN && !isDue)) return;
    const epoch = getLayoutEpoch();
    // A card that missed is looked at again only when the layout epoch has changed, or on every
    // fourth tick: with 500 ms ticks, about 2 s later at the latest.
    if (misses > 0 && epoch === lastEpoch && !isDue) return;
    lastEpoch = epoch;
    look(isInView => {
      // An answer may arrive after stopping or after another sighting.
      if (isSeen) return;
      if (!isInView) {
        misses += 1;
        return;
      }
      isSeen = true;
      leave(check);
      onSeen();
    });
  };

  join(check);
  const first = setTimeout(() => check(0), FIRST_CHECK);
  return () => {
    isSeen = true;
    clearTimeout(first);
    leave(check);
  };
}
