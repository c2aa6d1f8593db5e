/*
 * Shows items of any type as a horizontal, scrollable shelf with arrows. The caller supplies the
 * cards, their keys and the loading of further items; the list reports its size and position to
 * `useScrollArrows`, which answers with the arrows and with offsets to scroll to.
 */
import type { ReactElement } from 'react';
import { useRef } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ShelfLoadMoreStatus } from '@/components/feed/shelves/ShelfLoadMoreStatus';
import { useScrollArrows } from '@/components/kit/lists/useScrollArrows';
import { CARD_HOVER_BORDER_WIDTH } from './playlist/PlaylistCard';
import { type MusicCardKind, ShelfSkeletonCards } from './skeletons';

interface Props<Item> {
  data: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  keyExtractor: (item: Item) => string;
  contentContainerStyle?: StyleProp<ViewStyle>;
  onEndReached?: () => void;
  loadingMore?: boolean;
  skeletonVariant?: MusicCardKind;
  /** Loads the items again after an error; undefined without one. */
  retry?: () => void;
}

export function MusicShelf<Item>({
  data,
  renderItem,
  keyExtractor,
  contentContainerStyle,
  onEndReached,
  loadingMore = false,
  skeletonVariant = 'playlist',
  retry,
}: Props<Item>) {
  const list = useRef<FlatList<Item>>(null);
  // The arrows depend on three reports: the visible width, the content's width and the scroll
  // position. All three handlers in `arrows` therefore have to stay connected below.
  const { ArrowLeft, ArrowRight, ...arrows } = useScrollArrows(offset =>
    list.current?.scrollToOffset({ offset, animated: true }),
  );
  // With a threshold of 0.5, more items are requested once the end is within half a visible width.
  // The footer holds either skeleton cards or the status with `retry`, never both.
  return (
    <View onLayout={arrows.onListLayout}>
      <FlatList
        ref={list}
        horizontal
        data={data}
        renderItem={({ item }) => renderItem(item)}
        keyExtractor={keyExtractor}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.5}
        onScroll={arrows.onListScroll}
        onContentSizeChange={arrows.onListContentSizeChange}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        ListFooterComponent={
          loadingMore ? (
            <ShelfSkeletonCards variant={skeletonVariant} />
          ) : (
            <ShelfLoadMoreStatus isLoadingMore={false} retry={retry} />
          )
        }
      />
      {ArrowLeft}
      {ArrowRight}
    </View>
  );
}

/**
 * The list clips its content, so the vertical padding leaves room for the border of a hovered
 * card. The equal negative margin takes that space back, leaving the shelf's outer height
 * unchanged.
 */
const styles = StyleSheet.create({
  list: { marginVertical: -CARD_HOVER_BORDER_WIDTH },
  content: { gap: 2 * CARD_HOVER_BORDER_WIDTH, paddingHorizontal: 16, paddingVertical: CARD_HOVER_BORDER_WIDTH },
});
