/*
 * Turns a search query into a list of active filters that can be removed one by one. Each entry
 * carries the query changes that undo it, so the caller doesn't need to know how a filter is
 * reset. The audience comes in separately because it is not part of the query, so its entries have
 * nothing to change there.
 */
import { getEffectiveGenders } from '@/helpers/flow/audience';
import type { SearchQuery } from './searchQuery';
import { SORT_TYPES_WITH_FIXED_PERIOD } from './searchSorting';

export interface ActiveFilter {
  kind: 'audience' | 'category' | 'featured' | 'visualNovelReady' | 'dmReady' | 'sort' | 'order' | 'period';
  value: string;
  /** The query after this filter is removed. */
  without: SearchQuery;
}

interface Circumstances {
  /** Null if the list is not filtered by audience. */
  audience: readonly string[] | null | undefined;
}

/** Characters and tags are left out, because they have chips of their own. */
export function listActiveSearchFilters(query: SearchQuery, { audience }: Circumstances): ActiveFilter[] {
  const { category, featured, visualNovelReady, dmReady, sortType, sortOrder, period } = query;
  const isCharacter = query.type === 'character';
  // Removing the sort type means switching to another one: 'mostLike' becomes 'discovery', but
  // 'discovery' itself becomes 'trending', as otherwise nothing would change.
  const otherSort = isCharacter
    ? { sortType: sortType === 'publishedAt' ? 'createdAt' : 'publishedAt' }
    : { sortType: sortType === 'discovery' ? 'trending' : 'discovery' };
  const hasPeriod = period && !isCharacter && !SORT_TYPES_WITH_FIXED_PERIOD.includes(sortType ?? '');
  // A condition that fails leaves a falsy value in the array, which the last step filters out. The
  // array order is the display order.
  const filters: (ActiveFilter | false | undefined | '' | null)[] = [
    ...(isCharacter ? [] : getEffectiveGenders(audience)).map(value => ({
      kind: 'audience' as const,
      value,
      without: {},
    })),
    !isCharacter && category && { kind: 'category', value: category, without: { category: undefined } },
    Boolean(featured) && { kind: 'featured', value: 'featured', without: { featured: undefined } },
    visualNovelReady && {
      kind: 'visualNovelReady',
      value: 'visualNovelReady',
      without: { visualNovelReady: undefined },
    },
    dmReady && { kind: 'dmReady', value: 'dmReady', without: { dmReady: undefined } },
    sortType && { kind: 'sort', value: sortType, without: otherSort },
    sortOrder && sortOrder !== 'desc' && { kind: 'order', value: sortOrder, without: { sortOrder: 'desc' } },
    hasPeriod && { kind: 'period', value: period, without: { period: undefined } },
  ];
  return filters.filter(filter => Boolean(filter)) as ActiveFilter[];
}

/**
 * Missing tags count as 0.
 */
export const countTagAndCategoryFilters = ({ type, category, tags = [] }: SearchQuery) =>
  tags.length + (type !== 'character' && category ? 1 : 0);
