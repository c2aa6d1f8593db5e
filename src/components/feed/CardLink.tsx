import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pageLink } from '@/components/kit/pageLink';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { webStyle } from '@/helpers/look/webStyle';

interface Props extends Omit<PressableProps, 'style' | 'onPress' | 'children'> {
  /** The page that a press leads to: a browser can open it in a tab of its own. */
  href?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  /** For a card without a frame: how far around it the mark of a mouse stands, so that it cuts no letter. */
  halo?: number;
  accessibilityLabel: string;
  children: ReactNode;
}

/**
 * Makes a whole card one thing to press. What is pressed lies over the card, so that a screen reader meets one button
 * with one name and not every word below it.
 */
export function CardLink({
  href,
  onPress,
  style,
  activeOpacity = 0.9,
  halo = 0,
  // A button can't be opened in another tab.
  accessibilityRole = IS_WEB && href ? 'link' : 'button',
  children,
  ...rest
}: Props) {
  const { borderRadius } = StyleSheet.flatten(style) ?? {};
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
        {...(href ? pageLink(href, onPress) : { onPress })}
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
