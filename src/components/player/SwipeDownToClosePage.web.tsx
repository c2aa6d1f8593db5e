/*
 * Closes a page by a downward drag in the browser, using a PanResponder. The responder is created
 * once, so its callbacks read the slide and the covered flag from a ref that is refreshed after
 * each render. The scroll view reports to the same slide and restricts the browser's own touch
 * scrolling while it is at its top.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, ScrollView } from 'react-native';
import { ignoreClickAfterDrag } from '@/helpers/device/touch/ignoreClick';
import { webStyle } from '@/helpers/look/webStyle';
import {
  MIN_SWIPE_DISTANCE,
  MIN_SWIPE_STEEPNESS,
  type SwipeDownScrollViewProps,
  type SwipeDownToClosePageProps,
} from './SwipeDownToClosePage.types';

export function SwipeDownToClosePage({ slide, isCovered = false, style, children }: SwipeDownToClosePageProps) {
  const newest = useRef({ ...slide, isCovered });
  useEffect(() => {
    newest.current = { ...slide, isCovered };
  });
  const [pan] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture(_, { dx, dy }) {
        const { isAtTop, isCovered } = newest.current;
        // Being asked in the capture phase, the page can take the touch before its children do.
        // With dx = 20, dy must exceed 30; with dx = 0, it must exceed 12.
        return isAtTop && !isCovered && dy > MIN_SWIPE_DISTANCE && dy > MIN_SWIPE_STEEPNESS * Math.abs(dx);
      },
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dy }) => newest.current.pull(dy),
      onPanResponderRelease(_, { dy, vy }) {
        ignoreClickAfterDrag();
        // PanResponder measures vy in pixels per millisecond, so it needs no conversion.
        newest.current.release(dy, vy);
      },
      onPanResponderTerminate: () => newest.current.stay(),
    }),
  );
  return (
    <Animated.View {...pan.panHandlers} style={[style, { transform: slide.transform }]}>
      {children}
    </Animated.View>
  );
}

export const SwipeDownScrollView = ({ slide, contentContainerStyle, ...rest }: SwipeDownScrollViewProps) => (
  <ScrollView
    {...rest}
    scrollEventThrottle={16}
    onScroll={slide.onScroll}
    // While the content is at its top, the browser must not use a touch for its own scrolling.
    contentContainerStyle={[contentContainerStyle, slide.isAtTop && webStyle({ touchAction: 'pan-x pan-down' })]}
  />
);
