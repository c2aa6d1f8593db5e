/*
 * Turns a song job into tiles for a list of recent sounds, and a tile into a sound for display.
 * Each tile carries its job and take, so soundOf needs no lookup: it joins the take's results with
 * the settings that memoryOf gives for the job.
 */
import { isRunning } from '@/services/generation/createJobs';
import { type SongTake, takesIn } from '@/services/generation/songTakes';
import type { GenerationJob } from '@/types/generation';
import type { SoundRun } from '../sound/RecentSounds';
import type { Sound } from '../sound/sound';
import { memoryOf } from './songForm';

export interface SongTile extends SoundRun {
  job: GenerationJob;
  take: SongTake;
}

/** Versions of a song. A failed song has a single entry, from which the user can retry. */
export function tilesOf(job: GenerationJob): SongTile[] {
  const isMaking: boolean = isRunning(job);
  const hasFailed = !isMaking && job.progress !== 'complete';
  // While the job runs, every take stays. After a failure the unfinished ones go, except the
  // first, so two unfinished takes give one failed tile.
  const takes = takesIn(job).filter((take, i) => take.isDone || i === 0 || !hasFailed);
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

export function soundOf({ job, take }: SongTile, names: { instrumental: string; model?: string }): Sound {
  // An instrumental song gets no lyrics, even if the take or the settings contain some.
  const { prompt, ownLyrics, isInstrumental } = memoryOf(job);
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
