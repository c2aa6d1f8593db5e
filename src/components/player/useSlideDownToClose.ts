import { useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';

const FAR = 140;
const MIN_CLOSING_SPEED_PX_PER_MS = 0.9;

interface Options {
  /** Duration in ms of the opening animation; without it, the page appears at once. */
  openMs?: number;
  closeMs: number;
  onAway: () => void;
}

export function useSlideDownToClose({ openMs = 0, closeMs, onAway }: Options) {
  const { windowHeight } = useLayoutContext();
  const [y] = useState(() => new Animated.Value(openMs ? windowHeight : 0));
  const [isAtTop, setAtTop] = useState(true);
  const isLeaving = useRef(false);
  const slide = (toValue: number, duration: number, then?: () => void) =>
    Animated.timing(y, { toValue, duration, useNativeDriver: false }).start(then);

  useEffect(() => slide(0, openMs), []);
  const leave = () => {
    if (isLeaving.current) return false;
    isLeaving.current = true;
    slide(windowHeight, closeMs, onAway);
    return true;
  };
  const stay = () =>
    Animated.spring(y, { toValue: 0, stiffness: 80, damping: 14, mass: 1, useNativeDriver: false }).start();
  return {
    leave,
    transform: [{ translateY: y }],
    /** Whether the content is scrolled to its top; otherwise a drag scrolls it instead of moving the page. */
    isAtTop,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setAtTop(nativeEvent.contentOffset.y <= 1),
    pull: (way: number) => y.setValue(Math.max(0, way)),
    /** `way` is in pixels, `speed` in pixels per ms. */
    release: (way: number, speed: number) => (way > FAR || speed > MIN_CLOSING_SPEED_PX_PER_MS ? leave() : stay()),
    stay,
  };
}

export type SlideDownToClose = ReturnType<typeof useSlideDownToClose>;
