import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ScrollHidingBarProps {
  height: number;
  /** Shows the bar again whenever its screen gets the focus. */
  backOnFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
