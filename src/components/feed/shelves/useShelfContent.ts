/*
 * Loads the stories of one shelf and hands them to the view with their loading and error states.
 * `useContentList` holds the pages and calls `load`, which asks either the shelf's own path or the
 * search. The key contains the request parameters and the language, so a change of either stands
 * for a different list.
 */
import { useIsFocused } from 'expo-router';
import { useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useContentList } from '@/components/kit/lists/useContentList';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_BREAKPOINT } from '@/constants/layout';
import { IS_WEB } from '@/constants/platform';
import { createRandomSeed } from '@/helpers/flow/seed';
import type { QueryParams } from '@/helpers/net/apiTypes';
import { formatQueryString } from '@/helpers/net/buildUrl';
import { loadHomeFeed } from '@/services/feeds/homeFeeds';
import type { FeedItem } from '@/types/feed';
import { useTargetAudienceParam } from '../useTargetAudienceParam';
import type { ShelfDefinition } from './shelfDefinitions';
import { shuffleItems } from './shuffle';

type Asked = Pick<ShelfDefinition, 'path' | 'params' | 'isShuffled' | 'failure'>;

export function useShelfContent({ path, params, isShuffled, failure }: Asked, nsfw: boolean, refreshTrigger: number) {
  const targetAudience = useTargetAudienceParam();
  const { language } = useTranslation().i18n;
  const { windowWidth } = useLayoutContext();
  const isFocused = useIsFocused();
  // Kept in a ref because page 1 sets it and the later pages, loaded after other renders, have to
  // read the same value.
  const seed = useRef('');

  const common: QueryParams = { nsfw, targetAudience };
  // The order of the spreads matters: a shelf may replace `type`, but not the NSFW setting, the
  // audience or the exclusion at the end.
  const asked: QueryParams = { type: 'storyline', ...params, ...common, excludeDemonetized: true };
  // Fixed when the shelf first loads, because pages of different sizes would overlap or leave gaps.
  const pageSize = IS_WEB && windowWidth >= DESKTOP_BREAKPOINT ? 12 : 6;
  const list = useContentList<FeedItem>({
    key: formatQueryString({ ...(path ? common : asked), language }),
    async load(page = 1, signal) {
      if (path) {
        const { data = [] } = await loadHomeFeed({ path, params: common, failure }, signal);
        return { items: isShuffled ? shuffleItems(data) : data };
      }
      // All pages of one random order need the same seed.
      if (page === 1) seed.current = createRandomSeed();
      const randomSeed = params?.sortType === 'random' ? seed.current : undefined;
      const question = { path: 'search', params: { ...asked, pageSize, page, randomSeed }, failure };
      const { data = [], hasNextPage } = await loadHomeFeed(question, signal);
      return { items: data, next: hasNextPage ? page + 1 : undefined };
    },
  });

  // An effect event calls the newest `refresh` without being a dependency, so the effect runs when
  // the trigger changes and not whenever the list does.
  const refresh = useEffectEvent(list.refresh);
  useEffect(() => {
    // A trigger of 0 means that no refresh has been asked for yet, so mounting doesn't load the
    // list twice.
    if (refreshTrigger > 0) void refresh();
  }, [refreshTrigger]);

  // Loading a further page is not included and is reported as `isLoadingMore`, so the cards
  // already there need not give way to a placeholder.
  const isLoading = list.loading === 'first' || list.loading === 'again';
  return {
    // Deferred, so that rendering many cards doesn't interrupt scrolling.
    items: useDeferredValue(list.items),
    isLoading: useDeferredValue(isLoading),
    hasFailed: Boolean(list.error),
    isLoadingMore: list.loading === 'more',
    retry: list.retry,
    loadMore() {
      if (isFocused && list.hasMore) void list.loadMore();
    },
  };
}
