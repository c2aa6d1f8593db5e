/*
 * Supplies layout flags and the current window size; its watcher never reports a change.
 */
import { Dimensions } from 'react-native';
import { windowFlagsOfSize } from '@/helpers/look/layout';

export const windowFlags = windowFlagsOfSize;
export const windowSize = () => Dimensions.get('window');

/** Only browsers have these settings. */
export const watchWindowFlags = (_changed: () => void) => () => {};
