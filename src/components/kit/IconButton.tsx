/*
 * Draws a round button that contains just an icon, so `label` is required to give screen readers a
 * name for it.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { PressableElement } from './PressableElement';
import { Spinner } from './Spinner';

interface Props {
  /**
   * A name is drawn as an Ionicon; an element is shown unchanged, so `size` and `color` have no
   * effect on it.
   */
  icon: keyof typeof Ionicons.glyphMap | ReactElement;
  label: string;
  hint?: string;
  onPress: () => void;
  /** Size of the icon in pixels; the touch area always has the minimum size for fingers. */
  size?: number;
  color?: string;
  disabled?: boolean;
  /**
   * Replaces the icon with a spinner and blocks presses, but does not dim the button as `disabled`
   * does.
   */
  isBusy?: boolean;
  isOn?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const IconButton = ({
  icon,
  label,
  hint,
  onPress,
  size = 22,
  color = palette.white,
  disabled,
  isBusy,
  isOn,
  style,
}: Props) => (
  <PressableElement
    label={label}
    accessibilityHint={hint}
    onPress={onPress}
    disabled={disabled || isBusy}
    accessibilityState={{ selected: isOn, busy: isBusy }}
    style={[styles.button, isOn && styles.on, disabled && styles.off, style]}
  >
    {isBusy ? (
      <Spinner />
    ) : typeof icon === 'string' ? (
      <Ionicons aria-hidden name={icon} size={size} color={color} />
    ) : (
      icon
    )}
  </PressableElement>
);

/**
 * The 44 pixels are the touch area and don't depend on the icon's size.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, borderRadius: 99, alignItems: 'center', justifyContent: 'center' },
  on: { backgroundColor: palette.blueAlpha[20] },
  off: { opacity: 0.4 },
});
