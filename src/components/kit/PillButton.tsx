import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { gradients, palette } from '@/constants/palette';
import { Press } from './Press';

type Stops = readonly [string, string, ...string[]];

type Props = {
  label: string;
  onPress?: () => void;
  /** Stands before the label. */
  icon?: ReactNode;
  /** Gradients from left to right; a quiet button has none of its own. */
  rim?: Stops;
  fill?: Stops;
  quiet?: boolean;
  height?: number;
  disabled?: boolean;
  /** Shows that the press is being worked on, and takes no other. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The application's button: a glowing pill for what one came to do, a quiet outline for the way out. */
export function PillButton({
  label,
  onPress,
  icon,
  quiet = false,
  rim = quiet ? [palette.whiteAlpha[20], palette.whiteAlpha[20]] : gradients.softPinkFadeToBlue,
  fill = quiet ? [palette.navy[650], palette.navy[650]] : gradients.darkBlueToIndigo,
  height = 48,
  disabled = false,
  busy = false,
  style,
}: Props) {
  const off = disabled || busy;
  return (
    <Press
      label={label}
      onPress={onPress}
      disabled={off}
      accessibilityState={{ busy }}
      style={[styles.button, { height }, !quiet && !off && styles.glow, disabled && styles.off, style]}
    >
      {/* Where the rim is transparent, the fill reaches the edge. */}
      <LinearGradient colors={fill} start={left} end={right} style={[StyleSheet.absoluteFill, styles.ground]} />
      <LinearGradient colors={rim} start={left} end={right} style={styles.rim}>
        <LinearGradient colors={fill} start={left} end={right} style={styles.fill}>
          {busy ? <ActivityIndicator aria-hidden size="small" color={palette.white} /> : icon}
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </LinearGradient>
      </LinearGradient>
    </Press>
  );
}

const left = { x: 0, y: 0.5 };
const right = { x: 1, y: 0.5 };

const styles = StyleSheet.create({
  button: { borderRadius: 99 },
  glow: { boxShadow: `0 4px 20px ${palette.brandBlueAlpha[50]}` },
  off: { opacity: 0.5 },
  ground: { borderRadius: 99 },
  rim: { flex: 1, borderRadius: 99, padding: 1.5 },
  fill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 99,
    paddingHorizontal: 20,
  },
  label: { flexShrink: 1, color: palette.white, fontSize: 15, fontWeight: 'bold' },
});
