/*
 * Browser counterpart of the gesture version, with the same props and the same rules for distance
 * and speed. Drag events and isLeaving both end in moveTo, which writes styles straight to the DOM
 * element, so a drag causes no render here. CSS transitions take the place of the spring and the
 * timed animation.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { watchVerticalDrag } from '@/components/kit/sheet/watchVerticalDrag';
import { webStyle } from '@/helpers/look/webStyle';
import {
  computeDismissOpacity,
  DISMISS_SLIDE_MS,
  DISMISS_SLIDE_OFFSET,
  isDismissSwipe,
  type SwipeToDismissProps,
} from './swipeToDismissRules';

/**
 * Without these styles the browser could scroll the page or select text during the drag.
 */
const grip = webStyle({ touchAction: 'none', userSelect: 'none' });

export function SwipeToDismiss({ isLeaving, onHold, onRelease, style, children }: SwipeToDismissProps) {
  const view = useRef<View>(null);
  const offset = useRef(0);
  // A duration of 0 clears the transition, so the element follows the pointer without lag. The
  // offset holds the target at once, even while a transition is still running.
  const moveTo = (next: number, duration = 0) => {
    const element = view.current as unknown as HTMLElement | null;
    offset.current = next;
    if (!element) return;
    element.style.transition = duration ? `transform ${duration}ms, opacity ${duration}ms` : '';
    element.style.transform = `translateY(${next}px)`;
    element.style.opacity = String(computeDismissOpacity(next));
  };

  const leave = useEffectEvent(() => moveTo(DISMISS_SLIDE_OFFSET, DISMISS_SLIDE_MS));
  useEffect(() => {
    if (isLeaving) leave();
  }, [isLeaving]);

  // Effect events see the latest props, so the drag listener can be attached once on mount and
  // still call the current callbacks.
  const hold = useEffectEvent(onHold);
  const pull = useEffectEvent((to: number) => moveTo(Math.min(0, to)));
  const release = useEffectEvent((velocity: number) => {
    const isAway = isDismissSwipe(offset.current, velocity);
    if (!isAway) moveTo(0, DISMISS_SLIDE_MS);
    onRelease(isAway);
  });
  useEffect(() => {
    return watchVerticalDrag(view.current as unknown as HTMLElement, {
      onStart: () => hold(),
      onMove: by => pull(by),
      onEnd: velocity => release(velocity),
    });
  }, []);
  return (
    <View ref={view} style={[style, grip]}>
      {children}
    </View>
  );
}
