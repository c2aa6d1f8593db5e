/*
 * Connects the full-screen viewer to the gallery list: it picks the items that can be shown, keeps
 * the current one in place, loads more near the end and writes changes back to the list. The
 * parent owns the current item and learns through `onShow` when it changes.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { MediaRecord } from '@/types/media';
import { type GalleryItem, getMediaGenerationState } from '../galleryItemList';
import type { GalleryItemsState } from '../useGalleryItems';
import { MediaViewerModal } from './MediaViewerModal';

interface Props {
  shelf: GalleryItemsState;
  item: GalleryItem;
  /** Called when another item is shown; null when the viewer closes. */
  onShow: (item: GalleryItem | null) => void;
  onDelete: (ids: readonly string[]) => Promise<boolean>;
  onSaved: (item: MediaRecord) => void;
}

const now = () => new Date().toISOString();

const ITEMS_LEFT_BEFORE_LOADING = 5;

export function GalleryItemViewer({ shelf, item, onShow, onDelete, onSaved }: Props) {
  // Entries that still have `work` or are being generated are left out, so positions here differ
  // from those in `shelf.items`.
  const seen = shelf.items.filter(one => !one.work && getMediaGenerationState(one) !== 'running');
  const at = seen.findIndex(({ _id }) => _id === item._id);
  // When the visible item is moved to another folder, it stays at this position until the user goes to another item.
  const [place, setPlace] = useState(at);
  if (at >= 0 && at !== place) setPlace(at);
  // If the item at position 2 leaves the list, `at` becomes -1 while `place` is still 2, and the
  // item is put back there in a copy.
  const items = at < 0 ? seen.toSpliced(place, 0, item) : seen;

  const isNearEnd = at >= seen.length - ITEMS_LEFT_BEFORE_LOADING;
  const readOn = useEffectEvent(shelf.loadMore);
  // The length is a dependency so that loading goes on if a new batch still leaves the item near
  // the end. With 30 items, it begins at index 25.
  useEffect(() => {
    if (isNearEnd) readOn();
  }, [isNearEnd, seen.length]);
  return (
    <MediaViewerModal
      item={seen[at] ?? item}
      items={items}
      onShow={onShow}
      onClose={() => onShow(null)}
      onDelete={async ({ _id }) => (await onDelete([_id])) && onShow(null)}
      onSaved={saved => {
        onShow(saved);
        onSaved(saved);
      }}
      onStarChange={(id, starred) => shelf.change(id, { starred })}
      onFinalRender={(draft, finalId) => {
        shelf.change(draft._id, { _finalMediaId: finalId });
        // The final video enters the list as a copy of the draft with its own id. The draft's URL
        // is removed, since it belongs to another film.
        shelf.add({ ...draft, _id: finalId, isDraft: false, url: undefined, streaming: true, createdAt: now() });
      }}
      canRework
    />
  );
}
