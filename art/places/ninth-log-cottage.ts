/*
 * Draws a bedroom with calendar pages over the wall, a lighthouse seen through the window and a
 * wide bed in front. The view takes motion amounts and a time in seconds, turns them into offsets
 * and hands a list of pieces to createPlaceDrawing, keeping nothing between calls. Order in the
 * list matters: falling pages come before the floor and bed, so they drop behind both.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import type { StoryPlaces } from './kit';
import { arc, shiftAroundPoint } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
  verticalGradient,
} from './kit/placeDrawing';
import { drawFloorboards, drawWindow } from './kit/rooms';

/**
 * Names are matched to colours by position. The same four values are written out again in the
 * ninth-log palette, so change both to keep the views alike.
 */
const [INK, CREAM, RUST, LAMP] = ['#0C2034', '#F6EAC8', '#C8502E', '#FFD23E'];

export const drawCottage: StoryPlaces['views'][string] = ({ breathe = 0, fall = 0, spin = 0, seconds = 0 } = {}) => {
  // Runs from 1 through 0 to -1 and back while spinning, which closes the two beams and reopens
  // them with sides swapped. At zero seconds it is 1, the same as at rest.
  const flash = spin > 0 ? Math.cos(seconds * 2.4) : 1;
  // The marked day is cell (i * 5) % 12 of a four-by-three grid; page 7 marks cell 11, the last
  // one. As 5 and 12 share no factor, twelve pages in a row mark twelve different cells.
  const calendar = (x: number, y: number, i: number) =>
    rect(x + 8, y + 10, 124, 160, INK, 4, { opacity: 0.4 }) +
    rect(x, y, 124, 160, CREAM, 4) +
    rect(x, y, 124, 44, RUST, 4) +
    drawRepeatedly(12, k =>
      rect(x + 12 + (k % 4) * 27, y + 58 + Math.floor(k / 4) * 33, 19, 22, k === (i * 5) % 12 ? RUST : '#CDB98E', 3),
    );
  return createPlaceDrawing(
    [
      rect(0, 0, 1000, 1160, '#1E4A5E') + drawRepeatedly(9, i => rect(i * 124 - 3, 0, 6, 1160, '#183E52')),
      markMovablePart(
        'calendar page paper',
        drawRepeatedly(30, i => {
          const [x, y] = [24 + (i % 7) * 140, 20 + Math.floor(i / 7) * 182];
          // Skips the nine slots behind the window (columns 2 to 4 of rows 1 to 3) and slots 28
          // and 29, leaving 19 pages. Drops start staggered: slot 3 waits until fall passes 21 /
          // 46 / 1.6, about 0.29. The clamp to zero must come before squaring, or a waiting page
          // would already hang about 313 units low.
          return (i % 7 > 1 && i % 7 < 5 && i > 6 && i < 26) || i > 27
            ? ''
            : shiftAroundPoint(
                x + 62,
                y,
                {
                  turn: 30 * arc(fall * 2) * (i % 2 ? 1 : -1),
                  y: 1500 * Math.max(0, fall * 1.6 - ((i * 7) % 28) / 46) ** 2,
                },
                calendar(x, y, i),
              );
        }),
        { does: { fall: 'fall drop fly flies flutter blow mov turn flip' } },
      ),
      drawWindow(320, 190, 360, 480, '#0C2A44', {
        frame: '#F6F2E2',
        bars: [2, 2],
        view:
          rect(300, 180, 420, 500, verticalGradient([INK, '#1E4A6A', '#4E8A94'], 190, 560)) +
          markMovablePart(
            'lighthouse light beam lamp tower',
            shiftAroundPoint(
              500,
              330,
              { narrow: flash },
              fillArea('486 330,140 190,140 420', LAMP, { opacity: 0.55 }) +
                fillArea('514 330,900 190,900 420', LAMP, { opacity: 0.55 }),
            ),
            { does: { spin: 'turn spin rotat mov sweep flash blink shin go circl swing' } },
          ) +
          rect(300, 540, 420, 150, '#163A52') +
          fill('M420 570Q500 500 590 570Z', INK) +
          fill('M470 545L482 350H518L530 545Z', CREAM) +
          rect(478, 420, 44, 40, RUST) +
          rect(474, 306, 52, 44, LAMP) +
          fill('M466 308L500 276L534 308Z', RUST),
      }),
      rect(0, 1150, 1000, 640, '#3A2A26') + drawFloorboards(1150, '#2A1E1C', { spread: 340 }),
      rect(110, 800, 780, 220, '#7A4A2E', 30) + rect(110, 800, 780, 18, '#B87A4A', 9),
      [330, 670]
        .map(
          x =>
            fill(
              `M${x - 150} 990C${x - 180} 860 ${x - 120} 850 ${x} 862C${x + 120} 850 ${x + 180} 860 ${x + 150} 990Z`,
              '#FFFBEA',
            ) + fill(circle(x, 930, 86, 34), '#C8CCC0'),
        )
        .join(''),
      markMovablePart(
        'bed blanket quilt duvet pillow',
        shiftAroundPoint(
          500,
          1500,
          { tall: 1 + 0.05 * breathe * Math.sin(seconds * 2.6) },
          fill('M100 980Q500 940 900 980L980 1500H20Z', '#3E7A96') +
            fill('M100 980Q500 940 900 980L908 1040Q500 1000 92 1040Z', '#FFFBEA'),
          [300, 700].map(x => fill(circle(x, 1240, 110, 170), breathe > 0 ? '#4A8AA8' : '#2E6480')).join(''),
        ),
        { does: { breathe: 'breath mov sleep snor ris wav' } },
      ),
      rect(20, 1496, 960, 120, '#285A74') + rect(70, 1610, 60, 90, '#7A4A2E') + rect(870, 1610, 60, 90, '#7A4A2E'),
    ],
    {
      dark: [drawEdgeShadow('foot', 420, 0.5), drawEdgeShadow('left', 160, 0.3), drawEdgeShadow('right', 160, 0.3)],
      light: [
        drawShine(500, 330, 330, LAMP, 0.6),
        drawLightShaft('330 660,670 660,860 1560,140 1560', '#FFE9A0', 0.4, 0.05),
      ],
    },
  );
};
