/** Browsers support CSS transitions in any view. */
export { View as TransitionView } from 'react-native';
