import type { SongUpdates } from '@/types/answers/songs';
import type { MediaRecord, MediaType } from '@/types/media';
import type { Call } from '../../kit/area';
import { cleanLine, cleanText } from '../../kit/plainText';
import type { SongWish } from '../../models/composer/compose';
import type { StoredTrack } from './types';

/** One version of a song, as it was recorded. */
export interface Take {
  url: string;
  duration: number;
}

interface Order extends Omit<SongWish, 'take' | 'seed'> {
  lyrics?: string;
  takes: number;
  /** Hears of each version as soon as it can be played. */
  onTake: (take: Take, index: number) => void;
}

/** Has a song composed and played, in as many versions as were ordered. */
export async function recordTakes(
  { composer, files }: Pick<Call, 'composer' | 'files'>,
  { takes, onTake, ...wish }: Order,
): Promise<Take[]> {
  const seed = Math.floor(Math.random() * 2 ** 31);
  const record = async (take: number): Promise<Take> => {
    const { sound, seconds } = await composer.record({ ...wish, seed, take });
    const made = { url: await files.save('tracks', 'mp3', sound), duration: Math.round(seconds * 10) / 10 };
    onTake(made, take);
    return made;
  };
  const all = await Promise.allSettled(Array.from({ length: takes }, (_, take) => record(take)));
  // Only when nobody is at work any more: what comes late would be told to whoever has heard of the failure.
  return all.map(one => {
    if (one.status === 'rejected') throw one.reason;
    return one.value;
  });
}

type About = Omit<StoredTrack, '_id' | '_userId' | '_mediaId' | 'visibility'> &
  Pick<Partial<StoredTrack>, 'visibility'>;

/** Puts the versions of a song among somebody's music: each has a file and a track. Answers what is told of them. */
export function keepTakes(
  { store, user }: Pick<Call, 'store' | 'user'>,
  takes: readonly Take[],
  about: About,
  /** The record of the first version, where there is one already. */
  first?: MediaRecord,
): (SongUpdates & Required<Pick<SongUpdates, 'musicId' | 'mediaId' | 'url'>>)[] {
  const { imageUrl, musicPrompt } = about;
  // Others read both once it is in a published album.
  const songTitle = cleanLine(about.songTitle ?? '');
  const description = cleanText(about.description ?? '');
  return takes.map(({ url, duration }, i) => {
    const { _galleryId = null, musicGenUsageSnapshot } = first ?? {};
    const file = { url, duration, description: musicPrompt, ...(imageUrl && { thumbnailUrl: imageUrl }) };
    const own = { _userId: user._id, type: 'music' as MediaType, generated: true, status: 'completed' as const };
    const media = (i === 0 && first) || store.media.add({ ...own, ...file, _galleryId, musicGenUsageSnapshot });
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
