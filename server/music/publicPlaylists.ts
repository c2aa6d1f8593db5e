/*
 * Builds playlist cards as a visitor without an account would get them, then filters them for the
 * listener who asks. Read walks the store with pauses and pairs each card with the genres of its
 * audible songs. LoadPlaylistsWithGenres applies the listener's filters to that result, and the
 * two exported lists drop the genres again, the home page one with a further check.
 */
import type { MusicPlaylist } from '@/types/music';
import { iterateInSteps } from '../../kit/yieldToOtherTasks';
import type { Store } from '../collections';
import { createBlockedUserFilter } from '../users/blocks';
import { canAppearOnHomePage, newestWorkOfEachUser } from '../users/published';
import {
  createNsfwFilter,
  createTrackFinder,
  listAudibleTracksOfPlaylist,
  type MusicListener,
  preloadPlaylistTracks,
  toPlaylistForListener,
} from './library';

interface Heard {
  card: MusicPlaylist;
  /** The genres of all songs, with repetitions. */
  genres: string[];
}

export const listPublicPlaylists = async (listener: MusicListener, nsfw = false) =>
  (await loadPlaylistsWithGenres(listener, nsfw)).map(({ card }) => card);

export const findMusicHomePlaylists = async (listener: MusicListener, nsfw = false) =>
  (await listPublicPlaylists(listener, nsfw)).filter(one => canAppearOnHomePage(listener.store, one, listener.user));

/** Only songs that visitors without an account can hear are considered. */
export async function loadPlaylistsWithGenres(listener: MusicListener, nsfw = false) {
  const { store } = listener;
  const isShown = createBlockedUserFilter(listener);
  const all = await read(store);
  // Removes playlists that were made private in the meantime.
  const there = new Set(store.overview.playlists().map(({ _id }) => _id));
  return all.filter(({ card }) => there.has(card._id) && createNsfwFilter(nsfw)(card) && isShown(card));
}

async function read(store: Store) {
  const visitor = { store, user: null };
  // One finder serves the whole walk: the tracks of a playlist are preloaded with it before the
  // genres are listed through it.
  const find = createTrackFinder(visitor);
  const found: Heard[] = [];
  for await (const { _id } of iterateInSteps(newestWorkOfEachUser('playlists', store.overview.playlists()))) {
    // The playlist may have been deleted during the pause.
    const playlist = store.playlists.get(_id);
    // A deleted playlist gives undefined here, which also differs from 'public', so this one check
    // skips both deleted and hidden playlists.
    if (playlist?.visibility !== 'public') continue;
    const card = toPlaylistForListener(visitor, playlist, await preloadPlaylistTracks(playlist, find));
    const genres = listAudibleTracksOfPlaylist(visitor, playlist, true, find).flatMap(one => one.genres ?? []);
    // A playlist whose card counts 0 tracks for a visitor is left out, even if its owner could
    // hear songs in it.
    if (card.trackCount) found.push({ card, genres });
  }
  return found;
}
