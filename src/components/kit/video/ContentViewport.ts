import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { Dimensions, type LayoutChangeEvent, type View } from 'react-native';
import { useScrollSubscription, useScrollY } from '@/components/layout/ScrollProvider';

/** Whether blocks of a long page mount their content only near the visible area. The page provides this context. */
const ContentViewportContext = createContext(false);
export default ContentViewportContext;
export const ContentViewportProvider = ContentViewportContext.Provider;

interface Place {
  top: number;
  height: number;
}

/**
 * Pass `ref` and `onLayout` to the block's outer view, which must keep its size, and render the content only while
 * `near` is true.
 */
export function useNearViewport() {
  const isTracked = useContext(ContentViewportContext);
  const [near, setNear] = useState<boolean | undefined>();
  const ref = useRef<View>(null);
  const place = useRef<Place | null>(null);
  const scrollY = useScrollY();

  useEffect(() => {
    if (isTracked) return;
    place.current = null;
    setNear(undefined);
  }, [isTracked]);

  const evaluate = (offset: number) => {
    const { current } = place;
    if (current) setNear(before => isContentNearViewport(current, offset, Dimensions.get('window').height, before));
  };

  useScrollSubscription(({ nativeEvent: { contentOffset } }) => {
    if (isTracked && typeof contentOffset?.y === 'number') evaluate(contentOffset.y);
  });

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (!isTracked) return;
    ref.current?.measureInWindow((_x, y) => {
      const offset = scrollY.get();
      place.current = { top: y + offset, height: layout.height };
      evaluate(offset);
    });
  }

  return { ref, onLayout, near: isTracked ? near : true };
}

/** Content is unmounted at a greater distance than it is mounted, so that it doesn't flicker at the border. */
export function isContentNearViewport(
  { top, height }: Place,
  offset: number,
  screen: number,
  before: boolean | undefined,
) {
  const [ahead, behind] = before === false ? [2, 1] : [3, 2];
  return top - offset < ahead * screen && top - offset + height > -behind * screen;
}
