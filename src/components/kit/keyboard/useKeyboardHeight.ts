/*
 * Gives the on-screen keyboard's height, or 0 while it is hidden.
 */
import { useKeyboardState } from 'react-native-keyboard-controller';

export const useKeyboardHeight = () => useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));
