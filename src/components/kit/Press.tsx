import { Pressable, type PressableProps, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { IS_WEB } from '@/constants/platform';
import '@/helpers/device/touch/doublePress';
import './keyboard/arrowKeys';
import './keyboard/keptPlace';
import { useKeptFocus } from './keyboard/useKeptFocus';
import { pageLink } from './pageLink';

type Props = Omit<PressableProps, 'style'> & {
  /** What a screen reader says; needed wherever the content has no text. */
  label?: string;
  /** The page that a press leads to. `onPress` is needed only where it is opened in another way. */
  href?: string;
  style?: StyleProp<ViewStyle>;
  ref?: React.Ref<View>;
};

/** Whatever can be pressed. It answers the finger and the mouse at once, and says what it is. */
export function Press({
  ref,
  label,
  href,
  style,
  accessibilityRole = href ? 'link' : 'button',
  accessibilityState: state,
  ...rest
}: Props) {
  const button = useKeptFocus(ref, Boolean(rest.disabled), Boolean(state?.busy));
  // In a browser a button is not selected: it is pressed, and stays so.
  const selected = { [IS_WEB && accessibilityRole === 'button' ? 'aria-pressed' : 'aria-selected']: state?.selected };
  return (
    <Pressable
      ref={button}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={label}
      // The browser's toolkit knows these names only.
      aria-busy={state?.busy}
      aria-checked={state?.checked}
      aria-expanded={state?.expanded}
      {...selected}
      {...rest}
      {...(href && pageLink(href, rest.onPress))}
      style={now => [style, isHovered(now) && !rest.disabled && styles.hovered, now.pressed && styles.pressed]}
    />
  );
}

/** Only the browser's toolkit tells of a pointer above. */
const isHovered = (now: { hovered?: boolean }) => now.hovered;

const styles = StyleSheet.create({
  hovered: { opacity: 0.88 },
  pressed: { opacity: 0.65, transform: [{ scale: 0.985 }] },
});
