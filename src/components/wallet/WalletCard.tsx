/*
 * Wraps wallet content in a dark box with a rounded, glowing gradient border.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GradientBorderBox } from '@/components/detail/text/GradientBorderBox';
import { gradients, palette } from '@/constants/palette';

/**
 * The style of the caller goes to the inner content and comes last, so it can override the padding
 * of 16 or the gap, but not the outer frame, which grows with its row.
 */
export const WalletCard = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <GradientBorderBox
    gradientColors={gradients.blueGlow}
    gradientEnd={{ x: 0, y: 1 }}
    borderRadius={20}
    padding={2}
    innerBackgroundColor={palette.navy[650]}
    style={styles.frame}
    contentStyle={[styles.card, style]}
  >
    {children}
  </GradientBorderBox>
);

const styles = StyleSheet.create({
  frame: { flexGrow: 1 },
  card: { overflow: 'hidden', gap: 14, padding: 16 },
});
