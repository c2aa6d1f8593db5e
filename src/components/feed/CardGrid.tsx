/*
 * Lays feed items out in a grid that reuses its cells, and tracks which cards are on screen.
 * Scrolling restarts a short timer in useVisibleCards; when it runs out, the list is asked to work
 * out its viewable items again, and the resulting set tells each card whether it is visible.
 * Impressions don't wait for that: they are reported on each viewability change, even during a
 * scroll.
 */
import { FlashList, type FlashListRef, type ViewToken } from '@shopify/flash-list';
import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { VIEWABILITY_CONFIG } from '@/constants/lists';
import { autoPadData } from '@/helpers/look/layout';
import { trackImpressions } from '@/services/feeds/impressions';
import type { FeedItem } from '@/types/feed';
import { type CardGridProps, LOAD_MORE_DISTANCE_SCREENS } from './CardGrid.types';
import { ContentCard } from './ContentCard';
import { SkeletonExploreCard } from './SkeletonExploreCard';

/**
 * Must stay well above the scroll throttle of 32, or the timer would run out between two events of
 * the same scroll.
 */
const MS_BEFORE_COVERS_PLAY = 200;

export function CardGrid({
  ref,
  items,
  placeholders,
  columns,
  cardWidth,
  type,
  source,
  onPress,
  header,
  footer,
  padding,
  hasScrollbar = false,
  refreshing,
  onRefresh,
  onEndReached,
  onScroll,
}: CardGridProps) {
  const list = useRef<FlashListRef<FeedItem>>(null);
  // The parent gets this one method instead of the list itself. It does nothing while no list is
  // mounted.
  useImperativeHandle(ref, () => ({ scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }) }));
  // The callback reads list.current when it is called, so it still reaches the right list after a
  // new column count has mounted another.
  const { visible, ...viewability } = useVisibleCards(source, () => list.current?.recomputeViewableItems());

  // Skeletons replace the items instead of joining them. renderItem recognises them by the id
  // prefix, so no real id may start with it.
  const skeletons = Array.from({ length: placeholders }, (_, i): FeedItem => ({ _id: `skeleton-${i}` }));
  // extraData carries the visible set because the list wouldn't otherwise redraw its cells when
  // nothing but that set changes. The header's negative margins cancel the side padding, so it
  // spans the full width.
  return (
    <FlashList
      ref={list}
      // The number of columns can't change while the list is mounted, so a new key mounts it again.
      key={columns}
      numColumns={columns}
      data={(placeholders ? skeletons : autoPadData(items, columns)) as FeedItem[]}
      keyExtractor={({ _id }) => _id}
      extraData={visible}
      renderItem={({ item, index }) =>
        item._id.startsWith('skeleton-') ? (
          <SkeletonExploreCard at={index} width={cardWidth} />
        ) : (
          <ContentCard item={item} type={type} width={cardWidth} isVisible={visible.has(item._id)} onPress={onPress} />
        )
      }
      ListHeaderComponent={header && <View style={{ marginHorizontal: -padding.side }}>{header}</View>}
      ListFooterComponent={footer}
      contentContainerStyle={{
        paddingTop: padding.top,
        paddingBottom: padding.bottom,
        paddingHorizontal: padding.side,
      }}
      refreshControl={<PullRefresh refreshing={refreshing} onRefresh={onRefresh} top={padding.top} />}
      onEndReached={onEndReached}
      onEndReachedThreshold={LOAD_MORE_DISTANCE_SCREENS}
      onScroll={event => {
        onScroll?.(event);
        viewability.moved();
      }}
      scrollEventThrottle={32}
      viewabilityConfig={VIEWABILITY_CONFIG}
      onViewableItemsChanged={viewability.changed}
      showsVerticalScrollIndicator={hasScrollbar}
    />
  );
}

/** Reports visible cards as seen, and returns those that may play videos while the list isn't scrolling. */
function useVisibleCards(source: CardGridProps['source'], look: () => void) {
  const [visible, setVisible] = useState<ReadonlySet<string>>(new Set());
  // Doubles as the sign that the list is moving: it holds a timer during a scroll and undefined at
  // rest.
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Created once, so the list keeps the same callbacks across renders. They also keep the first
  // `source` and `look`, so both must stay valid for as long as the component is mounted.
  const [handlers] = useState(() => ({
    moved() {
      clearTimeout(rest.current);
      rest.current = setTimeout(() => {
        // Has to be cleared before look(), since `changed` leaves the visible set alone while a
        // timer is stored.
        rest.current = undefined;
        look();
      }, MS_BEFORE_COVERS_PLAY);
    },
    changed({ viewableItems }: { viewableItems: ViewToken<FeedItem>[] }) {
      // Padding entries only fill up the last row and must not be counted as seen.
      const seen = viewableItems.map(({ item }) => item).filter(({ isPadding }) => !isPadding);
      if (source) trackImpressions(seen, source);
      // With no real card in view the former set stays as it is.
      if (rest.current || !seen.length) return;
      setVisible(before => {
        // Equal size plus every id found means equal sets, as ids are unique. Returning the former
        // set then lets React skip a render of the grid.
        const isSame = before.size === seen.length && seen.every(({ _id }) => before.has(_id));
        return isSame ? before : new Set(seen.map(({ _id }) => _id));
      });
    },
  }));
  return { visible, ...handlers };
}
