/*
 * Lets the user pick a number between `min` and `max` in fixed steps. SeekBar works with fractions
 * of the range, and this component converts them to values and back. A drag changes only the
 * local, displayed number; the parent hears of it through `onSeek`.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { SeekBar } from '../SeekBar';
import { FieldLabel } from './FieldLabel';

interface Props {
  title: string;
  tooltip?: string;
  value: number;
  min: number;
  /**
   * Must be greater than `min`, as the difference is a divisor below.
   */
  max: number;
  step: number;
  textOf?: (value: number) => string;
  /** Called with the new value at the end of a drag. */
  onChange: (value: number) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Slider({ title, tooltip, value, min, max, step, textOf = String, onChange, disabled, style }: Props) {
  const [dragged, setDragged] = useState<number | null>(null);
  // Number of decimals in `step`: 0.05 gives 2, and 5 gives 0.
  const digits = (String(step).split('.')[1] ?? '').length;
  // Rounds to the nearest step. From 0 to 2 by 0.1, the fraction 0.149 gives 3 steps, and
  // `toFixed` turns 0.30000000000000004 into 0.3. From 0 to 10 by 4, the fraction 1 rounds to 3
  // steps, and `Math.min` cuts 12 to 10.
  const valueAt = (fraction: number) => {
    const steps = Math.round((fraction * (max - min)) / step);
    return Number(Math.min(max, min + steps * step).toFixed(digits));
  };
  // `??` is needed because 0 is a valid dragged value.
  const shown = dragged ?? value;
  return (
    <View style={[styles.slider, disabled && styles.off, style]}>
      <View style={styles.head}>
        <FieldLabel title={title} tooltip={tooltip} />
        <Text style={styles.value}>{textOf(shown)}</Text>
      </View>
      <SeekBar
        label={title}
        valueText={textOf(shown)}
        progress={(shown - min) / (max - min)}
        step={step / (max - min)}
        disabled={disabled}
        colour={palette.blue[100]}
        knobSize={22}
        onDrag={fraction => setDragged(fraction === null ? null : valueAt(fraction))}
        onSeek={fraction => onChange(valueAt(fraction))}
        style={styles.bar}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { gap: 2 },
  off: { opacity: 0.5 },
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 12 },
  value: { ...TEXT_SIZES[16], color: palette.blue[50], fontVariant: ['tabular-nums'] },
  bar: { height: 44 },
});
