/*
 * Look shared by chat sheets: automatic height, pink gradient and navy content.
 */
import { gradients, palette } from '@/constants/palette';

export const pinkSheetStyleProps = {
  autoHeight: true,
  modalGradientColors: gradients.roseToDeepPink,
  contentBackgroundColor: palette.navy[750],
} as const;
