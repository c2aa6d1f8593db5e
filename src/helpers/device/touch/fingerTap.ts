import type { ViewProps } from 'react-native';

/** A finger presses what it has touched: the toolkit sees to it. */
export const fingerTap = (_onTap: () => void): Pick<ViewProps, 'onTouchEnd'> => ({});
