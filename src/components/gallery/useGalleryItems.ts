/*
 * Keeps a gallery's images or videos current while items are generated, edited or removed. Pages
 * come through the paged list; returning to the screen or the end of a generation job brings in
 * new items, and a poll updates loaded items that are still running. The returned list also
 * includes entries for the jobs in the store. Local edits act on the loaded items only, and
 * removals are counted to adjust the next page.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { PAGE_SIZE_LG } from '@/constants/lists';
import { STREAMING_MEDIA_POLL_MS } from '@/constants/media';
import { startPolling } from '@/helpers/flow/polling';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { isRunning } from '@/services/generation/createGenerationJobs';
import type { MediaRecord } from '@/types/media';
import { addGeneratingItems, getMediaGenerationState, mergeNewestGalleryPage } from './galleryItemList';

interface ShelfWish {
  mediaType: 'image' | 'video';
  galleryId?: string;
  filters?: Record<string, string | boolean | undefined>;
}

interface Answer {
  media?: MediaRecord[];
  pagination?: { hasMore?: boolean; totalCount?: number };
}

/** The server's list includes new items only after a short delay. */
const SETTLE_MS = 1500;

export function useGalleryItems({ mediaType, galleryId, filters }: ShelfWish) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const jobs = useAppSelector(({ image }) => image);
  const isFocused = useIsFocused();
  /** Number of items removed since the last page was loaded; the next page's offset is reduced by it. */
  const gone = useRef(0);

  const key = JSON.stringify([userId, mediaType, galleryId, filters]);
  async function read(page: number, signal?: AbortSignal) {
    const params = {
      ...filters,
      page,
      limit: PAGE_SIZE_LG,
      type: mediaType,
      ...(galleryId && { _galleryId: galleryId }),
    };
    const { data } = await api.get<Answer | undefined>('media', { params, signal });
    const { hasMore = false, totalCount } = data?.pagination ?? {};
    return { items: data?.media ?? [], hasMore, totalCount };
  }
  const list = usePagedList<MediaRecord>({
    key,
    enabled: userId !== undefined,
    load: async (next = 1, signal) => {
      // Removals move later items forward on the server. If 3 items are gone and page 4 is next,
      // page 3 is read again (for a page size of at least 3), and page 4 follows after it.
      const page = Math.max(1, next - Math.ceil(gone.current / PAGE_SIZE_LG));
      const { items, hasMore, totalCount } = await read(page, signal);
      // Reset only after a successful read, so a failed request keeps the count for the retry.
      gone.current = 0;
      return { items, next: hasMore ? page + 1 : undefined, total: totalCount };
    },
  });

  // With at most one page loaded, a full refresh costs no more. With a longer list only page 1 is
  // fetched and merged, which keeps the other loaded pages; if no merge is possible, the list is
  // refreshed.
  const addNewItems = useEffectEvent(async () => {
    const { items, refresh, setItems } = list;
    if (items.length <= PAGE_SIZE_LG) return refresh();
    const asked = key;
    const page = await read(1).catch(() => null);
    // The user, folder or filters may have changed during the request, and its items would then
    // belong to another list.
    if (!page || asked !== newestKey.current) return false;
    const merged = mergeNewestGalleryPage(items, page.items);
    if (!merged) return refresh();
    setItems(() => merged);
    return true;
  });
  const newestKey = useRef(key);
  useEffect(() => {
    newestKey.current = key;
  }, [key]);
  useOnReturnToScreen(() => void addNewItems());

  // A joined string compares by value, so the effect below reacts to a changed set of ended jobs
  // and not to each store update.
  const ended = Object.values(jobs)
    .flatMap(job => (job && !isRunning(job) ? job.id : []))
    .join();
  // Starts with the jobs already ended at mount, which therefore trigger no extra load.
  const known = useRef(ended);
  useEffect(() => {
    if (ended === known.current) return;
    known.current = ended;
    const timer = setTimeout(() => void addNewItems(), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [ended]);

  // Sorted so that a mere change of order in the list doesn't restart the polling.
  const waiting = list.items
    .filter(item => getMediaGenerationState(item) === 'running')
    .map(({ _id }) => _id)
    .sort()
    .join();
  const { setItems } = list;
  useEffect(() => {
    if (!waiting || !isFocused) return;
    return startPolling(async isWanted => {
      const answer = await api.get<{ media?: MediaRecord | MediaRecord[] }>(`media/${waiting}`).catch(() => null);
      // The answer may hold one record or several; both become an array before the lookup by id.
      // Items without a match stay as they are.
      const found = new Map([answer?.data?.media ?? []].flat().map(one => [one._id, one]));
      if (isWanted() && found.size) setItems(shown => shown.map(item => found.get(item._id) ?? item));
      // The polling isn't ended from here: the effect's cleanup does that once `waiting` changes
      // or the screen loses focus.
      return false;
    }, STREAMING_MEDIA_POLL_MS);
  }, [waiting, isFocused, setItems]);

  return {
    ...list,
    key,
    items: addGeneratingItems(list.items, jobs, mediaType),
    change(id: string, changes: Partial<MediaRecord>) {
      setItems(shown => shown.map(one => (one._id === id ? { ...one, ...changes } : one)));
    },
    add(item: MediaRecord) {
      // An item already in the list moves to the front instead of appearing twice.
      setItems(shown => [item, ...shown.filter(({ _id }) => _id !== item._id)]);
    },
    drop(ids: readonly string[]) {
      const dropped = new Set(ids);
      gone.current += ids.length;
      setItems(shown => shown.filter(({ _id }) => !dropped.has(_id)));
      // If all loaded items are gone, scrolling can't load the next page, so it is loaded here.
      if (list.hasMore && list.items.every(({ _id }) => dropped.has(_id))) void list.refresh();
    },
  };
}

export type GalleryItemsState = ReturnType<typeof useGalleryItems>;
