import { Dimensions } from 'react-native';
import { deviceFlags } from '@/helpers/look/layout';

export const windowFlags = deviceFlags;
export const windowSize = () => Dimensions.get('window');

/** Only browsers have these settings. */
export const watchWindowFlags = (_changed: () => void) => () => {};
