/*
 * Paints a sunset seen from the water through a bridge arch, with the near boat and its lantern in
 * front. Everything far away sits in one scaled group, while the water, boat and lantern are
 * painted after it and keep their size. Progress for go, set, drop and out therefore changes
 * different layers, and list order decides what the water hides.
 */
import { mix } from '../lib/colour';
import { markMovablePart } from '../lib/movableParts';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawSky, drawSunOrMoonDisc } from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { shiftAroundPoint } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
  verticalGradient,
} from './kit/placeDrawing';
import { drawMasonry, drawSkyline } from './kit/town';

/**
 * Tints only the glow around the lantern; the lantern's own shapes have fixed colours.
 */
const LAMP = '#FFD27A';

/**
 * go enlarges the far group about 500, 900, up to 2.1 times, which reads as the boat moving
 * closer. The empty boat part only carries its words.
 */
export const drawUnderTheBridge: StoryPlaces['views'][string] = ({ set = 0, drop = 0, out = 0, go = 0 } = {}) => {
  // Follows the inner edge of the stone ring, so a change to one needs the same change in the
  // other.
  const arch = 'M70 1010V640C90 320 910 320 930 640V1010Z';
  // The group tag opens as a plain string and closes after the streetlamp, so both strings must
  // stay and keep their places. The sandwich falls with the square of drop, fades from 0.9 on, and
  // goes behind the water painted later.
  return createPlaceDrawing(
    [
      `<g transform="translate(500 900) scale(${1 + 1.1 * go ** 1.3}) translate(-500 -900)">`,
      drawSky(['#4A2E5A', '#C85A4A', '#FFC070'], 500),
      drawMasonry(-10, 250, 1020, 900, '#6A3A4A', { high: 62, wide: 150 }),
      fill('M30 1010V640C50 270 950 270 970 640V1010H930V640C910 320 90 320 70 640V1010Z', '#8A5258'),
      drawRepeatedly(15, i => {
        // Dividing by 14 lets fifteen joints span the half circle with both ends included; the
        // eighth stands upright at x 500, from y 388 to 348.
        const turn = Math.PI * (i / 14);
        return drawLine(
          `M${500 - Math.cos(turn) * 440} ${650 - Math.sin(turn) * 262}L${500 - Math.cos(turn) * 478} ${650 - Math.sin(turn) * 302}`,
          '#5A2E3E',
          6,
        );
      }),
      group(
        { clip: arch },
        rect(0, 300, 1000, 760, verticalGradient(['#F2784A', '#FFC070', '#FFE8A8'], 380, 880)),
        markMovablePart(
          'sun moon',
          drawSunOrMoonDisc(500, 800 + 260 * set, 150, set > 0 ? mix('#FFF8D8', '#FF8A4A', set) : '#FFF8D8'),
          {
            does: { set: 'set go sink disappear down' },
          },
        ),
        drawSkyline(880, 200, '#A8484A', { seed: 15, spires: true, count: 16 }),
      ),
      rect(-10, 236, 1020, 34, '#A86A62'),
      drawRepeatedly(17, i => rect(i * 62 - 6, 156, 22, 84, '#5A2E3E')),
      rect(-10, 130, 1020, 34, '#7A4450'),
      markMovablePart(
        'sandwich bread cheese',
        shiftAroundPoint(
          650,
          100,
          { y: 1300 * drop ** 2, turn: 250 * drop, opacity: drop > 0.9 ? 10 * (1 - drop) : 1 },
          place(
            fill('M-70 0L10 -76L84 0Z', '#FFF4DC') +
              fill('M-62 -8L10 -62L72 -8Z', '#E8A23A') +
              rect(-70, -8, 154, 14, '#FFF4DC', 5),
            { x: 650, y: 128 },
          ),
        ),
        { does: { drop: 'fall drop tumbl slip splash land' } },
      ),
      drawPlacedThing('streetlamp', 190, 150, 150, { colour: '#3A1E30' }),
      '</g>',
      markMovablePart('we boat bow ship', '', { does: { go: 'go float sail glid pass mov driv row drift travel' } }),
      rect(0, 880, 1000, 900, verticalGradient(['#FFB060', '#D85A44', '#5A2440', '#2A1426'], 880, 1700)),
      drawManyRandomly(50, 5, ({ between }, i) => {
        // The power crowds ripples towards the horizon. Number 25 has t near 0.41, so it lies
        // around y 1209 instead of halfway down at 1280.
        const t = (i / 50) ** 1.3;
        // long is half the ripple's length; both it and the sideways spread grow as t nears the
        // viewer.
        const [x, long] = [500 + between(-1, 1) * (150 + 420 * t), between(50, 130) * (0.6 + t)];
        return fill(
          `M${x - long} ${900 + t * 760}q${long} ${-5 - t * 12} ${long * 2} 0q${-long} ${5 + t * 12} ${-long * 2} 0Z`,
          '#FFE2A0',
          { opacity: 0.8 - t * 0.3 },
        );
      }),
      fill('M620 1778C660 1560 760 1400 930 1330L1040 1350V1800Z', '#2A1420') +
        fill('M700 1778C740 1620 810 1480 930 1400L1040 1420V1800Z', '#7A4A3A'),
      markMovablePart(
        'lantern lamp light',
        rect(902, 1130, 18, 240, '#2A1420') +
          fill('M868 1010H954L966 1130H856Z', '#FFF2C0') +
          rect(850, 1128, 122, 18, '#2A1420') +
          fill('M856 1010Q911 950 966 1010Z', '#2A1420'),
        { does: { out: EXTINGUISH_VERBS } },
      ),
      darkenPicture(Math.max(out, set * 0.5)),
    ],
    {
      dark: [drawEdgeShadow('foot', 300, 0.4), drawEdgeShadow('top', 120, 0.2)],
      light: [drawShine(500, 800, 420, '#FFE8A8', 0.5 * (1 - set)), drawShine(911, 1070, 200, LAMP, 0.6 * (1 - out))],
      inks: ['#2A1426', '#8A3A44', '#F28A4A', '#FFE2A0'],
    },
  );
};
