/*
 * Draws a round button with the caller's content in the middle and a ring around it that fills
 * with `progress`. A faint full circle serves as the track, and a dashed circle over it shows the
 * part done.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { FLOATING_MUSIC_BUTTON_SIZE } from './floatingPosition';

/**
 * To the middle of the 3-pixel stroke, so the ring's outer edge is 28 from the centre.
 */
const RADIUS = 26.5;
/**
 * The circumference, about 166.5. A progress of 0.25 draws a dash of about 41.6, and the gap of a
 * full circumference keeps the dash from repeating.
 */
const ROUND = 2 * Math.PI * RADIUS;
const MIDDLE = FLOATING_MUSIC_BUTTON_SIZE / 2;

interface Props {
  label: string;
  /** From 0 to 1, shown on the border clockwise from the bottom. */
  progress?: number;
  onPress: () => void;
  children: ReactNode;
}

/**
 * SVG circles start at the right, so the turn by 90 degrees moves the start to the bottom. At 0
 * the circle is left out, since its round cap could still show as a dot.
 */
export const RoundProgressButton = ({ label, progress = 0, onPress, children }: Props) => (
  <PressableElement label={label} onPress={onPress}>
    <View style={styles.disc}>
      {children}
      <Svg width={FLOATING_MUSIC_BUTTON_SIZE} height={FLOATING_MUSIC_BUTTON_SIZE} style={styles.ring}>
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
  </PressableElement>
);

const styles = StyleSheet.create({
  disc: {
    flexShrink: 0,
    width: FLOATING_MUSIC_BUTTON_SIZE,
    height: FLOATING_MUSIC_BUTTON_SIZE,
    borderRadius: FLOATING_MUSIC_BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.navy[950],
    boxShadow: `0 4px 16px ${palette.blackAlpha[60]}`,
  },
  ring: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
