import type { TextStyle } from 'react-native';
import { palette } from './palette';

/** Shared text styles. Regular text uses the system font. */
export const TEXT_SIZES = {
  /** Page titles. */
  heading: { fontFamily: 'Poppins-Bold', fontSize: 20, lineHeight: 28, color: palette.white },
  /** Titles of cards, dialogs and groups. */
  title: { fontFamily: 'Poppins-Medium', fontSize: 17, lineHeight: 24, color: palette.white },
  /** Labels of rows, fields and statistics. */
  label: { fontFamily: 'Roboto-Medium', fontSize: 15, lineHeight: 20, color: palette.white },
  text: { fontSize: 14, lineHeight: 20, color: palette.whiteAlpha[80] },
  /** Explanations. */
  note: { fontSize: 13, lineHeight: 18, color: palette.whiteAlpha[70] },
  /** Dates, units and other secondary information. */
  small: { fontSize: 12, lineHeight: 16, color: palette.whiteAlpha[60] },
} as const satisfies Record<string, TextStyle>;
