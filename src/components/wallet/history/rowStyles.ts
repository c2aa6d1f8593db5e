/*
 * Styles shared by the reservation, transaction and usage rows. `words` takes the free width while
 * `amounts` stops at 45%, so long amounts cannot crowd out the text.
 */
import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';

export const rowStyles = StyleSheet.create({
  row: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  words: { flex: 1, gap: 3 },
  title: TEXT_STYLES.label,
  quiet: { ...TEXT_SIZES[12], color: palette.blueGray[200] },
  amounts: { maxWidth: '45%', alignItems: 'flex-end', gap: 4 },
  amount: { ...TEXT_SIZES[16], fontFamily: 'Roboto-Medium', fontVariant: ['tabular-nums'] },
});
