/*
 * Computes the geometry of the media grid without touching the screen: column count and width from
 * the available width, the height of each card, and then the position of all cards.
 */
import { MEDIA_CARD_DEFAULT_HEIGHT, MEDIA_CARD_MAX_HEIGHT, MEDIA_CARD_MIN_HEIGHT } from '@/constants/measures';
import type { MediaRecord } from '@/types/media';
import { getMediaGenerationState } from './galleryItemList';

interface GridMeasure {
  columns: number;
  columnWidth: number;
  /** Space in pixels to the left and right of the grid. */
  side: number;
  gap: number;
}

export function computeMediaGridSize(width: number): GridMeasure {
  // This is an index into the thresholds, not a count: 1280 gives 0 and thus 6 columns, 768 gives
  // 2 and thus 4, and no match gives 3. The thresholds must stay in descending order, since the
  // first match wins.
  const columns = [1280, 1024, 768].findIndex(least => width >= least);
  const count = columns < 0 ? 3 : 6 - columns;
  const [side, gap] = width < 360 ? [10, 4] : [14, 8];
  return { columns: count, columnWidth: (width - 2 * side - gap * (count - 1)) / count, side, gap };
}

export function cardHeight(item: MediaRecord, columnWidth: number) {
  const { width, height } = item;
  // A missing or zero size would break the division below, and an unfinished item has no final
  // picture to fit.
  if (!width || !height || getMediaGenerationState(item) !== 'ready') return MEDIA_CARD_DEFAULT_HEIGHT;
  const fitting = Math.round((columnWidth * height) / width);
  return Math.min(MEDIA_CARD_MAX_HEIGHT, Math.max(MEDIA_CARD_MIN_HEIGHT, fitting));
}

export interface CardPosition {
  column: number;
  top: number;
  height: number;
}

/** Cards that are added later don't move earlier ones. */
export function arrangeCardsInColumns(heights: readonly number[], columns: number, gap: number) {
  // The top of the next card in each column. There must be at least one column.
  const ends = Array<number>(columns).fill(0);
  const places = heights.map((height): CardPosition => {
    const top = Math.min(...ends);
    // With equally short columns the leftmost is taken. A place depends only on the cards before
    // it, which keeps earlier cards where they are.
    const column = ends.indexOf(top);
    ends[column] = top + height + gap;
    return { column, top, height };
  });
  return { places, height: Math.max(0, ...ends) };
}
