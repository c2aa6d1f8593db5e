export { useSharedValue as useScrollValue } from 'react-native-reanimated';
