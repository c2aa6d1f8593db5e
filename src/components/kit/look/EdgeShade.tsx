import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { gradientStyle } from '@/helpers/look/gradientStyle';

/** Along a bar that a page scrolls under: its lines go out on their way instead of being cut through. Stands in the bar. */
export const EdgeShade = ({ side, style }: { side: 'above' | 'below'; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.shade, styles[side], style]} />
);

const GROUND = palette.navy[750];
/** Steep: what begins right beside the bar is seen whole. */
const STOPS = [GROUND, `${GROUND}99 30%`, `${GROUND}33 65%`, `${GROUND}00`] as const;

const styles = StyleSheet.create({
  shade: { position: 'absolute', right: 0, left: 0, height: 14, pointerEvents: 'none' },
  above: { bottom: '100%', ...gradientStyle('to top', ...STOPS) },
  below: { top: '100%', ...gradientStyle('to bottom', ...STOPS) },
});
