import type { ReactNode } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import type { SlideAway } from './useSlideAway';

export interface SwipePageProps {
  slide: SlideAway;
  /** Another page covers this one, and handles the touch instead. */
  isCovered?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export interface SwipeScrollProps extends ScrollViewProps {
  slide: SlideAway;
}

/** A drag moves the page once it is this many pixels down, and this many pixels more down than sideways. */
export const MIN_SWIPE_DISTANCE = 12;
export const MIN_SWIPE_STEEPNESS = 1.5;
