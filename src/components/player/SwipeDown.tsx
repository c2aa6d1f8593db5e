import { createContext, use, useState } from 'react';
import { Animated, ScrollView } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { CLAIM, STEEPNESS, type SwipePageProps, type SwipeScrollProps } from './SwipeDown.types';

const Scrolling = createContext(Gesture.Native());

/** A page that is pulled down to put it away, as long as it is not scrolled. */
export function SwipePage({ slide, isCovered = false, style, children }: SwipePageProps) {
  // A phone gives the finger to what scrolls before it has gone far enough: here both have it.
  const [scrolling] = useState(() => Gesture.Native());
  const pull = Gesture.Pan()
    .withTestId('swipeDown')
    .runOnJS(true)
    .enabled(slide.isAtTop && !isCovered)
    .activeOffsetY(CLAIM)
    .failOffsetY(-CLAIM)
    .failOffsetX([-CLAIM / STEEPNESS, CLAIM / STEEPNESS])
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

/** What scrolls on it. */
export const SwipeScroll = ({ slide, ...rest }: SwipeScrollProps) => (
  <GestureDetector gesture={use(Scrolling)}>
    <ScrollView {...rest} scrollEventThrottle={16} onScroll={slide.onScroll} />
  </GestureDetector>
);
