/*
 * Builds the chips of a detail page: the category first, if there is one, then the tags without
 * duplicates.
 */
import { getLocalisedField } from '@/helpers/text/localised';
import type { Tag } from '@/types/common';
import type { DetailTag } from '@/types/detailPage';

export function listCategoryAndTags(
  tags: readonly Tag[] = [],
  category: string | undefined,
  nameOf: (category: string) => string,
): DetailTag[] {
  const categoryName = category ? nameOf(category) : '';
  const excluded = [category?.toLowerCase(), categoryName.toLowerCase()];
  const known = new Set<string>();
  const chips = tags.flatMap((tag): DetailTag[] => {
    const name = getLocalisedField(tag, 'name');
    const key = (tag.name || name || '').toLowerCase();
    // Case is ignored, and the category counts under both its key and its shown name. With
    // category "fantasy", the tags "Fantasy", "Magic" and "magic" leave one tag chip, "Magic".
    if (!name || known.has(key) || excluded.includes(key) || excluded.includes(name.toLowerCase())) return [];
    known.add(key);
    return [{ id: tag._id || tag.name, name, originalName: tag.name }];
  });
  if (!category) return chips;
  return [{ id: `__category__:${category}`, isCategory: true, categoryKey: category, name: categoryName }, ...chips];
}
