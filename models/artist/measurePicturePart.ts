/*
 * Finds the box that an SVG fragment fills within a 1000 by 1778 picture, and caches the results.
 */
import { Resvg } from '@resvg/resvg-js';
import type { Rectangle } from '../../art/lib/path';
import { wrapInSvg } from '../../art/lib/svg';
import { createCachedFunction } from '../../kit/cachedFunction';

export const measurePicturePart = createCachedFunction(60, (drawing): Rectangle => {
  // Without a box, the result is a rectangle of no size.
  const { x, y, width, height } = new Resvg(wrapInSvg(1000, 1778, drawing)).getBBox() ?? {
    x: 500,
    y: 800,
    width: 0,
    height: 0,
  };
  return { x, y, width, height };
});
