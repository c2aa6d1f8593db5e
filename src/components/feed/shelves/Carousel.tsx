/*
 * Adapts the carousel of react-native-reanimated-carousel to the shared carousel props. The
 * library handles gestures, looping and autoplay, while the caller's function decides where each
 * card is and how it looks.
 */
import { useImperativeHandle, useRef } from 'react';
import { type CarouselRef, Carousel as Pages } from 'react-native-reanimated-carousel';
import type { CarouselProps } from './Carousel.types';

export function Carousel<Item>({
  ref,
  data,
  keyOf,
  renderItem,
  width,
  height,
  reach,
  place,
  windowSize,
  loop = false,
  duration,
  autoplayInterval,
  onSettle,
}: CarouselProps<Item>) {
  const pages = useRef<CarouselRef>(null);
  // The library takes positive counts in both directions, so -2 becomes two cards back. Before the
  // library's ref is set, a step does nothing.
  useImperativeHandle(ref, () => ({
    step: by => (by < 0 ? pages.current?.prev({ count: -by }) : pages.current?.next({ count: by })),
  }));
  return (
    <Pages
      ref={pages}
      data={data as Item[]}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderItem(item, index)}
      style={{ width, height }}
      itemSize={reach}
      renderWindowSize={windowSize}
      loop={loop}
      overscrollEnabled={false}
      animation={{ type: 'timing', duration }}
      autoplay={autoplayInterval !== undefined}
      autoplayInterval={autoplayInterval}
      itemAnimation={distance => {
        'worklet';
        // This runs on the UI thread for every animation frame, so the function passed as place
        // has to be a worklet too.
        const { x, scale, opacity, zIndex } = place(distance);
        return { opacity, zIndex, transform: [{ translateX: x }, { scale }] };
      }}
      onSnapToItem={onSettle}
      onConfigurePanGesture={pan => pan.activeOffsetX([-10, 10]).failOffsetY([-5, 5])}
    />
  );
}
