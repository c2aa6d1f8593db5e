import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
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
  useEffect(() => holdPlace(place.current as unknown as HTMLElement), []);
  return (
    <View ref={place}>
      <View>{isDue ? children : <ShelfSkeleton />}</View>
    </View>
  );
}

/** Acts before the browser paints what has changed, so an empty place in view is never seen to close. */
function holdPlace(place: HTMLElement) {
  let height = 0;
  const leaving = new IntersectionObserver(([entry]) => {
    if (entry?.isIntersecting) return;
    leaving.disconnect();
    place.style.minHeight = '';
  });
  const content = new ResizeObserver(([entry]) => {
    const now = entry?.contentRect.height ?? 0;
    const { top } = place.getBoundingClientRect();
    const isInView = top + height > 0 && top < STILL_BELOW * window.innerHeight;
    if (now < height && isInView) {
      place.style.minHeight = `${height}px`;
      leaving.observe(place);
    }
    height = now;
  });
  content.observe(place.firstElementChild!);
  return () => {
    content.disconnect();
    leaving.disconnect();
  };
}
