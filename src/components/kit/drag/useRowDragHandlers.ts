import { useRef, useState } from 'react';
import { PanResponder } from 'react-native';

const MAX_MOVE_BEFORE_DRAG_PX = 8;

export interface RowDragCallbacks {
  onLift: () => void;
  /** `way` is the vertical distance from the start, `windowY` the position in the window. */
  onDrag: (way: number, windowY: number) => void;
  onDrop: () => void;
  /** The drag was cancelled, for example by the system, so the order must not change. */
  onLose: () => void;
}

/** The drag starts after the finger has rested for `restMs`; 0 starts it at once, Infinity prevents it. */
export function useRowDragHandlers(grip: RowDragCallbacks, restMs = 0) {
  const now = useRef(grip);
  now.current = grip;
  const [responder] = useState(() => {
    let isLifted = false;
    let resting: ReturnType<typeof setTimeout> | undefined;
    const lift = () => {
      isLifted = true;
      now.current.onLift();
    };
    const end = (act: 'onDrop' | 'onLose') => () => {
      clearTimeout(resting);
      if (isLifted) now.current[act]();
      isLifted = false;
    };
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: () => restMs < Infinity,
      onShouldBlockNativeResponder: () => restMs === 0,
      onPanResponderTerminationRequest: () => !isLifted,
      onPanResponderGrant() {
        if (restMs) resting = setTimeout(lift, restMs);
        else lift();
      },
      onPanResponderMove(_, { dx, dy, moveY }) {
        if (isLifted) now.current.onDrag(dy, moveY);
        else if (Math.hypot(dx, dy) > MAX_MOVE_BEFORE_DRAG_PX) clearTimeout(resting);
      },
      onPanResponderRelease: end('onDrop'),
      onPanResponderTerminate: end('onLose'),
    });
  });
  return responder.panHandlers;
}
