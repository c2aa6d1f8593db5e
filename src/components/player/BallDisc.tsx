/*
 * Draws a pressable round disc with its content in the middle and a progress ring on its border.
 * The ring is an SVG laid over the content that ignores touches, so presses reach the surrounding
 * Press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { BALL } from './place';

/**
 * With a stroke of 3 the ring reaches 26.5 + 1.5 = 28 from the centre, so BALL must be at least 56
 * or the ring is clipped.
 */
const RADIUS = 26.5;
/**
 * Circumference, about 166.5, used to turn progress into a dash length.
 */
const ROUND = 2 * Math.PI * RADIUS;
const MIDDLE = BALL / 2;

interface Props {
  label: string;
  /** From 0 to 1, shown on the border clockwise from the bottom. */
  progress?: number;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The arc is one dash followed by a gap of a full circumference, so it cannot repeat: progress
 * 0.25 gives a dash of about 41.6. SVG circles start at the right, and the turn of 90 degrees
 * moves the start to the bottom. At 0 the arc is left out, since round caps could still paint a
 * dot.
 */
export const BallDisc = ({ label, progress = 0, onPress, children }: Props) => (
  <Press label={label} onPress={onPress}>
    <View style={styles.disc}>
      {children}
      <Svg width={BALL} height={BALL} style={styles.ring}>
        <Circle cx={MIDDLE} cy={MIDDLE} r={RADIUS} fill="none" stroke={palette.whiteAlpha[20]} strokeWidth={3} />
        {progress > 0 && (
          <Circle
            cx={MIDDLE}
            cy={MIDDLE}
            r={RADIUS}
            fill="none"
            stroke={palette.blue[100]}
            strokeWidth={3}
            strokeLinecap="round"
            strokeDasharray={`${progress * ROUND} ${ROUND}`}
            transform={`rotate(90 ${MIDDLE} ${MIDDLE})`}
          />
        )}
      </Svg>
    </View>
  </Press>
);

const styles = StyleSheet.create({
  disc: {
    flexShrink: 0,
    width: BALL,
    height: BALL,
    borderRadius: BALL / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.navy[950],
    boxShadow: `0 4px 16px ${palette.blackAlpha[60]}`,
  },
  ring: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
