/*
 * Supplies the promoted storylines that the user hasn't watched and loads further pages as the
 * carousel nears the end. `useContentList` holds the pages; this hook adds the query, the seed,
 * the filter and the moment to load. The caller passes in its position, and each change of
 * position or list length decides again whether more is needed.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useContentList } from '@/components/kit/lists/useContentList';
import { createRandomSeed } from '@/helpers/flow/seed';
import { useAppSelector } from '@/redux/store';
import { initialRandomFeedSeed, loadHomeFeed, promotedStorylinesQuery } from '@/services/feeds/homeFeeds';
import type { Storyline } from '@/types/storyline';
import { useTargetAudienceParam } from '../useTargetAudienceParam';

const CARDS_LEFT_BEFORE_LOADING = 5;

export function usePromotedStorylines(nsfw: boolean, refreshTrigger: number, index: number) {
  const targetAudience = useTargetAudienceParam();
  const watched = useAppSelector(state => state.setting.watchedHeroVideos);
  const seed = useRef('');
  const { items, loading, hasMore, error, loadMore, refresh } = useContentList<Storyline>({
    key: `${nsfw} ${targetAudience}`,
    async load(page = 0, signal) {
      // Page 0 takes a new seed if one is already stored, and `initialRandomFeedSeed` otherwise.
      // Later pages reuse the stored seed, so they continue the same query.
      if (page === 0) seed.current = seed.current ? createRandomSeed() : initialRandomFeedSeed;
      const question = promotedStorylinesQuery({ nsfw, targetAudience, seed: seed.current, page });
      const ask = () => loadHomeFeed<{ data?: Storyline[]; hasMore?: boolean }>(question, signal);
      // Retried once, because the carousel is the first thing on the home page.
      const { data = [], hasMore } = await (page === 0 ? ask().catch(ask) : ask());
      return { items: data, next: hasMore ? page + 1 : undefined };
    },
  });

  // As an effect event, `refresh` isn't a dependency, so only a change of the trigger reloads the
  // list.
  const again = useEffectEvent(refresh);
  useEffect(() => {
    if (refreshTrigger > 0) void again();
  }, [refreshTrigger]);

  // Marking a story as watched shortens this list at once, so a caller's position may lie beyond
  // its end.
  const heroes = items.filter(({ _id }) => !watched.includes(String(_id)));
  // After an error the next page is loaded only when the user refreshes.
  const canGoOn = hasMore && !error;
  // With ten cards, loading starts at index 5. If all loaded stories are watched, the list is
  // empty and 0 >= -5 holds, so the next page is fetched without any scrolling.
  const needsMore = canGoOn && !loading && index >= heroes.length - CARDS_LEFT_BEFORE_LOADING;
  useEffect(() => {
    if (needsMore) void loadMore();
  }, [needsMore, loadMore]);

  // A first load and a reload both count as `isLoading`, while a further page sets only
  // `isLoadingMore` and leaves the cards on the screen.
  return {
    heroes,
    hasMore: canGoOn,
    isLoading: loading === 'first' || loading === 'again',
    isLoadingMore: loading === 'more',
  };
}
