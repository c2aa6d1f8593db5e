import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PAGE_BACKGROUND_COLOUR } from '@/components/kit/BodyContainer';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { CARD_CONSTANTS } from '@/constants/layout';
import { watchInView } from '@/helpers/look/inView';
import { webStyle } from '@/helpers/look/webStyle';
import { type CardGridProps, LOAD_MORE_DISTANCE_SCREENS } from './CardGrid.types';
import { ContentCard } from './ContentCard';
import { SkeletonExploreCard } from './SkeletonExploreCard';

/** All cards stay mounted, because browsers need more time for mounting cards while scrolling than for keeping them. */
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
  const list = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollToTop: () => list.current?.scrollTo({ y: 0, animated: true }) }));

  const drawn = useDrawn(items.length, columns);
  const end = useRef<View>(null);
  const reached = useEffectEvent(() => {
    if (drawn === items.length) onEndReached();
  });
  // Checks after every response whether more cards are needed: if the list's height didn't change, the browser doesn't
  // report that its end is visible.
  useEffect(
    () =>
      watchInView(end.current, isInView => {
        if (isInView) reached();
      }),
    [drawn, items],
  );

  return (
    <ScrollView
      ref={list}
      onScroll={onScroll}
      scrollEventThrottle={32}
      showsVerticalScrollIndicator={hasScrollbar}
      refreshControl={<PullRefresh refreshing={refreshing} onRefresh={onRefresh} top={padding.top} />}
      // Cards that get the keyboard focus are scrolled to a position where the header and tab bar don't cover them.
      style={webStyle({ scrollPaddingTop: padding.top, scrollPaddingBottom: padding.bottom })}
      // With an opaque background the browser paints all cards in one layer; otherwise text needs many layers, which
      // makes scrolling slow.
      contentContainerStyle={{
        minWidth: 2 * padding.side + columns * (cardWidth + CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS),
        paddingTop: padding.top,
        paddingBottom: padding.bottom,
        backgroundColor: PAGE_BACKGROUND_COLOUR,
      }}
    >
      {header}
      <View style={{ paddingHorizontal: padding.side }}>
        <View style={styles.cards}>
          {placeholders > 0
            ? Array.from({ length: placeholders }, (_, i) => <SkeletonExploreCard key={i} at={i} width={cardWidth} />)
            : items
                .slice(0, drawn)
                .map(item => (
                  <ContentCard
                    key={item._id}
                    item={item}
                    type={type}
                    width={cardWidth}
                    impressionSource={source}
                    onPress={onPress}
                  />
                ))}
        </View>
        {footer}
      </View>
      <View ref={end} pointerEvents="none" style={styles.end} />
    </ScrollView>
  );
}

/**
 * Number of rendered cards. The first ones are rendered at once; new ones during scrolling half a row every second
 * frame, to avoid dropped frames.
 */
function useDrawn(count: number, columns: number) {
  const [drawn, setDrawn] = useState(count);
  const isFirst = drawn === 0;
  if (drawn > count || (isFirst && count > 0)) setDrawn(count);
  useEffect(() => {
    if (isFirst || drawn >= count) return;
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setDrawn(Math.min(count, drawn + Math.ceil(columns / 2))));
    });
    return () => cancelAnimationFrame(frame);
  }, [isFirst, drawn, count, columns]);
  return Math.min(drawn, count);
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  /**
   * Invisible area at the end of the list: the next page is loaded when it becomes visible. It extends upwards, so that
   * this happens early.
   */
  end: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    width: 1,
    ...webStyle({ height: `${LOAD_MORE_DISTANCE_SCREENS * 100}vh` }),
  },
});
