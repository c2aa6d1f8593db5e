import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import type { GradientColors } from './Rimmed';

interface Props {
  /** The colours of the frame, from left to right. */
  frame: GradientColors;
  /** Of the card as a whole. */
  style?: StyleProp<ViewStyle>;
  /** Of what lies in the frame. */
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A dark card in a thin frame of light, for what stands in the middle of the window. */
export function FramedCard({ frame, style, contentStyle, children }: Props) {
  return (
    <LinearGradient colors={frame} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={[styles.frame, style]}>
      <View style={[styles.card, contentStyle]}>{children}</View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%', padding: 2, borderRadius: 24, boxShadow: `0 16px 64px ${palette.blackAlpha[60]}` },
  card: { flexGrow: 1, flexShrink: 1, overflow: 'hidden', borderRadius: 22, backgroundColor: palette.navy[750] },
});
