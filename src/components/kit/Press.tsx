import { Pressable, type PressableProps, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';

type Props = Omit<PressableProps, 'style'> & {
  /** What a screen reader says; needed wherever the content has no text. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  ref?: React.Ref<View>;
};

/** Whatever can be pressed. It answers the finger and the mouse at once, and says what it is. */
export function Press({ label, style, accessibilityRole = 'button', ...rest }: Props) {
  return (
    <Pressable
      accessibilityRole={accessibilityRole}
      accessibilityLabel={label}
      {...rest}
      style={state => [style, isHovered(state) && styles.hovered, state.pressed && styles.pressed]}
    />
  );
}

// Only the browser's toolkit tells of a pointer above.
const isHovered = (state: { hovered?: boolean }) => state.hovered;

const styles = StyleSheet.create({
  hovered: { opacity: 0.88 },
  pressed: { opacity: 0.65, transform: [{ scale: 0.985 }] },
});
