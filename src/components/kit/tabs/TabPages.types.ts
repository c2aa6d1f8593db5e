import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps, ReactNode } from 'react';

export interface Tab<Key extends string> {
  key: Key;
  title: string;
  icon?: ComponentProps<typeof Ionicons>['name'];
}

export interface TabPagesProps<Key extends string> {
  tabs: readonly Tab<Key>[];
  value: Key;
  onChange: (key: Key) => void;
  /** In wide browser windows, shows the tabs in a column to the left of the pages. */
  beside?: boolean;
  before?: ReactNode;
  titleWidth?: number;
  /** Maximum width of the pages in pixels. The tabs are limited to the same width. */
  widest?: number;
  /** Called when its tab is first opened; the page then stays mounted. */
  render: (key: Key) => ReactNode;
}
