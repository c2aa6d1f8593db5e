import { join } from 'node:path';
import { createWorkerPool } from '../../kit/workerPool';
import type { RecordedSong, RecordingRequest } from './recording';

/** Number of songs that are made for a client at the same time: the two versions of one request. */
const PER_CLIENT = 2;

/** The second version of a song never delays the songs of other users. */
export function createComposer() {
  const studio = createWorkerPool<RecordingRequest>(join(__dirname, 'recording.ts'), {
    threads: 1 + PER_CLIENT,
    perClient: PER_CLIENT,
  });
  return {
    record: (request: RecordingRequest): Promise<RecordedSong> => studio.ask(request),
    close: studio.close,
  };
}

export type Composer = ReturnType<typeof createComposer>;
