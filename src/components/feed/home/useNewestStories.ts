/*
 * Loads the newest stories page by page for the home grid, and hands on the list's state and
 * actions.
 */
import { useDeferredValue } from 'react';
import { useTranslation } from 'react-i18next';
import { useContentList } from '@/components/kit/lists/useContentList';
import { formatQueryString } from '@/helpers/net/buildUrl';
import { loadHomeFeed } from '@/services/feeds/homeFeeds';
import type { FeedItem } from '@/types/feed';
import { useTargetAudienceParam } from '../useTargetAudienceParam';

export function useNewestStories(nsfw: boolean, pageSize: number) {
  const targetAudience = useTargetAudienceParam();
  const { language } = useTranslation().i18n;
  const params = { type: 'storyline', sortType: 'publishedAt', nsfw, targetAudience };
  // The language is part of the key though it isn't sent as a parameter here, so switching it
  // starts a new list. The page size is left out, so a new column count doesn't.
  const { items, ...list } = useContentList<FeedItem>({
    key: formatQueryString({ ...params, language }),
    async load(page = 1, signal) {
      const failure = page === 1 ? 'Error fetching discover data:' : 'Failed to load more discover data:';
      const question = { path: 'search', params: { ...params, page, pageSize }, failure };
      const { data = [] } = await loadHomeFeed(question, signal);
      // A short page ends the list: with a size of 8, eight stories lead to page 2 and seven stop.
      return { items: data, next: data.length >= pageSize ? page + 1 : undefined };
    },
  });
  // Deferred, so that rendering new cards doesn't interrupt scrolling.
  return { ...list, items: useDeferredValue(items) };
}
