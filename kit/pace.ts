import { setTimeout as sleep } from 'node:timers/promises';
import { yieldToOthers } from './yieldToOthers';

/** How long work pretends to take. Tests switch it to full speed. */
export function createPace() {
  let fullSpeed = false;
  let held: { until: Promise<void>; release: () => void } | null = null;
  return {
    wait: async (ms: number) => {
      await held?.until;
      // Work that is still going on does not hold up the end of the server.
      if (!fullSpeed) await sleep(ms, undefined, { ref: false });
      // Twenty that began together go on one by one.
      await yieldToOthers();
    },
    /** Nobody looks closely at what is drawn now: it may be rough. */
    isFullSpeed: () => fullSpeed,
    setFullSpeed: (on: boolean) => {
      fullSpeed = on;
    },
    /** Nothing goes on until it is released: what a test wants to see half done stays so, however slow the machine. */
    hold: (on: boolean) => {
      held?.release();
      held = on ? heldWork() : null;
    },
  };
}

function heldWork() {
  let release = () => {};
  const until = new Promise<void>(done => {
    release = done;
  });
  return { until, release };
}

export type Pace = ReturnType<typeof createPace>;
