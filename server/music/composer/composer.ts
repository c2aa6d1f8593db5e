import { join } from 'node:path';
import { createStudio } from '../../kit/thread';
import type { Recording, RecordingWish } from './recording';

/** Composes songs and plays them, in threads of their own: two, so that nobody waits for the second version of a song. */
export function createComposer() {
  const open = () => createStudio<RecordingWish>(join(__dirname, 'recording.ts'));
  const studios = [open(), open()] as const;
  return {
    record: (wish: RecordingWish): Promise<Recording> => studios[wish.take % 2 ? 1 : 0].ask(wish),
    close: () => Promise.all(studios.map(studio => studio.close())),
  };
}

export type Composer = ReturnType<typeof createComposer>;
