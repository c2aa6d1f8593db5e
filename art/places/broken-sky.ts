/*
 * Collects the broken-sky scenes and the drawing manner they share into one exported record. Each
 * view is a function that takes movement progress and returns a finished drawing; the lake view
 * comes ready-made from the neighbouring module, while the standing stone and the giant root are
 * painted here. Inside a view the list order is the depth order, so later strings cover earlier
 * ones. Progress values set how far a movement has gone, and seconds keeps the swaying and shaking
 * alive.
 */
import { markMovablePart } from '../lib/movableParts';
import { brushStrokePath, circle, parseBrushPath } from '../lib/path';
import { group, place } from '../lib/svg';
import { drawFrozenLake, drawPeak } from './broken-sky-lake';
import type { StoryPlaces } from './kit';
import { drawPillar } from './kit/furnishing';
import { drawGround, drawHorizontalBands, drawLeaves, drawSky, drawStars } from './kit/land';
import { shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLine,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  rect,
} from './kit/placeDrawing';

/**
 * Five of these six values repeat the palette in broken-sky-lake.ts and should change together
 * with it. INK and PAPER also go into the shared inks below, so altering them affects more than
 * the shapes that name them.
 */
const [INK, WASH, PAPER, ROOT, LEAF, RED] = ['#23282E', '#8A9A9E', '#F0E8D2', '#A8487E', '#5A8A5A', '#C83A2E'];

/**
 * x and y mark the foot of the trunk and size is its height. Each triple gives a foliage clump as
 * fractions of size: sideways offset, height and radius. For a pine at 120, 860 with size 260, the
 * last clump is centred near 146, 595 and is about 68 by 22 in radius. Its height of 1.02 lies
 * just above the trunk's end, so the foliage covers the tip.
 */
const pine = (x: number, y: number, size: number) =>
  drawLine(
    `M${x} ${y}C${x - size * 0.1} ${y - size * 0.4} ${x + size * 0.16} ${y - size * 0.6} ${x + size * 0.05} ${y - size}`,
    INK,
    size * 0.045,
  ) +
  [
    [-0.25, 0.55, 0.26],
    [0.34, 0.7, 0.28],
    [-0.16, 0.84, 0.24],
    [0.1, 1.02, 0.26],
  ]
    .map(([dx, up, r]) => fill(circle(x + size * dx!, y - size * up!, size * r!, size * r! * 0.32), '#3E5A50'))
    .join('');

/**
 * In the stone view the crack grows through its dash length, 1000 times split; the longest branch
 * measures about 552, so it is complete near split 0.56, and the 1400 gap keeps a second dash from
 * showing. The shaking stops at split 0.9. The hand starts at y 1900 behind the ground painted
 * after it and stops at 700 once hand reaches 0.7, with its fingertips near 488, over the pale
 * disc. Leaves follow seconds, not the amount of fall, and the lanterns swing out of step through
 * their index.
 */
export const brokenSkyPlaces: StoryPlaces = {
  manner: {
    screen: 'brush',
    rough: 0.4,
    shadow: '#4A4A4E',
    inks: [INK, '#6A7478', '#C2C6BA', PAPER, '#FFFAEC'],
    pull: 0.42,
    stray: 2.2,
    paper: 0.06,
  },
  views: {
    '': ({ glow = 0, split = 0, fall = 0, swing = 0, hand = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#C8D2C8', PAPER, '#F6E6C8'], 900),
          markMovablePart('sun moon', fill(circle(500, 400, 262), RED)),
          drawPeak(120, 900, 300, 620, '#6A7C84') + drawPeak(900, 900, 330, 700, '#7E8E92'),
          drawHorizontalBands(560, 900, 9, PAPER, { opacity: 0.9 }),
          pine(120, 860, 260) + pine(900, 820, 220),
          markMovablePart(
            'stone rock monolith hero',
            shiftAroundPoint(
              500,
              1130,
              { turn: 1.6 * split * Math.sin(seconds * 30) * (split < 0.9 ? 1 : 0) },
              [
                fill('M270 1130C230 900 250 560 380 330C440 220 540 210 600 320C720 540 780 880 740 1130Z', '#2E363E') +
                  fill(
                    'M380 330C440 220 540 210 600 320C580 300 500 330 470 440C420 640 400 900 410 1130H270C230 900 250 560 380 330Z',
                    '#59656C',
                  ),
                drawLine('M560 300L530 420L590 520L540 640', INK, 9),
                split > 0
                  ? drawLine(
                      'M540 640L600 760L520 860L580 980L540 1130M590 520L680 600M530 420L400 480L340 620',
                      '#F6FFB8',
                      17 * split + 4,
                      { strokeDasharray: `${1000 * split} 1400` },
                    )
                  : '',
                glow > 0 ? drawShine(500, 560, 420 * glow, '#F6FFC8', 0.95) : '',
                fill(circle(500, 560, 116, 132), '#F2F8DC') +
                  drawStandingThing('leaf', 500, 640, 170 * (1 + 0.25 * glow), { colour: LEAF }),
              ].join(''),
            ),
            {
              does: {
                split: 'crack break split shatter burst explod shak tremb',
                glow: 'glow light shin lit wak speak talk activat grow',
              },
            },
          ),
          markMovablePart(
            'hand somebody someone student palm',
            hand > 0
              ? place(
                  rect(-62, 40, 124, 900, '#C83A2E', 30) +
                    rect(-50, 0, 100, 80, '#F2C8A4', 20) +
                    rect(-56, -110, 112, 130, '#F2C8A4', 36) +
                    drawRepeatedly(4, i => rect(-56 + i * 29, -196 - [0, 16, 14, -6][i]!, 25, 120, '#F2C8A4', 12)) +
                    place(rect(-13, -76, 26, 90, '#F2C8A4', 13), { x: 62, y: -30, turn: 44 }),
                  { x: 500, y: 1900 - 1200 * span(hand, 0, 0.7) },
                )
              : '',
            { does: { hand: 'touch lay lays put reach com press appear' } },
          ),
          drawGround(1100, ['#D8CDB2', '#8A7C66']),
          fill('M160 1130C260 1080 740 1080 850 1130C880 1180 760 1200 500 1200S130 1180 160 1130Z', '#A89A80') +
            drawGroundShadow(500, 1136, 300, 0.5),
          drawRepeatedly(8, i =>
            fill(
              `M${500 - 190 - i * 60} ${1230 + i * 70}H${500 + 190 + i * 60}V${1252 + i * 72}H${500 - 190 - i * 60}Z`,
              '#B8AA8C',
            ),
          ),
          [40, 960].map(x => drawPillar(x, 1400, -40, 110, '#A8302A')).join(''),
          fill('M-20 -20H1020V90H-20Z', INK) + rect(-20, 84, 1040, 26, '#D8A83A'),
          markMovablePart(
            'lantern lamp light',
            [190, 810]
              .map((x, i) =>
                shiftAroundPoint(
                  x,
                  110,
                  { turn: 14 * swing * Math.sin(seconds * 3 + i) },
                  drawLine(`M${x} 110V170`, INK, 6) +
                    drawStandingThing('paperlantern', x, 330, 170, { colour: '#F2B23A' }),
                ),
              )
              .join(''),
            { keeps: { swing: 'swing sway mov danc flicker blow' } },
          ),
          markMovablePart(
            'leaf petal',
            drawLeaves(26, [RED, '#D8683A'], { size: 1.9, from: 300, to: 1700, fall: fall > 0 ? seconds : 0 }),
            {
              does: { fall: 'fall fly flies blow drift danc whirl swirl mov float' },
            },
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 420, 0.4), drawEdgeShadow('top', 140, 0.3)],
          light: [drawShine(500, 560, 260, '#F6FFD8', 0.7)],
        },
      ),
    lake: drawFrozenLake,
    // The night hole is filled first and its stars are clipped later with the same outline, so
    // both path strings must change together or stars will spill over the edge. The plant
    // stretches about 280, 1800, the start of its thick stroke, which keeps the base in place as
    // it grows. At full growth its tip, 1440 above that point, reaches about 1757 above it. Each
    // leaf adds its own x to the sway, so they don't move in step.
    root: ({ grow = 0, fall = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#C8D0C8', '#EADFC4', PAPER], 1100),
          markMovablePart(
            'sky hole star',
            fill('M420 0C470 130 560 190 640 260C730 340 880 330 1000 420V0Z', '#1C1A3A'),
            {
              does: { fall: 'fall break tear open crack crumbl shoot' },
            },
          ),
          drawRepeatedly(fall > 0 ? 7 : 0, i => {
            // Each streak starts 0.1 of a cycle after the one before it. At fall 0.5 the first has
            // far 0.8 and starts its stroke at 284, 840, while the seventh has only reached 0.2.
            // The maximum holds late streaks at 0 until their turn, where the sine opacity is also
            // 0, so waiting streaks don't show. The same fade hides the jump when far wraps at 1.
            const far = Math.max(0, fall * 1.6 - i * 0.1) % 1;
            return drawLine(`M${620 + i * 50 - far * 420} ${120 + i * 22 + far * 900}l70 -140`, '#FFF6DC', 9, {
              opacity: Math.sin(far * Math.PI),
            });
          }),
          group({ clip: 'M420 0C470 130 560 190 640 260C730 340 880 330 1000 420V0Z' }, drawStars(60, 430, '#FFF6DC')),
          fill(
            'M420 0C470 130 560 190 640 260C730 340 880 330 1000 420C880 420 760 420 650 350C540 290 440 170 420 0Z',
            '#FFFDF2',
          ),
          drawPeak(180, 1200, 280, 420, WASH),
          drawPeak(830, 1300, 300, 380, '#A8B2AE'),
          drawHorizontalBands(1020, 1400, 8, PAPER, { opacity: 0.9 }),
          markMovablePart(
            'root tree plant branch beanstalk vine hero',
            shiftAroundPoint(
              280,
              1800,
              { tall: 1 + 0.22 * grow, narrow: 1 + 0.1 * grow, turn: 1.2 * grow * Math.sin(seconds * 2) },
              [
                fill(
                  brushStrokePath(
                    parseBrushPath(
                      '280 1800 190, 330 1500 150, 250 1250 120, 380 1000 92, 340 780 66, 520 560 44, 610 360 16',
                    ),
                  ),
                  ROOT,
                ),
                fill(
                  brushStrokePath(
                    parseBrushPath('240 1800 50, 290 1500 40, 215 1250 34, 345 1000 26, 310 780 18, 500 560 10'),
                  ),
                  '#D888B0',
                ),
                [
                  [250, 1240, 200, -30],
                  [400, 1000, 180, 40],
                  [330, 790, 150, -40],
                  [520, 560, 130, 50],
                ]
                  .map(([x, y, size, turn]) =>
                    drawStandingThing('leaf', x!, y!, size! * (1 + 0.3 * grow), {
                      colour: LEAF,
                      turn: turn! + 8 * grow * Math.sin(seconds * 4 + x!),
                    }),
                  )
                  .join(''),
              ].join(''),
            ),
            { does: { grow: 'grow climb mov ris wav reach sway danc' } },
          ),
          pine(880, 1640, 420),
        ],
        { dark: [drawEdgeShadow('foot', 500, 0.35)], light: [drawShine(760, 260, 380, '#D8C8FF', 0.4)] },
      ),
  },
};
