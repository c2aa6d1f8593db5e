import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have no keyboard focus. */
export const useHasKeyboardFocusInside = (_place: RefObject<View | null>) => false;
