/*
 * Draws two flights of stairs beside an arched window, with a candle, a cat and a figure who can
 * come down. `come` moves the figure, `set` lowers the sun and fades its shaft of light, and `out`
 * extinguishes the candle, its glow and the room together. The darkening layer ends the main list,
 * so it covers the figure and cat too.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { GOLD, INK } from './hollin-moor-outside';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { ARRIVAL_VERBS, drawSilhouette, PERSON_WORDS } from './kit/figure';
import { drawStairs } from './kit/furnishing';
import { drawHill, drawSunOrMoonDisc } from './kit/land';
import { darkenPicture, drawCandle } from './kit/lights';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
  verticalGradient,
} from './kit/placeDrawing';
import { drawWindow } from './kit/rooms';

/**
 * The flights and landings share edges and must be moved together: the lower flight climbs from 60
 * 1640 to 800 1060, where the right-hand landing begins, and the upper one runs from 820 1070 to
 * 120 510, just inside the left-hand landing. The figure goes from 90 520 to 750 1060 along the
 * upper flight, so at `come` 0.5 it is at 420 790. At 0 it is not drawn at all.
 */
export const drawOnTheStairs: StoryPlaces['views'][string] = ({ out = 0, set = 0, come = 0, ...now } = {}) =>
  createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, '#4E3468'),
      drawRepeatedly(9, i => rect(i * 128 - 20, 0, 40, 1100, '#452E5E')),
      drawWindow(520, 60, 400, 560, verticalGradient(['#4A2A7A', '#D8688A', '#FFC08A'], 50, 560), {
        shape: 'arch',
        bars: [3, 4],
        frame: '#2E1C48',
        view:
          drawHill(430, 40, '#5A3070') +
          rect(400, 470, 700, 200, '#E88A8A') +
          markMovablePart('sun moon', drawSunOrMoonDisc(640, 400 + 130 * set, 46, '#FFF0C8'), {
            does: { set: 'set go sink down disappear' },
          }) +
          rect(760, 516, 300, 14, INK) +
          drawRepeatedly(3, k => rect(780 + k * 50, 516, 9, 60, INK)) +
          fill(`${circle(772, 462, 12)}M758 516V486q14 -16 28 0V516Z`, INK),
      }),
      drawStairs(820, 1070, -700, 560, 9, '#8A5A78', '#2A1840'),
      rect(-20, 510, 150, 570, '#8A5A78'),
      rect(800, 1060, 240, 740, '#6A4468'),
      drawStairs(60, 1640, 740, 580, 9, '#B07A8E', '#2A1840'),
      rect(-20, 1640, 1040, 160, '#3A2450'),
      markMovablePart(
        PERSON_WORDS,
        come > 0
          ? drawSilhouette(90 + 660 * come, 520 + 540 * come, 360, { seconds: now.seconds, colour: '#1E1038' })
          : '',
        { does: { come: ARRIVAL_VERBS } },
      ),
      drawCandle(60, 510, 120, out),
      drawCreature('tomcat', 905, 1060, 130, now, {
        names: 'cat kitten',
        colour: '#3A2A4A',
        flip: true,
        still: drawStandingThing('cat', 905, 1060, 130, { colour: INK }),
      }),
      darkenPicture(out),
    ],
    {
      dark: [drawEdgeShadow('foot', 460, 0.45), drawEdgeShadow('left', 200, 0.3)],
      light: [
        drawLightShaft('540 620,900 620,760 1500,140 1500', '#FFB08A', 0.35 * (1 - set), 0),
        drawShine(60, 400, 260, GOLD, 0.7 * (1 - out)),
      ],
    },
  );
