import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PagerProps {
  /** One element per page, each with a unique key. */
  children: ReactElement[];
  onSelect?: (position: number) => void;
  style?: StyleProp<ViewStyle>;
}
