import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { createPagedList, type LoadPage } from '@/helpers/flow/pagedList';
import { useRetryOnReconnect } from '../useRetryOnReconnect';

interface Options<Item, Next> {
  /** Names the list: a different text (another filter, another user) begins it anew. */
  key: string;
  load: LoadPage<Item, Next>;
  /** What an item is known by; its `_id` unless given. */
  idOf?: (item: Item) => unknown;
  /** Whether the reader gets to see an item: pages without any are followed by the next at once. */
  isSeen?: (item: Item) => boolean;
  /** Nothing is read while false. */
  enabled?: boolean;
}

const idOfRecord = (item: unknown) => (item as { _id?: unknown })._id ?? item;

/**
 * A list read page by page from the server:
 *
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
