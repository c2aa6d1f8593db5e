import { palette } from '@/constants/palette';

export const TEXT_ON_PICTURE_STYLE = {
  textShadowColor: palette.blackAlpha[90],
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 6,
} as const;
