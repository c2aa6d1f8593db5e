import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { MIN_SCREENS_ABOVE_REMOVABLE_SHELF } from './lazyShelfRules';
import { ShelfSkeleton } from './ShelfSkeleton';
import { useHasDelayPassed } from './useHasDelayPassed';

interface Props {
  delay: number;
  /** Delays rendering until it becomes false. */
  isWaiting?: boolean;
  children: ReactNode;
}

/**
 * An empty shelf is removed only while out of view; above the window the browser's scroll anchoring keeps visible
 * content in place.
 */
export function LazyShelf({ delay, isWaiting = false, children }: Props) {
  const isDue = useHasDelayPassed(delay) && !isWaiting;
  const place = useRef<View>(null);
  useEffect(() => holdPlace(place.current as unknown as HTMLElement), []);
  return (
    <View ref={place}>
      <View>{isDue ? children : <ShelfSkeleton />}</View>
    </View>
  );
}

/**
 * Keeps the height of a shelf that becomes empty while it is visible, until the user has scrolled away from it. It has
 * to run before the browser paints.
 */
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
    const isInView = top + height > 0 && top < MIN_SCREENS_ABOVE_REMOVABLE_SHELF * window.innerHeight;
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
