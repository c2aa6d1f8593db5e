import type { Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { createMutex } from '../../kit/mutex';
import { requirePublishingLimit, requireUnofficialTitles } from '../users/published';
import { requireOwnEditableWork } from '../users/requireAccount';
import { createPlaylistTrackFilter, findPublishedTrackIds } from './library';
import type { StoredPlaylist } from './types';

type Caller = Pick<Call, 'store' | 'user'>;

/**
 * Changes to the visibility of songs run one after another for each user, because they pause between hundreds of songs.
 */
export const trackVisibilityMutex = createMutex();

export function removeAlbumFromTrack({ store }: Caller, { _id }: Pick<StoredPlaylist, '_id'>, trackId: string) {
  if (store.tracks.get(trackId)?._albumId === _id)
    store.tracks.change(trackId, { _albumId: undefined, _albumTitle: undefined });
}

/** Published playlists show the titles of the user's own songs, so titles that look official are rejected. */
export function requireUnofficialTitlesOfOwnSongs({ store, user }: Caller, ids: readonly string[]) {
  const own = ids.map(id => store.tracks.get(id)).filter(track => track?._userId === user._id);
  requireUnofficialTitles(own.map(track => track?.songTitle));
}

export function requirePublishablePlaylist({ store, user }: Caller, playlist: StoredPlaylist) {
  const isShown = createPlaylistTrackFilter(store, playlist);
  const isHeard = playlist._trackIds.some(id => {
    const track = store.tracks.get(id);
    return track !== undefined && isShown(track);
  });
  if (!isHeard) throw badRequest('Please add a song that others can listen to.');
  requireUnofficialTitles([playlist.title], playlist.description);
  requireUnofficialTitlesOfOwnSongs({ store, user }, playlist._trackIds);
  requirePublishingLimit(store, user, 'playlists');
  if (playlist.type === 'album') requirePublishingLimit(store, user, 'tracks', playlist._trackIds.length);
}

/** The order of the steps makes sure that a crash leaves no public track without its album. */
export async function publish(call: Caller, playlist: StoredPlaylist, visibility: 'public' | 'private') {
  const { store } = call;
  const isPublic = visibility === 'public';
  // Publishing again keeps the first date, so that it doesn't count as a new release.
  const { publishedAt = new Date().toISOString() } = playlist;
  const change = { visibility, ...(isPublic && { publishedAt }) };
  if (!isPublic) store.playlists.change(playlist._id, change);
  if (playlist.type === 'album') await showTracks(call, playlist, visibility);
  if (isPublic && store.playlists.get(playlist._id)) store.playlists.change(playlist._id, change);
  await updateTrackVisibility(call, playlist._trackIds);
}

const showTracks = ({ store, user }: Caller, { _trackIds, title }: StoredPlaylist, visibility: 'public' | 'private') =>
  store.oneByOne(_trackIds, id => {
    if (store.tracks.get(id)?._userId === user._id) store.tracks.change(id, { visibility, _albumTitle: title });
  });

/** The songs of a deleted playlist are hidden again, unless they are public for another reason. */
export async function removePlaylist(call: Caller, playlist: StoredPlaylist) {
  const { store } = call;
  store.playlists.remove(playlist._id);
  if (playlist.type === 'album' && playlist.visibility === 'public') await showTracks(call, playlist, 'private');
  await store.oneByOne(playlist._trackIds, id => removeAlbumFromTrack(call, playlist, id));
  await updateTrackVisibility(call, playlist._trackIds);
}

/** Private songs become unlisted while a published playlist contains them, and private again afterwards. */
export async function updateTrackVisibility({ store, user }: Caller, ids: readonly string[]) {
  const published = await findPublishedTrackIds(store, user._id);
  await store.oneByOne(ids, id => {
    const track = store.tracks.get(id);
    if (!track || track._userId !== user._id || track.visibility === 'public') return;
    const visibility = published.has(id) ? 'unlisted' : 'private';
    if (visibility !== track.visibility) store.tracks.change(id, { visibility });
  });
}

export function requireOwnTrack({ store, user }: Caller, id: string) {
  return requireOwnEditableWork(store.tracks, id, user);
}

/** Rejects the call for published albums, because other users have saved them. */
export function editable({ store, user }: Caller, id: string) {
  const playlist = requireOwnEditableWork(store.playlists, id, user);
  if (playlist.type === 'album' && playlist.visibility === 'public')
    throw badRequest("Published albums can't be edited. Unpublish it first to make changes.");
  return playlist;
}
