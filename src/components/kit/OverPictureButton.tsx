/*
 * Draws a round button with a white icon, made to lie on top of a picture. The icon has no text,
 * so `label` is all that a screen reader can say about the button.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';
import { PressableElement } from './PressableElement';

interface Props {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  disabled?: boolean;
  /**
   * Widens the touch area on each side of the 36-point circle: the default of 6 gives 36 + 2 * 6 =
   * 48 points.
   */
  hitSlop?: number;
  onPress: () => unknown;
}

export const OverPictureButton = ({ icon, label, disabled = false, hitSlop = 6, onPress }: Props) => (
  <PressableElement
    label={label}
    hitSlop={hitSlop}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.off]}
  >
    <Ionicons name={icon} size={18} color={palette.white} />
  </PressableElement>
);

const styles = StyleSheet.create({
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[50],
  },
  off: { opacity: 0.4 },
});
