import type { Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { createMutex } from '../../kit/mutex';
import { requireOwnName, requireRoom } from '../users/published';
import { requireOwnWork } from '../users/requireAccount';
import { publishedBy, shownIn } from './library';
import type { StoredPlaylist } from './types';

type Caller = Pick<Call, 'store' | 'user'>;

/**
 * What changes who can hear the songs of a collection goes one after another for each person: there may be hundreds of them,
 * and others have their turn in between.
 */
export const shelving = createMutex();

/** A song that is taken out of its album belongs to none. */
export function leaveAlbum({ store }: Caller, { _id }: Pick<StoredPlaylist, '_id'>, trackId: string) {
  if (store.tracks.get(trackId)?._albumId === _id)
    store.tracks.change(trackId, { _albumId: undefined, _albumTitle: undefined });
}

/** Somebody's own songs are heard by others with whatever holds them, under the titles that they have given them. */
export function requireOwnSongs({ store, user }: Caller, ids: readonly string[]) {
  const own = ids.map(id => store.tracks.get(id)).filter(track => track?._userId === user._id);
  requireOwnName(own.map(track => track?.songTitle));
}

/** Refuses to publish what nobody could hear, or what is too much of one person. */
export function requirePublishable({ store, user }: Caller, playlist: StoredPlaylist) {
  const isShown = shownIn(store, playlist);
  const isHeard = playlist._trackIds.some(id => {
    const track = store.tracks.get(id);
    return track !== undefined && isShown(track);
  });
  if (!isHeard) throw badRequest('There is nothing in it yet that others may hear.');
  requireOwnName([playlist.title], playlist.description);
  requireOwnSongs({ store, user }, playlist._trackIds);
  requireRoom(store, user, 'playlists');
  if (playlist.type === 'album') requireRoom(store, user, 'tracks', playlist._trackIds.length);
}

/** The tracks of an album are public with it. Should the server end meanwhile, none is that nobody finds there. */
export async function publish(call: Caller, playlist: StoredPlaylist, visibility: 'public' | 'private') {
  const { store } = call;
  const isPublic = visibility === 'public';
  // Whoever takes something back and shows it again has nothing new.
  const { publishedAt = new Date().toISOString() } = playlist;
  const change = { visibility, ...(isPublic && { publishedAt }) };
  if (!isPublic) store.playlists.change(playlist._id, change);
  if (playlist.type === 'album') await showTracks(call, playlist, visibility);
  if (isPublic && store.playlists.get(playlist._id)) store.playlists.change(playlist._id, change);
  await settleSongs(call, playlist._trackIds);
}

const showTracks = ({ store, user }: Caller, { _trackIds, title }: StoredPlaylist, visibility: 'public' | 'private') =>
  store.oneByOne(_trackIds, id => {
    if (store.tracks.get(id)?._userId === user._id) store.tracks.change(id, { visibility, _albumTitle: title });
  });

/** Takes a collection away. Its songs are heard no longer because of it. */
export async function removePlaylist(call: Caller, playlist: StoredPlaylist) {
  const { store } = call;
  store.playlists.remove(playlist._id);
  if (playlist.type === 'album' && playlist.visibility === 'public') await showTracks(call, playlist, 'private');
  await store.oneByOne(playlist._trackIds, id => leaveAlbum(call, playlist, id));
  await settleSongs(call, playlist._trackIds);
}

/**
 * Somebody's own songs can be heard as long as a playlist that they have published holds them: then they are
 * unlisted, and private again afterwards. Those of a published album are public, and stay so.
 */
export async function settleSongs({ store, user }: Caller, ids: readonly string[]) {
  const published = await publishedBy(store, user._id);
  await store.oneByOne(ids, id => {
    const track = store.tracks.get(id);
    if (!track || track._userId !== user._id || track.visibility === 'public') return;
    const visibility = published.has(id) ? 'unlisted' : 'private';
    if (visibility !== track.visibility) store.tracks.change(id, { visibility });
  });
}

export function ownTrack({ store, user }: Caller, id: string) {
  return requireOwnWork(store.tracks, id, user);
}

/** What a published album holds is what people have saved. */
export function editable({ store, user }: Caller, id: string) {
  const playlist = requireOwnWork(store.playlists, id, user);
  if (playlist.type === 'album' && playlist.visibility === 'public')
    throw badRequest("Published albums can't be edited. Unpublish it first to make changes.");
  return playlist;
}
