/*
 * Reports a card as seen when its centre lies inside the window. While the screen has focus,
 * watchCardVisibility asks through `look` where an invisible marker is, and `onSeen` sends the
 * impression.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { trackImpressions } from '@/services/feeds/impressions';
import type { FeedItem, FeedSource } from '@/types/feed';
import { watchCardVisibility } from './cardVisibility';

export interface CardImpressionProbeProps {
  item: Pick<FeedItem, '_id' | 'type'>;
  source: FeedSource;
  width: number;
  height: number;
}

export function CardImpressionProbe({ item: { _id, type }, source, width, height }: CardImpressionProbeProps) {
  const marker = useRef<View>(null);
  useFocusEffect(
    useCallback(
      () =>
        watchCardVisibility({
          // The marker sits in the card's top left corner, so half the card's size is added to get
          // the centre. A card 180 wide at x = -80 has its centre at 10 and passes; at x = -100
          // the centre is at -10 and it fails.
          look: answer =>
            marker.current?.measureInWindow((x, y) => {
              const window = Dimensions.get('window');
              answer(isWithin(x + width / 2, window.width) && isWithin(y + height / 2, window.height));
            }),
          onSeen: () => trackImpressions([{ _id, type }], source),
        }),
      [_id, type, source, width, height],
    ),
  );
  // Android may remove a view that draws nothing from the native tree; `collapsable={false}` keeps
  // it there to be measured.
  return <View ref={marker} collapsable={false} pointerEvents="none" style={styles.marker} />;
}

const isWithin = (at: number, size: number) => at >= 0 && at <= size;

const styles = StyleSheet.create({
  marker: { position: 'absolute', top: 0, left: 0, width: 1, height: 1, opacity: 0 },
});
