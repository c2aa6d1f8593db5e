/*
 * Reports a card as seen when a one pixel marker at its centre comes into view, and then stops
 * watching, so that scrolling back doesn't report it again.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { watchInView } from '@/helpers/look/inView';
import { trackImpressions } from '@/services/feeds/impressions';
import type { CardImpressionProbeProps } from './CardImpressionProbe';

export function CardImpressionProbe({ item: { _id, type }, source, width, height }: CardImpressionProbeProps) {
  const marker = useRef<View>(null);
  useEffect(() => {
    // The callback uses `stop`, so it must not report a visible marker before watchInView has
    // returned.
    const stop = watchInView(marker.current, isInView => {
      if (!isInView) return;
      stop();
      trackImpressions([{ _id, type }], source);
    });
    return stop;
  }, [_id, type, source]);
  return (
    <View
      ref={marker}
      pointerEvents="none"
      style={{ position: 'absolute', left: width / 2, top: height / 2, width: 1, height: 1 }}
    />
  );
}
