/** The browser knows transitions itself. */
export { View as TransitionView } from 'react-native';
