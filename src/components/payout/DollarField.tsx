/*
 * A text input for dollar amounts with a fixed currency sign in front and room for an element such
 * as a button at the end. Both are laid over the input, whose padding keeps the text clear of
 * them. The parent owns the value and receives what was typed as it is, so cleaning and checking
 * are up to the parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

interface Props {
  label: string;
  hint?: string;
  placeholder: string;
  value: string;
  onChangeText: (typed: string) => void;
  /**
   * Null, undefined and an empty string all mean that there is nothing to report.
   */
  problem?: string | null;
  disabled?: boolean;
  /**
   * Only undefined counts as absent; null would still reserve the space on the right.
   */
  end?: ReactNode;
}

export const DollarField = ({ label, hint, placeholder, value, onChangeText, problem, disabled, end }: Props) => (
  <View>
    <EditInput
      value={value}
      onChangeText={onChangeText}
      problem={problem ? { message: problem, takesCursor: false } : null}
      inputProps={{
        accessibilityLabel: label,
        accessibilityHint: hint,
        placeholder,
        keyboardType: 'decimal-pad',
        returnKeyType: 'done',
        editable: !disabled,
      }}
      inputStyles={[styles.input, end !== undefined && styles.besideEnd, Boolean(problem) && styles.aboveProblem]}
      containerStyles={styles.field}
    />
    <View aria-hidden style={[styles.aside, styles.start]}>
      <Text style={styles.sign}>{'$'}</Text>
    </View>
    <View style={[styles.aside, styles.end]}>{end}</View>
  </View>
);

/**
 * Shared by the input and both overlays. They are fixed to the top, so they stay centred on the
 * input when a message below makes the field taller.
 */
const HEIGHT = 56;

/**
 * The left padding of 36 leaves 20 points for the sign, which starts at 16. Touches on the sign go
 * through to the input, while 'box-none' does the same around the end element but keeps the
 * element itself pressable.
 */
const styles = StyleSheet.create({
  input: {
    fontSize: TEXT_SIZES[20].fontSize,
    height: HEIGHT,
    paddingLeft: 36,
    fontFamily: 'Roboto-Medium',
    fontVariant: ['tabular-nums'],
  },
  field: { gap: 0 },
  aboveProblem: { marginBottom: 8 },
  besideEnd: { paddingRight: 84 },
  aside: { position: 'absolute', top: 0, height: HEIGHT, justifyContent: 'center', pointerEvents: 'box-none' },
  start: { left: 16, pointerEvents: 'none' },
  end: { right: 6 },
  sign: { ...TEXT_SIZES[20], color: palette.blueGray[200], fontFamily: 'Roboto-Medium' },
});
