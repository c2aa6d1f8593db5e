/*
 * Lets a page be dragged down to close it while the scroll view inside still receives the same
 * touch. The page creates one native gesture, hands it to the scroll view through context and
 * declares it simultaneous with its own pan. Both report to the same slide, whose isAtTop decides
 * whether the pan is enabled.
 */
import { createContext, use, useState } from 'react';
import { Animated, ScrollView } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import {
  MIN_SWIPE_DISTANCE,
  MIN_SWIPE_STEEPNESS,
  type SwipeDownScrollViewProps,
  type SwipeDownToClosePageProps,
} from './SwipeDownToClosePage.types';

const Scrolling = createContext(Gesture.Native());

export function SwipeDownToClosePage({ slide, isCovered = false, style, children }: SwipeDownToClosePageProps) {
  // Phones would give the touch to the scroll view alone; this lets both gestures run at the same time.
  const [scrolling] = useState(() => Gesture.Native());
  // The pan starts at 12 px down and fails at 12 px up or 8 px sideways (12 / 1.5). A pan that
  // ends without success calls stay instead of release.
  const pull = Gesture.Pan()
    .withTestId('swipeDown')
    .runOnJS(true)
    .enabled(slide.isAtTop && !isCovered)
    .activeOffsetY(MIN_SWIPE_DISTANCE)
    .failOffsetY(-MIN_SWIPE_DISTANCE)
    .failOffsetX([-MIN_SWIPE_DISTANCE / MIN_SWIPE_STEEPNESS, MIN_SWIPE_DISTANCE / MIN_SWIPE_STEEPNESS])
    .simultaneousWithExternalGesture(scrolling)
    .onUpdate(({ translationY }) => slide.pull(translationY))
    .onEnd(({ translationY, velocityY }, isDone) =>
      isDone ? slide.release(translationY, velocityY / 1000) : slide.stay(),
    );
  return (
    <Scrolling value={scrolling}>
      <GestureDetector gesture={pull}>
        <Animated.View style={[style, { transform: slide.transform }]}>{children}</Animated.View>
      </GestureDetector>
    </Scrolling>
  );
}

/**
 * Must be rendered inside the page, since the context's default gesture is unknown to any pan. A
 * caller's onScroll is overridden, because the slide needs the scroll offset.
 */
export const SwipeDownScrollView = ({ slide, ...rest }: SwipeDownScrollViewProps) => (
  <GestureDetector gesture={use(Scrolling)}>
    <ScrollView {...rest} scrollEventThrottle={16} onScroll={slide.onScroll} />
  </GestureDetector>
);
