import type { TextStyle } from 'react-native';
import { palette } from './palette';

/** The sizes of text, as most screens have them. Regular text is drawn in the device's own font. */
export const TEXT_SIZES = {
  /** The name of a page, or of what it is about. */
  heading: { fontFamily: 'Poppins-Bold', fontSize: 20, lineHeight: 28, color: palette.white },
  /** Of a card, a dialog or a group. */
  title: { fontFamily: 'Poppins-Medium', fontSize: 17, lineHeight: 24, color: palette.white },
  /** What a row, a field or a figure is called. */
  label: { fontFamily: 'Roboto-Medium', fontSize: 15, lineHeight: 20, color: palette.white },
  text: { fontSize: 14, lineHeight: 20, color: palette.whiteAlpha[80] },
  /** What explains something else. */
  note: { fontSize: 13, lineHeight: 18, color: palette.whiteAlpha[70] },
  /** Dates, units and other things beside the point. */
  small: { fontSize: 12, lineHeight: 16, color: palette.whiteAlpha[60] },
} as const satisfies Record<string, TextStyle>;
