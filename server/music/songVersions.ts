/*
 * Records the versions of a song and then stores them, in two separate steps. recordSongVersions
 * composes the versions side by side, saves their sound files and returns URLs and durations in
 * the order of their numbers. saveSongVersions takes that list and adds a track for each version,
 * linked to a media record, and returns what the client is told. Nothing is added to the store
 * while recording, so a failed recording leaves no tracks behind.
 */
import type { SongUpdates } from '@/types/answers/songs';
import type { MediaRecord, MediaType } from '@/types/media';
import type { Call } from '../../kit/area';
import { cleanPublicLine, cleanPublicText } from '../../kit/plainText';
import type { SongCompositionRequest } from '../../models/composer/compose';
import type { StoredTrack } from './types';

export interface RecordedSongVersion {
  url: string;
  duration: number;
}

/**
 * The take number and the seed are left out because recordSongVersions sets them itself.
 */
interface Order extends Omit<SongCompositionRequest, 'take' | 'seed'> {
  lyrics?: string;
  takes: number;
  /** Called for each version as soon as it can be played. */
  onTake: (take: RecordedSongVersion, index: number) => void;
}

export async function recordSongVersions(
  { composer, files }: Pick<Call, 'composer' | 'files'>,
  { takes, onTake, ...wish }: Order,
): Promise<RecordedSongVersion[]> {
  // A whole number from 0 to 2^31 - 1. The versions share it and differ in their take number.
  const seed = Math.floor(Math.random() * 2 ** 31);
  const record = async (take: number): Promise<RecordedSongVersion> => {
    const { sound, seconds } = await composer.record({ ...wish, seed, take });
    // The duration is rounded to tenths of a second: 61.26 becomes 61.3.
    const made = { url: await files.save('tracks', 'mp3', sound), duration: Math.round(seconds * 10) / 10 };
    onTake(made, take);
    return made;
  };
  // Takes count from 0. The results keep this order, whichever version is ready first.
  const all = await Promise.allSettled(Array.from({ length: takes }, (_, take) => record(take)));
  // Errors are thrown only after all versions have ended, because a late version must not be reported after the error.
  return all.map(one => {
    // One failed version fails the whole call, even if others were recorded. With several
    // failures, the one with the lowest take number is thrown.
    if (one.status === 'rejected') throw one.reason;
    return one.value;
  });
}

type About = Omit<StoredTrack, '_id' | '_userId' | '_mediaId' | 'visibility'> &
  Pick<Partial<StoredTrack>, 'visibility'>;

export function saveSongVersions(
  { store, user }: Pick<Call, 'store' | 'user'>,
  takes: readonly RecordedSongVersion[],
  about: About,
  firstRecord?: MediaRecord,
): (SongUpdates & Required<Pick<SongUpdates, 'musicId' | 'mediaId' | 'url'>>)[] {
  const { imageUrl, musicPrompt } = about;
  // Title and description become public if the song is in a published album.
  const songTitle = cleanPublicLine(about.songTitle ?? '');
  const description = cleanPublicText(about.description ?? '');
  return takes.map(({ url, duration }, i) => {
    // Later versions take the folder and the usage snapshot from the first record. Without one,
    // the folder is null.
    const { _galleryId = null, musicGenUsageSnapshot } = firstRecord ?? {};
    const file = { url, duration, description: musicPrompt, ...(imageUrl && { thumbnailUrl: imageUrl }) };
    const own = { _userId: user._id, type: 'music' as MediaType, generated: true, status: 'completed' as const };
    const media = (i === 0 && firstRecord) || store.media.add({ ...own, ...file, _galleryId, musicGenUsageSnapshot });
    // The spread comes first, so that the cleaned texts and the default visibility replace the
    // values in about. Versions titled "Tide" become "Tide" and "Tide (2)"; an empty title gets no
    // number.
    const track = store.tracks.add({
      ...about,
      description,
      visibility: about.visibility ?? 'private',
      songTitle: i && songTitle ? `${songTitle} (${i + 1})` : songTitle,
      _userId: user._id,
      _mediaId: media._id,
    });
    return {
      mediaId: media._id,
      url,
      musicId: track._id,
      durationSeconds: duration,
      songTitle: track.songTitle,
      coverImageUrl: imageUrl ?? undefined,
      ...(about.lyrics && { lyrics: about.lyrics }),
    };
  });
}
