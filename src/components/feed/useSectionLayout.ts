/*
 * Chooses the card measurements of a section by whether the layout is the desktop one.
 */
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { CARD_CONSTANTS } from '@/constants/layout';
import { IS_WEB } from '@/constants/platform';
import { computeCardHeight } from './ContentCard';

const sizes = (cardWidth: number, titleFontSize: number, descriptionLines: number) => ({
  cardWidth,
  columnWidth: cardWidth + CARD_CONSTANTS.CARD_HORIZONTAL_MARGINS,
  rowHeight: computeCardHeight(cardWidth) + CARD_CONSTANTS.CARD_VERTICAL_MARGINS,
  titleFontSize,
  descriptionLines,
  /** Phones support too few video players for a page of shelves. */
  videoEnabled: IS_WEB,
});

/**
 * Both sets are computed once when the module loads, so the hook returns the same object until the
 * layout changes and causes no needless renders.
 */
const desktop = sizes(170, 20, 3);
const others = sizes(150, 16, 2);

export const useSectionLayout = () => (useLayoutContext().isDesktopLayout ? desktop : others);
