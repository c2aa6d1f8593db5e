import { Keyboard, Pressable, type ViewProps } from 'react-native';

/** Area around a field: a press outside the field closes the keyboard. */
export const KeyboardDismissArea = ({ children, style }: Pick<ViewProps, 'children' | 'style'>) => (
  <Pressable accessible={false} onPress={Keyboard.dismiss} style={style}>
    {children}
  </Pressable>
);
