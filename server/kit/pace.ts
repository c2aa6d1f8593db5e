import { setTimeout as sleep } from 'node:timers/promises';

/** How long work pretends to take. Tests switch it to full speed. */
export function createPace() {
  let fullSpeed = false;
  return {
    wait: async (ms: number) => {
      if (fullSpeed) await new Promise(setImmediate);
      // Work that is still going on does not hold up the end of the server.
      else await sleep(ms, undefined, { ref: false });
    },
    setFullSpeed: (on: boolean) => {
      fullSpeed = on;
    },
  };
}

export type Pace = ReturnType<typeof createPace>;
