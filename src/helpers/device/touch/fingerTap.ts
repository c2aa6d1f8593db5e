import type { ViewProps } from 'react-native';

/** React Native already sends a tap to the element where the touch began. */
export const touchTapProps = (_onTap: () => void): Pick<ViewProps, 'onTouchEnd'> => ({});
