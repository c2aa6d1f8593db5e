/*
 * The shared text style for shelf titles, readonly through `as const`.
 */
import { palette } from '@/constants/palette';

export const SHELF_TITLE = {
  color: palette.white,
  fontFamily: 'Poppins-Medium',
  fontSize: 19,
  lineHeight: 26,
} as const;
