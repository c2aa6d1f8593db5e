import { LinearGradient, type LinearGradientPoint } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { face } from './filling';

export type GradientColors = readonly [string, string, ...string[]];
export type GradientLocations = readonly [number, number, ...number[]];

/** Colours on their way through a surface; from left to right unless told otherwise. */
export interface Gradient {
  colors: GradientColors;
  locations?: GradientLocations;
  start?: LinearGradientPoint;
  end?: LinearGradientPoint;
}

interface Props {
  rim: Gradient;
  fill: Gradient;
  rimWidth?: number;
  children: ReactNode;
}

/** The face of a round button: a fill in a glowing rim. It takes the size of what it is put in. */
export function Rimmed({ rim, fill, rimWidth = 1.5, children }: Props) {
  const inside = across(fill);
  return (
    <>
      {/* Where the rim is transparent, the fill reaches the edge. */}
      <LinearGradient {...inside} {...face} style={[StyleSheet.absoluteFill, styles.round]} />
      <LinearGradient {...across(rim)} style={[styles.rim, styles.round, { padding: rimWidth }]}>
        <LinearGradient {...inside} style={[styles.fill, styles.round]}>
          {children}
        </LinearGradient>
      </LinearGradient>
    </>
  );
}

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
