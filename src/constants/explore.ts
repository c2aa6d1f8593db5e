/*
 * Lists the categories, sort orders and filters for exploring content. Storylines and characters
 * have separate lists of sort orders, and `ExploreSortKey` joins them, so that one list can tell
 * for both kinds which orders go with a period.
 */
import type { OptionItem } from './options';

export const STORYLINE_CATEGORIES = [
  'academy',
  'action',
  'romance',
  'romantasy',
  'fantasy',
  'adventure',
  'comedy',
  'drama',
  'sciFi',
  'horror',
  'mystery',
  'thriller',
  'sliceOfLife',
  'supernatural',
  'martialArts',
  'cultivation',
  'mecha',
  'sports',
  'psychological',
  'historical',
  'betrayal',
] as const;
export type StorylineCategory = (typeof STORYLINE_CATEGORIES)[number];

export const EXPLORE_SORT_BY_OPTIONS = [
  'discovery',
  'trending',
  'popularity',
  'engagementDepth',
  'replayabilityScore',
  'random',
  'relevance',
  'createdAt',
  'mostLike',
  'mostCollect',
  'mostComment',
  'mostChat',
  'mostMessage',
  'hiddenGem',
  'viewCount',
  'calendarMostChat',
  'calendarMostLike',
  'calendarMostCollect',
  'calendarMostComment',
  'calendarMostMessage',
] as const;

/**
 * Shares most keys with the storyline orders, but `publishedAt` exists only here.
 */
export const EXPLORE_CHARACTER_SORT_BY_OPTIONS = [
  'publishedAt',
  'random',
  'relevance',
  'createdAt',
  'mostLike',
  'mostCollect',
  'mostComment',
  'mostChat',
] as const;

export type ExploreSortKey =
  (typeof EXPLORE_SORT_BY_OPTIONS)[number] | (typeof EXPLORE_CHARACTER_SORT_BY_OPTIONS)[number];

/**
 * A sort order missing here compiles without an error, so a new order that depends on a period
 * must be added by hand. Orders such as `random`, `relevance` and `createdAt` are left out.
 */
export const EXPLORE_SORT_TYPES_WITH_PERIOD: readonly ExploreSortKey[] = [
  'trending',
  'popularity',
  'mostChat',
  'mostLike',
  'mostCollect',
  'mostComment',
  'mostMessage',
  'viewCount',
  'calendarMostChat',
  'calendarMostLike',
  'calendarMostCollect',
  'calendarMostComment',
  'calendarMostMessage',
];

export const EXPLORE_CONTENT_FROM_OPTIONS = ['all', 'hour', 'today', 'week', 'month'] as const;
/**
 * "All" stands between the two genders, not first as in the other filters.
 */
export const EXPLORE_GENDER_OPTIONS = [
  { key: 'male', icon: 'male', labelKey: 'storylineEdit.male' },
  { key: 'all', icon: 'people', labelKey: 'storylineEdit.all' },
  { key: 'female', icon: 'female', labelKey: 'storylineEdit.female' },
] as const satisfies OptionItem[];

/**
 * These values are capitalised, unlike those of `CREATOR_TAB`, so "Storyline" and "storyline"
 * don't match without conversion.
 */
export const EXPLORE_CATEGORIES = ['All', 'Storyline', 'Character'] as const;
export const CREATION_CATEGORIES = ['Storyline', 'Character'] as const;
