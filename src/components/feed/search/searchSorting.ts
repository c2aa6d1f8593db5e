/*
 * Holds the rules for sorting search results and converts between a search query and the selection
 * in a sort menu. A query is turned into a selection with usable defaults, a changed sort type
 * adjusts the order and period that go with it, and the selection is then turned back into query
 * fields. The functions keep no state; each returns a new object.
 */
import {
  EXPLORE_CHARACTER_SORT_BY_OPTIONS,
  EXPLORE_SORT_BY_OPTIONS,
  EXPLORE_SORT_TYPES_WITH_PERIOD,
  type ExploreSortKey,
} from '@/constants/explore';
import type { SearchQuery } from './searchQuery';

/** Sort orders with a fixed period; the selected period has no effect on them. */
export const SORT_TYPES_WITH_FIXED_PERIOD: readonly string[] = [
  'discovery',
  'engagementDepth',
  'replayabilityScore',
  'weeklyFeatured',
];
/**
 * Sort types for which hasSortOrder returns false.
 */
const IRREVERSIBLE_SORT_ORDERS: readonly string[] = ['relevance', 'random', 'trending', 'popularity', 'discovery'];

/**
 * The constant is widened to plain strings because includes would otherwise accept only the listed
 * literals, while callers pass any text.
 */
export const hasSortPeriod = (sortType: string) =>
  (EXPLORE_SORT_TYPES_WITH_PERIOD as readonly string[]).includes(sortType);
export const hasSortOrder = (sortType: string) => !IRREVERSIBLE_SORT_ORDERS.includes(sortType);

/**
 * Every type other than "character", including undefined, gets the general options.
 */
export const getSearchSortOptions = (type: string | undefined): readonly ExploreSortKey[] =>
  type === 'character' ? EXPLORE_CHARACTER_SORT_BY_OPTIONS : EXPLORE_SORT_BY_OPTIONS;

export const isSortAvailable = (type: string, sortType = '') =>
  (getSearchSortOptions(type) as readonly string[]).includes(sortType);

/**
 * The union type below is derived from this list, so a flag added here also has to be handled in
 * createQueryFromSortChoice, which names each flag itself.
 */
const READY_FLAGS = ['visualNovelReady', 'dmReady', 'dmV2'] as const;
export type StoryFeatureFilter = (typeof READY_FLAGS)[number];

interface SortChoice {
  sortType: string;
  sortOrder: string;
  period?: string;
  ready: readonly StoryFeatureFilter[];
}

/**
 * For characters, a sort type that isn't among their options is replaced by the creation date in
 * the user's own search and by the publication date elsewhere. Other types keep their sort type
 * unchecked. An empty one becomes "relevance", an empty order "desc".
 */
export function getSortChoiceFromQuery(query: SearchQuery, isOwnSearch: boolean): SortChoice {
  const isCharacter = query.type === 'character';
  const isOffered = !isCharacter || isSortAvailable('character', query.sortType);
  const usual = isOwnSearch ? 'createdAt' : 'publishedAt';
  return {
    sortType: (isOffered ? query.sortType : usual) || 'relevance',
    sortOrder: query.sortOrder || 'desc',
    period: query.period || undefined,
    ready: READY_FLAGS.filter(flag => query[flag]),
  };
}

/**
 * Relevance and random reset the order to "desc"; other sort types keep the selected one. A period
 * that is already set stays, even if the new sort type has none. Without one, a sort type with a
 * period starts at "all".
 */
export const changeSortType = (choice: SortChoice, sortType: string): SortChoice => ({
  ...choice,
  sortType,
  sortOrder: sortType === 'relevance' || sortType === 'random' ? 'desc' : choice.sortOrder,
  period: choice.period ?? (hasSortPeriod(sortType) ? 'all' : undefined),
});

/** The selection as a search query; undefined clears a field. */
export function createQueryFromSortChoice(
  { sortType, sortOrder, period, ready }: SortChoice,
  isCharacter: boolean,
): SearchQuery {
  // False becomes undefined, so that merging the result over an earlier query clears the flag
  // there. Characters never carry these flags, and their period is fixed to "all".
  const flag = (name: StoryFeatureFilter) => (!isCharacter && ready.includes(name)) || undefined;
  return {
    sortType,
    sortOrder,
    visualNovelReady: flag('visualNovelReady'),
    dmReady: flag('dmReady'),
    dmV2: flag('dmV2'),
    ...(isCharacter ? { period: 'all' } : period && { period }),
  };
}
