/*
 * Lists the versions of a song job for the recent sounds, and converts a version into the sound
 * that the result views show. A version keeps its job and take, because the conversion needs both:
 * results come from the take, the prompt and the user's lyrics from the job's stored settings.
 */
import { isRunning } from '@/services/generation/createGenerationJobs';
import { type SongTake, songTakesOfJob } from '@/services/generation/songTakes';
import type { GenerationJob } from '@/types/generation';
import type { GeneratedSound } from '../sound/generatedSound';
import type { RecentSound } from '../sound/RecentSounds';
import { getStoredSongSettings } from './songForm';

export interface SongVersion extends RecentSound {
  job: GenerationJob;
  take: SongTake;
}

/** Versions of a song. A failed song has a single entry, from which the user can retry. */
export function listSongVersions(job: GenerationJob): SongVersion[] {
  const isMaking: boolean = isRunning(job);
  const hasFailed = !isMaking && job.progress !== 'complete';
  // The first take is kept whether it is done or not. In a failed job, an unfinished take followed
  // by a finished one gives two entries, failed and complete; two unfinished takes give just one.
  const takes = songTakesOfJob(job).filter((take, i) => take.isDone || i === 0 || !hasFailed);
  return takes.map((take, i) => ({
    id: `${job.id} ${i}`,
    status: take.isDone ? 'complete' : hasFailed ? 'failed' : 'making',
    title: take.title,
    coverUrl: take.coverUrl,
    hasPreview: Boolean(take.previewUrl),
    job,
    take,
  }));
}

export function convertSongVersionToSound(
  { job, take }: SongVersion,
  names: { instrumental: string; model?: string },
): GeneratedSound {
  // Each of these settings can be undefined. Lyrics that came with the take win over the user's
  // own.
  const { prompt, ownLyrics, isInstrumental } = getStoredSongSettings(job);
  const { url, title, coverUrl, durationSeconds, musicId, mediaId } = take;
  return {
    url,
    title,
    coverUrl,
    durationSeconds,
    subtitle: isInstrumental ? names.instrumental : names.model,
    description: prompt,
    lyrics: isInstrumental ? undefined : take.lyrics || ownLyrics,
    reported: { musicId, mediaId },
  };
}
