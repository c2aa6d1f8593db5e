import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';

export const formNoticeStyles = StyleSheet.create({
  hint: { color: palette.blueGray[200], fontSize: 13.5, lineHeight: 19 },
  warning: { color: palette.orange[300], fontSize: 13.5, lineHeight: 19 },
  done: { color: palette.green[300], fontSize: 13.5, lineHeight: 19 },
  link: { minHeight: 44, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
