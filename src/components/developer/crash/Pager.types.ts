import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface PagerProps {
  /** One a page, each with a key of its own. */
  children: ReactElement[];
  onSelect?: (position: number) => void;
  style?: StyleProp<ViewStyle>;
}
