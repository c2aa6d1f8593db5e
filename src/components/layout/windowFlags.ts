import { Dimensions } from 'react-native';
import { deviceFlags } from '@/helpers/look/layout';

export const windowFlags = deviceFlags;
export const windowSize = () => Dimensions.get('window');

/** A device has nothing to watch beside the window's size. */
export const watchWindowFlags = (_changed: () => void) => () => {};
