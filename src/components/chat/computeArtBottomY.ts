import type { ScrollEvent } from '@/components/layout/ScrollProvider';

/** Vertical position of an element in the window, in pixels. */
export interface VerticalRange {
  top: number;
  bottom: number;
}

interface Place {
  /** Lower edge of the art, in pixels, while no picture of the story is near it. */
  usual: number;
  /**
   * Minimum for the lower edge of the art, in pixels: the height of the header, which always covers the top of the
   * window.
   */
  least: number;
  before: number;
  isAtEnd: boolean;
}

const GAP = 12;

/**
 * Computes where the art above the story ends. A picture that scrolls up from the story pushes the art out of the
 * window. The art stays away while the reader scrolls on, and returns at the end of the story or when they scroll back.
 */
export function computeArtBottomY(pictures: readonly VerticalRange[], { usual, least, before, isAtEnd }: Place) {
  const met = pictures.filter(({ top, bottom }) => bottom > Math.max(top, least) && top < usual + GAP);
  if (met.length) return Math.max(least, Math.min(...met.map(({ top }) => top - GAP)));
  const isBack = pictures.length > 0 && pictures.every(({ top }) => top >= usual);
  return before > least || isAtEnd || isBack ? usual : least;
}

const MIN_SCROLL_TO_CHANGE_ART_PX = 48;

export function hasScrolledPastNewestText(
  { contentOffset, contentSize, layoutMeasurement }: ScrollEvent['nativeEvent'],
  isOpening: boolean,
) {
  const top = contentOffset?.y ?? 0;
  const left = (contentSize?.height ?? 0) - (layoutMeasurement?.height ?? 0) - top;
  return (isOpening ? top : left) > MIN_SCROLL_TO_CHANGE_ART_PX;
}
