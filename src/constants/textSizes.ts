/*
 * Sets the app's font sizes and builds a few named text styles from them, so that both draw on one
 * scale.
 */
import type { TextStyle } from 'react-native';
import { palette } from './palette';

/** All font sizes with their line heights. Spread one into a style: `{ ...TEXT_SIZES[13], color }`. */
export const TEXT_SIZES = {
  10: { fontSize: 10, lineHeight: 13 },
  11: { fontSize: 11, lineHeight: 15 },
  12: { fontSize: 12, lineHeight: 16 },
  13: { fontSize: 13, lineHeight: 18 },
  14: { fontSize: 14, lineHeight: 20 },
  15: { fontSize: 15, lineHeight: 21 },
  16: { fontSize: 16, lineHeight: 22 },
  18: { fontSize: 18, lineHeight: 24 },
  20: { fontSize: 20, lineHeight: 28 },
  22: { fontSize: 22, lineHeight: 30 },
  24: { fontSize: 24, lineHeight: 32 },
  28: { fontSize: 28, lineHeight: 38 },
  36: { fontSize: 36, lineHeight: 46 },
  40: { fontSize: 40, lineHeight: 50 },
} as const;

/**
 * The first three styles name a font and use full white. The others leave the font unset and fade
 * as they shrink: whiteAlpha 80 at size 14, 70 at 13 and 60 at 12. Changing an entry of TEXT_SIZES
 * changes the style that spreads it.
 */
export const TEXT_STYLES = {
  heading: { ...TEXT_SIZES[20], fontFamily: 'Poppins-Bold', color: palette.white },
  title: { ...TEXT_SIZES[18], fontFamily: 'Poppins-Medium', color: palette.white },
  label: { ...TEXT_SIZES[15], fontFamily: 'Roboto-Medium', color: palette.white },
  text: { ...TEXT_SIZES[14], color: palette.whiteAlpha[80] },
  note: { ...TEXT_SIZES[13], color: palette.whiteAlpha[70] },
  small: { ...TEXT_SIZES[12], color: palette.whiteAlpha[60] },
} as const satisfies Record<string, TextStyle>;
