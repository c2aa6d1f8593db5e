import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface SwipeAwayProps {
  /** Slides out of sight; otherwise it comes to rest. */
  isLeaving: boolean;
  onHold: () => void;
  /** The finger has let go, and pushed it away or not. */
  onRelease: (isAway: boolean) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** How long it takes to slide out, and how far. */
export const LEAVE_MS = 250;
export const LEAVE_BY = -150;

const FAR = -50;
const FAST = -500;

/** Pushed far up, or up with a flick. Lengths in points, the speed in points a second. */
export function isPushedAway(offset: number, velocity: number) {
  'worklet';
  return offset < FAR || velocity < FAST;
}

/** What is pushed away fades on its way. */
export function opacityAt(offset: number) {
  'worklet';
  return Math.min(1, Math.max(0, 1 + offset / 100));
}
