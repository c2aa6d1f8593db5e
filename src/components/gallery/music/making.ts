import { isRunning } from '@/services/generation/createJobs';
import type { GenerationJob } from '@/types/generation';
import type { MediaRecord } from '@/types/media';

/** A song that is still being made. */
export interface InMaking {
  key: string;
  message?: string;
}

const GIVEN_UP_MS = 10 * 60_000;

/** Those that the server is still at work on: what should have been there ten minutes ago never comes. */
export const stillInMaking = (media: readonly MediaRecord[], now = Date.now()) =>
  media.filter(
    ({ streaming, generationExpiry }) =>
      streaming && !(generationExpiry && now - Date.parse(generationExpiry) >= GIVEN_UP_MS),
  );

/** What stands before the songs. The one that this window makes says how far it is, and stands there once. */
export function rowsInMaking(job: GenerationJob | null, media: readonly MediaRecord[]): InMaking[] {
  const own = isRunning(job) ? job : null;
  const others = media.filter(({ _id }) => _id !== own?.mediaId).map(({ _id }) => ({ key: `generating-${_id}` }));
  return own ? [{ key: '__generating__', message: own.message }, ...others] : others;
}
