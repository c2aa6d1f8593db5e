/*
 * Draws one shelf as a horizontally scrolling row, mounting cards only as scrolling brings them
 * near. Each scroll event goes first to the arrows and then to `follow`, which raises the number
 * of drawn cards and asks for more items close to the end. The content's minimum width is worked
 * out from all items, so the scroll range doesn't depend on how many cards are mounted.
 */
import { useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/kit/Spinner';
import { useScrollArrows } from '@/components/kit/useScrollArrows';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { ContentCard } from '../ContentCard';
import { useSectionLayout } from '../useSectionLayout';
import { type CardRowProps, ROW_PADDING } from './CardRow.types';

/** The cards of a shelf, side by side. The browser scrolls them by itself; a card is drawn when its turn comes near. */
export function CardRow({ items, source, showCategory, isLoadingMore, onPress, onEndReached }: CardRowProps) {
  const { cardWidth, columnWidth, rowHeight, descriptionLines, videoEnabled } = useSectionLayout();
  const { isDesktopLayout } = useLayoutContext();
  const list = useRef<ScrollView>(null);
  // Starts with enough cards to fill the window: 1000 px with 300 px columns gives 4. The
  // initializer runs on the first render only; from then on `follow` alone changes the number.
  const [drawn, setDrawn] = useState(() => Math.ceil(window.innerWidth / columnWidth));
  const { ArrowLeft, ArrowRight, ...arrows } = useScrollArrows(x => list.current?.scrollTo({ x, animated: true }));

  function follow({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) {
    const end = contentOffset.x + layoutMeasurement.width;
    // Draws up to one viewport beyond the right edge. With an offset of 500, a viewport of 1000
    // and 300 px columns, that is 2500 / 300, so 9 cards. The maximum keeps cards mounted when the
    // user scrolls back.
    setDrawn(before => Math.max(before, Math.ceil((end + layoutMeasurement.width) / columnWidth)));
    // Less than half a viewport is left. This holds for every scroll event in that zone, so
    // `onEndReached` can be called many times in a row.
    if (contentSize.width - end < layoutMeasurement.width / 2) onEndReached();
  }
  return (
    <View style={{ height: rowHeight }}>
      <ScrollView
        ref={list}
        horizontal
        scrollEventThrottle={32}
        onScroll={event => {
          arrows.onListScroll(event);
          follow(event.nativeEvent);
        }}
        // Only the arrows need to know, and measuring a dozen rows is felt.
        onContentSizeChange={isDesktopLayout ? arrows.onListContentSizeChange : undefined}
        onLayout={isDesktopLayout ? arrows.onListLayout : undefined}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.content, { minWidth: items.length * columnWidth + 2 * ROW_PADDING }]}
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
        {isLoadingMore && <Spinner alone style={styles.more} />}
      </ScrollView>
      {ArrowLeft}
      {ArrowRight}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: ROW_PADDING },
  more: { width: 60 },
});
