/*
 * Covers its parent with the children, cuts off what sticks out, ignores touches, and uses corners
 * of 14 when `isWide` is set.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const HeroPictures = ({ isWide, children }: { isWide: boolean; children: ReactNode }) => (
  <View style={[styles.pictures, isWide && styles.wide]}>{children}</View>
);

export const VIDEO_CORNERS = 14;

const styles = StyleSheet.create({
  pictures: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  wide: { borderRadius: VIDEO_CORNERS },
});
