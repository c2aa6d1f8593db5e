/*
 * Shows a shelf of cards in a plain horizontal scroll view and draws only as many cards as the
 * scroll position calls for. Scrolling raises a counter of passed cards, which decides how many
 * cards are drawn and whether the loaded items still suffice. If they run short, an effect asks
 * the parent for more, and the new item count makes it check again.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ContentCard } from '@/components/feed/ContentCard';
import { useScrollArrows } from '@/components/kit/lists/useScrollArrows';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { webStyle } from '@/helpers/look/webStyle';
import { useSectionLayout } from '../useSectionLayout';
import { type CardRowProps, ROW_PADDING } from './CardRow.types';
import { ShelfLoadMoreStatus } from './ShelfLoadMoreStatus';

export function CardRow({
  items,
  source,
  showCategory,
  ground,
  rest,
  isLoadingMore,
  retry,
  onPress,
  onEndReached,
}: CardRowProps) {
  const { cardWidth, columnWidth, rowHeight, descriptionLines, videoEnabled } = useSectionLayout();
  const { isDesktopLayout, windowWidth } = useLayoutContext();
  const list = useRef<ScrollView>(null);
  /** Number of cards that were scrolled out of view. */
  const [passed, setPassed] = useState(0);
  const { ArrowLeft, ArrowRight, ...arrows } = useScrollArrows(x => list.current?.scrollTo({ x, animated: true }));

  // Rounded up so that a partly visible card counts: a window of 1000 pixels with columns of 180
  // gives 6.
  const inView = Math.ceil(windowWidth / columnWidth);
  // Before any scrolling just one screen of cards is drawn. After that two screens follow the
  // passed cards: with 3 passed and 6 in view, 15 cards.
  const drawn = passed ? passed + 2 * inView : inView;
  // An empty row never asks for more. Otherwise one screen of items is enough at first, and one
  // and a half screens beyond the passed cards later: with 3 passed and 6 in view, fewer than 12
  // items are too few.
  const isShort = items.length > 0 && items.length < passed + (passed ? 1.5 : 1) * inView;
  // Calls the latest callback without making it a dependency, so a new function from the parent
  // doesn't trigger another request.
  const askOn = useEffectEvent(onEndReached);
  // The item count is a dependency so that a row that is still short after a load asks again. A
  // load that adds nothing leaves the count unchanged and ends the requests.
  useEffect(() => {
    if (isShort) askOn();
  }, [isShort, items.length]);

  // The minimum width reserves space for cards that aren't drawn yet, so the scroll range is right
  // from the start: 20 items of 180 pixels take 3600, plus 12 on each side. The footer has to wait
  // until all items are drawn, or it would stand in the place of a card.
  return (
    <View style={{ height: rowHeight }}>
      <ScrollView
        ref={list}
        horizontal
        scrollEventThrottle={32}
        onScroll={event => {
          arrows.onListScroll(event);
          const { x } = event.nativeEvent.contentOffset;
          // The counter only grows, so cards once drawn stay when the user scrolls back. An offset
          // of 400 pixels with columns of 180 gives 3; an unchanged count causes no new drawing.
          setPassed(before => Math.max(before, Math.ceil(x / columnWidth)));
        }}
        // Only the arrow buttons need the width of the row. Without them it isn't measured, because that is slow for a
        // dozen rows.
        onContentSizeChange={isDesktopLayout ? arrows.onListContentSizeChange : undefined}
        onLayout={isDesktopLayout ? arrows.onListLayout : undefined}
        showsHorizontalScrollIndicator={false}
        style={ground && !passed && styles.flat}
        contentContainerStyle={[
          styles.content,
          { minWidth: items.length * columnWidth + 2 * ROW_PADDING, backgroundColor: ground },
        ]}
      >
        {items.slice(0, drawn).map(item => (
          <ContentCard
            key={item._id}
            item={item}
            type="storyline"
            width={cardWidth}
            descriptionLines={descriptionLines}
            videoEnabled={videoEnabled}
            hideChatCount
            showCategoryBadge={showCategory}
            impressionSource={source}
            onPress={onPress}
          />
        ))}
        {drawn >= items.length && (rest ?? <ShelfLoadMoreStatus isLoadingMore={isLoadingMore} retry={retry} />)}
      </ScrollView>
      {ArrowLeft}
      {ArrowRight}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: ROW_PADDING },
  // React Native Web gives each list its own layer, which slows down scrolling of a page with a dozen rows.
  flat: webStyle({ transform: 'none' }),
});
