/*
 * Draws the surface of a sheet or dialog from nested layers. The padding of the outer gradient
 * shows as a rim, the next layer clips everything to the inner corners, and the last one puts a
 * background colour behind the content.
 */
import { LinearGradient, type LinearGradientPoint } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import type { GradientColors, GradientLocations } from '../look/GradientBorderBackground';

export interface SheetBackgroundOptions {
  modalGradientColors?: GradientColors;
  modalGradientLocations?: GradientLocations;
  modalGradientStart?: LinearGradientPoint;
  modalGradientEnd?: LinearGradientPoint;
  contentBackgroundColor?: string;
}

export const SHEET_BORDER_WIDTH = 2;

export function SheetPanel({
  isDialog,
  children,
  ...look
}: SheetBackgroundOptions & { isDialog: boolean; children: ReactNode }) {
  // Locations are used only if there is one for each colour. Three of them sent along with a
  // gradient of two colours are ignored.
  const { modalGradientColors: own, modalGradientLocations: locations } = look;
  // The default border fades out at the bottom of the window, but a dialog needs all four edges.
  const isUsual = !own || own === gradients.salmonToBlueToBlack;
  // Passing the usual gradient is the same as passing none, so a dialog swaps it too. The
  // comparison is by reference: an equal copy counts as the owner's own and is kept.
  const colors = isUsual ? gradients[isDialog ? 'salmonToBlue' : 'salmonToBlueToBlack'] : own;
  const [outer, inner] = isDialog ? [styles.dialog, styles.insideDialog] : [styles.sheet, styles.insideSheet];
  return (
    <LinearGradient
      colors={colors}
      locations={locations?.length === colors.length ? locations : undefined}
      start={look.modalGradientStart ?? { x: 0, y: 0 }}
      end={look.modalGradientEnd ?? { x: 0, y: 1 }}
      style={[styles.fill, styles.rim, outer]}
    >
      <View style={[styles.fill, styles.glass, inner]}>
        <View style={[styles.fill, { backgroundColor: look.contentBackgroundColor ?? palette.midnightBlueAlpha[80] }]}>
          {children}
        </View>
      </View>
    </LinearGradient>
  );
}

/**
 * The inner corners subtract the border width, 20 - 2 = 18, so that the rim is equally thick
 * around the curve.
 */
const RADIUS = 20;

const styles = StyleSheet.create({
  fill: { flexGrow: 1, flexShrink: 1 },
  rim: { padding: SHEET_BORDER_WIDTH, backgroundColor: palette.navy[950] },
  glass: { overflow: 'hidden', backgroundColor: palette.navyAlpha[50] },
  sheet: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  insideSheet: { borderTopLeftRadius: RADIUS - SHEET_BORDER_WIDTH, borderTopRightRadius: RADIUS - SHEET_BORDER_WIDTH },
  dialog: { borderRadius: RADIUS },
  insideDialog: { borderRadius: RADIUS - SHEET_BORDER_WIDTH },
});
