import type { ReactNode } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import type { SlideDownToClose } from './useSlideDownToClose';

export interface SwipeDownToClosePageProps {
  slide: SlideDownToClose;
  /** Another page covers this one, and handles the touch instead. */
  isCovered?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export interface SwipeDownScrollViewProps extends ScrollViewProps {
  slide: SlideDownToClose;
}

/** A drag moves the page once it is this many pixels down, and this many pixels more down than sideways. */
export const MIN_SWIPE_DISTANCE = 12;
export const MIN_SWIPE_STEEPNESS = 1.5;
