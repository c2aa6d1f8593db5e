/*
 * Changes a number in fixed steps with a minus and a plus button on either side of the value. The
 * parent holds the number; a press reports the new one, already limited to the range, through
 * `onChange`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { PressableElement } from '../PressableElement';
import { Field } from './Field';

interface Props {
  title: string;
  tooltip?: string;
  value: number;
  min: number;
  max: number;
  /**
   * Expected to be positive, since its sign decides which button gets the plus icon.
   */
  step?: number;
  /**
   * Formats only the number in the middle; the spoken button labels use the plain step.
   */
  textOf?: (value: number) => string;
  onChange: (value: number) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function NumberStepper({
  title,
  tooltip,
  value,
  min,
  max,
  step = 1,
  textOf = String,
  onChange,
  disabled,
  style,
}: Props) {
  // Called as a plain function for both buttons, with the step negated for the left one.
  const button = (by: number) => {
    // A last step may be shorter: from 9 with step 5 and a maximum of 10, the result is 10.
    const next = Math.min(max, Math.max(min, value + by));
    // At a limit the clamped result equals the value, so that button is disabled.
    const isOff = disabled || next === value;
    return (
      <PressableElement
        label={`${title} ${by > 0 ? '+' : '−'}${Math.abs(by)}`}
        disabled={isOff}
        onPress={() => onChange(next)}
        style={[styles.step, isOff && styles.off]}
      >
        <Ionicons name={by > 0 ? 'add' : 'remove'} size={20} color={palette.white} />
      </PressableElement>
    );
  };
  return (
    <Field title={title} tooltip={tooltip} style={style}>
      <View style={styles.stepper}>
        {button(-step)}
        <Text aria-live="polite" style={styles.value}>
          {textOf(value)}
        </Text>
        {button(step)}
      </View>
    </Field>
  );
}

/**
 * Digits of equal width keep the number from shifting as it changes.
 */
const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  step: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.35 },
  value: { ...TEXT_SIZES[18], color: palette.white, fontFamily: 'Roboto-Medium', fontVariant: ['tabular-nums'] },
});
