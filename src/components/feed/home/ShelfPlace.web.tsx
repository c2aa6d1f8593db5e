import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { watchInView } from '@/helpers/inView';
import { STILL_BELOW } from './placeRules';
import { ShelfSkeleton } from './ShelfSkeleton';
import { useDelay } from './useDelay';

interface Props {
  delay: number;
  /** Nothing is made yet, however long it takes. */
  isWaiting?: boolean;
  children: ReactNode;
}

/**
 * The place of a shelf on the home page. Shelves come one after another, and one that turns out empty closes only where
 * nobody sees it: above the window the browser itself keeps what is read where it is.
 */
export function ShelfPlace({ delay, isWaiting = false, children }: Props) {
  const isDue = useDelay(delay) && !isWaiting;
  const place = useRef<View>(null);
  useEffect(() => {
    const { style } = element(place);
    return watchInView(place.current, isInView => {
      style.minHeight = isInView ? `${element(place).offsetHeight}px` : '';
    });
  }, []);

  function contentChanged() {
    const { top } = element(place).getBoundingClientRect();
    if (top > STILL_BELOW * window.innerHeight) element(place).style.minHeight = '';
  }
  return (
    <View ref={place}>
      <View onLayout={contentChanged}>{isDue ? children : <ShelfSkeleton />}</View>
    </View>
  );
}

const element = (place: React.RefObject<View | null>) => place.current as unknown as HTMLElement;
