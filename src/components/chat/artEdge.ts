import type { ScrollEvent } from '@/components/layout/ScrollProvider';

/** Where something stands in the window, from top to bottom. */
export interface Band {
  top: number;
  bottom: number;
}

interface Place {
  /** Where the art ends while nothing comes up to it. */
  usual: number;
  /** What covers the top of the window anyway. */
  least: number;
  /** Where it ended before. */
  before: number;
  isAtEnd: boolean;
}

const GAP = 12;

/**
 * Where the art above the story ends. Two pictures never share a place: one that comes up from below pushes the art out of
 * the window. Whoever reads on past it keeps the lines that they see, until they come to the end or go back.
 */
export function artEdge(pictures: readonly Band[], { usual, least, before, isAtEnd }: Place) {
  const met = pictures.filter(({ top, bottom }) => bottom > Math.max(top, least) && top < usual + GAP);
  if (met.length) return Math.max(least, Math.min(...met.map(({ top }) => top - GAP)));
  const isBack = pictures.length > 0 && pictures.every(({ top }) => top >= usual);
  return before > least || isAtEnd || isBack ? usual : least;
}

/** A list that settles, or a look at the last line, leaves the art where it is. */
const FAR = 48;

/**
 * Whether the reader has gone on from where the newest part of the story was put before them: the head of its opening, and
 * later its end. Then the words have the room, until they come back.
 */
export function hasReadOn(
  { contentOffset, contentSize, layoutMeasurement }: ScrollEvent['nativeEvent'],
  isOpening: boolean,
) {
  const top = contentOffset?.y ?? 0;
  const left = (contentSize?.height ?? 0) - (layoutMeasurement?.height ?? 0) - top;
  return (isOpening ? top : left) > FAR;
}
