import type { Row } from '../../kit/row';
import type { Store } from '../collections';

/**
 * A song goes with its sound. Whoever reads a collection of songs leaves out what is gone. Of thousands, others have their
 * turn in between.
 */
export const removeMedia = (store: Store, _userId: string, media: readonly Pick<Row, '_id'>[]) =>
  store.oneByOne(media, ({ _id: _mediaId }) => {
    store.tracks.removeWhere({ _mediaId, _userId });
    store.media.remove(_mediaId);
  });
