/*
 * Describes songs, the albums and playlists that collect them, and summaries by artist and genre.
 * A `MusicTrack` refers to its audio through a `MediaRecord`, and `TrackForm` narrows the song to
 * a few fields for editing. Playlists may embed their songs or give just a count.
 */
import type { PublicUser, ReviewStatus } from './common';
import type { GenerationModel, MediaRecord } from './media';

export interface MusicTrack {
  _id: string;
  songTitle?: string;
  title?: string;
  description?: string;
  musicPrompt?: string;
  lyrics?: string | null;
  isInstrumental?: boolean;
  /** Note for the storyteller: when to play the song. */
  pickerNote?: string;
  genres?: string[];
  explicit?: boolean;
  nsfw?: boolean;
  imageUrl?: string | null;
  largeImageUrl?: string;
  visibility?: 'private' | 'unlisted' | 'public';
  /**
   * Either an ID or the whole user, so check with `typeof` before comparing it with an ID.
   */
  _userId?: string | PublicUser;
  user?: PublicUser;
  _albumId?: string;
  _albumTitle?: string;
  _musicGenModelId?: string;
  musicGenModel?: GenerationModel | string;
  /** Audio file; songs without its URL can't be played. */
  media?: MediaRecord;
  _mediaId?: string;
  url?: string;
  duration?: number;
  engagement?: { playCount?: number };
  playCount?: number;
  createdAt?: string;
}

/**
 * Takes its field types from `MusicTrack`, so a change there applies here too. Only `_id` is
 * required.
 */
export type TrackForm = Pick<
  MusicTrack,
  '_id' | 'songTitle' | 'description' | 'pickerNote' | 'genres' | 'explicit' | 'isInstrumental' | 'lyrics' | 'imageUrl'
> & {
  _galleryId?: string | null;
};

export interface MusicPlaylist {
  _id: string;
  /** Kind of collection; all values except "album" mean playlist. */
  type?: 'album' | 'playlist';
  title?: string;
  description?: string;
  imageUrl?: string | null;
  collageCovers?: string[];
  _userId?: string;
  user?: PublicUser;
  visibility?: 'public' | 'private';
  /** Review status; missing means approved. */
  status?: ReviewStatus;
  explicit?: boolean;
  nsfw?: boolean;
  /**
   * Can be set while `tracks` is missing, so a missing list doesn't mean an empty playlist.
   */
  trackCount?: number;
  tracks?: MusicTrack[];
  totalDurationSec?: number;
  publishedAt?: string;
  createdAt?: string;
  updatedAt?: string;
  engagement?: { collectCount?: number };
  system?: { chartKey?: string };
}

export interface MusicArtist {
  _userId: string;
  user: PublicUser;
  playCount?: number;
}

export interface MusicGenreSummary {
  slug: string;
  imageUrl?: string;
  count?: number;
}
