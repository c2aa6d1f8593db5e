/*
 * Shows a shelf of cards as one horizontal list that recycles its cards while scrolling. Scroll,
 * size and layout events of the list go to the arrow buttons, which in turn scroll the list
 * through its ref. Nearing the end asks the parent for more items, and the footer shows how that
 * request is going unless the parent supplies its own element.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentCard } from '@/components/feed/ContentCard';
import { useScrollArrows } from '@/components/kit/lists/useScrollArrows';
import type { FeedItem } from '@/types/feed';
import { useSectionImpressions } from '../useSectionImpressions';
import { useSectionLayout } from '../useSectionLayout';
import { type CardRowProps, ROW_PADDING } from './CardRow.types';
import { ShelfLoadMoreStatus } from './ShelfLoadMoreStatus';

export function CardRow({
  items,
  source,
  reportsSeen,
  showCategory,
  rest,
  isLoadingMore,
  retry,
  onPress,
  onEndReached,
}: CardRowProps) {
  const { cardWidth, rowHeight, descriptionLines, videoEnabled } = useSectionLayout();
  const list = useRef<FlashListRef<FeedItem>>(null);
  // The hook runs on every render because hooks can't be conditional; its props are spread into
  // the list only if reportsSeen is set. Spreading false adds nothing.
  const seen = useSectionImpressions(source);
  // The two arrows are elements to render; the remaining properties are the handlers that the list
  // must call.
  const { ArrowLeft, ArrowRight, ...arrows } = useScrollArrows(offset =>
    list.current?.scrollToOffset({ offset, animated: true }),
  );
  // The wrapper fixes the height of the row, and the arrows come after the list so that they lie
  // above it. With a threshold of 0.5, more items are requested when the end is within half a
  // visible row width.
  return (
    <View style={{ height: rowHeight }}>
      <FlashList
        ref={list}
        horizontal
        data={items}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <ContentCard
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
        )}
        onScroll={arrows.onListScroll}
        onContentSizeChange={arrows.onListContentSizeChange}
        onLayout={arrows.onListLayout}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.5}
        {...(reportsSeen && seen)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
        ListFooterComponent={rest ?? <ShelfLoadMoreStatus isLoadingMore={isLoadingMore} retry={retry} />}
      />
      {ArrowLeft}
      {ArrowRight}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: ROW_PADDING },
});
