import { createObservable } from '@/helpers/flow/observable';
import { createPagedList, type PagedListState } from '@/helpers/flow/pagedList';
import { createRandomSeed } from '@/helpers/flow/seed';
import { type ApiError, asApiError, isCanceledError, type QueryParams } from '@/helpers/net/apiTypes';
import { initialRandomFeedSeed } from '@/services/feeds/homeFeeds';
import type { FeedItem } from '@/types/feed';
import { buildQuery, isSameQuery, type SearchQuery } from './searchQuery';

export interface SearchResultPage {
  data: FeedItem[];
  hasNextPage?: boolean;
  totalCount?: number;
}

type SearchMode = 'public' | 'own';

export interface SearchListOptions {
  initialQuery: SearchQuery;
  /** Query in the URL; empty if the screen doesn't use the URL. */
  route: SearchQuery;
  writeRoute?: (query: SearchQuery) => void;
  extraParams?: QueryParams;
  userId?: string;
  readAudience: () => string | undefined;
  isLeftOut: (item: FeedItem) => boolean;
  load: (params: QueryParams, signal: AbortSignal) => Promise<SearchResultPage>;
}

export interface SearchListState {
  searchData: readonly FeedItem[];
  searchResult: SearchResultPage | null;
  errorResult: ApiError | null;
  /** Latest requested query, whether or not it has been answered. */
  searchQuery: SearchQuery;
  searchLoading: boolean;
  searchLoadingMore: boolean;
  searchRefreshing: boolean;
  isOwnSearch: boolean;
}

interface Question {
  query: SearchQuery;
  isOwn: boolean;
  /** User whose own content is requested. */
  reader?: string;
}

const PAGE_SIZE = 20;

export function createSearchList(setting: () => SearchListOptions) {
  const list = createPagedList<FeedItem>(
    ({ _id }) => _id,
    item => !setting().isLeftOut(item),
  );
  const { initialQuery, route } = setting();
  const state = createObservable<SearchListState>({
    ...stateOf(list.get()),
    searchRefreshing: false,
    searchResult: null,
    searchQuery: { ...initialQuery, ...route },
    isOwnSearch: false,
  });
  const change = (changes: Partial<SearchListState>) => state.set({ ...state.get(), ...changes });

  let question: Question | null = null;
  let shownRequest: Question | null = null;
  let searchResult: SearchResultPage | null = null;
  let randomSeed = '';
  /**
   * Queries that this list has written to the URL, and that the router has not reported yet. The router may report only
   * the last of several.
   */
  const written: SearchQuery[] = [];

  list.subscribe(() => {
    const now = stateOf(list.get());
    change({ ...now, searchResult, searchRefreshing: state.get().searchRefreshing && now.searchLoading });
  });

  async function load(page = 1, signal: AbortSignal) {
    const { query, isOwn, reader } = question!;
    const { extraParams, readAudience, load } = setting();
    // All pages of one random order need the same seed.
    if (page === 1) randomSeed = randomSeed ? createRandomSeed() : initialRandomFeedSeed;
    const params: QueryParams = {
      ...query,
      // Text after an "@" searches for creators and doesn't filter this list.
      searchTerm: query.searchTerm?.startsWith('@') ? undefined : query.searchTerm,
      ...extraParams,
      page,
      pageSize: Number(query.pageSize) || PAGE_SIZE,
      randomSeed,
      // The user's own content and stories with certain characters are not filtered by audience.
      targetAudience: isOwn || query._characterIds?.length ? undefined : readAudience(),
      gender: undefined,
      ...(isOwn && { _userId: reader }),
    };
    const isNobodys = isOwn && !reader;
    const answer = isNobodys ? { data: [], totalCount: 0 } : await load(params, signal).catch(complain);
    const { data, hasNextPage, totalCount } = answer;
    if (!Array.isArray(data)) complain(new Error('No list came'));
    if (!signal.aborted) [shownRequest, searchResult] = [question, answer];
    return { items: data, next: hasNextPage ? page + 1 : undefined, total: totalCount };
  }

  function begin(overrides: SearchQuery | null = {}, mode?: SearchMode | null, isReset = false) {
    const { initialQuery, route, writeRoute, userId } = setting();
    const isOwn = mode ? mode === 'own' : state.get().isOwnSearch;
    const reader = isOwn ? userId : undefined;
    const query = buildQuery({
      initial: initialQuery,
      current: question?.query ?? initialQuery,
      // After the first load the URL only contains queries of this list, and it may be outdated, so it is ignored.
      // `isReset` means that another screen has changed the URL.
      route: question && !isReset ? {} : route,
      overrides: overrides ?? {},
      isReset,
    });
    const isSame =
      shownRequest?.isOwn === isOwn &&
      shownRequest.reader === reader &&
      isSameQuery({ ...shownRequest.query, pageSize: undefined }, { ...query, pageSize: undefined });
    question = { query, isOwn, reader };
    change({ searchQuery: query, isOwnSearch: isOwn });
    if (writeRoute && !isSameQuery(query, route)) {
      written.push(query);
      writeRoute(query);
    }
    // Reloading the same query keeps the items until the response arrives.
    return isSame ? list.refresh() : list.start(load);
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    leave: list.leave,

    loadSearch: (overrides?: SearchQuery | null, mode?: SearchMode | null) => begin(overrides, mode),

    /** With `isReset` only the URL and `overrides` are used, not the current query. */
    reloadSearch(overrides?: SearchQuery | null, mode?: SearchMode | null, showRefreshing = true, isReset = false) {
      change({ searchRefreshing: showRefreshing });
      return begin(overrides, mode, isReset);
    },

    /** Whether this list wrote the given URL itself, so that no new request is needed. */
    hasWritten(route: SearchQuery) {
      const at = written.findIndex(query => isSameQuery(query, route));
      written.splice(0, at + 1);
      return at >= 0 || isSameQuery(state.get().searchQuery, route);
    },

    loadMoreSearch: list.loadMore,
    retrySearch: list.retry,
  };
}

const stateOf = ({ items, loading, error }: PagedListState<FeedItem>) => ({
  searchData: items,
  errorResult: error ? asApiError(error) : null,
  searchLoading: loading === 'first' || loading === 'again',
  searchLoadingMore: loading === 'more',
});

function complain(error: unknown): never {
  if (!isCanceledError(error)) console.error('Search failed:', error);
  throw error;
}
