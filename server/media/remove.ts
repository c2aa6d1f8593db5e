import type { Store } from '../collections';
import type { Row } from '../kit/collection';

/** A song goes with its sound. Whoever reads a collection of songs leaves out what is gone. */
export function removeMedia(store: Store, _userId: string, media: readonly Pick<Row, '_id'>[]) {
  for (const { _id: _mediaId } of media) {
    store.tracks.removeWhere({ _mediaId, _userId });
    store.media.remove(_mediaId);
  }
}
