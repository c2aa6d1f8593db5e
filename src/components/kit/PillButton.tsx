/*
 * Draws a pill-shaped button with a gradient border and fill, a sign before the text and an
 * optional element after it. Its look follows from `quiet`, which in turn follows from `isChosen`,
 * unless the caller sets colours directly. `busy` puts a spinner in the place of the icon and
 * blocks presses.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { GradientBorderBackground, type GradientColors, type GradientLocations } from './look/GradientBorderBackground';
import { PressableElement } from './PressableElement';
import { Spinner } from './Spinner';

type Props = {
  label: string;
  /** Label for screen readers, needed if several buttons have the same text. */
  spoken?: string;
  onPress?: () => void;
  icon?: ReactNode;
  end?: ReactNode;
  /** Gradient of the border, from left to right. Secondary buttons have none. */
  rim?: GradientColors;
  rimLocations?: GradientLocations;
  fill?: GradientColors;
  quiet?: boolean;
  /**
   * Leave it undefined for an ordinary button: both true and false make it a radio option for
   * screen readers, and false also makes it quiet.
   */
  isChosen?: boolean;
  height?: number;
  disabled?: boolean;
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/**
 * Defaults are evaluated in order, so `isChosen` must stay before `quiet`, and `quiet` before
 * `rim` and `fill`, which depend on it.
 */
export function PillButton({
  label,
  spoken = label,
  onPress,
  icon,
  end,
  isChosen,
  quiet = isChosen === false,
  rim = quiet ? [palette.whiteAlpha[20], palette.whiteAlpha[20]] : gradients.softPinkFadeToBlue,
  rimLocations,
  fill = quiet ? [palette.navy[650], palette.navy[650]] : gradients.darkBlueToIndigo,
  height = 48,
  disabled = false,
  busy = false,
  style,
  labelStyle,
}: Props) {
  // Both states block presses and remove the glow, but only `disabled` dims the button, so a
  // spinner stays fully visible.
  const off = disabled || busy;
  const sign = busy ? <Spinner /> : icon;
  return (
    <PressableElement
      label={spoken}
      onPress={onPress}
      disabled={off}
      accessibilityRole={isChosen === undefined ? 'button' : 'radio'}
      accessibilityState={{ busy, checked: isChosen }}
      style={[styles.button, { height }, !quiet && !off && styles.glow, disabled && styles.off, style]}
    >
      <GradientBorderBackground rim={{ colors: rim, locations: rimLocations }} fill={{ colors: fill }}>
        {Boolean(sign) && <View style={styles.sign}>{sign}</View>}
        <Text
          numberOfLines={height < 44 ? 1 : 2}
          style={[styles.label, Boolean(sign) && styles.besideSign, labelStyle]}
        >
          {label}
        </Text>
        {end}
      </GradientBorderBackground>
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: 99 },
  glow: { boxShadow: `0 4px 20px ${palette.brandBlueAlpha[50]}` },
  off: { opacity: 0.5 },
  sign: { marginLeft: 16 },
  label: {
    ...TEXT_SIZES[15],
    flexShrink: 1,
    paddingHorizontal: 16,
    color: palette.white,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  besideSign: { paddingLeft: 0, textAlign: 'left' },
});
