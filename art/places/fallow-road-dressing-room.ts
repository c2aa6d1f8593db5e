/*
 * Draws a football dressing room where a leak drips into a bucket beneath a hanging shirt. The
 * drip, full and wave values move the water, the bucket and the shirt independently, so a caller
 * that wants the bucket to fill while it drips has to pass both. Strings are painted back to
 * front, from wall and bench to the bucket.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import type { StoryPlaces } from './kit';
import { drawGround } from './kit/land';
import { shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawPlacedThing,
  drawRepeatedly,
  drawStandingThing,
  fill,
  rect,
  writing,
} from './kit/placeDrawing';

/**
 * Equal to LIGHT in fallow-road.ts, which imports this module; importing it back from there would
 * make a cycle.
 */
const LIGHT = '#F6FBE0';

/**
 * The bucket fills in thresholds. Its water surface appears as soon as full is above 0 and has its
 * whole width at 0.5; above 0.3 the puddle spreads, and between 0.4 and 0.8 five streams lengthen
 * to 300. The puddle goes before the bucket and the streams after it, so water runs down the
 * front.
 */
export const drawDressingRoom: StoryPlaces['views'][string] = ({ drip = 0, full = 0, wave = 0, seconds = 0 } = {}) =>
  createPlaceDrawing(
    [
      rect(0, 0, 1000, 1120, '#123428') + rect(0, 0, 1000, 640, '#1E4A38'),
      drawRepeatedly(9, r =>
        drawRepeatedly(9, i => ((i + r) % 3 ? '' : rect(i * 124 - (r % 2) * 62, 650 + r * 54, 118, 48, '#184030', 3))),
      ),
      rect(-10, 190, 1020, 30, '#7A5236'),
      [-30, 150, 690, 870, 1030].map(x => drawPlacedThing('shirt', x, 640, 400, { colour: '#A82A2E' })).join(''),
      rect(492, 214, 16, 50, '#4A3426') +
        markMovablePart(
          'shirt jersey nine hero',
          shiftAroundPoint(
            500,
            240,
            { turn: 9 * wave * Math.sin(seconds * 4), narrow: 1 + 0.06 * wave * Math.sin(seconds * 8) },
            drawStandingThing('shirt', 500, 700, 500, { colour: '#FFFFFF' }) +
              writing('9', 500, 480, 150, '#D8342E', 7),
          ),
          { does: { wave: 'wav danc mov swing sway flutter wak com shak' } },
        ),
      rect(-10, 900, 1020, 46, '#B8804A') + rect(-10, 946, 1020, 24, '#6A4630'),
      [90, 870].map(x => rect(x, 970, 40, 160, '#4A3426')).join(''),
      drawPlacedThing('football', 800, 904, 150),
      drawGround(1110, ['#3E5A4E', '#0E1E1A']),
      markMovablePart(
        'drop water drip leak',
        drawRepeatedly(3, i => {
          // At seconds 0 the moving formula gives 840, 970 and 1100, the same as the resting
          // drops, so a drip that starts there doesn't jump. The drops wrap within 720 to 1200,
          // and the bucket painted later covers their last stretch.
          const y = drip > 0 ? 720 + ((120 + i * 130 + seconds * 430) % 480) : 840 + i * 130;
          return fill(`M500 ${y}q26 52 0 66q-26 -14 0 -66Z`, '#DFF4FA');
        }),
        { does: { drip: 'drip fall drop leak run pour com flow' } },
      ),
      fill(circle(500, 1450, 360, 66), '#9AC0BC') + fill(circle(500, 1444, 270, 44), '#C8E4DC'),
      markMovablePart(
        'bucket pail puddle',
        (full > 0.3 ? fill(circle(500, 1470, 360 + 260 * full, 66 + 130 * full), '#9AC0BC') : '') +
          drawStandingThing('bucket', 500, 1470, 340, { colour: '#6A8A94' }) +
          (full > 0
            ? fill(circle(500, 1160 + 20 * (1 - full), 150 * Math.min(1, full * 2), 30), '#C8E4DC') +
              drawRepeatedly(full > 0.4 ? 5 : 0, i =>
                rect(370 + i * 58, 1160, 26, 300 * span(full, 0.4, 0.8), '#C8E4DC', 13),
              )
            : ''),
        { does: { full: 'overflow fill spill flood run' } },
      ),
    ],
    {
      dark: [
        drawEdgeShadow('foot', 320, 0.5),
        drawEdgeShadow('left', 300, 0.55),
        drawEdgeShadow('right', 300, 0.55),
        drawEdgeShadow('top', 130, 0.4),
      ],
      light: [drawLightShaft('430 -20,570 -20,860 1470,140 1470', LIGHT, 0.55, 0.12)],
    },
  );
