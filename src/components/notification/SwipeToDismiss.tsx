/*
 * Follows a vertical drag upwards and reports on release whether it counts as a dismissal. The
 * component never removes itself: the parent hears the verdict through onRelease and answers with
 * isLeaving, which starts the slide out. Until then the element rests where the finger left it.
 */
import { useEffect } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  computeDismissOpacity,
  DISMISS_SLIDE_MS,
  DISMISS_SLIDE_OFFSET,
  isDismissSwipe,
  type SwipeToDismissProps,
} from './swipeToDismissRules';

const SPRING = { damping: 20, stiffness: 300 };

export function SwipeToDismiss({ isLeaving, onHold, onRelease, style, children }: SwipeToDismissProps) {
  const offset = useSharedValue(0);
  const start = useSharedValue(0);
  useEffect(() => {
    if (isLeaving) offset.set(withTiming(DISMISS_SLIDE_OFFSET, { duration: DISMISS_SLIDE_MS }));
  }, [isLeaving, offset]);

  // The pan starts only after about 6 points of vertical movement, so the slight shift of a tap
  // isn't taken for a drag.
  const drag = Gesture.Pan()
    .activeOffsetY([-6, 6])
    .onStart(() => {
      start.set(offset.get());
      scheduleOnRN(onHold);
    })
    .onUpdate(({ translationY }) => offset.set(Math.min(0, start.get() + translationY)))
    .onEnd(({ velocityY }) => {
      // The limits are exclusive: released at -50 without speed it springs back, at -51 it is
      // dismissed.
      const isAway = isDismissSwipe(offset.get(), velocityY);
      if (!isAway) offset.set(withSpring(0, SPRING));
      scheduleOnRN(onRelease, isAway);
    });
  const place = useAnimatedStyle(() => ({
    opacity: computeDismissOpacity(offset.get()),
    transform: [{ translateY: offset.get() }],
  }));
  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[style, place]}>{children}</Animated.View>
    </GestureDetector>
  );
}
