import { palette } from '@/constants/palette';

/** How every music page names its parts. */
export const SHELF_TITLE = {
  color: palette.white,
  fontFamily: 'Poppins-Medium',
  fontSize: 19,
  lineHeight: 26,
} as const;
