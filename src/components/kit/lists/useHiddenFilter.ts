import { useMemo } from 'react';
import { useAppSelector } from '@/redux/store';
import { withoutHidden } from '@/services/feeds/hiddenContent';
import type { FeedItem } from '@/types/feed';

/** The list without the storylines, tags and categories that the user has hidden. */
export function useHiddenFilter<Item extends Partial<Pick<FeedItem, '_id' | 'category' | 'tagSnapshots'>>>(
  items: readonly Item[] = [],
): readonly Item[] {
  const storylines = useAppSelector(state => state.setting.hiddenStorylineIds);
  const tags = useAppSelector(state => state.setting.hiddenTags);
  const categories = useAppSelector(state => state.setting.hiddenCategories);
  // Lists below are drawn again only with another one.
  return useMemo(() => withoutHidden(items, { storylines, tags, categories }), [items, storylines, tags, categories]);
}
