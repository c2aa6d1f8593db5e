/*
 * Draws an arm and hand reaching in from the right; near at or below 0 gives an empty string, 0.5
 * leaves them 280 units short, and 1 puts them in place.
 */
import { transformAroundPoint } from '../../lib/movementEffects';
import { box, brushStrokePath, parseBrushPath } from '../../lib/path';
import { path } from '../../lib/svg';

export const drawHand = (near: number) =>
  near <= 0
    ? ''
    : transformAroundPoint(
        path(brushStrokePath(parseBrushPath('940 620 130, 1100 720 150, 1500 960 190, 2700 1680 250')), {
          fill: '#2E6A70',
        }) +
          path(box(850, 450, 130, 262, 60), { fill: '#E2A478' }) +
          [0, 1, 2, 3].map(i => path(box(760 - (i % 3) * 12, 462 + i * 58, 170, 52, 26), { fill: '#F0BC92' })).join(''),
        [900, 600],
        { x: 560 * (1 - near) },
      );
