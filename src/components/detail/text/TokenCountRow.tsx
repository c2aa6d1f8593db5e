/*
 * Shows one line of a token breakdown, with the label on the left and the shortened count on the
 * right.
 */
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { formatCompactNumber } from '@/helpers/text/format';

/**
 * A total row gets a rule above it and brighter bold text. The bold style comes last in each
 * array, so it overrides the normal colour and font.
 */
export const TokenCountRow = ({ label, tokens, isTotal }: { label: string; tokens: number; isTotal?: boolean }) => (
  <View style={[styles.row, isTotal && styles.total]}>
    <Text style={[styles.label, isTotal && styles.bold]}>{label}</Text>
    <Text style={[styles.tokens, isTotal && styles.bold]}>{formatCompactNumber(tokens)}</Text>
  </View>
);

/**
 * Tabular digits share one width, which keeps the numbers aligned in stacked rows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { ...TEXT_SIZES[12], flex: 1, color: palette.whiteAlpha[60], fontFamily: 'Roboto-Regular' },
  tokens: {
    ...TEXT_SIZES[12],
    color: palette.whiteAlpha[70],
    fontFamily: 'Roboto-Regular',
    fontVariant: ['tabular-nums'],
  },
  bold: { color: palette.whiteAlpha[90], fontFamily: 'Roboto-Bold' },
  total: { paddingTop: 5, borderTopWidth: 1, borderTopColor: palette.whiteAlpha[20] },
});
