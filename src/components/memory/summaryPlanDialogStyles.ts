/*
 * Plain style objects with font settings spread from the shared text sizes; the colours come after
 * the spread, so they win over a colour in it.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export const summaryPlanDialogStyles = {
  body: { gap: 18, padding: 20 } satisfies ViewStyle,
  cost: { ...TEXT_SIZES[15], color: palette.whiteAlpha[70], textAlign: 'center' } satisfies TextStyle,
  amount: { color: palette.goldenrod, fontFamily: 'Roboto-Bold' } satisfies TextStyle,
  note: { ...TEXT_SIZES[13], color: palette.whiteAlpha[60], textAlign: 'center' } satisfies TextStyle,
} as const;
