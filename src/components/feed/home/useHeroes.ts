import { useEffect, useEffectEvent, useRef } from 'react';
import { usePagedList } from '@/components/kit/usePagedList';
import { queryText } from '@/helpers/address';
import { useAppSelector } from '@/redux/store';
import type { Storyline } from '@/types/storyline';
import { drawSeed } from '../search/searchList';
import { useHiddenFilter } from '../useHiddenFilter';
import { useTargetAudienceParam } from '../useTargetAudienceParam';
import { askFeed } from './askFeed';

const PAGE_SIZE = 10;
/** So many before the last one the next are asked for. */
const AHEAD = 5;

/** The storylines that the server puts forward, without those that the user hid or has watched. */
export function useHeroes(nsfw: boolean, refreshTrigger: number, index: number) {
  const targetAudience = useTargetAudienceParam();
  const watched = useAppSelector(state => state.setting.watchedHeroVideos);
  const seed = useRef('');
  const params = { limit: PAGE_SIZE, nsfw: nsfw ? 'true' : 'false', targetAudience };
  const { items, loading, hasMore, error, loadMore, refresh } = usePagedList<Storyline>({
    key: queryText(params),
    async load(page = 0, signal) {
      if (page === 0) seed.current = drawSeed();
      const { data = [], hasMore } = await askFeed<{ data?: Storyline[]; hasMore?: boolean }>(
        'storylines/promoted-hero',
        { ...params, seed: seed.current, page },
        signal,
        'Error fetching promoted storylines:',
      );
      return { items: data, next: hasMore ? page + 1 : undefined };
    },
  });

  const again = useEffectEvent(refresh);
  useEffect(() => {
    if (refreshTrigger > 0) void again();
  }, [refreshTrigger]);

  const heroes = useHiddenFilter(items).filter(({ _id }) => !watched.includes(String(_id)));
  // After a failure nothing more is asked for, until the page is refreshed.
  const canGoOn = hasMore && !error;
  const needsMore = canGoOn && !loading && index >= heroes.length - AHEAD;
  useEffect(() => {
    if (needsMore) void loadMore();
  }, [needsMore, loadMore]);

  return {
    heroes,
    hasMore: canGoOn,
    isLoading: loading === 'first' || loading === 'again',
    isLoadingMore: loading === 'more',
  };
}
