/*
 * Shows a skeleton until the delay has passed and nothing is waited for, then the shelf itself.
 * Scrolling and layout changes store their measurements in refs, which doesn't render anything,
 * and then call `evaluate`. It decides from both whether covers are loaded and which height is
 * held.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Dimensions, View } from 'react-native';
import { CardImagesProvider } from '@/components/feed/CardImages';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { canRemoveEmptyShelf, shouldLoadCovers } from './lazyShelfRules';
import { ShelfSkeleton } from './ShelfSkeleton';
import { useHasDelayPassed } from './useHasDelayPassed';

interface Props {
  /** Delay in milliseconds before the shelf is rendered. */
  delay: number;
  /** Delays rendering until it becomes false. */
  isWaiting?: boolean;
  children: ReactNode;
}

/** An empty shelf is removed only while out of view, so that visible content doesn't move. */
export function LazyShelf({ delay, isWaiting = false, children }: Props) {
  const isDue = useHasDelayPassed(delay) && !isWaiting;
  const [areOn, setAreOn] = useState(true);
  const [held, setHeld] = useState(0);
  const place = useRef({ top: 0, height: 0 });
  const offset = useRef(0);

  function evaluate() {
    const { height: screen } = Dimensions.get('window');
    // The rule also receives the previous value, so its answer can depend on whether the covers
    // are already on.
    setAreOn(before => shouldLoadCovers(place.current, offset.current, screen, before));
    // While the shelf may not be removed, its last measured height becomes the minimum height, so
    // content that turns out empty can't collapse the place. A value of 0 lets it shrink.
    setHeld(canRemoveEmptyShelf(place.current, offset.current, screen) ? 0 : place.current.height);
  }
  useScrollSubscription(({ nativeEvent: { contentOffset } }) => {
    if (!contentOffset) return;
    offset.current = contentOffset.y;
    evaluate();
  });
  return (
    <View
      style={{ minHeight: held }}
      onLayout={({ nativeEvent: { layout } }) => {
        place.current = { top: layout.y, height: layout.height };
        evaluate();
      }}
    >
      {isDue ? <CardImagesProvider value={areOn}>{children}</CardImagesProvider> : <ShelfSkeleton />}
    </View>
  );
}
