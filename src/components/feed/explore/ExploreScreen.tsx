import { type Href, useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { Spinner } from '@/components/kit/Spinner';
import { useHiddenFilter } from '@/components/kit/useHiddenFilter';
import { useCardLayout, useLayoutContext } from '@/components/layout/LayoutProvider';
import { useRefresh } from '@/components/layout/RefreshProvider';
import { ScrollProvider, useScrollEmitter } from '@/components/layout/ScrollProvider';
import { useBodyWidth } from '@/components/layout/useBodyWidth';
import { MainHeader } from '@/components/shell/MainHeader';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import type { FeedItem } from '@/types/feed';
import { CardGrid } from '../CardGrid';
import type { CardGridHandle } from '../CardGrid.types';
import { SearchProvider, useSearch } from '../search/SearchProvider';
import { ExploreHeader } from './ExploreHeader';

const FIRST_QUERY = { type: 'storyline', sortType: 'discovery', sortOrder: 'desc', period: 'today' };
const LARGEST_PAGE = 50;

/** All storylines and characters, as the route asks for them: other screens open prepared lists here. */
export const ExploreScreen = () => (
  <ScrollProvider>
    <SearchProvider initialSearchQuery={FIRST_QUERY}>
      <Explore />
    </SearchProvider>
  </ScrollProvider>
);

function Explore() {
  const router = useRouter();
  const params = useLocalSearchParams();
  const { language } = useTranslation().i18n;
  const emitScroll = useScrollEmitter();
  const insets = useSafeAreaInsets();
  const { isDesktopLayout } = useLayoutContext();
  const nsfw = useAppSelector(state => state.setting.nsfw);
  const userId = useAppSelector(state => state.auth.user?._id);
  const width = useBodyWidth();
  const { numColumns, cardWidth } = useCardLayout(0, width);
  const search = useSearch();
  const items = useHiddenFilter(search.searchData);
  const list = useRef<CardGridHandle>(null);

  const pageSize = params.featured ? LARGEST_PAGE : Math.min(LARGEST_PAGE, numColumns * 3);
  const restart = (isReset = false) => search.reloadSearch({ nsfw, pageSize }, 'public', true, isReset);

  // The search writes what it asked for into the route: only a route that says something new is a new question.
  const asked = useRef<string>(undefined);
  const route = JSON.stringify(params);
  const followRoute = useEffectEvent(() => {
    if (asked.current === undefined) void search.loadSearch({ nsfw, pageSize }, 'public');
    else if (asked.current !== route) {
      list.current?.scrollToTop();
      void restart(Object.values(params).some(Boolean));
    }
    asked.current = route;
  });
  useEffect(() => {
    if (route) followRoute();
  }, [route]);

  const presses = useRefresh().refreshState.explore ?? 0;
  const circumstances = JSON.stringify([presses, nsfw, userId, language]);
  const known = useRef(circumstances);
  const beginAgain = useEffectEvent(() => {
    if (known.current === circumstances) return;
    known.current = circumstances;
    list.current?.scrollToTop();
    void restart();
  });
  useEffect(() => {
    if (circumstances) beginAgain();
  }, [circumstances]);

  const content = params.type === 'character' ? 'character' : 'storyline';
  const source = params.sortType === 'discovery' ? 'discovery' : 'explore';
  const open = ({ _id, type = content }: FeedItem) =>
    router.push((type === 'character' ? `/characters/${_id}` : `/storylines/${_id}?src=${source}`) as Href);

  return (
    <BodyContainer avoidKeyboard={false}>
      <CardGrid
        ref={list}
        items={items}
        placeholders={search.searchLoading ? numColumns * 3 : 0}
        columns={numColumns}
        cardWidth={cardWidth}
        type={content}
        source={source}
        onPress={open}
        header={<ExploreHeader isEmpty={!items.length} retry={() => void restart()} />}
        footer={search.searchLoadingMore ? <Spinner alone size="large" color={palette.blue[100]} /> : null}
        padding={{
          top: isDesktopLayout ? 15 : 50 + insets.top,
          bottom: isDesktopLayout ? 40 : 150 + insets.bottom,
          side: Math.max(12, Math.floor((width - numColumns * (cardWidth + 8)) / 2)),
        }}
        refreshing={search.searchRefreshing}
        onRefresh={() => void restart()}
        onEndReached={() => void search.loadMoreSearch()}
        onScroll={emitScroll}
      />
      <MainHeader />
    </BodyContainer>
  );
}
