/*
 * Draws a 14 px strip just outside a bar's upper or lower edge, fading from the ground colour to
 * transparent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/** The gradient must be a child of the bar. */
export const FixedBarEdgeGradient = ({ side, style }: { side: 'above' | 'below'; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.shade, styles[side], style]} />
);

const GROUND = palette.navy[750];
/**
 * The appended digits are alpha: 99 is 60%, 33 is 20%. `GROUND` must therefore be "#rrggbb".
 */
const STOPS = [GROUND, `${GROUND}99 30%`, `${GROUND}33 65%`, `${GROUND}00`] as const;

const styles = StyleSheet.create({
  shade: { position: 'absolute', right: 0, left: 0, height: 14, pointerEvents: 'none' },
  above: { bottom: '100%', ...gradientStyle('to top', ...STOPS) },
  below: { top: '100%', ...gradientStyle('to bottom', ...STOPS) },
});
