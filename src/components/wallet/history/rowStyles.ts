import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';

export const rowStyles = StyleSheet.create({
  row: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  words: { flex: 1, gap: 3 },
  title: { color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 15 },
  quiet: { color: palette.blueGray[200], fontSize: 12.5 },
  amounts: { maxWidth: '45%', alignItems: 'flex-end', gap: 4 },
  amount: { fontFamily: 'Roboto-Medium', fontSize: 16, fontVariant: ['tabular-nums'] },
});
