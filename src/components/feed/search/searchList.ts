import { createObservable } from '@/helpers/flow/observable';
import { createPagedList, type PagedListState } from '@/helpers/flow/pagedList';
import { drawSeed } from '@/helpers/flow/seed';
import { type ApiError, asApiError, isCanceled, type Params } from '@/helpers/net/apiTypes';
import { firstSeed } from '@/services/feeds/homeFeeds';
import type { FeedItem } from '@/types/feed';
import { buildQuery, isSameQuery, type SearchQuery } from './searchQuery';

export interface SearchResultPage {
  data: FeedItem[];
  hasNextPage?: boolean;
  totalCount?: number;
}

type SearchMode = 'public' | 'own';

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
  /** Whether the screen leaves an item out. */
  isLeftOut: (item: FeedItem) => boolean;
  load: (params: Params, signal: AbortSignal) => Promise<SearchResultPage>;
}

export interface SearchState {
  searchData: readonly FeedItem[];
  searchResult: SearchResultPage | null;
  /** Why the last load failed; the items that were there stay. */
  errorResult: ApiError | null;
  /** What was asked for last, whether or not it has been answered. */
  searchQuery: SearchQuery;
  searchLoading: boolean;
  searchLoadingMore: boolean;
  searchRefreshing: boolean;
  isOwnSearch: boolean;
}

interface Question {
  query: SearchQuery;
  isOwn: boolean;
  /** Whose own things it asks for. */
  reader?: string;
}

const PAGE_SIZE = 20;

/** One list of content that is searched, filtered and read page by page. */
export function createSearchList(setting: () => SearchSetting) {
  const list = createPagedList<FeedItem>(
    ({ _id }) => _id,
    item => !setting().isLeftOut(item),
  );
  const { initialQuery, route } = setting();
  const state = createObservable<SearchState>({
    ...stateOf(list.get()),
    searchRefreshing: false,
    searchResult: null,
    searchQuery: { ...initialQuery, ...route },
    isOwnSearch: false,
  });
  const change = (changes: Partial<SearchState>) => state.set({ ...state.get(), ...changes });

  let question: Question | null = null;
  /** Whose answer stands in the list. */
  let answered: Question | null = null;
  let searchResult: SearchResultPage | null = null;
  let randomSeed = '';
  /** Queries on their way into the route, which shows them one by one, or only the last. */
  const written: SearchQuery[] = [];

  list.subscribe(() => {
    const now = stateOf(list.get());
    change({ ...now, searchResult, searchRefreshing: state.get().searchRefreshing && now.searchLoading });
  });

  async function load(page = 1, signal: AbortSignal) {
    const { query, isOwn, reader } = question!;
    const { extraParams, readAudience, load } = setting();
    // The pages of one random order belong together.
    if (page === 1) randomSeed = randomSeed ? drawSeed() : firstSeed;
    const params: Params = {
      ...query,
      // Whoever looks for creators has not asked for anything here.
      searchTerm: query.searchTerm?.startsWith('@') ? undefined : query.searchTerm,
      ...extraParams,
      page,
      pageSize: Number(query.pageSize) || PAGE_SIZE,
      randomSeed,
      // Whoever wants to meet somebody takes them as they come.
      targetAudience: isOwn || query._characterIds?.length ? undefined : readAudience(),
      gender: undefined,
      ...(isOwn && { _userId: reader }),
    };
    const isNobodys = isOwn && !reader;
    const answer = isNobodys ? { data: [], totalCount: 0 } : await load(params, signal).catch(complain);
    const { data, hasNextPage, totalCount } = answer;
    if (!Array.isArray(data)) complain(new Error('No list came'));
    if (!signal.aborted) [answered, searchResult] = [question, answer];
    return { items: data, next: hasNextPage ? page + 1 : undefined, total: totalCount };
  }

  function begin(overrides: SearchQuery | null = {}, mode?: SearchMode | null, isReset = false) {
    const { initialQuery, route, writeRoute, userId } = setting();
    const isOwn = mode ? mode === 'own' : state.get().isOwnSearch;
    const reader = isOwn ? userId : undefined;
    const query = buildQuery({
      initial: initialQuery,
      current: question?.query ?? initialQuery,
      // Later it says only what was asked for here, and may be behind; `isReset` tells when it has something new.
      route: question && !isReset ? {} : route,
      overrides: overrides ?? {},
      isReset,
    });
    const isSame =
      answered?.isOwn === isOwn &&
      answered.reader === reader &&
      isSameQuery({ ...answered.query, pageSize: undefined }, { ...query, pageSize: undefined });
    question = { query, isOwn, reader };
    change({ searchQuery: query, isOwnSearch: isOwn });
    if (writeRoute && !isSameQuery(query, route)) {
      written.push(query);
      writeRoute(query);
    }
    // The same list read anew stays until the answer is there.
    return isSame ? list.refresh() : list.start(load);
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    leave: list.leave,

    loadSearch: (overrides?: SearchQuery | null, mode?: SearchMode | null) => begin(overrides, mode),

    /** Begins again with the first page. With `isReset` only the route and the overrides count. */
    reloadSearch(overrides?: SearchQuery | null, mode?: SearchMode | null, showRefreshing = true, isReset = false) {
      change({ searchRefreshing: showRefreshing });
      return begin(overrides, mode, isReset);
    },

    /** Whether a route only says what this list has written there: then it asks for nothing new. */
    hasWritten(route: SearchQuery) {
      const at = written.findIndex(query => isSameQuery(query, route));
      written.splice(0, at + 1);
      return at >= 0 || isSameQuery(state.get().searchQuery, route);
    },

    loadMoreSearch: list.loadMore,
    /** Asks again for what did not come, be it the list or its next page. */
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
  if (!isCanceled(error)) console.error('Search failed:', error);
  throw error;
}
