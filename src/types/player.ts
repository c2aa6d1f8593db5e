export type RepeatMode = 'off' | 'all' | 'one';

/** One entry of the music queue. An entry without an address never enters the queue. */
export interface LeanTrack {
  _id: string;
  title: string;
  artistName?: string;
  artistId?: string | null;
  url: string | null;
  imageUrl?: string | null;
  /** The same picture for where it is shown large, if there is one. */
  largeImageUrl?: string;
  /** Seconds. */
  duration?: number;
  lyrics?: string | null;
  isInstrumental?: boolean;
  aiGenerated?: boolean;
  playCount?: number;
  albumTitle?: string;
}

/** The collection a queue plays from. */
export interface PlayerContext {
  type: 'track' | 'album' | 'playlist' | 'artist' | 'radio' | 'story' | 'liked';
  id: string;
  title?: string;
  imageUrl?: string | null;
  /** The soundtrack playlist of a story. */
  playlistId?: string;
}

/** An entry as the player that makes the sound knows it. */
export interface PlayerMediaItem {
  /** The track's id; where it was loaded with a collection, "|" and the collection's id follow. */
  mediaId: string;
  url: string;
  title: string;
  artist: string;
  albumTitle?: string;
  artworkUrl?: string;
  /** Seconds. */
  duration?: number;
  mimeType: 'audio/mpeg';
  extras: { artistId: string | null };
}

/** A song as a car lists it, named like the player's own items. */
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

/** One tab of the music that cars and the lock screen offer. */
export interface BrowseSection {
  mediaId: string;
  title: string;
  /** Its symbol, by the system's name. */
  tabSystemImage: string;
  items: BrowseCollection[] | BrowseTrack[];
}
