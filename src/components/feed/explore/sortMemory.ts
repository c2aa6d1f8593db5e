/*
 * Remembers the sorting of each content type while the user switches between them. change first
 * saves the sorting of the type being left, then builds the query for the new one from defaults
 * overlaid with what was saved.
 */
import type { SearchQuery } from '../search/searchQuery';
import { isSortAvailable } from '../search/searchSorting';

const REMEMBERED = ['sortType', 'sortOrder', 'period', 'visualNovelReady', 'dmReady', 'dmV2'] as const;

const DEFAULTS: Record<string, SearchQuery> = {
  storyline: { sortType: 'discovery', sortOrder: 'desc', period: 'today' },
  character: { sortType: 'publishedAt', sortOrder: 'desc', period: 'all' },
};

export function createSortMemoryPerContentType() {
  const known: Record<string, SearchQuery> = {};
  return {
    /** Returns the search query after switching to another content type. */
    change(from: SearchQuery, type: string): SearchQuery {
      if (from.type) known[from.type] = Object.fromEntries(REMEMBERED.map(name => [name, from[name]]));
      // Later spreads win: a first visit to 'storyline' gives 'discovery', a later one the sort
      // type it was left with.
      const next: SearchQuery = { type, ...DEFAULTS[type], ...known[type] };
      if (type !== 'character') return next;
      const isOffered = isSortAvailable('character', next.sortType);
      return {
        ...next,
        sortType: isOffered ? next.sortType : 'publishedAt',
        period: 'all',
        visualNovelReady: undefined,
        dmReady: undefined,
        dmV2: undefined,
      };
    },
  };
}
