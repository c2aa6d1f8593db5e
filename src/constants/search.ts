import { table } from './table';
// The search screen stores its options as these English labels and converts them to query values for the server. The
// first entry of each list is the default.

export const SORT_OPTIONS = [
  'Relevance',
  'Newest',
  'Popularity',
  'Most Viewed',
  'Most Messages',
  'Trending Messages',
] as const;
export const CONTENT_FROM_OPTIONS = ['All Time', 'Last 24h', 'Last Week', 'Last Month', 'Custom Range'] as const;
export const SORT_ORDER_OPTIONS = ['Descending', 'Ascending'] as const;

export const SORT_BY_MAP: Readonly<Record<string, string>> = table({
  Newest: 'createdAt',
  Popularity: 'popularity',
  'Most Viewed': 'viewCount',
  Relevance: 'relevance',
  'Most Messages': 'mostMessage',
  'Trending Messages': 'calendarMessageCount',
});

/** "Custom Range" has no entry, because its dates are sent instead. */
export const CONTENT_FROM_MAP: Readonly<Record<string, string | undefined>> = table({
  'Last 24h': '24h',
  'Last Week': 'week',
  'Last Month': 'month',
  'All Time': undefined,
});

export const SEARCH_CATEGORIES = ['Mine', 'Public'] as const;
export const CONTENT_RATING_OPTIONS = ['Everyone', 'Teen', 'Mature', '18+'] as const;
