/*
 * Lets a vertical drag move and fade its children, with one shared offset behind both effects. The
 * leave animation, the finger and the spring back all write that offset, and the animated style
 * reads it without a React render. The gesture handlers run as worklets, so they schedule the
 * parent's callbacks on the React Native thread.
 */
import { useEffect } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isPushedAway, LEAVE_BY, LEAVE_MS, opacityAt, type SwipeAwayProps } from './pushRules';

const SPRING = { damping: 20, stiffness: 300 };

/** Element at the top of the window that can be swiped away. */
export function SwipeAway({ isLeaving, onHold, onRelease, style, children }: SwipeAwayProps) {
  const offset = useSharedValue(0);
  const start = useSharedValue(0);
  useEffect(() => {
    if (isLeaving) offset.set(withTiming(LEAVE_BY, { duration: LEAVE_MS }));
  }, [isLeaving, offset]);

  const drag = Gesture.Pan()
    .activeOffsetY([-6, 6])
    .onStart(() => {
      // The drag continues from the current offset: caught at -20 and moved up by 30, the element
      // is at -50 instead of jumping to -30.
      start.set(offset.get());
      scheduleOnRN(onHold);
    })
    .onUpdate(({ translationY }) => offset.set(Math.min(0, start.get() + translationY)))
    .onEnd(({ velocityY }) => {
      const isAway = isPushedAway(offset.get(), velocityY);
      if (!isAway) offset.set(withSpring(0, SPRING));
      scheduleOnRN(onRelease, isAway);
    });
  const place = useAnimatedStyle(() => ({
    opacity: opacityAt(offset.get()),
    transform: [{ translateY: offset.get() }],
  }));
  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[style, place]}>{children}</Animated.View>
    </GestureDetector>
  );
}
