/** In the browser gestures need no common root. */
export { View as GestureRoot } from 'react-native';
