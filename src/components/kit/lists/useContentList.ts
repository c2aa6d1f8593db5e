/*
 * Gives a paged list without the content the user has hidden. Loading checks visibility through
 * `isSeen`, while `useHiddenFilter` filters the items already loaded again when the settings
 * change.
 */
import { isHiddenByUser } from '@/services/feeds/hiddenContent';
import type { FeedItem } from '@/types/feed';
import { useHiddenFilter } from './useHiddenFilter';
import { usePagedList } from './usePagedList';

type Options<Item> = Omit<Parameters<typeof usePagedList<Item>>[0], 'isSeen'>;

export function useContentList<Item extends Pick<FeedItem, '_id' | 'category' | 'tagSnapshots'>>(
  options: Options<Item>,
) {
  const list = usePagedList<Item>({ ...options, isSeen: item => !isHiddenByUser(item) });
  return { ...list, items: useHiddenFilter(list.items) };
}
