import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SwipeToDismissProps {
  isLeaving: boolean;
  onHold: () => void;
  /** Called when the finger is lifted; `isAway` tells whether the element was swiped away. */
  onRelease: (isAway: boolean) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const DISMISS_SLIDE_MS = 250;
/** Distance of this slide in points; negative values are upwards. */
export const DISMISS_SLIDE_OFFSET = -150;

const FAR = -50;
const FAST = -500;

/** `offset` is in points, `velocity` in points per second. */
export function isDismissSwipe(offset: number, velocity: number) {
  'worklet';
  return offset < FAR || velocity < FAST;
}

export function computeDismissOpacity(offset: number) {
  'worklet';
  return Math.min(1, Math.max(0, 1 + offset / 100));
}
