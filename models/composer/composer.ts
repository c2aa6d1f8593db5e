import { join } from 'node:path';
import { createWorkerPool } from '../../kit/workerPool';
import type { Recording, RecordingWish } from './recording';

/** A song is made in two versions at once. */
const PER_CLIENT = 2;

/** Composes songs and plays them, in threads of their own. Nobody waits for the second version of a song. */
export function createComposer() {
  const studio = createWorkerPool<RecordingWish>(join(__dirname, 'recording.ts'), {
    threads: 1 + PER_CLIENT,
    perClient: PER_CLIENT,
  });
  return {
    record: (wish: RecordingWish): Promise<Recording> => studio.ask(wish),
    close: studio.close,
  };
}

export type Composer = ReturnType<typeof createComposer>;
