import { useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, PanResponder } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { ignoreClick } from '@/helpers/device/ignoreClick';
import { webStyle } from '@/helpers/look/webStyle';

const CLAIM = 12;
/** The finger has to move this much more down than sideways. */
const STEEPNESS = 1.5;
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

/** A page that is pulled down to put it away, as long as it is not scrolled. */
export function useSwipeDown({ openMs = 0, closeMs, onAway }: Options) {
  const { windowHeight } = useLayoutContext();
  const [y] = useState(() => new Animated.Value(openMs ? windowHeight : 0));
  const [isAtTop, setAtTop] = useState(true);
  const isLeaving = useRef(false);
  const slide = (toValue: number, duration: number, then?: () => void) =>
    Animated.timing(y, { toValue, duration, useNativeDriver: false }).start(then);

  useEffect(() => slide(0, openMs), []);
  const leave = () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    slide(windowHeight, closeMs, onAway);
  };

  const newest = useRef({ isAtTop, leave });
  useEffect(() => {
    newest.current = { isAtTop, leave };
  });
  const [pan] = useState(() => {
    const stay = () =>
      Animated.spring(y, { toValue: 0, stiffness: 80, damping: 14, mass: 1, useNativeDriver: false }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        newest.current.isAtTop && dy > CLAIM && dy > STEEPNESS * Math.abs(dx),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dy }) => y.setValue(Math.max(0, dy)),
      onPanResponderRelease(_, { dy, vy }) {
        ignoreClick();
        if (dy > FAR || vy > FAST) newest.current.leave();
        else stay();
      },
      onPanResponderTerminate: stay,
    });
  });

  return {
    leave,
    handlers: pan.panHandlers,
    transform: [{ translateY: y }],
    /** For the scroll view of the page. */
    scroll: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setAtTop(nativeEvent.contentOffset.y <= 1),
      // The browser would keep the finger that pulls down for its own scrolling.
      style: isAtTop ? webStyle({ touchAction: 'pan-x pan-down' }) : undefined,
    },
  };
}
