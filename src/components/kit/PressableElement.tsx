import { Pressable, type PressableProps, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { IS_WEB } from '@/constants/platform';
import '@/helpers/device/touch/doublePress';
import './keyboard/arrowKeys';
import './keyboard/restoreLostFocus';
import { useKeepFocusWhileDisabled } from './keyboard/useKeepFocusWhileDisabled';
import { pageLinkProps } from './pageLinkProps';

type Props = Omit<PressableProps, 'style'> & {
  /** Label for screen readers; required if the content has no text. */
  label?: string;
  /** Page that a press opens. Add `onPress` only if it must be opened in a special way. */
  href?: string;
  style?: StyleProp<ViewStyle>;
  ref?: React.Ref<View>;
};

export function PressableElement({
  ref,
  label,
  href,
  style,
  accessibilityRole = href ? 'link' : 'button',
  accessibilityState: state,
  ...rest
}: Props) {
  const button = useKeepFocusWhileDisabled(ref, Boolean(rest.disabled), Boolean(state?.busy));
  // In browsers, a selected button has to use `aria-pressed` instead of `aria-selected`.
  const selected = { [IS_WEB && accessibilityRole === 'button' ? 'aria-pressed' : 'aria-selected']: state?.selected };
  return (
    <Pressable
      ref={button}
      accessibilityRole={accessibilityRole}
      accessibilityLabel={label}
      // React Native Web supports only the `aria-` names.
      aria-busy={state?.busy}
      aria-checked={state?.checked}
      aria-expanded={state?.expanded}
      {...selected}
      {...rest}
      {...(href && pageLinkProps(href, rest.onPress))}
      style={now => [style, isHovered(now) && !rest.disabled && styles.hovered, now.pressed && styles.pressed]}
    />
  );
}

/** `hovered` exists only in React Native Web. */
const isHovered = (now: { hovered?: boolean }) => now.hovered;

const styles = StyleSheet.create({
  hovered: { opacity: 0.88 },
  pressed: { opacity: 0.65, transform: [{ scale: 0.985 }] },
});
