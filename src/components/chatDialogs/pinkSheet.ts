import { gradients, palette } from '@/constants/palette';

/** The sheets of the chat that are as tall as what they hold. */
export const pinkSheet = {
  autoHeight: true,
  modalGradientColors: gradients.roseToDeepPink,
  contentBackgroundColor: palette.navy[750],
} as const;
