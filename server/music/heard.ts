import type { MusicPlaylist } from '@/types/music';
import { inSteps } from '../../kit/yieldToOthers';
import type { Store } from '../collections';
import { isNotBlocked } from '../users/blocks';
import { isOnFront, newestOfEach } from '../users/published';
import { isFit, type Listener, playlistFor, readAhead, trackReader, tracksOf } from './library';

interface Heard {
  card: MusicPlaylist;
  /** Of each of its songs. */
  genres: string[];
}

/** Every collection in the lists that this listener may come across, and that has something to be heard. */
export const publicPlaylists = async (listener: Listener, nsfw = false) =>
  (await playlistsHeard(listener, nsfw)).map(({ card }) => card);

/** Those that the first page of music may show. */
export const frontPlaylists = async (listener: Listener, nsfw = false) =>
  (await publicPlaylists(listener, nsfw)).filter(one => isOnFront(listener.store, one, listener.user));

/** The same with what they sound like. All are counted as a visitor hears them. */
export async function playlistsHeard(listener: Listener, nsfw = false) {
  const { store } = listener;
  const isShown = isNotBlocked(listener);
  const all = await read(store);
  // What has been withdrawn meanwhile is nobody's to see.
  const there = new Set(store.overview.playlists().map(({ _id }) => _id));
  return all.filter(({ card }) => there.has(card._id) && isFit(nsfw)(card) && isShown(card));
}

async function read(store: Store) {
  const visitor = { store, user: null };
  const find = trackReader(visitor);
  const found: Heard[] = [];
  for await (const { _id } of inSteps(newestOfEach('playlists', store.overview.playlists()))) {
    // It may have gone while others had their turn.
    const playlist = store.playlists.get(_id);
    if (playlist?.visibility !== 'public') continue;
    const card = playlistFor(visitor, playlist, await readAhead(playlist, find));
    const genres = tracksOf(visitor, playlist, true, find).flatMap(one => one.genres ?? []);
    if (card.trackCount) found.push({ card, genres });
  }
  return found;
}
