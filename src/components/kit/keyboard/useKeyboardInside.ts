import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones have no keyboard focus. */
export const useKeyboardInside = (_place: RefObject<View | null>) => false;
