import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { createPagedList, type LoadListPage } from '@/helpers/flow/pagedList';
import { useRetryOnReconnect } from '../useRetryOnReconnect';

interface Options<Item, Next> {
  /** Identifies the list: when the key changes (another filter, another user), the list starts again. */
  key: string;
  load: LoadListPage<Item, Next>;
  idOf?: (item: Item) => unknown;
  /** Whether an item is visible. After a page without visible items, the next page is loaded at once. */
  isSeen?: (item: Item) => boolean;
  enabled?: boolean;
}

const idOfRecord = (item: unknown) => (item as { _id?: unknown })._id ?? item;

/**
 * A paged list from the server:
 * ```ts
 * const { items, loading, loadMore, refresh } = usePagedList({
 *   key: sort,
 *   load: async (page = 1, signal) => {
 *     const { data } = await api.get<Answer>('search', { params: { sort, page }, signal });
 *     return { items: data.items, next: page < data.totalPages ? page + 1 : undefined };
 *   },
 * });
 * ```
 */
export function usePagedList<Item, Next = number>({ key, load, idOf, isSeen, enabled = true }: Options<Item, Next>) {
  const [list] = useState(() => createPagedList<Item, Next>(idOf ?? idOfRecord, isSeen));
  useLayoutEffect(() => {
    if (!enabled) return;
    void list.start(load);
    return list.leave;
  }, [list, key, enabled]);
  const { refresh, loadMore, retry, setItems } = list;
  useRetryOnReconnect(retry);
  return { ...useSyncExternalStore(list.subscribe, list.get, list.get), refresh, loadMore, retry, setItems };
}
