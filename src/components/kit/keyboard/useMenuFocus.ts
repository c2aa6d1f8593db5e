import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone's screen reader is led by the system. */
export const useMenuFocus = (_menu: RefObject<View | null>) => {};
