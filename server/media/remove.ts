import type { Row } from '../../kit/row';
import type { Store } from '../collections';

/** Playlists need no change, because they ignore deleted songs. */
export const removeMedia = (store: Store, _userId: string, media: readonly Pick<Row, '_id'>[]) =>
  store.oneByOne(media, ({ _id: _mediaId }) => {
    store.tracks.removeWhere({ _mediaId, _userId });
    store.media.remove(_mediaId);
  });
