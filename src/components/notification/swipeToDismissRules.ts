import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SwipeToDismissProps {
  /** The element slides out; otherwise it returns to its position. */
  isLeaving: boolean;
  onHold: () => void;
  /** Called when the finger is lifted; `isAway` tells whether the element was swiped away. */
  onRelease: (isAway: boolean) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Duration in milliseconds of the slide that removes the element. */
export const DISMISS_SLIDE_MS = 250;
/** Distance of this slide in points; negative values are upwards. */
export const DISMISS_SLIDE_OFFSET = -150;

const FAR = -50;
const FAST = -500;

/** Whether a swipe was long or fast enough. Offset in points, velocity in points per second. */
export function isDismissSwipe(offset: number, velocity: number) {
  'worklet';
  return offset < FAR || velocity < FAST;
}

export function computeDismissOpacity(offset: number) {
  'worklet';
  return Math.min(1, Math.max(0, 1 + offset / 100));
}
