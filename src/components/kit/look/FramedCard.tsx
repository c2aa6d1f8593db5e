/*
 * Puts a card on a gradient that runs from left to right; the 2 px of padding around the card
 * leave the gradient visible as its frame. `style` goes to the frame and `contentStyle` to the
 * card.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import type { GradientColors } from './GradientBorderBackground';

interface Props {
  frame: GradientColors;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function FramedCard({ frame, style, contentStyle, children }: Props) {
  return (
    <LinearGradient colors={frame} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={[styles.frame, style]}>
      <View style={[styles.card, contentStyle]}>{children}</View>
    </LinearGradient>
  );
}

/**
 * The card's radius is smaller by the padding, 18 against 20, so the frame stays equally wide
 * around the corners.
 */
const styles = StyleSheet.create({
  frame: { maxWidth: '100%', padding: 2, borderRadius: 20, boxShadow: `0 16px 64px ${palette.blackAlpha[60]}` },
  card: { flexGrow: 1, flexShrink: 1, overflow: 'hidden', borderRadius: 20 - 2, backgroundColor: palette.navy[750] },
});
