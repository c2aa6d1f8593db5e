import { createNewest } from '@/helpers/flow/newest';
import { createObservable } from '@/helpers/flow/observable';
import { drawSeed } from '@/helpers/flow/seed';
import { type ApiError, asApiError, isCanceled, type Params } from '@/helpers/net/apiTypes';
import type { FeedItem } from '@/types/feed';
import { buildQuery, isSameQuery, type SearchQuery } from './searchQuery';

export interface SearchResultPage {
  data: FeedItem[];
  hasNextPage?: boolean;
  totalCount?: number;
}

export type SearchMode = 'public' | 'own';

/** What the screen around a list says, as of its newest drawing. */
export interface SearchSetting {
  initialQuery: SearchQuery;
  /** The query in the route; empty where the route has no say. */
  route: SearchQuery;
  writeRoute?: (query: SearchQuery) => void;
  extraParams?: Params;
  userId?: string;
  /** The audiences that the user chose, as they are sent. */
  readAudience: () => string | undefined;
  load: (params: Params, signal: AbortSignal) => Promise<SearchResultPage>;
}

export interface SearchState {
  searchData: readonly FeedItem[];
  searchResult: SearchResultPage | null;
  errorResult: ApiError | null;
  searchQuery: SearchQuery;
  searchLoading: boolean;
  searchLoadingMore: boolean;
  searchRefreshing: boolean;
  isOwnSearch: boolean;
}

const PAGE_SIZE = 20;
const AT_REST = { searchLoading: false, searchLoadingMore: false, searchRefreshing: false };

/** One list of content that is searched, filtered and read page by page. The newest load wins. */
export function createSearchList(setting: () => SearchSetting) {
  const newest = createNewest();
  const state = createObservable<SearchState>({
    ...AT_REST,
    searchData: [],
    searchResult: null,
    errorResult: null,
    searchQuery: setting().initialQuery,
    isOwnSearch: false,
  });
  const change = (changes: Partial<SearchState>) => state.set({ ...state.get(), ...changes });
  let page = 1;
  let randomSeed = drawSeed();

  async function read(overrides: SearchQuery, mode: SearchMode | null | undefined, flags: object, isReset = false) {
    const { initialQuery, route, writeRoute, extraParams, userId, readAudience, load } = setting();
    if (mode) change({ isOwnSearch: mode === 'own' });
    const { isOwnSearch, searchQuery: current } = state.get();
    const query = buildQuery({ initial: initialQuery, current, route, overrides, isReset });
    if (writeRoute && !isSameQuery(query, route)) writeRoute(query);

    if (isOwnSearch && !userId) {
      newest.leave();
      change({ ...AT_REST, searchData: [], searchResult: { data: [], totalCount: 0 }, errorResult: null });
      return;
    }
    const turn = newest.begin();
    change({ ...AT_REST, ...flags });
    try {
      const params: Params = {
        ...query,
        ...extraParams,
        page,
        pageSize: Number(query.pageSize) || PAGE_SIZE,
        randomSeed,
        targetAudience: isOwnSearch ? undefined : readAudience(),
        gender: undefined,
        ...(isOwnSearch && { _userId: userId }),
      };
      const searchResult = await load(params, turn.signal);
      if (!turn.isNewest()) return;
      const { searchData } = state.get();
      const known = new Set(searchData.map(({ _id }) => _id));
      const added = (searchResult.data ?? []).filter(({ _id }) => !known.has(_id) && known.add(_id));
      change({
        ...AT_REST,
        searchQuery: query,
        searchResult,
        searchData: [...searchData, ...added],
        errorResult: null,
      });
    } catch (error) {
      if (!turn.isNewest()) return;
      if (!isCanceled(error)) console.error('Search failed:', error);
      change({ ...AT_REST, ...(!isCanceled(error) && { errorResult: asApiError(error) }) });
    }
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    leave: newest.leave,

    /** Loads the current page, the first unless more were loaded. */
    loadSearch: (overrides?: SearchQuery | null, mode?: SearchMode | null, showLoading = true, isReset = false) =>
      read(overrides ?? {}, mode, { searchLoading: showLoading }, isReset),

    /** Begins again with the first page. */
    reloadSearch(overrides?: SearchQuery | null, mode?: SearchMode | null, showRefreshing = true, isReset = false) {
      page = 1;
      randomSeed = drawSeed();
      change({
        searchData: [],
        errorResult: null,
        ...(isReset && { searchQuery: setting().initialQuery }),
      });
      return read(overrides ?? {}, mode, { searchLoading: true, searchRefreshing: showRefreshing }, isReset);
    },

    async loadMoreSearch(overrides?: SearchQuery | null, mode?: SearchMode | null) {
      const { searchLoading, searchLoadingMore, searchResult, errorResult } = state.get();
      if (searchLoading || searchLoadingMore || !searchResult?.hasNextPage || errorResult) return;
      page += 1;
      await read(overrides ?? {}, mode, { searchLoadingMore: true });
    },
  };
}
