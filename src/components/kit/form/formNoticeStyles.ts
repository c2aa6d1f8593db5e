/*
 * Holds the text styles shared by small form notices, coloured by kind, and a link style tall
 * enough to press comfortably.
 */
import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export const formNoticeStyles = StyleSheet.create({
  hint: { ...TEXT_SIZES[13], color: palette.blueGray[200] },
  warning: { ...TEXT_SIZES[13], color: palette.orange[300] },
  done: { ...TEXT_SIZES[13], color: palette.green[300] },
  link: { minHeight: 44, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
