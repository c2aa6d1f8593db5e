/*
 * Draws three scenes of a snowy railway journey as SVG: a table by a carriage window, a sleeping
 * berth, and the train from outside. Each view lists its shapes from back to front on a canvas
 * 1000 wide and 1778 high, then hands them to createPlaceDrawing with its shadows and lights. The
 * first view is still. The other two read amounts from a MovementProgress and treat a missing
 * amount as 0, so calling them with nothing gives the picture at rest. Shapes that can move go
 * through markMovablePart, whose keys are the same names the view reads from its argument.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { busy, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { box, circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawCurtain } from './kit/furnishing';
import { drawHill, drawPeaks, drawSky, drawSnowflakes, drawTreeRow } from './kit/land';
import { drawVapour } from './kit/lights';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLightShaft,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
  writing,
} from './kit/placeDrawing';

/**
 * Names are bound by position, so inserting or reordering a colour changes the ones after it. SNOW
 * is shared by the bank behind the berth window and by the hill and peaks outside.
 */
const [INK, NAVY, WINE, BRASS, CREAM, SNOW] = ['#0C1030', '#24346E', '#7A1E2E', '#E8B04A', '#FFEFC4', '#DCE6F8'];

/**
 * Builds the carriage side in perspective, its edges closing in from x = 1010 on the right to
 * about 300 on the left. The argument counts window spacings, not pixels: adding 1 moves the
 * windows one place towards the far end, and because there are five of them, 5 gives the same
 * picture as 0.
 */
const train = (passed: number) =>
  [
    fillArea('1010 560,300 830,300 1030,1010 1240', WINE),
    fillArea('1010 520,300 806,300 840,1010 590', '#4A1020'),
    fillArea('1010 480,290 790,300 822,1010 536', '#FFFFFF'),
    drawRepeatedly(5, i => {
      // Position along the carriage, from 0 at the far end up to but not including 1. JavaScript's
      // % keeps the sign of a negative number, so 5 is added before the second %. For i = 1 and
      // passed = 3: -2, then 3, then t = 0.6.
      const t = ((((i - passed) % 5) + 5) % 5) / 5;
      // The power 1.2 widens the gaps towards the viewer: t = 0 and 0.2 give x of 330 and about
      // 429, while 0.6 and 0.8 give about 698 and 850. As t nears 1, x nears 1010, so a window
      // that wraps round comes in from beyond the right edge of the canvas.
      const x = 330 + 680 * t ** 1.2;
      // Width grows from 54 at the far end towards 134 at the near end. The height is taken from
      // it, so the windows keep their proportions as they grow.
      const w = 54 + 80 * t;
      // Uses the same power as x, which keeps the windows' top left corners on one straight line,
      // rising 190 for every 680 across. Changing only one of the two powers would bend that line.
      const y = 862 - 190 * t ** 1.2;
      return fillArea(`${x} ${y},${x + w} ${y - w * 0.2},${x + w} ${y + w * 1.1},${x} ${y + w * 1.1}`, '#FFD27A');
    }),
    fillArea('1010 1010,300 950,300 964,1010 1036', BRASS),
  ].join('');

/**
 * In the views below, a key under does or keeps must match the field read from now: hide, for
 * instance, is both listed for the feet and used in their y. The drop, which runs its course once,
 * stands under does, while swinging and wiggling, which multiply a sine of seconds, stand under
 * keeps.
 */
export const snowLinePlaces: StoryPlaces = {
  manner: { screen: 'grain', shadow: '#0E0A26', inks: [INK, '#5A1E3A', '#C84A3A', '#F2B45E', '#FFFAE8'], pull: 0.16 },
  views: {
    '': () => {
      // Draws a folded card whose foot lies on y = 0, so x and y say where it stands on the table.
      // The grey flap on the left gives it depth, and turn tilts the words along with the card.
      const card = (x: number, y: number, turn: number, words: string) =>
        place(
          fill('M-112 0L-96 -130H100L116 0Z', '#FFFFFF') +
            fill('M-112 0L-96 -130L-126 -112L-140 6Z', '#C8CCE0') +
            rect(-84, -114, 168, 6, BRASS) +
            writing(words, 2, -58, 38, WINE, 6),
          { x, y, turn },
        );
      // The window scene is clipped to the same box as the blue pane, 112, 62, 776 by 426, and the
      // brass frame is 22 larger on each side, so these numbers have to change together. The
      // curtains follow the window to overlap its sides, and the cloth follows the curtains to
      // cover their lower ends. The scallops are circles centred on the bottom edge of the canvas,
      // which leaves only their upper halves showing.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#8A2A34'),
          drawRepeatedly(9, i => rect(i * 124, 0, 10, 700, '#7A2030')),
          rect(90, 40, 820, 470, BRASS, 20) + rect(112, 62, 776, 426, '#8AA0D0', 10),
          group(
            { clip: box(112, 62, 776, 426) },
            drawTreeRow('fir', 420, 260, '#5A72B0', { count: 8, seed: 4 }),
            fill('M90 500V330Q300 230 520 340T920 290V500Z', '#FFFFFF'),
            drawSnowflakes(90, '#FFFFFF', { size: 16, to: 500 }),
          ),
          rect(494, 62, 14, 426, BRASS),
          drawCurtain(30, 10, 170, 560, NAVY, -1),
          drawCurtain(800, 10, 170, 560, NAVY, 1),
          rect(0, 0, 1000, 26, BRASS),
          fill('M-20 760L120 560H880L1020 760V1800H-20Z', '#D8DAEA'),
          fill('M-20 760L120 560H880L1020 760V772L874 572H126L-20 772Z', '#F4F2FA'),
          drawRepeatedly(9, i => fill(circle(60 + i * 110, 1778, 64), '#E2E2EE')),
          rect(492, 470, 16, 150, BRASS) +
            fill(circle(500, 622, 62, 14), BRASS) +
            fill('M420 480Q500 330 580 480Z', '#FFB86A'),
          card(270, 690, -3, 'I DID IT'),
          card(720, 700, 4, 'I DID IT'),
          card(180, 900, 2, 'I DID IT'),
          card(850, 910, -4, 'I DID IT'),
          card(500, 840, 1, 'I DID IT'),
          fillArea('250 1010,760 990,810 1330,220 1350', WINE) +
            drawLine('M272 1030L742 1012L786 1312L246 1330Z', BRASS, 5),
          place(fill('M-13 0V-90Q0 -130 13 -90V0Z', '#A8B4CC') + rect(-12, 0, 24, 70, INK, 8), { x: 310, y: 1190 }),
          place(
            fill('M-17 0V-110Q0 -160 17 -110V0Z', '#A8B4CC') +
              rect(-30, -4, 60, 14, BRASS, 5) +
              rect(-14, 8, 28, 80, INK, 8),
            { x: 395, y: 1190 },
          ),
          drawPlacedThing('gun', 508, 1226, 74, { colour: INK }),
          place(
            rect(-34, -20, 68, 110, '#5E8A5A', 14) +
              rect(-16, -60, 32, 44, '#3E6A3E', 6) +
              rect(-34, 16, 68, 44, CREAM) +
              fill(circle(0, 38, 13), INK),
            { x: 610, y: 1200 },
          ),
          place(rect(-11, -150, 22, 240, '#8A5A34', 8) + fill('M-11 -140H-70Q-90 -100 -70 -60H-11Z', '#A8B4CC'), {
            x: 730,
            y: 1210,
          }),
          drawPlacedThing('wine', 90, 1290, 260) + drawPlacedThing('teapot', 900, 1420, 190, { colour: BRASS }),
        ],
        { dark: [drawEdgeShadow('foot', 300, 0.35)], light: [drawShine(500, 430, 330, '#FFE2A0', 0.5)] },
      );
    },
    // Order does the hiding here: blanket, rail and floor are painted after the feet, so feet that
    // slide down 300 go behind them. The rail and floor also follow the tag, which falls by 900
    // times drop squared: 225 at half way, 900 at the end. Kicking takes the positive half of a
    // sine multiplied by side, so one foot lifts while the other rests. The table of toe heights
    // needs one entry for each of the five toes, and subtracting i inside the sine makes a wiggle
    // run along them.
    berth: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#4A1430'),
          drawRepeatedly(9, i => rect(i * 124 - 4, 0, 8, 760, '#3A0E28')),
          rect(120, -60, 760, 330, BRASS, 24) + rect(146, -60, 708, 304, '#26407E', 12),
          group(
            { clip: box(146, -60, 708, 304, 12) },
            markMovablePart('moon', fill(circle(700, 70, 52), CREAM)),
            drawTreeRow('fir', 250, 170, '#16285A', { count: 9, seed: 4 }),
            fill('M140 260V190Q330 120 520 180T860 150V260Z', SNOW),
          ),
          drawCurtain(20, -20, 190, 560, '#26346E', -1),
          drawCurtain(790, -20, 190, 560, '#26346E', 1),
          fill('M40 760C60 430 230 330 500 330S940 430 960 760Z', '#F4F6FF') +
            fill('M500 330C770 330 940 430 960 760H640C700 560 640 400 500 330Z', '#B8C4EA'),
          [-1, 1]
            .map(side =>
              markMovablePart(
                'foot toe hero leg man body corpse',
                place(
                  fill('M-96 240C-110 90 -100 20 -92 -40C-80 -120 70 -130 92 -40C110 40 104 140 96 240Z', '#F2A882') +
                    drawRepeatedly(5, i =>
                      fill(
                        circle(
                          -76 + i * 36,
                          -92 -
                            [26, 16, 8, -4, -20][i]! -
                            22 * (now.wiggle ?? 0) * Math.sin((now.seconds ?? 0) * 9 - i),
                          27 - i * 2.6,
                          34 - i * 3,
                        ),
                        '#F2A882',
                      ),
                    ) +
                    fill(circle(0, -20, 70, 40), '#FFCCA8') +
                    fill(circle(0, 150, 62, 56), '#FFCCA8'),
                  {
                    x: 500 + side * 140,
                    y:
                      520 +
                      300 * progressOfMovementStage(now.hide ?? 0, 0.2, 0.7) -
                      90 * busy(now.kick ?? 0) * Math.max(0, side * Math.sin((now.seconds ?? 0) * 8)),
                    flip: side > 0,
                    turn: side * 9,
                    scale: 1.12,
                  },
                ),
                {
                  keeps: { wiggle: 'wiggl wriggl twitch mov curl tickl shak wav' },
                  does: { hide: 'hid disappear pull vanish', kick: 'kick walk run danc wak jump stand get' },
                },
              ),
            )
            .join(''),
          fill('M20 700C200 650 380 720 500 690S820 650 980 700V840H20Z', '#F4F6FF'),
          markMovablePart(
            'tag label number',
            transformAroundPoint(
              drawLine('M590 440C560 560 500 560 500 600', INK, 7) +
                place(
                  rect(-72, 0, 144, 176, BRASS, 12) + fill(circle(0, 24, 11), INK) + writing('7', 0, 104, 92, INK, 7),
                  {
                    x: 500,
                    y: 590,
                    turn: -5,
                  },
                ),
              [580, 450],
              {
                turn: 14 * (now.swing ?? 0) * Math.sin((now.seconds ?? 0) * 4) + 30 * (now.drop ?? 0),
                y: 900 * (now.drop ?? 0) ** 2,
              },
            ),
            { keeps: { swing: 'swing sway mov dangl' }, does: { drop: 'fall drop fl com rip' } },
          ),
          rect(-20, 800, 1040, 60, BRASS, 20) +
            rect(-20, 860, 1040, 170, '#6A1E34') +
            rect(-20, 1010, 1040, 26, '#3A0E20'),
          rect(0, 1030, 1000, 750, '#5A2430') +
            drawRepeatedly(9, i => drawLine(`M-20 ${1070 + i * 16 + i * i * 8}H1020`, '#3A1420', 7)),
          fill(
            'M250 1370L330 1290L460 1312L560 1270L700 1300L780 1380L730 1470L590 1530L450 1506L340 1530Z',
            '#0A1438',
          ) +
            fill(
              'M300 1380L360 1322L470 1342L560 1304L680 1330L736 1388L690 1450L580 1496L450 1476L350 1494Z',
              '#4A74C8',
            ),
          drawSnowflakes(40, '#FFFFFF', { size: 12 }),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 280, 0.5),
            drawEdgeShadow('left', 160, 0.35),
            drawEdgeShadow('right', 160, 0.35),
          ],
          light: [
            drawShine(500, 560, 520, '#FFE8C8', 0.3),
            drawLightShaft('360 1330,700 1330,900 780,160 780', '#A8C8FF', 0, 0.5),
          ],
        },
      ),
    // The train leaves by being clipped, not moved. The clip's right edge goes from 1020 to 280 as
    // part advances, and 280 is left of the carriage's far end at 290, so nothing remains once
    // that stage reaches 1. Meanwhile the windows run on by 3 spacings for drive and 4 for part.
    // The chimney vapour takes the stronger of the two movements. The snow banks come after the
    // train so that they cover its lower edge.
    outside: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#3A4A8E', '#C88AA8', '#FFD0A8'], 800),
          drawPeaks(820, 460, '#7A8AC4', { seed: 8, count: 4, snow: SNOW, lit: '#A88AB4' }),
          drawTreeRow('fir', 850, 170, '#2E3E78', { count: 13 }),
          drawHill(900, 50, SNOW, { seed: 3, to: '#A8B8E0' }),
          drawLine('M230 860C260 780 200 740 250 660C280 610 230 560 270 500', '#FFFFFF', 40, { opacity: 0.6 }),
          rect(200, 850, 80, 40, INK, 8),
          drawVapour(240, 850, Math.max(busy(now.drive ?? 0), busy(now.part ?? 0)), now.seconds, '#FFFFFF'),
          markMovablePart(
            'train engine carriage wagon coach locomotive',
            group(
              { clip: `M-20 0H${1020 - 740 * progressOfMovementStage(now.part ?? 0, 0.3, 1)}V1800H-20Z` },
              train(3 * (now.drive ?? 0) + 4 * (now.part ?? 0)),
            ),
            {
              does: {
                part: 'leav depart away disappear off',
                drive: 'mov driv start go roll run continu pass set travel pull',
              },
            },
          ),
          fill('M-20 1130C200 1020 420 1060 620 1080C800 1100 900 1020 1020 1060V1800H-20Z', '#F4F8FF'),
          fill('M-20 1330C200 1260 460 1420 1020 1300V1800H-20Z', '#C8D6F0'),
          [0, 1, 2]
            .map(i => {
              // Three patches of window light on the snow, 210 apart and each 12 higher than the
              // one before, which follows the slope of the train. Their lower corners are shifted
              // left, so the light slants towards the viewer.
              const [x, y] = [420 + i * 210, 1150 - i * 12];
              return fillArea(`${x} ${y},${x + 130} ${y - 10},${x + 70} ${y + 190},${x - 110} ${y + 200}`, '#FFE2A0');
            })
            .join(''),
          drawRepeatedly(9, i => {
            // Nine paw prints, with t running from 0 at the farthest to 1 at the nearest. Even
            // ones fall left of the trail and odd ones right.
            const [t, side] = [i / 8, i % 2 ? 1 : -1];
            // The sine bends the trail out to the right and back, while the side offset and the
            // scale u grow with nearness. For i = 4, t is 0.5: x is about 911, y is 1345 and u is
            // 1.05.
            const [x, y, u] = [700 + 250 * Math.sin(t * 2.4) + side * (14 + 16 * t), 1110 + t * 470, 0.6 + t * 0.9];
            // Pad and toes are joined into one path and filled together. k % 3 is 0 for the first
            // and last toe, which sit 10 from the pad's centre instead of 14, so the four toes
            // form a curve.
            return fill(
              circle(x, y, 19 * u, 8 * u) +
                [-17, -6, 6, 17].map((dx, k) => circle(x + dx * u, y + (k % 3 ? 14 : 10) * u, 5 * u, 3 * u)).join(''),
              '#5E78B8',
            );
          }),
          drawGroundShadow(500, 1650, 250, 0.3),
          drawCreature('wolf', 500, 1650, 500, now, { names: 'hero dog fox', colour: '#3E4A7E', flip: true }),
          drawSnowflakes(80, '#FFFFFF', { size: 13 }),
        ],
        {
          lift: 190,
          dark: [drawEdgeShadow('foot', 200, 0.2), drawEdgeShadow('top', 200, 0.25)],
          light: [drawShine(700, 830, 420, '#FFC87A', 0.4)],
        },
      ),
  },
};
