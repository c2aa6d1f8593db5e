import { palette } from '@/constants/palette';

export const MUSIC_SECTION_TITLE_STYLE = {
  color: palette.white,
  fontFamily: 'Poppins-Medium',
  fontSize: 19,
  lineHeight: 26,
} as const;
