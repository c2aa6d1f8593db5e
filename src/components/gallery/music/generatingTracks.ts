/*
 * Works out which songs are still being generated and turns them into rows, with the running job's
 * own song first.
 */
import { isRunning } from '@/services/generation/createGenerationJobs';
import type { GenerationJob } from '@/types/generation';
import type { MediaRecord } from '@/types/media';

export interface GeneratingTrack {
  key: string;
  message?: string;
}

/**
 * Counted from generationExpiry, not from the start of generation. A streaming song without an
 * expiry is kept.
 */
const GIVEN_UP_MS = 10 * 60_000;

/** Songs older than ten minutes have failed. */
export const filterGeneratingTrackMedia = (media: readonly MediaRecord[], now = Date.now()) =>
  media.filter(
    ({ streaming, generationExpiry }) =>
      streaming && !(generationExpiry && now - Date.parse(generationExpiry) >= GIVEN_UP_MS),
  );

export function listGeneratingTracks(job: GenerationJob | null, media: readonly MediaRecord[]): GeneratingTrack[] {
  const own = isRunning(job) ? job : null;
  // The job's song is left out here because it already has a row with its progress message.
  const others = media.filter(({ _id }) => _id !== own?.mediaId).map(({ _id }) => ({ key: `generating-${_id}` }));
  return own ? [{ key: '__generating__', message: own.message }, ...others] : others;
}
