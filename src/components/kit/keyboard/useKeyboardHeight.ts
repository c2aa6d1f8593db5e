import { useKeyboardState } from 'react-native-keyboard-controller';

/** Height in pixels that the keyboard covers; 0 while it is closed. */
export const useKeyboardHeight = () => useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));
