/*
 * Puts the home page together as one grid of the newest stories, with the shelves as its header
 * and `HomeFooter` below. The content filter and the page width are read here and handed to both
 * the grid and the shelves. Pulling down and pressing the tab again lead to the same refresh,
 * which reloads the grid and tells the shelves through a counter.
 */
import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { usePullToRefresh } from '@/components/kit/lists/usePullToRefresh';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useRefresh } from '@/components/layout/RefreshProvider';
import { ScrollProvider, useScrollEmitter } from '@/components/layout/ScrollProvider';
import { useCardGrid } from '@/components/layout/useCardGrid';
import { usePageBottomPadding } from '@/components/layout/usePageBottomPadding';
import { useWidthWithoutSidebar } from '@/components/layout/useWidthWithoutSidebar';
import { MainHeader } from '@/components/shell/MainHeader';
import { HEADER_CONTENT_HEIGHT } from '@/constants/layout';
import { useAppSelector } from '@/redux/store';
import type { FeedItem } from '@/types/feed';
import { CardGrid } from '../CardGrid';
import type { CardGridHandle } from '../CardGrid.types';
import { HomeFooter } from './HomeFooter';
import { HomeShelves } from './HomeShelves';
import { useNewestStories } from './useNewestStories';

/**
 * `Home` calls `useScrollEmitter`, so the provider has to stand above it and can't be rendered by
 * `Home` itself.
 */
export const HomeScreen = () => (
  <ScrollProvider>
    <Home />
  </ScrollProvider>
);

function Home() {
  const router = useRouter();
  const emitScroll = useScrollEmitter();
  const insets = useSafeAreaInsets();
  const { isDesktopLayout } = useLayoutContext();
  const end = usePageBottomPadding();
  const nsfw = useAppSelector(state => state.setting.nsfw);
  const width = useWidthWithoutSidebar();
  const { numColumns, cardWidth, side } = useCardGrid(width);
  // Three full rows on desktop, so 5 columns ask for 15 stories; other layouts ask for 8.
  const pageSize = isDesktopLayout ? numColumns * 3 : 8;
  const grid = useNewestStories(nsfw, pageSize);
  const list = useRef<CardGridHandle>(null);

  const [refreshTrigger, setRefreshTrigger] = useState(0);
  // The new count makes the shelves reload. Only the grid's refresh is returned, so the shelves
  // are not waited for.
  const { isRefreshing, pull: refresh } = usePullToRefresh(() => {
    setRefreshTrigger(count => count + 1);
    return grid.refresh();
  });

  const presses = useRefresh().refreshState.index ?? 0;
  // An effect event sees the current `grid` and `isRefreshing` without being a dependency, so a
  // change in loading state doesn't count as a press.
  const pressedAgain = useEffectEvent(() => {
    // While a first load or a refresh is running, the press does nothing, not even scroll.
    if (grid.loading === 'first' || isRefreshing) return;
    void refresh();
    list.current?.scrollToTop();
  });
  useEffect(() => {
    // Zero means that the tab has not been pressed again yet, so mounting alone doesn't start a
    // refresh.
    if (presses > 0) pressedAgain();
  }, [presses]);

  // During the first load the grid shows one page of placeholders and no footer, so `HomeFooter`
  // doesn't have to handle that state. Outside the desktop layout the top padding makes room for
  // the header and the safe area.
  return (
    <BodyContainer avoidKeyboard={false}>
      <MainHeader />
      <CardGrid
        ref={list}
        items={grid.items}
        placeholders={grid.loading === 'first' ? pageSize : 0}
        columns={numColumns}
        cardWidth={cardWidth}
        type="storyline"
        source="home_recently"
        onPress={({ _id }: FeedItem) => router.push(`/storylines/${_id}?src=home_recently`)}
        header={<HomeShelves nsfw={nsfw} refreshTrigger={refreshTrigger} width={width} />}
        footer={grid.loading === 'first' ? null : <HomeFooter grid={grid} />}
        padding={{
          top: isDesktopLayout ? 10 : insets.top + HEADER_CONTENT_HEIGHT,
          bottom: end,
          side,
        }}
        refreshing={isRefreshing}
        onRefresh={refresh}
        onEndReached={grid.loadMore}
        onScroll={emitScroll}
      />
    </BodyContainer>
  );
}
