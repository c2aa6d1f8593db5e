/*
 * Slides a bar away and back as the page scrolls, entirely on the UI thread. Each new scroll
 * position goes through follow, which asks computeHeaderSlideOnScroll for the next anchor and an
 * optional slide. The three shared values carry the state from one step to the next, so scrolling
 * does not render the component again.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { useScrollY } from '@/components/layout/ScrollProvider';
import { computeHeaderSlideOnScroll } from '../headerSlideOnScroll';
import type { ScrollHidingBarProps } from './ScrollHidingBar.types';

export function ScrollHidingBar({ height, backOnFocus, style, children }: ScrollHidingBarProps) {
  const scrollY = useScrollY();
  const translateY = useSharedValue(0);
  const anchor = useSharedValue(0);
  const moving = useSharedValue(false);
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));

  function follow(y: number) {
    'worklet';
    const step = computeHeaderSlideOnScroll(
      y,
      { translateY: translateY.get(), anchor: anchor.get(), moving: moving.get() },
      height,
    );
    // Stored even when no slide follows, because the next step starts from it.
    anchor.set(step.anchor);
    if (!step.slide) return;
    moving.set(true);
    translateY.set(
      withTiming(step.slide.to, { duration: step.slide.duration }, finished => {
        // An animation that was replaced by another ends unfinished. It must not reset the state
        // that now belongs to its successor.
        if (!finished) return;
        moving.set(false);
        // The list may have reached its top during the animation. There is no further scroll event then, so the
        // position is checked again.
        follow(anchor.get());
      }),
    );
  }

  useAnimatedReaction(
    () => scrollY.get(),
    (y, before) => {
      // The first run has no previous position, so the bar does not react to where the list stands
      // on mounting.
      if (before !== null) follow(y);
    },
    [height],
  );

  useFocusEffect(
    useCallback(() => {
      if (!backOnFocus) return;
      scheduleOnUI(() => {
        'worklet';
        translateY.set(withTiming(0, { duration: 200 }));
        anchor.set(scrollY.get());
        moving.set(false);
      });
    }, [backOnFocus, translateY, anchor, moving, scrollY]),
  );

  return <Animated.View style={[style, place]}>{children}</Animated.View>;
}
