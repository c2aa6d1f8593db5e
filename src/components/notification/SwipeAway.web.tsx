import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { watchDrag } from '@/components/kit/sheet/watchDrag';
import { webStyle } from '@/helpers/look/webStyle';
import { isPushedAway, LEAVE_BY, LEAVE_MS, opacityAt, type SwipeAwayProps } from './pushRules';

const grip = webStyle({ touchAction: 'none', userSelect: 'none' });

/** Element at the top of the window that can be swiped away. The drag changes styles directly, without rendering. */
export function SwipeAway({ isLeaving, onHold, onRelease, style, children }: SwipeAwayProps) {
  const view = useRef<View>(null);
  const offset = useRef(0);
  const moveTo = (next: number, duration = 0) => {
    const element = view.current as unknown as HTMLElement | null;
    offset.current = next;
    if (!element) return;
    element.style.transition = duration ? `transform ${duration}ms, opacity ${duration}ms` : '';
    element.style.transform = `translateY(${next}px)`;
    element.style.opacity = String(opacityAt(next));
  };

  const leave = useEffectEvent(() => moveTo(LEAVE_BY, LEAVE_MS));
  useEffect(() => {
    if (isLeaving) leave();
  }, [isLeaving]);

  const hold = useEffectEvent(onHold);
  const pull = useEffectEvent((to: number) => moveTo(Math.min(0, to)));
  const release = useEffectEvent((velocity: number) => {
    const isAway = isPushedAway(offset.current, velocity);
    if (!isAway) moveTo(0, LEAVE_MS);
    onRelease(isAway);
  });
  useEffect(() => {
    // If the element is caught while it leaves, the drag starts at its visible position.
    return watchDrag(view.current as unknown as HTMLElement, {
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
