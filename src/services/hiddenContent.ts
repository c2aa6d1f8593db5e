import type { FeedItem } from '@/types/feed';

type Judged = Pick<FeedItem, '_id' | 'category' | 'tagSnapshots'>;

interface Hidden {
  storylines: readonly string[];
  tags: readonly string[];
  categories: readonly string[];
}

/** The list without what the user does not want to see. With nothing hidden it is the very same list. */
export function withoutHidden<Item extends Partial<Judged>>(
  items: readonly Item[],
  { storylines, tags, categories }: Hidden,
): readonly Item[] {
  if (!items.length || !(storylines.length || tags.length || categories.length)) return items;
  const [ids, names, kinds] = [new Set(storylines), new Set(tags), new Set(categories)];
  return items.filter(
    item =>
      item &&
      !ids.has(String(item._id)) &&
      !kinds.has(item.category ?? '') &&
      !(Array.isArray(item.tagSnapshots) && item.tagSnapshots.some(({ name }) => names.has(name))),
  );
}
