import { setTimeout as sleep } from 'node:timers/promises';
import { yieldToOtherTasks } from './yieldToOtherTasks';

export function createSimulatedDelays() {
  let fullSpeed = false;
  let held: { until: Promise<void>; release: () => void } | null = null;
  return {
    wait: async (ms: number) => {
      await held?.until;
      // Waiting doesn't delay the shutdown of the server.
      if (!fullSpeed) await sleep(ms, undefined, { ref: false });
      // Jobs that started together continue one by one, so that they don't block the server.
      await yieldToOtherTasks();
    },
    /** At full speed, only tests see the images, so they may be drawn in lower quality. */
    isFullSpeed: () => fullSpeed,
    setFullSpeed: (on: boolean) => {
      fullSpeed = on;
    },
    /** Pauses all work until it is released, so that tests can check unfinished states. */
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

export type SimulatedDelays = ReturnType<typeof createSimulatedDelays>;
