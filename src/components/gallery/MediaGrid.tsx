/*
 * Lays out cards of different heights in absolutely positioned columns inside a scroll view and
 * mounts only those close to the visible area. Layout events supply the width, the grid's offset
 * below the header and the viewport height; until a width is known, no card is drawn. Scrolling
 * only updates a coarse step, from which each render derives the mounted range and whether the end
 * is close enough to ask for more items.
 */
import { type ReactElement, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { Skeleton } from '@/components/kit/Skeleton';
import { DESKTOP_CONTENT_MAX_WIDTH } from '@/constants/layout';
import type { GalleryItem } from './galleryItemList';
import { arrangeCardsInColumns, cardHeight, computeMediaGridSize } from './mediaGridLayout';

interface Props {
  items: readonly GalleryItem[];
  /** The first page is still loading. */
  isWaiting: boolean;
  renderCard: (item: GalleryItem, size: { width: number; height: number }) => ReactElement;
  header?: ReactNode;
  footer?: ReactNode;
  refreshing: boolean;
  onRefresh: () => void;
  onEndReached: () => void;
}

const SKELETONS = [190, 240, 160, 220, 180, 250, 210, 170, 230, 200, 180, 240];
/**
 * Added to the bottom inset as padding, so the last row can scroll clear of a bar laid over the
 * grid.
 */
const SPACE_FOR_SELECTION_BAR_PX = 80;

/** Positions are computed in advance, so only cards near the window are rendered. */
export function MediaGrid({
  items,
  isWaiting,
  renderCard,
  header,
  footer,
  refreshing,
  onRefresh,
  onEndReached,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const [width, setWidth] = useState(0);
  // Distance from the top of the scrolled content to the grid, which the header pushes down;
  // subtracted to turn scroll offsets into grid coordinates.
  const [start, setStart] = useState(0);
  const [sight, setSight] = useState(0);
  const [step, setStep] = useState(0);

  const { columns, columnWidth, side, gap } = computeMediaGridSize(width);
  // While waiting, the placeholder heights stand in for items, so `places` has no matching entries
  // in `items`; the render below must test `isWaiting` before touching an item.
  const heights = isWaiting ? SKELETONS : items.map(item => cardHeight(item, columnWidth));
  const { places, height } = arrangeCardsInColumns(heights, columns, gap);

  // The rendered range moves in steps of half a screen, and extends one screen beyond the window.
  const stride = Math.max(200, sight / 2);
  // With a viewport of 800 the stride is 400; scrolled to 1000, step is 2 and top is 800 minus
  // start. Cards between that top minus 800 and plus 2000 are mounted.
  const top = step * stride - start;
  const isNear = (place: { top: number; height: number }) =>
    place.top + place.height > top - sight && place.top < top + stride + 2 * sight;

  const isAtEnd = width > 0 && sight > 0 && !isWaiting && top + stride + 1.5 * sight > height;
  const reachEnd = useEffectEvent(onEndReached);
  // Depending on the item count asks again when a new page still leaves the end in reach; a page
  // that adds nothing does not repeat the request.
  useEffect(() => {
    if (isAtEnd && items.length) reachEnd();
  }, [isAtEnd, items.length]);

  return (
    <ScrollView
      onLayout={({ nativeEvent: { layout } }) => layout.height && setSight(layout.height)}
      onScroll={({ nativeEvent: { contentOffset } }) => setStep(Math.max(0, Math.floor(contentOffset.y / stride)))}
      scrollEventThrottle={32}
      keyboardShouldPersistTaps="handled"
      refreshControl={<PullRefresh refreshing={refreshing} onRefresh={onRefresh} />}
      contentContainerStyle={[styles.content, { paddingBottom: SPACE_FOR_SELECTION_BAR_PX + bottom }]}
    >
      {header}
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          // A zero width is ignored, so the last real measurement and the cards survive.
          if (!layout.width) return;
          setWidth(layout.width);
          setStart(layout.y);
        }}
        style={{ height: width ? height : undefined }}
      >
        {width > 0 &&
          places.map((place, i) => {
            if (!isNear(place)) return null;
            const item = items[i];
            const left = side + place.column * (columnWidth + gap);
            const size = { width: columnWidth, height: place.height };
            return (
              <View key={isWaiting ? i : item!._id} style={[styles.cell, size, { left, top: place.top }]}>
                {isWaiting ? <Skeleton {...size} borderRadius={12} /> : renderCard(item!, size)}
              </View>
            );
          })}
      </View>
      {footer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: DESKTOP_CONTENT_MAX_WIDTH, alignSelf: 'center' },
  cell: { position: 'absolute' },
});
