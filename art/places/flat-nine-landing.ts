/*
 * Draws a staircase landing as seen from a lift: a corridor with a door at its end, a carpet that
 * heaves, a figure that walks up and a lattice gate. The corridor helper turns positions given as
 * across, up and deep into picture points, and the door and carpet are built from those points.
 * The pieces are then painted from the far end to the near one, with the gate last.
 */
import { mix } from '../lib/colour';
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import type { StoryPlaces } from './kit';
import { drawCorridor } from './kit/corridor';
import { ARRIVAL_VERBS, drawSilhouette, PERSON_WORDS } from './kit/figure';
import { shiftAroundPoint, span, swingDoor } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
  writing,
} from './kit/placeDrawing';

const [BLACK, BRASS] = ['#0A120C', '#C8A24E'];

export const drawStaircaseLanding: StoryPlaces['views'][string] = ({
  open = 0,
  breathe = 0,
  shut = 0,
  come = 0,
  seconds = 0,
} = {}) => {
  // The length of 1700 is used again as the depth of the door and as the width of the wall strips,
  // so these must change together.
  const hall = drawCorridor({
    y: 400,
    half: 520,
    low: 900,
    high: 620,
    long: 1700,
    wall: '#3E6248',
    floor: '#1E3024',
    roof: '#16241A',
  });
  // Heights are negative because the floor is at 0. The same string serves both side walls.
  const doors = drawRepeatedly(
    3,
    i => rect(260 + i * 470, -760, 260, 760, '#1A2C20') + rect(284 + i * 470, -736, 212, 736, '#2E4A36'),
  );
  // Height of the carpet at a given depth. It is 0 up to -420 and from 1080 on, so the carpet lies
  // flat at the door, and it peaks at depth 330. There it is 420 at rest and swings between 230
  // and 610 at full breathe.
  const swell = (deep: number) =>
    Math.sin(Math.max(0, Math.min(1, (deep + 420) / 1500)) * Math.PI) ** 2 *
    (420 + 190 * breathe * Math.sin(seconds * 2.6));
  // Draws one strip across the carpet. Its near edge is the far edge of the next strip, so the
  // strips join without gaps while they move.
  const rib = (half: number, i: number, colour: string) => {
    const arc = (deep: number) => {
      const up = swell(deep);
      // The edges stand at half height and the control point at one and a half, which brings the
      // middle of the curve to 0.125 + 0.75 + 0.125 = 1 times the height.
      return [hall.at(-half, up * 0.5, deep), hall.at(0, up * 1.5, deep), hall.at(half, up * 0.5, deep)].map(spot =>
        spot.join(' '),
      );
    };
    const [far, near] = [arc(1640 - i * 64), arc(1640 - (i + 1) * 64)];
    // The near edge is traced backwards, otherwise the outline would cross itself.
    return fill(`M${far[0]}Q${far[1]} ${far[2]}L${near[2]}Q${near[1]} ${near[0]}Z`, colour);
  };
  const size = hall.size(1700);
  const [left, foot] = hall.at(-250, 0, 1700);
  const [right, top] = hall.at(250, 1180, 1700);
  // A coming figure needs an open door, so come swings it too, fully at 0.2. The gate is stretched
  // from its left edge: 110 wide times 7.9 ends at 935, just past the black post at 934.
  return createPlaceDrawing(
    [
      hall.shell,
      hall.beside(-1, doors + rect(0, -1000, 1700, 24, '#1E3024')),
      hall.beside(1, doors + rect(0, -1000, 1700, 24, '#1E3024')),
      hall.end('#5A8A58'),
      rect(left - 12, top - 12, right - left + 24, foot - top + 12, '#F2FFA0'),
      markMovablePart(
        'door nine hero',
        (open > 0
          ? rect(left, top, right - left, foot - top - 6, '#F6FFC8') +
            shiftAroundPoint(
              500,
              foot,
              { tall: 0.4 + 0.6 * span(open, 0.3, 1) },
              fill(
                `M462 ${foot - 6}V${top + 110}C462 ${top + 76} 538 ${top + 76} 538 ${top + 110}V${foot - 6}Z`,
                '#16281C',
              ) + fill(circle(500, top + 62, 25, 29), '#16281C'),
            )
          : '') +
          swingDoor(
            left,
            (foot + top) / 2,
            Math.max(open, Math.min(1, come * 5)),
            rect(left, top, right - left, foot - top - 6, '#1A3022') +
              writing('9', 500, top + 62, 84, '#E8FF8A', 8) +
              fill(circle(right - 14, (foot + top) / 2 + 20, 16 * size), BRASS),
          ),
        { does: { open: 'open creak swing unlock' } },
      ),
      markMovablePart(
        'carpet floor rug stairs',
        drawRepeatedly(
          32,
          i =>
            rib(360, i, '#5A1018') +
            rib(334, i, BRASS) +
            rib(300, i, mix(i % 2 ? '#C8322E' : '#A8242A', '#3A0A14', Math.max(0, (i - 15) / 26))),
        ),
        { keeps: { breathe: 'breath mov wav wak roll swell danc ris' } },
      ),
      markMovablePart(
        PERSON_WORDS,
        come > 0
          ? drawSilhouette(500, foot + 900 * come ** 1.6, 110 + 900 * come ** 1.6, {
              seconds,
              colour: '#0A120C',
              isStill: come >= 1,
            })
          : '',
        { does: { come: ARRIVAL_VERBS } },
      ),
      rect(0, 0, 66, 1778, BLACK) + rect(934, 0, 66, 1778, BLACK) + rect(0, 0, 1000, 130, BLACK),
      ['6', '7', '8', '9']
        .map((n, i) => writing(n, 332 + i * 112, 72, 52, i === 3 ? '#E2FF7A' : '#4E6A3E', 6))
        .join(''),
      markMovablePart(
        'gate lift elevator lattice',
        shiftAroundPoint(
          66,
          0,
          { narrow: 1 + 6.9 * shut },
          drawRepeatedly(8, i =>
            drawLine(
              `M66 ${130 + i * 210}L176 ${235 + i * 210}L66 ${340 + i * 210}M176 ${130 + i * 210}L66 ${235 + i * 210}L176 ${340 + i * 210}`,
              BRASS,
              11,
            ),
          ) + drawLine('M176 130V1778', BRASS, 15),
        ),
        { does: { shut: 'clos shut' } },
      ),
    ],
    {
      dark: [drawEdgeShadow('foot', 320, 0.45)],
      light: [
        drawShine(500, 400, 420 + 240 * open, '#D8FF8A', 0.6 + 0.3 * open),
        drawShine(668, 72, 100, '#D8FF8A', 0.5),
      ],
    },
  );
};
