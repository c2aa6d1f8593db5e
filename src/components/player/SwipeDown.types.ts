import type { ReactNode } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import type { SlideAway } from './useSlideAway';

export interface SwipePageProps {
  slide: SlideAway;
  /** Another one lies on it, which the finger moves instead. */
  isCovered?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export interface SwipeScrollProps extends ScrollViewProps {
  slide: SlideAway;
}

/** The finger belongs to the page once it has moved so far down, and this much more than sideways. */
export const CLAIM = 12;
export const STEEPNESS = 1.5;
