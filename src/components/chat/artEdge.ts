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
