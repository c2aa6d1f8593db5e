/*
 * Draws a card's content and puts a transparent Pressable over it, which takes the presses and
 * shows the hover and pressed states. With an `href` the press handling comes from pageLinkProps,
 * otherwise `onPress` is attached directly. The content is hidden from screen readers, so they
 * depend on the label.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pageLinkProps } from '@/components/kit/pageLinkProps';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { webStyle } from '@/helpers/look/webStyle';

interface Props extends Omit<PressableProps, 'style' | 'onPress' | 'children'> {
  href?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * The card itself doesn't fade: a black layer with the remaining opacity is drawn over it, so
   * 0.9 darkens it by about 0.1.
   */
  activeOpacity?: number;
  /** Distance in pixels between a card without a frame and its hover outline. */
  halo?: number;
  accessibilityLabel: string;
  children: ReactNode;
}

/** The link lies above the card, so that screen readers find one link with one name instead of every text. */
export function CardLink({
  href,
  onPress,
  style,
  activeOpacity = 0.9,
  halo = 0,
  accessibilityRole = IS_WEB && href ? 'link' : 'button',
  children,
  ...rest
}: Props) {
  // The cover isn't clipped by the outer view, so it needs the same radius; otherwise its colours
  // would show square corners.
  const { borderRadius } = StyleSheet.flatten(style) ?? {};
  // Negative offsets enlarge the cover beyond the card. They come after `absoluteFill` in the
  // style list, because later entries win over its zeros.
  const around = halo > 0 && { top: -halo, right: -halo, bottom: -halo, left: -halo };
  return (
    <View style={style}>
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.content}>
        {children}
      </View>
      <Pressable
        accessibilityRole={accessibilityRole}
        aria-checked={rest.accessibilityState?.checked}
        {...rest}
        {...(href ? pageLinkProps(href, onPress) : { onPress })}
        style={state => [
          StyleSheet.absoluteFill,
          { borderRadius },
          around,
          styles.cover,
          (state as { hovered?: boolean }).hovered && styles.hovered,
          state.pressed && { backgroundColor: `rgba(0,0,0,${1 - activeOpacity})` },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  cover: webStyle({ transition: 'background-color 160ms ease-out, box-shadow 160ms ease-out' }),
  hovered: { backgroundColor: palette.whiteAlpha[8], boxShadow: `inset 0 0 0 2px ${palette.blue[100]}` },
});
