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
  /** The titles stand in a column at the pages' left, where a browser's window has room for it. */
  beside?: boolean;
  /** Stands before the titles, such as the way out. */
  before?: ReactNode;
  /** Of each title, where they say more than a word. */
  titleWidth?: number;
  /** The titles begin where pages begin that are held together in the middle of a wide window. */
  widest?: number;
  /** Drawn when its tab is first shown, and kept from then on. */
  render: (key: Key) => ReactNode;
}
