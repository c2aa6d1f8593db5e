/*
 * Owns one search list per mounted provider and shares its state and actions with the components
 * below through a context. The list lives outside React state: it reads the current settings
 * through a ref, and React subscribes to its changes. The props decide where requests go, whether
 * the query is mirrored in the URL, and whether audience and hidden-content filters apply.
 */
import { useNavigation } from 'expo-router';
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { useHiddenFilter } from '@/components/kit/lists/useHiddenFilter';
import { useRetryOnReconnect } from '@/components/kit/useRetryOnReconnect';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { audienceQueryParam } from '@/helpers/flow/audience';
import { globalApi } from '@/helpers/net/api';
import type { QueryParams } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { store, useAppSelector } from '@/redux/store';
import { isHiddenByUser } from '@/services/feeds/hiddenContent';
import type { Tag } from '@/types/common';
import { createSearchList, type SearchListOptions, type SearchListState, type SearchResultPage } from './searchList';
import { DEFAULT_QUERY, parseSearchRouteParams, type SearchQuery } from './searchQuery';

interface Props {
  children: ReactNode;
  endpoint?: string | ((params: QueryParams) => string);
  /** Whether the query is also kept in the screen's URL, so that it can be shared and restored. */
  includeUrlParams?: boolean;
  enableTargetAudience?: boolean;
  /** Whether hidden content is left out; off for the user's own content. */
  respectsHidden?: boolean;
  extraParams?: QueryParams;
  initialSearchQuery?: SearchQuery;
}

type SearchList = ReturnType<typeof createSearchList>;

interface SearchContextValue
  extends SearchListState,
    Pick<SearchList, 'loadSearch' | 'reloadSearch' | 'loadMoreSearch' | 'retrySearch' | 'hasWritten'> {
  /** Query in the URL. */
  searchParams: SearchQuery;
  /** Latest requested query, shown by the filter controls. */
  fullSearchQuery: SearchQuery;
  availableTags: readonly Tag[];
  enableTargetAudience: boolean;
  toggleTag: (tag: Pick<Tag, 'name'>) => void;
  /** Without a category, or with the current one, the selection is cleared. */
  setCategory: (category?: string | null) => void;
  clearAllFilters: () => void;
  saveScrollPosition: (offset: number) => void;
  getSavedScrollPosition: () => number;
  shouldPreserveScroll: () => boolean;
}

export const SearchContext = createContext<SearchContextValue | null>(null);

/** The screen must start the first load. */
export function SearchProvider({
  children,
  endpoint = 'search',
  includeUrlParams = true,
  enableTargetAudience = true,
  respectsHidden = false,
  extraParams,
  initialSearchQuery = DEFAULT_QUERY,
}: Props) {
  // Uses this screen's navigation, because another screen may be active when the response arrives.
  const navigation = useNavigation<{ setParams: (query: object) => void }>();
  const params = useRouteParams();
  const searchParams = useMemo(
    () => (includeUrlParams ? parseSearchRouteParams(params) : {}),
    [includeUrlParams, params],
  );
  const userId = useAppSelector(state => state.auth.user?._id);

  const setting: SearchListOptions = {
    initialQuery: initialSearchQuery,
    route: searchParams,
    writeRoute: includeUrlParams ? query => navigation.setParams(query) : undefined,
    extraParams,
    userId,
    // Reads the store at the time of the call, so a filter dispatched just before a reload is
    // already included without waiting for a render.
    readAudience: () =>
      enableTargetAudience ? audienceQueryParam(store.getState().setting.targetAudienceFilter) : undefined,
    isLeftOut: item => respectsHidden && isHiddenByUser(item),
    async load(request, signal) {
      // A function endpoint is asked for every request, which lets the path depend on parameters
      // such as the content type.
      const path = typeof endpoint === 'function' ? endpoint(request) : endpoint;
      return (await globalApi.get<SearchResultPage>(path, { params: request, signal })).data;
    },
  };
  const newest = useRef(setting);
  // Runs after each render and before ordinary effects, so a screen that starts its load in
  // useEffect gets the settings of that same render.
  useLayoutEffect(() => {
    newest.current = setting;
  });

  // Created once, since a new list would lose the loaded items. It receives a getter instead of
  // the settings and so still follows later props.
  const [list] = useState(() => createSearchList(() => newest.current));
  useEffect(() => list.leave, [list]);
  useRetryOnReconnect(list.retrySearch);
  const state = useSyncExternalStore(list.subscribe, list.get, list.get);
  // Built once to keep the functions' identities stable and to preserve the scroll position held
  // in their closure.
  const [actions] = useState(() => createActions(list));
  const availableTags = useTags();

  const shown = useHiddenFilter(state.searchData);
  // The hook above has to run on every render, so the choice is made on its result and not by
  // calling it conditionally.
  const searchData = respectsHidden ? shown : state.searchData;
  const value = useMemo(
    () => ({
      ...state,
      ...actions,
      searchParams,
      searchData,
      fullSearchQuery: state.searchQuery,
      availableTags,
      enableTargetAudience,
    }),
    [state, searchData, actions, searchParams, availableTags, enableTargetAudience],
  );
  return <SearchContext value={value}>{children}</SearchContext>;
}

export function useSearch() {
  const search = use(SearchContext);
  if (!search) throw new Error('useSearch must be used within a SearchProvider');
  return search;
}

/**
 * Wraps the list's functions and adds filter shortcuts and scroll memory. The scroll values are
 * plain variables, so saving an offset while scrolling does not render anything.
 */
function createActions(list: SearchList) {
  const { loadSearch, reloadSearch, loadMoreSearch, retrySearch, hasWritten } = list;
  const shown = () => list.get().searchQuery;
  const filter = (changes: SearchQuery) => void reloadSearch(changes, null, false);
  let scrollOffset = 0;
  let isScrollSaved = false;
  return {
    loadSearch,
    reloadSearch,
    loadMoreSearch,
    retrySearch,
    hasWritten,
    // With tags a and b selected, toggling b leaves a, and toggling c gives a, b, c. A new array
    // is built each time, so the current query is not mutated.
    toggleTag({ name }: Pick<Tag, 'name'>) {
      const { tags = [] } = shown();
      filter({ tags: tags.includes(name) ? tags.filter(tag => tag !== name) : [...tags, name] });
    },
    // Choosing the current category again yields undefined, which makes the same press switch the
    // category on and off.
    setCategory: (category?: string | null) =>
      filter({ category: category && category !== shown().category ? category : undefined }),
    clearAllFilters: () => filter({ tags: [], category: undefined }),
    saveScrollPosition(offset: number) {
      scrollOffset = offset;
      isScrollSaved = true;
    },
    // Reading the offset also clears the saved mark, so shouldPreserveScroll has to be asked
    // first. After saving 480 it returns true; once the 480 has been read it returns false,
    // although the offset itself is kept.
    getSavedScrollPosition() {
      isScrollSaved = false;
      return scrollOffset;
    },
    shouldPreserveScroll: () => isScrollSaved,
  };
}

/**
 * Loads the tag list once per provider. On failure an alert is shown and the list stays empty, so
 * components must cope with tags they cannot look up.
 */
function useTags() {
  const [tags, setTags] = useState<readonly Tag[]>([]);
  useEffect(() => {
    globalApi
      .get<Tag[]>('/tags/list')
      .then(({ data }) => setTags(data ?? []))
      .catch(error => showSystemAlert(userErrorMessage(error)));
  }, []);
  return tags;
}
