import { getLayoutEpoch } from '@/helpers/look/layoutEpoch';

const TICK = 500;
const FIRST_CHECK = 60;
/** After so many looks in vain a probe looks only now and then. */
const MISSES_BEFORE_REST = 20;
const RESTING_TICKS = 4;

export interface Probe {
  /** Looks where the card is; answers whether its centre is on the screen. Never answers for a card that is gone. */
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

/** Waits for a card to come into view; answers how to stop. All cards share one timer, and rest while nothing moves. */
export function startProbe({ look, onSeen }: Probe) {
  let isSeen = false;
  let misses = 0;
  let lastEpoch = -1;

  const check: Check = now => {
    const isDue = now % RESTING_TICKS === 0;
    if (isSeen || (misses >= MISSES_BEFORE_REST && !isDue)) return;
    const epoch = getLayoutEpoch();
    if (misses > 0 && epoch === lastEpoch && !isDue) return;
    lastEpoch = epoch;
    look(isInView => {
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
