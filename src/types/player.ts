export type RepeatMode = 'off' | 'all' | 'one';

/** Song in the player's queue. Songs without a URL are never added. */
export interface LeanTrack {
  _id: string;
  title: string;
  artistName?: string;
  artistId?: string | null;
  url: string | null;
  imageUrl?: string | null;
  largeImageUrl?: string;
  /** Length in seconds. */
  duration?: number;
  lyrics?: string | null;
  isInstrumental?: boolean;
  aiGenerated?: boolean;
  playCount?: number;
  albumTitle?: string;
}

/** Collection whose songs are in the queue. */
export interface PlayerContext {
  type: 'track' | 'album' | 'playlist' | 'artist' | 'radio' | 'story' | 'liked';
  id: string;
  title?: string;
  imageUrl?: string | null;
  /** ID of the playlist, if the collection is the soundtrack of a story. */
  playlistId?: string;
}

export interface PlayerMediaItem {
  /** ID of the song, followed by "|" and the collection's ID if it was loaded with a collection. */
  mediaId: string;
  url: string;
  title: string;
  artist: string;
  albumTitle?: string;
  artworkUrl?: string;
  /** Length in seconds. */
  duration?: number;
  mimeType: 'audio/mpeg';
  extras: { artistId: string | null };
}

/** Song in the music list of a car, with the audio player's field names. */
export interface BrowseTrack {
  mediaId: string;
  title: string;
  artist: string;
  artworkUrl?: string;
  url: string;
}

export interface BrowseCollection {
  mediaId: string;
  title: string;
  artworkUrl?: string;
  children: BrowseTrack[];
}

/** Tab of the music library on the screen of a car. */
export interface BrowseSection {
  mediaId: string;
  title: string;
  tabSystemImage: string;
  items: BrowseCollection[] | BrowseTrack[];
}
