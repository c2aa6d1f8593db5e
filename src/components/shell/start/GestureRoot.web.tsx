/** Browsers don't need a root view for gestures. */
export { View as GestureRoot } from 'react-native';
