/*
 * Builds a rounded button ground with a gradient rim from stacked layers. A fill lies at the back,
 * the rim gradient above it, and a second fill with the children inside the rim's padding. The
 * parent has to give the size, since the back layer is absolute and the others stretch with
 * `flex`.
 */
import { LinearGradient, type LinearGradientPoint } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { highContrastButtonProps } from './highContrastMarkers';

/**
 * The types demand at least two entries, as a gradient needs a beginning and an end.
 */
export type GradientColors = readonly [string, string, ...string[]];
export type GradientLocations = readonly [number, number, ...number[]];

/** A gradient, by default from left to right. */
export interface Gradient {
  colors: GradientColors;
  locations?: GradientLocations;
  start?: LinearGradientPoint;
  end?: LinearGradientPoint;
}

interface Props {
  rim: Gradient;
  fill: Gradient;
  /**
   * Used as the padding between the rim's outer edge and the inner fill.
   */
  rimWidth?: number;
  children: ReactNode;
}

export function GradientBorderBackground({ rim, fill, rimWidth = 1.5, children }: Props) {
  const inside = across(fill);
  return (
    <>
      {/* If the rim is transparent, the fill covers the whole button. */}
      <LinearGradient {...inside} {...highContrastButtonProps} style={[StyleSheet.absoluteFill, styles.round]} />
      <LinearGradient {...across(rim)} style={[styles.rim, styles.round, { padding: rimWidth }]}>
        <LinearGradient {...inside} style={[styles.fill, styles.round]}>
          {children}
        </LinearGradient>
      </LinearGradient>
    </>
  );
}

/**
 * Fills in a missing `start` or `end`, at half height on the left and right edges.
 */
const across = ({ start = { x: 0, y: 0.5 }, end = { x: 1, y: 0.5 }, ...colours }: Gradient) => ({
  ...colours,
  start,
  end,
});

const styles = StyleSheet.create({
  round: { borderRadius: 99 },
  rim: { flex: 1 },
  fill: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
