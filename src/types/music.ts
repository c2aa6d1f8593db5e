import type { PublicUser, ReviewStatus } from './common';
import type { GenerationModel, MediaRecord } from './media';

/** One song, made by a music model or uploaded. */
export interface MusicTrack {
  _id: string;
  songTitle?: string;
  title?: string;
  description?: string;
  musicPrompt?: string;
  lyrics?: string | null;
  isInstrumental?: boolean;
  /** Tells the storyteller when the track fits. */
  pickerNote?: string;
  genres?: string[];
  explicit?: boolean;
  nsfw?: boolean;
  imageUrl?: string | null;
  /** The same picture for where it is shown large, if there is one. */
  largeImageUrl?: string;
  visibility?: 'private' | 'unlisted' | 'public';
  _userId?: string | PublicUser;
  user?: PublicUser;
  _albumId?: string;
  _albumTitle?: string;
  _musicGenModelId?: string;
  musicGenModel?: GenerationModel | string;
  /** The audio file; without its address the track cannot be queued. */
  media?: MediaRecord;
  _mediaId?: string;
  url?: string;
  duration?: number;
  engagement?: { playCount?: number };
  playCount?: number;
  createdAt?: string;
}

/** What its owner changes about a track. */
export type TrackForm = Pick<
  MusicTrack,
  '_id' | 'songTitle' | 'description' | 'pickerNote' | 'genres' | 'explicit' | 'isInstrumental' | 'lyrics' | 'imageUrl'
> & {
  /** The folder that it lies in. */
  _galleryId?: string | null;
};

/** A user's playlist or an artist's album. */
export interface MusicPlaylist {
  _id: string;
  /** Any value other than "album" counts as a playlist. */
  type?: 'album' | 'playlist';
  title?: string;
  description?: string;
  imageUrl?: string | null;
  collageCovers?: string[];
  _userId?: string;
  user?: PublicUser;
  visibility?: 'public' | 'private';
  /** Of a review; without one it counts as approved. */
  status?: ReviewStatus;
  explicit?: boolean;
  nsfw?: boolean;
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
