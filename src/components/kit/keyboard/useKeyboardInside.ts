import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Only a browser shows where the keyboard is. */
export const useKeyboardInside = (_place: RefObject<View | null>) => false;
