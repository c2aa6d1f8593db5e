import type { Row } from '../../kit/row';
import type { Store } from '../collections';

/** Deletes media, and songs with their sound file. Playlists ignore missing songs. Other work can run in between. */
export const removeMedia = (store: Store, _userId: string, media: readonly Pick<Row, '_id'>[]) =>
  store.oneByOne(media, ({ _id: _mediaId }) => {
    store.tracks.removeWhere({ _mediaId, _userId });
    store.media.remove(_mediaId);
  });
