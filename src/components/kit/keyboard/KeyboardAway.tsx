import { Keyboard, Pressable, type ViewProps } from 'react-native';

/** What lies around a field: a press beside it puts the keyboard away. */
export const KeyboardAway = ({ children, style }: Pick<ViewProps, 'children' | 'style'>) => (
  <Pressable accessible={false} onPress={Keyboard.dismiss} style={style}>
    {children}
  </Pressable>
);
