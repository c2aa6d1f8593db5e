/*
 * Makes a floating element draggable and keeps it docked at a side of the window. A drag sets the
 * animated value directly; when it ends, the dock turns the drop point into a resting place, the
 * element springs there and the caller is told. Changes of the window or the element's size refit
 * that place. It lives in a ref, like the measured size and the drag flag, because the pan
 * responder is created only once.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { capturePointerProps } from '@/helpers/device/touch/capturePointer';
import { ignoreClickAfterDrag } from '@/helpers/device/touch/ignoreClick';
import type { FloatingElementArea, FloatingElementOffset, FloatingPositionRules } from './floatingPosition';

const SLOP = 6;

interface Options {
  dock: FloatingPositionRules;
  room: FloatingElementArea;
  start: FloatingElementOffset;
  onRest: (place: FloatingElementOffset) => void;
  onDrag?: (isDragged: boolean) => void;
}

/** `onRest` is called only after a drag, not when the position changes because of the window or the screen. */
export function useDraggablePosition({ dock, room, start, onRest, onDrag }: Options) {
  // A window change animates to a refitted place without storing it here, so returning to the old
  // window size brings the old place back.
  const chosen = useRef(start);
  const size = useRef<{ width: number; height: number }>(undefined);
  const [at] = useState(() => new Animated.ValueXY(dock.refit(start, room)));
  const isDragged = useRef(false);

  const settle = useEffectEvent((place: FloatingElementOffset) => {
    Animated.spring(at, { toValue: place, friction: 6, tension: 80, useNativeDriver: false }).start();
  });
  const drop = useEffectEvent((place: FloatingElementOffset) => {
    chosen.current = dock.rest(place, room, size.current);
    settle(chosen.current);
    onRest(chosen.current);
  });
  // Skipped during a drag, because the spring would pull the element away from the finger.
  useEffect(() => {
    if (!isDragged.current) settle(dock.refit(chosen.current, room, size.current));
  }, [dock, room.width, room.height, room.top, room.bottom, room.foot]);

  const [pan] = useState(() => {
    let from: FloatingElementOffset = { x: 0, y: 0 };
    const end = (dx: number, dy: number) => {
      isDragged.current = false;
      onDrag?.(false);
      ignoreClickAfterDrag();
      drop({ x: from.x + dx, y: from.y + dy });
    };
    return PanResponder.create({
      // Movement of up to 6 px on both axes is left to the children as a press.
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > SLOP || Math.abs(dy) > SLOP,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant() {
        isDragged.current = true;
        onDrag?.(true);
        // The element may be grabbed while its spring is still running. Stopping it yields the
        // current position, so the drag continues from there without a jump.
        at.stopAnimation(place => {
          from = place;
        });
      },
      onPanResponderMove: (_, { dx, dy }) => at.setValue({ x: from.x + dx, y: from.y + dy }),
      onPanResponderRelease: (_, { dx, dy }) => end(dx, dy),
      onPanResponderTerminate: (_, { dx, dy }) => end(dx, dy),
    });
  });

  return {
    handlers: { ...pan.panHandlers, ...capturePointerProps },
    transform: at.getTranslateTransform(),
    /** Must be called when the element's size changes. The element then stays at the same side of the window. */
    measure(now: { width: number; height: number }) {
      if (!now.width || !now.height) return;
      // Only the width counts: 380 to 383 is ignored, 380 to 56 moves the element. The size is
      // stored either way, for later drops.
      const isOther = Math.abs(now.width - (size.current?.width ?? 0)) > 4;
      const wasKnown = size.current !== undefined;
      size.current = now;
      if (!isOther) return;
      const place = dock.refit(chosen.current, room, now);
      settle(place);
      // The first measurement merely corrects the position on screen; the starting place is kept
      // and nothing is reported.
      if (!wasKnown) return;
      chosen.current = place;
      onRest(place);
    },
  };
}
