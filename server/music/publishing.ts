import type { Call } from '../kit/area';
import { badRequest } from '../kit/errors';
import { requireRoom } from '../users/published';
import type { StoredPlaylist } from '../world/records/music';
import { shownIn } from './library';

type Caller = Pick<Call, 'store' | 'user'>;

/** A song that is taken out of its album belongs to none. */
export function leaveAlbum({ store }: Caller, { _id }: StoredPlaylist, trackId: string) {
  if (store.tracks.get(trackId)?._albumId === _id)
    store.tracks.change(trackId, { _albumId: undefined, _albumTitle: undefined });
}

/** The tracks of an album are public with it. */
export function publish({ store, user }: Caller, playlist: StoredPlaylist, visibility: 'public' | 'private') {
  if (visibility === 'public') {
    const tracks = playlist._trackIds.flatMap(id => store.tracks.get(id) ?? []);
    if (!tracks.some(shownIn(store, playlist))) throw badRequest('There is nothing in it yet that others may hear.');
    requireRoom(store, user, 'playlists');
    if (playlist.type === 'album') requireRoom(store, user, 'tracks', tracks.length);
  }
  store.playlists.change(playlist._id, {
    visibility,
    ...(visibility === 'public' && { publishedAt: new Date().toISOString() }),
  });
  if (playlist.type === 'album')
    for (const id of playlist._trackIds) {
      const track = store.tracks.get(id);
      if (track && track._userId === user._id) store.tracks.change(id, { visibility, _albumTitle: playlist.title });
    }
  settleSongs({ store, user }, playlist._trackIds);
}

/**
 * Somebody's own songs can be heard as long as a playlist that they have published holds them: then they are
 * unlisted, and private again afterwards. Those of a published album are public, and stay so.
 */
export function settleSongs({ store, user }: Caller, ids: readonly string[]) {
  const published = new Set(
    store.playlists.where({ _userId: user._id, visibility: 'public' }).flatMap(({ _trackIds }) => _trackIds),
  );
  for (const id of ids) {
    const track = store.tracks.get(id);
    if (!track || track._userId !== user._id || track.visibility === 'public') continue;
    const visibility = published.has(id) ? 'unlisted' : 'private';
    if (visibility !== track.visibility) store.tracks.change(id, { visibility });
  }
}
