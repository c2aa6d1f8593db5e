import { useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';

const FAR = 140;
/** Points a millisecond. */
const FAST = 0.9;

interface Options {
  /** How long the page takes to come up; without it, it is there at once. */
  openMs?: number;
  closeMs: number;
  /** It has gone. */
  onAway: () => void;
}

/** A page that slides down to go, by itself or with the finger. */
export function useSlideAway({ openMs = 0, closeMs, onAway }: Options) {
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
    /** Scrolled, the finger moves what is on the page. */
    isAtTop,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setAtTop(nativeEvent.contentOffset.y <= 1),
    pull: (way: number) => y.setValue(Math.max(0, way)),
    /** The finger has left it so far down, at so many points a millisecond. */
    release: (way: number, speed: number) => (way > FAR || speed > FAST ? leave() : stay()),
    stay,
  };
}

export type SlideAway = ReturnType<typeof useSlideAway>;
