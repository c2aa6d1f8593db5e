import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones, the system moves the screen reader's focus. */
export const useMenuFocus = (_menu: RefObject<View | null>) => {};
