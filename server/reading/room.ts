import { join } from 'node:path';
import type { RemoteModule } from '../../kit/remoteModule';
import { createWorkerPool } from '../../kit/workerPool';
import type { Readers } from './readers';

/** Longer than anything takes that is no trick. */
const TIMEOUT_MS = 20_000;

/**
 * Where long texts of people are taken apart, in threads of its own: nobody else waits for the nastiest of them, and what
 * takes too long is given up. `videos('planFor', order)` calls that function there.
 */
export function createReadingRoom() {
  const studio = createWorkerPool<{ about: keyof Readers; how: string; args: unknown[] }>(
    join(__dirname, 'readers.ts'),
    {
      timeoutMs: TIMEOUT_MS,
    },
  );
  const call =
    <About extends keyof Readers>(about: About): RemoteModule<Readers[About]> =>
    (how, ...args) =>
      studio.ask({ about, how, args });
  return {
    videos: call('videos'),
    noises: call('noises'),
    shown: call('shown'),
    songs: call('songs'),
    /** To open the room takes seconds: somebody is there before anybody asks. */
    wake: () => studio.wake(1),
    close: studio.close,
  };
}

export type ReadingRoom = ReturnType<typeof createReadingRoom>;
