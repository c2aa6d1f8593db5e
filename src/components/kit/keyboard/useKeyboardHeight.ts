import { useKeyboardState } from 'react-native-keyboard-controller';

/** How much of the screen's foot the keyboard covers; 0 without one. */
export const useKeyboardHeight = () => useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));
