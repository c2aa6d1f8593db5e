import type { Store } from '../collections';
import type { Row } from '../kit/collection';

/** A song goes with its sound, out of every collection too. */
export function removeMedia(store: Store, _userId: string, media: readonly Pick<Row, '_id'>[]) {
  const ids = new Set(media.map(({ _id }) => _id));
  const tracks = store.tracks.where({ _userId }).filter(({ _mediaId }) => _mediaId && ids.has(_mediaId));
  removeTracks(
    store,
    tracks.map(({ _id }) => _id),
  );
  for (const id of ids) store.media.remove(id);
}

export function removeTracks(store: Store, ids: readonly string[]) {
  if (!ids.length) return;
  const gone = new Set(ids);
  for (const { _id, _trackIds } of store.playlists.filter(({ _trackIds }) => _trackIds.some(id => gone.has(id))))
    store.playlists.change(_id, { _trackIds: _trackIds.filter(id => !gone.has(id)) });
  for (const id of ids) store.tracks.remove(id);
}
