import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface HidingBarProps {
  height: number;
  /** Whether it shows itself again each time its screen does. */
  backOnFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}
