/*
 * Draws a round icon button for use on top of pictures. It adds only the look and a larger touch
 * area, while the press handlers and the label pass straight through to PressableElement.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';

type Props = Pick<
  ComponentProps<typeof PressableElement>,
  'onPress' | 'onPressIn' | 'onPressOut' | 'accessibilityState'
> & {
  icon: ComponentProps<typeof Ionicons>['name'];
  /**
   * Not drawn as text. It reaches PressableElement with the other press props.
   */
  label: string;
  /** Less prominent, so that it doesn't distract from the picture. */
  quiet?: boolean;
};

/**
 * The hitSlop of 4 on each side makes the 40 px circle react to touches over 48 px.
 */
export const ScenePlayerButton = ({ icon, quiet = false, ...press }: Props) => (
  <PressableElement {...press} hitSlop={4} style={[styles.button, quiet && styles.quiet]}>
    <Ionicons name={icon} size={20} color={palette.white} />
  </PressableElement>
);

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[50],
  },
  quiet: { opacity: 0.3 },
});
