/*
 * Does the bar's sliding on the web with CSS transitions. Scroll events go through follow, which
 * gets the next step from computeHeaderSlideOnScroll and writes it straight to the element. The
 * position lives in refs, so no scroll event renders the component, and a timer of the same length
 * as the transition marks its end.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useScrollSubscription, useScrollY } from '@/components/layout/ScrollProvider';
import { computeHeaderSlideOnScroll } from '../headerSlideOnScroll';
import type { ScrollHidingBarProps } from './ScrollHidingBar.types';

export function ScrollHidingBar({ height, backOnFocus, style, children }: ScrollHidingBarProps) {
  const bar = useRef<View>(null);
  const place = useRef({ translateY: 0, anchor: 0, moving: false });
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined);
  const scrollY = useScrollY();

  const slide = useCallback((translateY: number, duration: number) => {
    const { style } = bar.current as unknown as HTMLElement;
    style.transition = `transform ${duration}ms ease-in-out`;
    style.transform = `translateY(${translateY}px)`;
    place.current.translateY = translateY;
    // The pending timer belongs to the slide that this one replaces. Left running, it would report
    // the new slide as finished too early.
    clearTimeout(arrival.current);
  }, []);

  const follow = (y: number) => {
    const step = computeHeaderSlideOnScroll(y, place.current, height);
    place.current.anchor = step.anchor;
    if (!step.slide) return;
    slide(step.slide.to, step.slide.duration);
    // Set after slide has cleared the old timer and before the new one starts, so that steps
    // during the transition know the bar is moving.
    place.current.moving = true;
    arrival.current = setTimeout(() => {
      place.current.moving = false;
      // The list may have reached its top during the animation. There is no further scroll event then, so the position
      // is checked again.
      follow(place.current.anchor);
    }, step.slide.duration);
  };
  useScrollSubscription(({ nativeEvent }) => follow(nativeEvent.contentOffset?.y ?? 0));
  useEffect(() => () => clearTimeout(arrival.current), []);

  const comeBack = useCallback(() => {
    slide(0, 200);
    // The current scroll position becomes the anchor, so the next step is measured from here.
    place.current = { translateY: 0, anchor: scrollY.get(), moving: false };
  }, [slide, scrollY]);
  useFocusEffect(
    useCallback(() => {
      if (backOnFocus) comeBack();
    }, [backOnFocus, comeBack]),
  );

  return (
    // The bar reappears when one of its elements gets the keyboard focus.
    <View ref={bar} {...{ onFocus: comeBack }} style={style}>
      {children}
    </View>
  );
}
