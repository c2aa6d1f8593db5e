import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BODY_GROUND } from '@/components/kit/BodyContainer';
import { PullRefresh } from '@/components/kit/lists/PullRefresh';
import { CARD_CONSTANTS } from '@/constants/layout';
import { watchInView } from '@/helpers/look/inView';
import { webStyle } from '@/helpers/look/webStyle';
import { type CardGridProps, END_REACHED } from './CardGrid.types';
import { ContentCard } from './ContentCard';
import { SkeletonExploreCard } from './SkeletonExploreCard';

/**
 * Content cards side by side, as many as there are. All of them exist: drawing one as it comes into view costs the
 * browser more than keeping it.
 */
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
  // Looked at anew after every answer: a short page, or the same number of cards, leaves the end where it was.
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
      // What the bars cover is no place for what the keyboard has come to.
      style={webStyle({ scrollPaddingTop: padding.top, scrollPaddingBottom: padding.bottom })}
      // On one colour a browser keeps all cards in one layer; otherwise their words need dozens, with every step anew.
      contentContainerStyle={{
        // A scrollbar takes its room from the margin, not from the last column.
        minWidth: 2 * padding.side + columns * (cardWidth + CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS),
        paddingTop: padding.top,
        paddingBottom: padding.bottom,
        backgroundColor: BODY_GROUND,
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
 * How many cards are drawn. The first ones come at once; those that a list brings while somebody scrolls come half a row
 * in every other frame: making them fills the rest of one, and showing them the next.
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
  /** Reaches up from the end of the list, so that it is seen some time before. */
  end: { position: 'absolute', bottom: 0, left: 0, width: 1, ...webStyle({ height: `${END_REACHED * 100}vh` }) },
});
