/*
 * Closes the keyboard on a press around the wrapped fields; `accessible={false}` lets screen
 * readers reach each child.
 */
import { Keyboard, Pressable, type ViewProps } from 'react-native';

export const KeyboardDismissArea = ({ children, style }: Pick<ViewProps, 'children' | 'style'>) => (
  <Pressable accessible={false} onPress={Keyboard.dismiss} style={style}>
    {children}
  </Pressable>
);
