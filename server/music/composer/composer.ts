import { join } from 'node:path';
import { createStudio } from '../../kit/thread';
import type { Recording, RecordingWish } from './recording';

/** Composes songs and plays them, in a thread of its own. */
export function createComposer() {
  const studio = createStudio<RecordingWish>(join(__dirname, 'recording.ts'));
  return {
    record: (wish: RecordingWish): Promise<Recording> => studio.ask(wish),
    close: studio.close,
  };
}

export type Composer = ReturnType<typeof createComposer>;
