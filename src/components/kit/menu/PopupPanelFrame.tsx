/*
 * Draws a panel with a gradient border: the gradient fills the outer frame and stays visible in
 * the 2 points of padding around the inner panel.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { MAX_WIDTH } from '@/constants/window';

interface Props {
  place: Pick<ViewStyle, 'top' | 'bottom' | 'left' | 'right' | 'width'>;
  children: ReactNode;
}

export const PopupPanelFrame = ({ place, children }: Props) => (
  <LinearGradient colors={gradients.whiteToBlue} style={[styles.frame, place]}>
    <View style={styles.panel}>{children}</View>
  </LinearGradient>
);

/**
 * The inner radius is the outer one less the padding, 16 - 2 = 14, which keeps both curves
 * parallel.
 */
const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    zIndex: 1,
    minWidth: 180,
    maxWidth: MAX_WIDTH,
    padding: 2,
    borderRadius: 16,
    boxShadow: `0 12px 32px ${palette.blackAlpha[60]}`,
  },
  panel: { overflow: 'hidden', borderRadius: 16 - 2, backgroundColor: palette.navy[650] },
});
