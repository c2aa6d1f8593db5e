import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { headerStep } from './headerRule';

/** Slides a header of this height out of the way of the list below it. Moving it renders nothing. */
export function useHidingHeader(height: number) {
  const translateY = useSharedValue(0);
  const anchor = useSharedValue(0);
  const moving = useSharedValue(false);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));

  function follow(y: number) {
    'worklet';
    const place = { translateY: translateY.get(), anchor: anchor.get(), moving: moving.get() };
    const step = headerStep(y, place, height);
    anchor.set(step.anchor);
    if (!step.slide) return;
    moving.set(true);
    translateY.set(
      withTiming(step.slide.to, { duration: step.slide.duration }, finished => {
        if (!finished) return;
        moving.set(false);
        // The list may have come to rest meanwhile, at the top for one, where no further event would bring it back.
        follow(anchor.get());
      }),
    );
  }

  /** Shows the header over a list that stands at `y`. */
  const show = (y: number) => {
    'worklet';
    translateY.set(withTiming(0, { duration: 200 }));
    anchor.set(y);
    moving.set(false);
  };

  return { style, follow, show };
}
