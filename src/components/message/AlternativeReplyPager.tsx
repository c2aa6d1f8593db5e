/*
 * Shows alternative replies in a horizontal paging ScrollView and reports the page on which a
 * swipe ends. The parent owns the selection: a swipe only calls onSelect, and the layout effect
 * then aligns the scroll position with the selected index. The scroll offset decides whether
 * neighbouring replies are rendered.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';
import { usePageSwipeProps } from '@/components/kit/motion/usePageSwipeProps';
import type { MessageChoice } from '@/types/message';
import { useMessageWidth } from './useMessageWidth';

interface Props {
  choices: readonly MessageChoice[];
  selected: number;
  canSwipe: boolean;
  onSelect: (index: number) => void;
  children: (choice: MessageChoice, index: number) => ReactNode;
}

/**
 * The alternative replies side by side, one per page. The row has the height of the selected reply. The others are
 * rendered only while the user swipes.
 */
export function AlternativeReplyPager({ choices, selected, canSwipe, onSelect, children }: Props) {
  const pager = useRef<ScrollView>(null);
  const rowWidth = useMessageWidth();
  const [measured, setMeasured] = useState<{ width: number; rowWidth: number } | null>(null);
  // A measurement counts only for the row width at which it was taken. After a resize from 600 to
  // 400, the old value is ignored and 400 is used until onLayout measures again.
  const width = measured?.rowWidth === rowWidth ? measured.width : rowWidth;
  const [isMoving, setMoving] = useState(false);
  // Keeps the index within the list if replies disappear: index 3 with three replies shows page 2.
  const shown = Math.min(selected, choices.length - 1);

  useLayoutEffect(() => {
    // Done before painting and without animation, so a changed width or number of replies doesn't
    // show a wrong page for a moment.
    pager.current?.scrollTo({ x: shown * width, animated: false });
  }, [shown, choices.length, width]);

  const turn = usePageSwipeProps(pager, shown, page => {
    setMoving(false);
    // Ending on the same page selects nothing, and a page past the last reply is ignored.
    if (page !== shown && page < choices.length) onSelect(page);
  });
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    // The tolerance of one absorbs rounding: with page 1 at width 400, an offset of 400.5 is at
    // rest and 403 is a swipe.
    setMoving(Math.abs(contentOffset.x - shown * layoutMeasurement.width) > 1);
  };
  return (
    <ScrollView
      ref={pager}
      horizontal
      pagingEnabled
      decelerationRate="fast"
      scrollEnabled={canSwipe}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentOffset={{ x: shown * width, y: 0 }}
      scrollEventThrottle={16}
      onScroll={onScroll}
      onLayout={event => setMeasured({ width: event.nativeEvent.layout.width, rowWidth })}
      {...turn}
    >
      {choices.map((choice, i) => (
        <View key={choice._id} style={[{ width }, i !== shown && styles.beside]}>
          {(i === shown || (isMoving && Math.abs(i - shown) === 1)) && children(choice, i)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  beside: { height: 1 },
});
