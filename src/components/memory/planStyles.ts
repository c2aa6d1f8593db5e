/*
 * Plain style objects whose entries are each checked against a React Native style type while
 * keeping their literal values for callers.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';

export const planStyles = {
  body: { gap: 18, padding: 20 } satisfies ViewStyle,
  cost: { color: palette.whiteAlpha[70], fontSize: 15, textAlign: 'center' } satisfies TextStyle,
  amount: { color: palette.goldenrod, fontFamily: 'Roboto-Bold' } satisfies TextStyle,
  note: { color: palette.whiteAlpha[60], fontSize: 13, lineHeight: 18, textAlign: 'center' } satisfies TextStyle,
} as const;
