import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PullRefresh } from '@/components/kit/PullRefresh';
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
  cardWidth,
  type,
  source,
  onPress,
  header,
  footer,
  padding,
  refreshing,
  onRefresh,
  onEndReached,
  onScroll,
}: CardGridProps) {
  const list = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollToTop: () => list.current?.scrollTo({ y: 0, animated: true }) }));

  const end = useRef<View>(null);
  const reached = useEffectEvent(onEndReached);
  // Looked at anew after every page: a short one may leave the end where it was.
  useEffect(
    () =>
      watchInView(end.current, isInView => {
        if (isInView) reached();
      }),
    [items.length],
  );

  return (
    <ScrollView
      ref={list}
      onScroll={onScroll}
      scrollEventThrottle={32}
      showsVerticalScrollIndicator={false}
      refreshControl={<PullRefresh refreshing={refreshing} onRefresh={onRefresh} top={padding.top} />}
      contentContainerStyle={{ paddingTop: padding.top, paddingBottom: padding.bottom }}
    >
      {header}
      <View style={{ paddingHorizontal: padding.side }}>
        <View style={styles.cards}>
          {placeholders > 0
            ? Array.from({ length: placeholders }, (_, i) => <SkeletonExploreCard key={i} width={cardWidth} />)
            : items.map(item => (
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

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  /** Reaches up from the end of the list, so that it is seen some time before. */
  end: { position: 'absolute', bottom: 0, left: 0, width: 1, ...webStyle({ height: `${END_REACHED * 100}vh` }) },
});
