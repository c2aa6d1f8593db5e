/*
 * Keeps the selection mode and the selected items of a gallery list, bound to the `key` of the
 * list they were picked from. Whole items are stored, not just ids, so `picked` can still supply
 * them when the list no longer contains them.
 */
import { useState } from 'react';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import type { GalleryItem } from './galleryItemList';
import { filterPickableMedia } from './mediaPicking';
import type { GalleryItemsState } from './useGalleryItems';
import type { MediaPicker } from './useMediaPicker';

type Picked = ReadonlyMap<string, GalleryItem>;
const NONE: Picked = new Map();

/** Selected items in the order of selection. */
export function useGallerySelection(
  { key, items }: Pick<GalleryItemsState, 'key' | 'items'>,
  picker: MediaPicker | null,
) {
  const [isOn, setOn] = useState(false);
  const [picked, setPicked] = useState(NONE);
  const [of, setOf] = useState(key);
  // Setting state while rendering makes React render again at once, so the old selection isn't
  // shown with the new list. Storing the new key ends the repetition.
  if (of !== key) {
    setOf(key);
    // Items hidden by a new filter are deselected, except while picking for another screen.
    if (!picker) setPicked(NONE);
  }
  const end = () => {
    setOn(false);
    setPicked(NONE);
  };
  useAndroidHardwareBack(isOn, end);
  const choosable = picker ? filterPickableMedia(items, picker.rules) : items;
  // The length check matters because `every` is true for an empty list.
  const hasAll = choosable.length > 0 && choosable.every(({ _id }) => picked.has(_id));
  return {
    isOn,
    picked,
    ids: [...picked.keys()],
    has: (id: string) => picked.has(id),
    start(item?: GalleryItem) {
      setOn(true);
      setPicked(item ? new Map([[item._id, item]]) : NONE);
    },
    end,
    toggle(item: GalleryItem) {
      setPicked(now => {
        const next = new Map(now);
        // `delete` returns false if the id was absent, and then the item is added. An item removed
        // and picked again therefore moves to the end.
        if (!next.delete(item._id)) next.set(item._id, item);
        return next;
      });
    },
    hasAll,
    toggleAll() {
      // Without a limit, `slice(0, undefined)` takes the whole list; with a limit of 3, the first
      // three choosable items replace the selection.
      const all = hasAll ? [] : choosable.slice(0, picker?.rules.most ?? undefined);
      setPicked(new Map(all.map(item => [item._id, item])));
    },
    clear: () => setPicked(NONE),
  };
}

export type Selection = ReturnType<typeof useGallerySelection>;
