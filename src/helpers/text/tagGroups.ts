/*
 * Groups tags into tabs and filters tags and categories by the labels that users see. Tabs and tag
 * search share `groupOf`, so a tag without a type is found under "other".
 */
import { STORYLINE_CATEGORIES } from '@/constants/explore';
import type { Tag } from '@/types/common';
import { getLocalisedField } from './localised';

export const CATEGORY_TAB = 'category';

const groupOf = ({ type }: Tag) => type || 'other';

export function listTagTabs(tags: readonly Tag[], hasCategories: boolean) {
  const orders = new Map<string, number>();
  // The first tag of a group sets the group's position; without an order it counts as 999.
  for (const tag of tags) if (!orders.has(groupOf(tag))) orders.set(groupOf(tag), tag.order ?? 999);
  const groups = [...orders].sort(([, a], [, b]) => a - b).map(([group]) => group);
  return hasCategories ? [CATEGORY_TAB, ...groups] : groups;
}

/**
 * An empty search matches every label.
 */
const matches = (label: string, search: string) => label.toLowerCase().includes(search.trim().toLowerCase());

export const searchCategories = (search: string, labelOf: (key: string) => string) =>
  STORYLINE_CATEGORIES.map(key => ({ key, label: labelOf(key) }))
    .filter(({ label }) => matches(label, search))
    .sort((a, b) => a.label.toLowerCase().localeCompare(b.label.toLowerCase()));

/**
 * `||` also replaces an empty translated name.
 */
export const getTagLabel = (tag: Pick<Tag, 'name'>) => getLocalisedField(tag as Tag, 'name') || 'unknown';

export const searchTags = (tags: readonly Tag[], group: string | undefined, search: string) =>
  tags.filter(tag => groupOf(tag) === group && matches(getTagLabel(tag), search));
