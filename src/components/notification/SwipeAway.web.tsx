import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { watchDrag } from '@/components/kit/sheet/watchDrag';
import { webStyle } from '@/helpers/look/webStyle';
import { isPushedAway, LEAVE_BY, LEAVE_MS, opacityAt, type SwipeAwayProps } from './pushRules';

const grip = webStyle({ touchAction: 'none', userSelect: 'none' });

/** Something at the top of the window that a finger or a mouse can push out of it. Nothing renders on the way. */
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
    // One that is caught on its way out has gone only as far as it can be seen.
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
