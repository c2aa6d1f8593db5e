import { View, type ViewProps } from 'react-native';

/**
 * Browsers close the keyboard by themselves. A press handler here would also react to presses in the field and remove
 * its focus.
 */
export const KeyboardDismissArea = ({ children, style }: Pick<ViewProps, 'children' | 'style'>) => (
  <View style={style}>{children}</View>
);
