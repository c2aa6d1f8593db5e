import { palette } from '@/constants/palette';

/** Keeps words legible on whatever is behind them. */
export const TEXT_ON_PICTURE = {
  textShadowColor: palette.blackAlpha[90],
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 6,
} as const;
