/*
 * Provides an on/off switch and, separately, its bare drawing. The switch is controlled: a press
 * reports the opposite of `value`, and the knob slides when the parent passes the new value.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { highContrastKnobProps } from '../look/highContrastMarkers';
import { TransitionView } from '../motion/TransitionView';
import { PressableElement } from '../PressableElement';

interface Props {
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  /**
   * Blocks presses as `disabled` does, but screen readers are told of it as a separate state.
   */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const Switch = ({ label, value, onValueChange, disabled = false, busy = false, style }: Props) => (
  <PressableElement
    label={label}
    accessibilityRole="switch"
    accessibilityState={{ checked: value, disabled, busy }}
    disabled={disabled || busy}
    onPress={() => onValueChange(!value)}
    style={[styles.reach, style]}
  >
    <SwitchIcon value={value} />
  </PressableElement>
);

/** Only the drawing of a switch, for a row that can be pressed as a whole. */
export const SwitchIcon = ({ value, colour = palette.blue[275] }: { value: boolean; colour?: string }) => (
  <TransitionView style={[styles.track, slow, value && { backgroundColor: colour, borderColor: colour }]}>
    <TransitionView {...highContrastKnobProps} style={[styles.knob, slow, value && styles.right]}>
      <View />
    </TransitionView>
  </TransitionView>
);

/**
 * Shared by track and knob so that colour and position change over the same time. The cast is
 * there because these transition properties aren't part of `ViewStyle`.
 */
const slow = {
  transitionProperty: ['transform', 'backgroundColor', 'borderColor'],
  transitionDuration: '160ms',
} as unknown as ViewStyle;

/**
 * The track is 48 wide inside its borders. The knob starts at 3 and, moved by 20, ends at 3 + 20 +
 * 22 = 45, which leaves the same gap of 3 on the right. Changing one of these widths means
 * adjusting the shift.
 */
const styles = StyleSheet.create({
  reach: { height: 46, justifyContent: 'center' },
  track: {
    width: 50,
    height: 30,
    justifyContent: 'center',
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[40],
    backgroundColor: palette.whiteAlpha[12],
  },
  knob: {
    width: 22,
    height: 22,
    marginLeft: 3,
    borderRadius: 99,
    backgroundColor: palette.white,
    transform: [{ translateX: 0 }],
    boxShadow: `0 1px 3px ${palette.blackAlpha[40]}`,
  },
  right: { transform: [{ translateX: 20 }] },
});
