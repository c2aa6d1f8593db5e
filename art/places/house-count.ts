/*
 * Collects the four views of one story under a shared manner of colours and grain. The hall and
 * the nursery are drawn here, while supper and gate are functions taken from neighbouring modules.
 * Each view turns a set of numeric inputs, all 0 by default, into a fresh drawing and keeps no
 * state between calls, so the same inputs lead to the same geometry. Movement comes from calling
 * again with other values.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import { drawWayToTheGate } from './house-count-gate';
import { drawSupper } from './house-count-supper';
import type { StoryPlaces } from './kit';
import { ARRIVAL_VERBS, drawSilhouette, PERSON_WORDS } from './kit/figure';
import { drawStairs } from './kit/furnishing';
import { drawGround } from './kit/land';
import { CLOCK_MOVEMENT_VERBS, shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLightShaft,
  drawLine,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
} from './kit/placeDrawing';
import { drawDoor, drawFloorboards } from './kit/rooms';

/**
 * The gate module declares the same pair and the supper module the same black, so a change of tone
 * has to be made in each of them.
 */
const [BLACK, CREAM] = ['#120A0C', '#F6E2B8'];

/**
 * In the hall, the closing door is a panel that widens from x 790 to the full 130 as shut reaches
 * 1. The figure exists only while come is above 0: it fades in over the first 0.12, then travels
 * from (900, 600) to (540, 1060) while growing from 560 to 860, and is told to stand still at 1.
 * The clock hands start at nine o'clock; spin 1 turns the hour hand by 180 degrees and the minute
 * hand by 2160, twelve times as far, so they end together at three. Keep that ratio when changing
 * either number.
 */
export const houseCountPlaces: StoryPlaces = {
  manner: { screen: 'grain', shadow: '#0C0406', inks: [BLACK, '#3A141C', '#8A3A30', '#E8A04A', '#FFF0C8'], pull: 0.36 },
  views: {
    '': ({ shut = 0, strike = 0, spin = 0, come = 0, dance = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1100, '#6A3034'),
          drawRepeatedly(12, i => rect(i * 88 + 20, 0, 26, 1100, '#5E282E')),
          markMovablePart(
            'door',
            shut > 0
              ? drawDoor(790, 560, 130, 300, '#E8A04A', { open: '#FFE2A0', frame: BLACK }) +
                  rect(790, 260, 130 * shut, 300, '#A8642E')
              : drawDoor(790, 560, 130, 300, '#E8A04A', { open: '#FFE2A0', frame: BLACK }),
            { does: { shut: 'clos shut slam' } },
          ),
          rect(700, 556, 400, 26, '#3A1818'),
          drawStairs(300, 1060, 430, 500, 10, '#8A5238', '#2A1014'),
          rect(729, 570, 300, 500, '#5E3226'),
          markMovablePart(
            `shadow ${PERSON_WORDS}`,
            come > 0
              ? group(
                  { opacity: 0.75 * span(come, 0, 0.12) },
                  drawSilhouette(900 - 360 * come, 600 + 460 * come, 560 + 300 * come, {
                    seconds,
                    colour: BLACK,
                    flip: true,
                    isStill: come >= 1,
                  }),
                )
              : '',
            { does: { come: ARRIVAL_VERBS } },
          ),
          drawGround(1060, ['#5A2E24', BLACK]),
          drawFloorboards(1060, '#3A1A18', { spread: 330 }),
          markMovablePart(
            'clock pendulum hand time hero',
            shiftAroundPoint(
              250,
              1500,
              { turn: 0.7 * strike * Math.sin(seconds * 30) },
              [
                drawStandingThing('grandfatherclock', 250, 1500, 1560, { colour: '#A85A34' }),
                fill(circle(250, 392, 196), '#FFF0C8') +
                  drawRepeatedly(
                    12,
                    i =>
                      `<g transform="rotate(${i * 30} 250 392)">${rect(243, 214, i % 3 ? 8 : 14, i % 3 ? 22 : 36, BLACK)}</g>`,
                  ) +
                  shiftAroundPoint(250, 392, { turn: spin * 180 }, drawLine('M250 392H150', BLACK, 20)) +
                  shiftAroundPoint(250, 392, { turn: spin * 2160 }, drawLine('M250 392V244', BLACK, 20)) +
                  fill(circle(250, 392, 20), BLACK),
                drawRepeatedly(strike > 0.05 ? 3 : 0, i => {
                  // Spreads three rings evenly over one repeating cycle, with far running from 0
                  // up to but not including 1. At seconds 1 the rings stand at about 0.9, 0.23 and
                  // 0.57. The remainder sends a finished ring back to the start.
                  const far = (i / 3 + seconds * 0.9) % 1;
                  // A ring starts at radius 200, just outside the 196 face, and widens towards
                  // 390. Opacity falls to nothing on the way, which hides the jump back to the
                  // centre; halfway, the radius is 295 and the opacity half of strike.
                  return drawLine(circle(250, 392, 200 + far * 190), '#FFE2A0', 12, { opacity: strike * (1 - far) });
                }),
              ].join(''),
            ),
            { does: { strike: 'strik chim ring toll show', spin: CLOCK_MOVEMENT_VERBS } },
          ),
          rect(330, 1560, 640, 90, '#A8323A', 10) + rect(330, 1640, 640, 16, '#5E1A20', 6),
          markMovablePart(
            'shoe boot highheel',
            (
              [
                ['boots', 440, 190, '#5E7A8A'],
                ['highheels', 620, 130, '#E8A04A'],
                ['boots', 780, 150, '#C8845A'],
                ['boots', 906, 76, '#FFF2D2'],
              ] as const
            )
              .map(([name, x, high, colour], i) =>
                drawStandingThing(name, x, 1610 - 70 * dance * Math.abs(Math.sin(seconds * 5 + i * 1.3)), high, {
                  colour,
                  turn: 10 * dance * Math.sin(seconds * 5 + i),
                }),
              )
              .join(''),
            { does: { dance: 'danc walk jump hop march run mov tap go' } },
          ),
        ],
        {
          dark: [drawEdgeShadow('top', 220, 0.4), drawEdgeShadow('foot', 420, 0.5), drawEdgeShadow('left', 200, 0.4)],
          light: [
            drawLightShaft('790 270,920 270,640 1160,260 1160', '#FFD890', 0.6, 0.03),
            drawShine(250, 400, 260, '#FFC87A', 0.6),
          ],
        },
      ),
    // The five inputs work on three parts: grow and shut on the shape on the wall, peek on the
    // doll, roll and bounce on the ball. Here seconds is not taken, so nothing moves unless one of
    // these values changes.
    nursery: ({ shut = 0, grow = 0, peek = 0, roll = 0, bounce = 0 } = {}) => {
      // Builds both arms around the doll's own origin, so the result must stay inside the doll's
      // place call. At peek 0 the eight fingers span x -80 to 78 and y -104 to -20, covering the
      // spots where the eyes go. Each arm turns outward about its shoulder at (±76, 120), by 74
      // degrees at peek 1. Fingers are 18 wide at steps of 20, leaving a thin gap between them.
      const hands = (sleeve: string, skin: string) =>
        [-1, 1]
          .map(side =>
            shiftAroundPoint(
              side * 76,
              120,
              { turn: side * 74 * peek },
              drawLine(`M${side * 76} 120Q${side * 150} 50 ${side * 48} -44`, sleeve, 44) +
                drawRepeatedly(4, k => rect(side * 40 - 40 + k * 20, -104, 18, 84, skin, 9)),
            ),
          )
          .join('');
      // One path holds gown, head and two bow points. The gown repeats the doll's dress outline
      // and the top of the head repeats the curve of her hair, which is what makes the shape read
      // as her shadow; change these outlines together.
      const body =
        'M-130 330L-62 40H62L130 330ZM-104 -30C-124 -190 124 -190 104 -30C104 80 -104 80 -104 -30ZM-76 -74L-146 -118V-36ZM76 -74L146 -118V-36Z';
      // The shape on the wall grows from (500, 1160), near the floor line, so it rises to 1.24
      // times its size without lifting off. Its pupils vanish at shut 1 while a thin slit of eye
      // remains. The doll's eyes wait until peek passes 0.3 and are listed before the hands, which
      // therefore cover them. The ball travels 560 units with a 430 degree turn, matching a
      // diameter of 150: 560 / 471 of a full turn is about 428 degrees. Its ground shadow follows
      // roll but not bounce, so it stays down when the ball leaps.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1160, '#6A2A2C'),
          drawRepeatedly(9, i => rect(i * 124, 0, 62, 1100, '#74302F')),
          fill('M90 1000V180C90 60 910 60 910 180V1000Z', '#F2984A', { opacity: 0.75, blur: 26 }),
          markMovablePart(
            'monster shadow creature ghost demon beast thing eye',
            shiftAroundPoint(
              500,
              1160,
              { size: 1 + 0.24 * grow },
              place(
                fill(body, '#2A0C14') +
                  drawLine('M-84 130Q-180 250 -190 330M84 130Q180 250 190 330', '#2A0C14', 50) +
                  [-42, 42]
                    .map(
                      dx =>
                        fill(circle(dx, -50, 21, 26 * (1 - 0.94 * shut)), '#FFF2C0') +
                        fill(circle(dx, -46, 7, 12 * (1 - shut)), BLACK),
                    )
                    .join(''),
                { x: 500, y: 450, scale: 1.95 },
              ),
            ),
            {
              does: { grow: 'grow com ris stand lean lung attack mov get grab catch reach tak eat' },
              keeps: { shut: 'blink wink clos' },
            },
          ),
          rect(60, 560, 46, 620, '#3A1418', 20) + rect(894, 560, 46, 620, '#3A1418', 20),
          rect(60, 700, 880, 60, '#5A2420', 24) + drawRepeatedly(6, i => rect(160 + i * 132, 750, 24, 200, '#5A2420')),
          fill('M110 930C110 800 380 800 400 860C420 830 460 840 460 930Z', '#FFF0D8') +
            fill(circle(270, 856, 92, 26), '#D8B8A0'),
          rect(96, 920, 808, 200, '#C8403A') +
            drawRepeatedly(3, i =>
              drawRepeatedly(9, k => rect(96 + k * 90, 920 + i * 68, 89, 68, (i + k) % 2 ? '#F2A84A' : '#B8343A')),
            ),
          rect(60, 1110, 880, 40, '#3A1418', 12),
          markMovablePart(
            'doll girl child toy hero',
            place(
              fill('M-130 330L-62 40H62L130 330Z', '#FFC85A') +
                drawRepeatedly(5, i => rect(-116 + i * 50, 286, 30, 44, CREAM, 8)) +
                [-54, 22].map(x => rect(x, 326, 32, 96, CREAM) + rect(x - 6, 410, 46, 34, BLACK, 12)).join('') +
                fill(circle(0, -50, 96, 100), '#FFDCB8') +
                fill('M-104 -30C-124 -190 124 -190 104 -30C60 -120 -60 -120 -104 -30Z', '#7A2A1E') +
                [-1, 1]
                  .map(
                    side =>
                      fill(circle(side * 108, -20, 30, 50), '#7A2A1E') +
                      fill(`M${side * 80} -74l${side * 60} -30v60Z`, '#E8343E'),
                  )
                  .join('') +
                (peek > 0.3
                  ? [-34, 34].map(x => fill(circle(x, -44, 15, 18 * span(peek, 0.3, 0.7)), BLACK)).join('')
                  : '') +
                hands('#FFC85A', '#F2B48A') +
                drawLine('M-20 22Q0 34 20 22', '#8A3A30', 7),
              { x: 620, y: 740, scale: 0.86 },
            ),
            { does: { peek: 'open look peek uncover tak lower wak mov rais wav see turn smil laugh' } },
          ),
          rect(0, 1150, 1000, 640, '#4A1E1C') + drawFloorboards(1150, '#361416', { spread: 340 }),
          markMovablePart(
            'ball',
            shiftAroundPoint(
              250,
              1365,
              { x: roll * 560, y: -170 * bounce, turn: roll * 430 },
              drawStandingThing('ball', 250, 1440, 150, { colour: '#E8343E' }),
            ),
            { does: { roll: 'roll mov go com' }, keeps: { bounce: 'bounc jump hop' } },
          ),
          drawGroundShadow(250 + roll * 560, 1440, 90, 0.5),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 420, 0.5),
            drawEdgeShadow('left', 180, 0.45),
            drawEdgeShadow('right', 180, 0.45),
            drawEdgeShadow('top', 160, 0.5),
          ],
          light: [drawShine(500, 780, 560, '#FFB85A', 0.4)],
        },
      );
    },
    supper: drawSupper,
    gate: drawWayToTheGate,
  },
};
