/*
 * A pressable row for navigation that acts as a link when it has an `href` and as a button
 * otherwise, with looks for hovered, active and pressed.
 */
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { pageLinkProps } from '@/components/kit/pageLinkProps';
import { palette } from '@/constants/palette';
import { currentPageAccessibilityProps } from '@/helpers/device/currentPageProps';
import { webStyle } from '@/helpers/look/webStyle';

interface Props extends Omit<PressableProps, 'style'> {
  label: string;
  href?: string;
  /**
   * Left undefined, the button gets no current-page props; `false` still passes through
   * `currentPageAccessibilityProps`.
   */
  active?: boolean;
  style?: StyleProp<ViewStyle>;
}

// `hovered` exists only in browsers.
type Look = { pressed: boolean; hovered?: boolean };

/**
 * The order of the spreads matters: `props` can replace the role and label, and the link props
 * come last and receive the caller's `onPress`, which they would otherwise overwrite. In the style
 * list, `style` overrides the active look, but `pressed` still wins.
 */
export function NavigationButton({ label, href, active, style, ...props }: Props) {
  return (
    <Pressable
      accessibilityRole={href ? 'link' : 'button'}
      accessibilityLabel={label}
      {...(active !== undefined && currentPageAccessibilityProps(active))}
      {...props}
      {...(href && pageLinkProps(href, props.onPress))}
      style={({ pressed, hovered }: Look) => [
        styles.button,
        hovered && styles.hovered,
        active && styles.active,
        style,
        pressed && styles.pressed,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12,
    ...webStyle({ transition: 'background-color 140ms, opacity 140ms' }),
  },
  hovered: { backgroundColor: palette.whiteAlpha[5] },
  active: { backgroundColor: palette.blueAlpha[12] },
  pressed: { opacity: 0.7 },
});
