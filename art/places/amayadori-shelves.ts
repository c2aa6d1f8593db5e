/*
 * Paints a view with five shelves of umbrellas, a ladder, a climbing figure and boots that cross
 * the floor. The umbrellas are computed from row and column, so dance moves them all while drop
 * concerns a single one. Each movable part lists word beginnings under the name of the progress
 * value that drives it.
 */
import { markMovablePart } from '../lib/movableParts';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawSilhouette, PERSON_WORDS } from './kit/figure';
import { arc, shiftAroundPoint } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
} from './kit/placeDrawing';

const [INK, PALE, WOOD, LAMP] = ['#16222E', '#D6E2E4', '#7A5236', '#FFE0A0'];

export const drawLostUmbrellas: StoryPlaces['views'][string] = ({
  climb = 0,
  drop = 0,
  dance = 0,
  walk = 0,
  seconds = 0,
} = {}) => {
  const red = '#D8403A';
  // The figure is left out while climb is 0, then goes from 800,1560 to 710,500, leaning left as
  // the ladder does. The boots go from x 420 to 900; the absolute sine lets them hop upwards only,
  // never below the floor line at 1640.
  return createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, '#4A3A30'),
      drawRepeatedly(5, r => rect(0, 110 + r * 250, 1000, 26, WOOD) + rect(0, 136 + r * 250, 1000, 9, '#3A2A22')),
      rect(610, 76, 130, 34, '#FFF6DC') + drawLine('M612 78L675 98L738 78', '#C8B48A', 5),
      markMovablePart(
        'umbrella parasol',
        drawRepeatedly(5, r =>
          drawRepeatedly(13, i => {
            // The columns run from x 40 to 964. Rows are 250 apart, the same step as the shelf
            // boards, so both must change together.
            const [x, y] = [40 + i * 77, 146 + r * 250];
            // Red falls on columns 0, 4, 8 and 12 in the top row and on 1, 5 and 9 in the next,
            // which makes diagonals.
            const colour =
              (i * 5 + r * 3) % 4 === 0
                ? red
                : ['#3E6A8A', '#6A8A6A', '#D8B25A', '#2C4458', '#8A7A9A'][(i * 3 + r) % 5]!;
            const down = i === 4 && r === 2 ? drop : 0;
            // For the falling umbrella y is 646, so it drops 530 to bring its canopy tip to the
            // floor at 1366. Squaring makes the fall speed up; it lands at a drop of about 0.77
            // while the turn goes on to 66 degrees.
            return shiftAroundPoint(
              x,
              y - 20,
              {
                y: (1366 - y - 190) * Math.min(1, down * 1.3) ** 2,
                turn: 22 * dance * Math.sin(seconds * 5 + i + r * 2) + 66 * down,
                narrow: 1 + 0.9 * dance * Math.max(0, Math.sin(seconds * 3 + i * 2 + r)),
              },
              drawLine(`M${x} ${y - 12}q0 -16 13 -16t13 16`, '#C8A27A', 7) +
                fill(`M${x - 22} ${y + 20}Q${x} ${y - 4} ${x + 22} ${y + 20}L${x + 5} ${y + 190}H${x - 5}Z`, colour) +
                drawLine(`M${x} ${y + 10}V${y + 186}`, INK, 3, { opacity: 0.4 }) +
                rect(x - 16, y + 92, 32, 11, PALE) +
                rect(x - 3, y + 188, 6, 22, '#C8C8C0'),
            );
          }),
        ),
        { does: { dance: 'danc open swing mov fly flies sway shak jump wak wav', drop: 'fall drop tumbl slip' } },
      ),
      place(drawPlacedThing('glove', 0, 0, 110, { colour: '#8A5A7A' }), { x: 160, y: 1366 }) +
        place(drawPlacedThing('glove', 0, 0, 110, { colour: '#5A8A7A', flip: true }), { x: 230, y: 1366 }),
      rect(0, 1366, 1000, 412, '#6A5040') + rect(0, 1366, 1000, 30, WOOD),
      drawLine('M700 1778L640 60M900 1778L800 60', '#C8905A', 26) +
        drawRepeatedly(15, i =>
          drawLine(`M${698 - i * 4.2} ${1710 - i * 116}L${892 - i * 6.8} ${1710 - i * 116}`, '#B8804E', 20),
        ),
      markMovablePart(
        PERSON_WORDS,
        climb > 0 ? drawSilhouette(800 - 90 * climb, 1560 - 1060 * climb, 470, { seconds, isStill: climb >= 1 }) : '',
        {
          does: { climb: 'climb com go walk get reach appear' },
        },
      ),
      markMovablePart(
        'boot shoe hero',
        drawStandingThing('boots', 420 + 480 * walk, 1640 - 70 * Math.abs(Math.sin(seconds * 6)) * arc(walk), 170, {
          colour: '#F2C23A',
          turn: 12 * Math.sin(seconds * 6) * arc(walk),
        }),
        { does: { walk: 'walk hop jump danc go run march step leav mov' } },
      ),
    ],
    {
      dark: [drawEdgeShadow('foot', 320, 0.4), drawEdgeShadow('left', 120, 0.25)],
      light: [drawShine(675, 90, 220, LAMP, 0.6)],
    },
  );
};
