import { CARD_CONSTANTS } from '@/constants/layout';
import { useCardLayout, useLayoutContext } from './LayoutProvider';

/** On each side of a tablet's page. A phone has no room for it, and a desktop's page has the sidebar. */
const TABLET_MARGIN = 16;

/** The columns of content cards on a page of this width, and the space that is left on each side of them. */
export function useCardGrid(pageWidth: number) {
  const margin = useLayoutContext().isTabletLayout ? TABLET_MARGIN : 0;
  const grid = useCardLayout(0, pageWidth - 2 * margin);
  const taken = grid.numColumns * (grid.cardWidth + CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS);
  return { ...grid, side: Math.max(12, Math.floor((pageWidth - taken) / 2)) };
}
