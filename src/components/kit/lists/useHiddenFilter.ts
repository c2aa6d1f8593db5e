import { useMemo } from 'react';
import { useAppSelector } from '@/redux/store';
import { removeHiddenItems } from '@/services/feeds/hiddenContent';
import type { FeedItem } from '@/types/feed';

export function useHiddenFilter<Item extends Partial<Pick<FeedItem, '_id' | 'category' | 'tagSnapshots'>>>(
  items: readonly Item[] = [],
): readonly Item[] {
  const storylines = useAppSelector(state => state.setting.hiddenStorylineIds);
  const tags = useAppSelector(state => state.setting.hiddenTags);
  const categories = useAppSelector(state => state.setting.hiddenCategories);
  // The result stays the same object until something changes, so that lists don't render again.
  return useMemo(
    () => removeHiddenItems(items, { storylines, tags, categories }),
    [items, storylines, tags, categories],
  );
}
