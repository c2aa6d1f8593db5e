import { View, type ViewProps } from 'react-native';

/** The same in a browser, which does so by itself. A press in the field would count as one beside it, and nobody could write there. */
export const KeyboardAway = ({ children, style }: Pick<ViewProps, 'children' | 'style'>) => (
  <View style={style}>{children}</View>
);
