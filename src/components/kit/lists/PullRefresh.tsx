/*
 * Draws the native refresh spinner in the app's colours and moves it down by `top`, which is 0
 * unless given.
 */
import { RefreshControl } from 'react-native';
import { palette } from '@/constants/palette';
import type { PullRefreshProps } from './PullRefresh.types';

export const PullRefresh = ({ top = 0, ...props }: PullRefreshProps) => (
  <RefreshControl
    {...props}
    progressViewOffset={top}
    tintColor={palette.white}
    colors={[palette.blue[225]]}
    progressBackgroundColor={palette.navy[425]}
  />
);
