/*
 * Draws a rounded button with an icon before its text, and leaves presses and the disabled state
 * to PressableElement.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { Glyph } from '@/types/glyph';
import { GlyphIcon } from './Glyph';
import { PressableElement } from './PressableElement';

interface Props {
  label: string;
  /**
   * Passed to PressableElement as its label, separately from the visible text, for when the short
   * text does not say enough.
   */
  spoken?: string;
  icon: Glyph;
  iconColor?: string;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The dimmed style comes after the caller's `style`, so a disabled pill is half transparent even
 * if the caller sets an opacity.
 */
export const ActionPill = ({
  label,
  spoken,
  icon,
  iconColor = palette.white,
  disabled = false,
  onPress,
  style,
}: Props) => (
  <PressableElement
    label={spoken}
    disabled={disabled}
    onPress={onPress}
    style={[styles.pill, style, disabled && styles.off]}
  >
    <GlyphIcon glyph={icon} size={16} color={iconColor} />
    <Text style={styles.label}>{label}</Text>
  </PressableElement>
);

const styles = StyleSheet.create({
  pill: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 99,
    backgroundColor: palette.whiteAlpha[12],
  },
  off: { opacity: 0.5 },
  label: { ...TEXT_SIZES[14], color: palette.white, fontFamily: 'Roboto-Medium' },
});
