import type { ViewProps } from 'react-native';

/** Only browsers need these handlers: React Native always sends a tap to the element where the touch began. */
export const createTouchTapProps = (_onTap: () => void): Pick<ViewProps, 'onTouchEnd'> => ({});
