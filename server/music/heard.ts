import type { MusicPlaylist } from '@/types/music';
import { inSteps } from '../../kit/yieldToOthers';
import type { Store } from '../collections';
import { isNotBlocked } from '../users/blocks';
import { isOnFront, newestOfEach } from '../users/published';
import { isFit, type Listener, playlistFor, readAhead, trackReader, tracksOf } from './library';

interface Heard {
  card: MusicPlaylist;
  /** The genres of all songs, with repetitions. */
  genres: string[];
}

/** All public playlists that this listener may see and that contain songs. */
export const publicPlaylists = async (listener: Listener, nsfw = false) =>
  (await playlistsHeard(listener, nsfw)).map(({ card }) => card);

/** Playlists that the music home page may show. */
export const frontPlaylists = async (listener: Listener, nsfw = false) =>
  (await publicPlaylists(listener, nsfw)).filter(one => isOnFront(listener.store, one, listener.user));

/** Public playlists with their genres. The number of songs is always that for visitors without an account. */
export async function playlistsHeard(listener: Listener, nsfw = false) {
  const { store } = listener;
  const isShown = isNotBlocked(listener);
  const all = await read(store);
  // Removes playlists that were made private in the meantime.
  const there = new Set(store.overview.playlists().map(({ _id }) => _id));
  return all.filter(({ card }) => there.has(card._id) && isFit(nsfw)(card) && isShown(card));
}

async function read(store: Store) {
  const visitor = { store, user: null };
  const find = trackReader(visitor);
  const found: Heard[] = [];
  for await (const { _id } of inSteps(newestOfEach('playlists', store.overview.playlists()))) {
    // The playlist may have been deleted during the pause.
    const playlist = store.playlists.get(_id);
    if (playlist?.visibility !== 'public') continue;
    const card = playlistFor(visitor, playlist, await readAhead(playlist, find));
    const genres = tracksOf(visitor, playlist, true, find).flatMap(one => one.genres ?? []);
    if (card.trackCount) found.push({ card, genres });
  }
  return found;
}
