import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { createStudio } from '../../kit/thread';
import type { Recording, RecordingWish } from './recording';

/** A quarter of the processors sings long songs; the others are left for everything else, and one singer for short ones. */
const singers = 1 + Math.max(1, Math.floor(availableParallelism() / 4));

/** Seconds that a piece takes, and letters that are sung in another one. */
const [PLAYED, LETTERS] = [4, 250];

/** Composes songs and plays them, in threads of their own. Nobody waits for the second version of a song. */
export function createComposer() {
  const studio = createStudio<RecordingWish>(join(__dirname, 'recording.ts'), {
    threads: singers,
    each: 2,
    workOf: ({ lyrics = '', isInstrumental }) => PLAYED + (isInstrumental ? 0 : lyrics.length / LETTERS),
  });
  return {
    record(wish: RecordingWish): Promise<Recording> {
      // Whoever comes next with a short one would wait until another singer is there.
      studio.wake(singers);
      return studio.ask(wish);
    },
    close: studio.close,
  };
}

export type Composer = ReturnType<typeof createComposer>;
