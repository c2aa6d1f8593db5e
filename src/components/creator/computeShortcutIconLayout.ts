/*
 * Chooses two to four columns for the width left after padding, then fits square icons between the
 * gaps.
 */
import { ICON_LAYOUT as SIZES } from '@/constants/layout';

export function computeShortcutIconLayout(windowWidth: number, horizontalPadding?: number | null) {
  const width = windowWidth - (horizontalPadding || SIZES.DEFAULT_HORIZONTAL_PADDING);
  const numColumns =
    width >= 4 * SIZES.MIN_WIDTH_FOR_FOUR_COLUMNS ? 4 : width >= 3 * SIZES.MIN_WIDTH_FOR_THREE_COLUMNS ? 3 : 2;
  // For a width of 380, four columns and gaps of 8, this is (380 - 24) / 4 = 89.
  const room = Math.floor((width - SIZES.ICON_SPACING * (numColumns - 1)) / numColumns);
  const iconWidth = Math.min(SIZES.ABSOLUTE_MAX_ICON_WIDTH, Math.max(SIZES.ABSOLUTE_MIN_ICON_WIDTH, room));
  return { numColumns, iconWidth, iconHeight: iconWidth, iconSpacing: SIZES.ICON_SPACING };
}
