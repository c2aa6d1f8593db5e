/*
 * Computes the card grid for a page together with the side padding that centres it.
 */
import { CARD_CONSTANTS } from '@/constants/layout';
import { useCardLayout, useLayoutContext } from './LayoutProvider';

const TABLET_MARGIN = 16;

export function useCardGrid(pageWidth: number) {
  const margin = useLayoutContext().isTabletLayout ? TABLET_MARGIN : 0;
  const grid = useCardLayout(0, pageWidth - 2 * margin);
  // Width that the columns really occupy, including the margins of each card.
  const taken = grid.numColumns * (grid.cardWidth + CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS);
  // Half of the remaining width goes to each side, but at least 12 px: with a page of 1000 and 941
  // taken, 59 / 2 is rounded down to 29.
  return { ...grid, side: Math.max(12, Math.floor((pageWidth - taken) / 2)) };
}
