import { type ReactNode, useRef, useState } from 'react';
import { Dimensions, View } from 'react-native';
import { CardImagesProvider } from '@/components/feed/CardImages';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { areImagesOn, mayClose } from './placeRules';
import { ShelfSkeleton } from './ShelfSkeleton';
import { useDelay } from './useDelay';

interface Props {
  /** When the shelf is made, in milliseconds after its place. */
  delay: number;
  /** Nothing is made yet, however long it takes. */
  isWaiting?: boolean;
  children: ReactNode;
}

/**
 * The place of a shelf on the home page. Shelves come one after another; far from what is seen they let go of their
 * covers; and one that turns out empty closes only where nobody sees it, so that nothing jumps under the reader's eyes.
 */
export function ShelfPlace({ delay, isWaiting = false, children }: Props) {
  const isDue = useDelay(delay) && !isWaiting;
  const [areOn, setAreOn] = useState(true);
  const [held, setHeld] = useState(0);
  const place = useRef({ top: 0, height: 0 });
  const offset = useRef(0);

  function evaluate() {
    const { height: screen } = Dimensions.get('window');
    setAreOn(before => areImagesOn(place.current, offset.current, screen, before));
    setHeld(mayClose(place.current, offset.current, screen) ? 0 : place.current.height);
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
