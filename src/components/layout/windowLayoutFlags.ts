import { Dimensions } from 'react-native';
import { windowFlagsOfSize } from '@/helpers/look/layout';

export const getWindowLayoutFlags = windowFlagsOfSize;
export const getWindowSize = () => Dimensions.get('window');

/** Only browsers have these settings. */
export const watchWindowLayoutFlags = (_changed: () => void) => () => {};
