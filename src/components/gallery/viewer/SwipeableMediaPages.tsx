/*
 * Lays the items out as full-width pages in a horizontal scroller, but renders only those near the
 * current one and fills the rest with two spacers. A finished swipe calls `onTurn`; the parent
 * must answer with a new `index`, to which the scroller is then aligned.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePageSwipeProps } from '@/components/kit/motion/usePageSwipeProps';

interface Props<Item> {
  items: readonly Item[];
  index: number;
  width: number;
  onTurn: (item: Item, index: number) => void;
  label: string;
  children: (item: Item, isShown: boolean) => ReactNode;
}

export function SwipeableMediaPages<Item extends { _id: string }>({
  items,
  index,
  width,
  onTurn,
  label,
  children,
}: Props<Item>) {
  const pager = useRef<ScrollView>(null);
  // The page under the finger during a scroll, which can run ahead of `index`.
  const [passed, pass] = useState(index);
  const shownId = items[index]?._id;
  // Runs before painting and without animation, so a new index, a new width or another item at the
  // same index never shows the wrong offset.
  useLayoutEffect(() => {
    pager.current?.scrollTo({ x: index * width, animated: false });
  }, [shownId, index, width]);
  const turn = usePageSwipeProps(pager, index, page => {
    const item = items[page];
    if (item && page !== index) onTurn(item, page);
  });
  // With ten items, index 5 and page 6 passed, `first` is 4, pages 4 to 7 are rendered and `after`
  // is 2. If `index` jumps three or more pages away, the old position is ignored, or every page
  // between would be rendered.
  const centre = Math.abs(passed - index) < 3 ? passed : index;
  const first = Math.max(0, Math.min(centre, index) - 1);
  const near = items.slice(first, Math.max(centre, index) + 2);
  const after = items.length - first - near.length;
  return (
    <ScrollView
      ref={pager}
      horizontal
      // Lets the keyboard change pages.
      tabIndex={items.length > 1 ? 0 : undefined}
      role="group"
      aria-label={label}
      pagingEnabled
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: index * width, y: 0 }}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => pass(Math.round(nativeEvent.contentOffset.x / width))}
      style={StyleSheet.absoluteFill}
      {...turn}
    >
      {first > 0 && <View key="before" style={{ width: first * width }} />}
      {near.map(item => (
        <View key={item._id} style={[styles.page, { width }]}>
          {children(item, item._id === shownId)}
        </View>
      ))}
      {after > 0 && <View key="after" style={{ width: after * width }} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { height: '100%' } });
