import { useRef, useState } from 'react';
import { PanResponder } from 'react-native';

/** A finger that goes on so far before the row is lifted scrolls the list. */
const GOES_ON = 8;

export interface Grip {
  onLift: () => void;
  /** How far down the finger is from where it began, and where it is in the window. */
  onDrag: (way: number, windowY: number) => void;
  onDrop: () => void;
  /** Somebody else needs the finger: all stays as it was. */
  onLose: () => void;
}

/** Lifts a row as soon as it is touched or, with `restMs`, once the finger has rested for so long; and carries it. */
export function useGrip(grip: Grip, restMs = 0) {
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
      // Until it is lifted, the list may scroll.
      onShouldBlockNativeResponder: () => restMs === 0,
      onPanResponderTerminationRequest: () => !isLifted,
      onPanResponderGrant() {
        if (restMs) resting = setTimeout(lift, restMs);
        else lift();
      },
      onPanResponderMove(_, { dx, dy, moveY }) {
        if (isLifted) now.current.onDrag(dy, moveY);
        else if (Math.hypot(dx, dy) > GOES_ON) clearTimeout(resting);
      },
      onPanResponderRelease: end('onDrop'),
      onPanResponderTerminate: end('onLose'),
    });
  });
  return responder.panHandlers;
}
