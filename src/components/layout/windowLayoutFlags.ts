import { Dimensions } from 'react-native';
import { getLayoutFlagsOfWindow } from '@/helpers/look/layout';

export const getWindowLayoutFlags = getLayoutFlagsOfWindow;
export const getWindowSize = () => Dimensions.get('window');

/** Only browsers have these settings. */
export const watchWindowLayoutFlags = (_changed: () => void) => () => {};
