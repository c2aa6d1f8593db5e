import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { EditInput } from '@/components/kit/form/EditInput';
import { palette } from '@/constants/palette';

interface Props {
  label: string;
  hint?: string;
  placeholder: string;
  value: string;
  onChangeText: (typed: string) => void;
  /** What is wrong with the amount, as it is typed. */
  problem?: string | null;
  disabled?: boolean;
  /** At the right end of the field. */
  end?: ReactNode;
}

/** Where an amount of dollars is typed. */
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
      inputStyles={[styles.input, end !== undefined && styles.besideEnd]}
    />
    <Text aria-hidden style={styles.sign}>
      {'$'}
    </Text>
    <View style={styles.end}>{end}</View>
  </View>
);

const HEIGHT = 56;

const styles = StyleSheet.create({
  input: {
    height: HEIGHT,
    paddingLeft: 36,
    fontFamily: 'Roboto-Medium',
    fontSize: 20,
    fontVariant: ['tabular-nums'],
  },
  besideEnd: { paddingRight: 84 },
  sign: {
    position: 'absolute',
    top: 0,
    left: 16,
    height: HEIGHT,
    color: palette.blueGray[200],
    fontFamily: 'Roboto-Medium',
    fontSize: 20,
    lineHeight: HEIGHT,
    pointerEvents: 'none',
  },
  end: { position: 'absolute', top: 0, right: 6, height: HEIGHT, justifyContent: 'center', pointerEvents: 'box-none' },
});
