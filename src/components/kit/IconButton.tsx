import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { Press } from './Press';
import { Spinner } from './Spinner';

interface Props {
  /** The name of a sign, or a sign of another set: those are large, so not everybody loads them. */
  icon: keyof typeof Ionicons.glyphMap | ReactElement;
  /** What a screen reader says. */
  label: string;
  /** What else it says of the press. */
  hint?: string;
  onPress: () => void;
  /** The sign's own size: the button is always as large as a finger. */
  size?: number;
  color?: string;
  disabled?: boolean;
  /** What it has begun is still under way. */
  isBusy?: boolean;
  /** It switches something, which is on. */
  isOn?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A round button with nothing but a sign in it. */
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
  <Press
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
  </Press>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  on: { backgroundColor: palette.blueAlpha[20] },
  off: { opacity: 0.4 },
});
