/*
 * Stretches over its parent, clips its children, lets touches pass through to other views, and
 * rounds the corners only when `isWide` is set.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const HeroMediaFrame = ({ isWide, children }: { isWide: boolean; children: ReactNode }) => (
  <View style={[styles.pictures, isWide && styles.wide]}>{children}</View>
);

export const HERO_MEDIA_RADIUS = 12;

const styles = StyleSheet.create({
  pictures: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  wide: { borderRadius: HERO_MEDIA_RADIUS },
});
