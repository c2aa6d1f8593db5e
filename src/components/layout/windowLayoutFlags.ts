import { Dimensions } from 'react-native';
import { getLayoutFlagsOfWindow } from '@/helpers/look/layout';

export const getWindowLayoutFlags = getLayoutFlagsOfWindow;
export const getWindowSize = () => Dimensions.get('window');

/** Only browsers have media queries, which this function watches there. */
export const watchWindowLayoutFlags = (_changed: () => void) => () => {};
