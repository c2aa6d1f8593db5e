/*
 * Draws a rounded panel with a thin glowing edge. The edge is no border but an outer gradient that
 * shows through one pixel of padding around the inner one, so style from outside reaches the outer
 * frame and not the padded panel.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';
import { gradients } from '@/constants/palette';

interface Props {
  /**
   * Without a title the whole head is left out, and action with it.
   */
  title?: string;
  action?: ReactNode;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const GradientPanel = ({ title, action, children, style }: Props) => (
  <LinearGradient colors={gradients.brandBlueGlowEdge} style={[styles.frame, style]}>
    <LinearGradient colors={gradients.deepPurpleToDarkPurple} style={styles.panel}>
      {title !== undefined && (
        <View style={styles.head}>
          <StyledText size="title" accessibilityRole="header" style={styles.title}>
            {title}
          </StyledText>
          {action}
        </View>
      )}
      {children}
    </LinearGradient>
  </LinearGradient>
);

/**
 * The inner radius is smaller by the padding, 19 instead of 20, which keeps the edge equally wide
 * around the corners.
 */
const styles = StyleSheet.create({
  frame: { padding: 1, borderRadius: 20 },
  panel: { flexGrow: 1, gap: 14, padding: 18, borderRadius: 20 - 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
