/*
 * Filters feed items against the storylines, tags and categories that the user has hidden. The
 * list function gets these as arguments, while the check of a single item reads them from the
 * store at the moment of the call. That check passes a list of one through the same filter, so
 * both follow the same rules.
 */
import { store } from '@/redux/store';
import type { FeedItem } from '@/types/feed';

type Judged = Pick<FeedItem, '_id' | 'category' | 'tagSnapshots'>;

interface Hidden {
  storylines: readonly string[];
  tags: readonly string[];
  categories: readonly string[];
}

/** Removes items that the user has hidden. If no item is hidden, the same array is returned, to avoid a render. */
export function removeHiddenItems<Item extends Partial<Judged>>(
  items: readonly Item[],
  { storylines, tags, categories }: Hidden,
): readonly Item[] {
  if (!items.length || !(storylines.length || tags.length || categories.length)) return items;
  const [ids, names, kinds] = [new Set(storylines), new Set(tags), new Set(categories)];
  // Empty entries are dropped too, but only if something is hidden, because the early return above
  // leaves the list as it is.
  return items.filter(
    item =>
      item &&
      !ids.has(String(item._id)) &&
      !kinds.has(item.category ?? '') &&
      !(Array.isArray(item.tagSnapshots) && item.tagSnapshots.some(({ name }) => names.has(name))),
  );
}

export function isHiddenByUser(item: Partial<Judged>) {
  const { hiddenStorylineIds, hiddenTags, hiddenCategories } = store.getState().setting;
  const hidden = { storylines: hiddenStorylineIds, tags: hiddenTags, categories: hiddenCategories };
  return !removeHiddenItems([item], hidden).length;
}
