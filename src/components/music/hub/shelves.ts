/*
 * Describes the home response and the collection shelves built from it, and spreads genres over
 * two rows. The order of the shelf table is the order on the page.
 */
import type { MusicArtist, MusicGenreSummary, MusicPlaylist } from '@/types/music';

export interface MusicHomeContent {
  genres?: MusicGenreSummary[];
  charts?: MusicPlaylist[];
  radio?: { title?: string; imageUrl?: string | null };
  newAlbums?: MusicPlaylist[];
  hotSingles?: MusicPlaylist[];
  topAlbums?: MusicPlaylist[];
  allTimeAlbums?: MusicPlaylist[];
  topPlaylists?: MusicPlaylist[];
  topArtists?: MusicArtist[];
}

/** `first` is the field of the home page's data with the first items; `query` loads further pages. */
export const COLLECTION_SHELVES = [
  { first: 'newAlbums', titleKey: 'music.home.newReleases', query: { type: 'album', sort: 'new' } },
  { first: 'hotSingles', titleKey: 'music.home.hotSingles', query: { type: 'album', sort: 'hot', maxTracks: 3 } },
  { first: 'topAlbums', titleKey: 'music.home.topAlbums', query: { type: 'album', sort: 'trending', minTracks: 4 } },
  { first: 'allTimeAlbums', titleKey: 'music.home.allTimeAlbums', query: { type: 'album', sort: 'top', minTracks: 4 } },
  { first: 'topPlaylists', titleKey: 'music.home.topPlaylists', query: { type: 'playlist', sort: 'trending' } },
] as const;

/**
 * Drops genres without content, then deals the rest out alternately. Counts of 5, 0, 3 and 2 for
 * A, B, C and D leave A, C, D, giving rows [A, D] and [C]. A single genre gives one row, none
 * gives an empty array.
 */
export function arrangeGenreRows(genres: readonly MusicGenreSummary[] = []) {
  const filled = genres.filter(({ count = 0 }) => count > 0);
  return [0, 1].map(row => filled.filter((_, i) => i % 2 === row)).filter(row => row.length > 0);
}
