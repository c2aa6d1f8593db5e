/*
 * Keeps the list of song versions that belong to one generation job. Placeholders give the list
 * its expected length, server events then fill the entries by position, and a job that ended with
 * gaps can have its list rebuilt from the saved tracks. Lists are never changed in place: an event
 * without usable data hands back the same array, any other a new one.
 */
import type { SongUpdates } from '@/types/answers/songs';
import type { GenerationJob } from '@/types/generation';
import type { MusicTrack } from '@/types/music';

export interface SongTake {
  title: string;
  isDone?: boolean;
  previewUrl?: string;
  coverUrl?: string;
  url?: string;
  mediaId?: string;
  musicId?: string;
  durationSeconds?: number;
  lyrics?: string;
}

export const songTakesOfJob = (job: GenerationJob | null | undefined) => (job?.takes ?? []) as readonly SongTake[];

/**
 * The first version keeps the plain title: "Rain" with a count of 3 gives "Rain", "Rain (2)" and
 * "Rain (3)". An empty title stays empty for all of them.
 */
export const createPlaceholderSongTakes = (title: string, count: number, coverUrl?: string): SongTake[] =>
  Array.from({ length: count }, (_, i) => ({ title: title && i ? `${title} (${i + 1})` : title, coverUrl }));

type News = SongUpdates & { type?: string; id?: string };

/**
 * The file's own data is replaced even when the event leaves it undefined, but a cover that is
 * already there stays, and an empty title does not erase the old one.
 */
const done = (take: SongTake, { url, mediaId, id, musicId, durationSeconds, ...news }: News): SongTake => ({
  ...take,
  isDone: true,
  url,
  mediaId: mediaId ?? id,
  musicId,
  durationSeconds,
  title: news.songTitle || take.title,
  coverUrl: take.coverUrl ?? news.coverImageUrl,
  lyrics: news.lyrics ?? take.lyrics,
});

/** The first version ends the job; the others may be finished earlier or much later. */
export function applySongTakeEvent(takes: readonly SongTake[], news: News): readonly SongTake[] {
  const change = (at: number, how: (take: SongTake) => SongTake) =>
    takes.map((take, i) => (i === at ? how(take) : take));
  // A preview without an index belongs to the first version; an index beyond the list matches no
  // entry.
  const { streamUrl: previewUrl, trackIndex = 0, imageUrl } = news;
  switch (news.type) {
    case 'preview':
      return previewUrl ? change(trackIndex, take => ({ ...take, previewUrl })) : takes;
    case 'cover':
      return imageUrl ? takes.map(take => ({ ...take, coverUrl: take.coverUrl ?? imageUrl })) : takes;
    case 'complete': {
      // Place 0 is reserved for the version that comes without the additional mark, and a repeated
      // event does not overwrite it once it is done.
      if (!news.additional) return takes[0]?.isDone ? takes : change(0, take => done(take, news));
      // Additional versions take the first unfinished place after 0, in order of arrival: with
      // places 0 and 2 open, the next one goes to 2. If none is open the result is -1, and the
      // version is appended if it has an id.
      const next = takes.findIndex((take, i) => i > 0 && !take.isDone);
      if (next > 0) return change(next, take => done(take, news));
      // The server has created more versions than expected.
      return news.mediaId || news.id ? [...takes, done({ title: takes[0]?.title ?? '' }, news)] : takes;
    }
    default:
      return takes;
  }
}

export const hasMissingSongTake = (job: GenerationJob) =>
  job.progress === 'complete' && songTakesOfJob(job).some(({ isDone, musicId }) => !isDone || !musicId);

/** Tracks with the same prompt that were created within this time are versions of one song. */
const TOGETHER_MS = 60_000;

export function findSongTakesInTracks(job: GenerationJob, tracks: readonly MusicTrack[]): SongTake[] {
  const fileOf = ({ media, _mediaId }: MusicTrack) => media?._id ?? _mediaId;
  const first = tracks.find(track => fileOf(track) === job.mediaId);
  const bornAt = ({ createdAt = '' }: MusicTrack) => Date.parse(createdAt);
  // A creation time 59 seconds from the first track's still counts, 60 seconds does not. An
  // unreadable time gives NaN, which fails the comparison, so that track is left out.
  const isVersion = (track: MusicTrack) =>
    track !== first && track.musicPrompt === job.prompt && Math.abs(bornAt(track) - bornAt(first!)) < TOGETHER_MS;
  const found = first ? [first, ...tracks.filter(isVersion).sort((a, b) => bornAt(a) - bornAt(b))] : [];
  const known = songTakesOfJob(job);
  // Without a track for the job's file, the job's own result stands in as the only version.
  if (!found.length) return [{ ...known[0]!, isDone: true, url: job.resultUrl, mediaId: job.mediaId ?? undefined }];
  return found.map((track, i) => ({
    ...known[i],
    isDone: true,
    title: track.songTitle ?? '',
    url: track.media?.url,
    mediaId: fileOf(track),
    musicId: track._id,
    coverUrl: track.imageUrl ?? undefined,
    durationSeconds: Number(track.media?.duration) || undefined,
    lyrics: track.lyrics ?? undefined,
  }));
}
