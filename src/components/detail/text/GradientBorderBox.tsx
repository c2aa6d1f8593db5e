/*
 * Draws a gradient border by laying a filled box inside a gradient one, whose padding stays
 * visible around it as the border.
 */
import { LinearGradient, type LinearGradientPoint } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import type { GradientColors } from '@/components/kit/look/GradientBorderBackground';
import { gradients, palette } from '@/constants/palette';

/**
 * Other View props, including style, go to the outermost view, so style places the whole box and
 * contentStyle affects the inside.
 */
interface Props extends Omit<ViewProps, 'children'> {
  children?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  borderRadius?: number;
  /** Border width in pixels. */
  padding?: number;
  gradientColors?: GradientColors;
  gradientStart?: LinearGradientPoint;
  gradientEnd?: LinearGradientPoint;
  innerBackgroundColor?: string;
}

/**
 * The inner radius is the outer one less the padding, 10 - 3 = 7 by default, which keeps both
 * curves parallel. The radius should therefore not be smaller than the padding.
 */
export const GradientBorderBox = ({
  children,
  contentStyle,
  borderRadius = 10,
  padding = 3,
  gradientColors = gradients.blueToSalmon,
  gradientStart = { x: 0, y: 0 },
  gradientEnd = { x: 1, y: 1 },
  innerBackgroundColor = palette.blueGray[875],
  ...rest
}: Props) => (
  <View {...rest}>
    <LinearGradient
      colors={gradientColors}
      start={gradientStart}
      end={gradientEnd}
      style={{ flexGrow: 1, borderRadius, padding }}
    >
      <View
        style={[
          { flexGrow: 1, borderRadius: borderRadius - padding, backgroundColor: innerBackgroundColor },
          contentStyle,
        ]}
      >
        {children}
      </View>
    </LinearGradient>
  </View>
);
