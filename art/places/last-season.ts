/*
 * Draws three theatre scenes as SVG: a stage with throne and curtains, a deep shaft with a falling
 * shoe, and a dressing table with a lit mirror. Each view is a pure function of progress values,
 * some with a clock in seconds that drives the swaying through sines. The first list given to
 * createPlaceDrawing is painted back to front, while the second argument adds edge shadows and
 * light. The value out links the scenes: it darkens the picture and, through factors of 1 - out,
 * takes the added light away at the same time.
 */
import { markMovablePart } from '../lib/movableParts';
import { box, circle } from '../lib/path';
import { group } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawSilhouette, PERSON_WORDS } from './kit/figure';
import { drawCurtain } from './kit/furnishing';
import { drawClouds, drawGround, drawHill, drawTreeRow } from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { shiftAroundPoint, span } from './kit/moving';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLightShaft,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillArea,
  rect,
  verticalGradient,
} from './kit/placeDrawing';
import { drawFloorboards } from './kit/rooms';

/**
 * Names and colours are matched by position, so a colour inserted in the middle shifts every name
 * after it. The first three also open the ink list below.
 */
const [BLACK, WINE, RED, GOLD, CREAM] = ['#140608', '#5A1018', '#C8202E', '#E8B04A', '#FFF0C8'];

/**
 * Draws only the glowing glass and knows nothing of being switched off. The callers decide that:
 * the footlights leave the bulb out once out passes 0.5, and the mirror puts a brown circle in its
 * place.
 */
const bulb = (x: number, y: number, r = 17) => fill(circle(x, y, r), CREAM);

/**
 * On the stage, each curtain is stretched about its outer edge, -60 or 1060. At full shut its
 * width of 330 becomes 577.5, so the halves reach 517.5 and 482.5 and overlap by 35; a smaller
 * factor could leave a slit. The actor walks from x 1020 to 500 and stands still past 0.98. A
 * script page turns three times as leaf goes from 0 to 1, because leaf * 3 is cut to its fraction:
 * at 1/6 the cosine is 0 and the page is edge-on, and at 1 it lies flat again. darkenPicture
 * follows the scenery so that it covers it.
 */
export const lastSeasonPlaces: StoryPlaces = {
  manner: { screen: 'grain', shadow: '#120406', inks: [BLACK, WINE, RED, '#F2A84A', '#FFF4D2'], pull: 0.3 },
  views: {
    '': ({ flash = 0, shut = 0, fly = 0, come = 0, out = 0, leaf = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1000, verticalGradient(['#2A0E2A', '#7A2A3A', '#D86A3A'], 100, 900)),
          drawClouds(7, 190, 420, '#4A1C38', { size: 170, seed: 5 }),
          markMovablePart(
            'lightning flash thunder storm bolt',
            (flash > 0.2
              ? rect(0, 0, 1000, 900, '#FFF0D8', 0, { opacity: 0.5 * flash * Math.abs(Math.sin(seconds * 13)) })
              : '') +
              shiftAroundPoint(
                690,
                430,
                { size: 1 + 0.25 * flash * Math.abs(Math.sin(seconds * 13)) },
                fill('M700 230L610 430H676L600 640L770 390H700L770 230Z', '#FFF0B8'),
              ),
            { keeps: { flash: 'flash strik flicker light hit crack rag mov' } },
          ),
          drawHill(900, 90, '#4A1626', { seed: 3 }),
          drawTreeRow('bare', 880, 330, '#2A0C18', { count: 3, from: 130, to: 420 }),
          rect(0, 900, 1000, 520, '#A8583A') + drawFloorboards(900, '#7A3826', { count: 13, spread: 260 }),
          fill(circle(500, 1080, 360, 80), '#FFDC9A'),
          drawGroundShadow(500, 1080, 230, 0.5),
          drawPlacedThing('throne', 500, 1090, 760, { colour: '#C8202E' }),
          markMovablePart(
            `${PERSON_WORDS} actor actress queen king hero`,
            come > 0
              ? drawSilhouette(1020 - 520 * come, 1180, 720, {
                  seconds,
                  flip: true,
                  colour: '#3A0E1E',
                  isStill: come > 0.98,
                })
              : '',
            { does: { come: 'com walk appear enter step tak sit bow danc sing' } },
          ),
          markMovablePart(
            'crown',
            shiftAroundPoint(
              500,
              770,
              {
                y: -330 * fly + 14 * fly * Math.sin(seconds * 3),
                turn: 14 * fly * Math.sin(seconds * 1.9),
                size: 1 + 0.4 * fly,
              },
              drawShine(500, 770, 170 * fly, '#FFF0B0', 0.9 * fly),
              drawStandingThing('crown', 500, 838, 150, { colour: GOLD, turn: -6 }),
            ),
            {
              does: { fly: 'float fly flies ris lift hover levitat glow shin sparkl' },
            },
          ),
          markMovablePart(
            'curtain drape',
            shiftAroundPoint(
              -60,
              0,
              { narrow: 1 + 0.75 * shut },
              drawCurtain(-60, -10, 330, 1330, '#D8202E', shut > 0.5 ? 0 : -1),
            ) +
              shiftAroundPoint(
                1060,
                0,
                { narrow: 1 + 0.75 * shut },
                drawCurtain(730, -10, 330, 1330, '#D8202E', shut > 0.5 ? 0 : 1),
              ),
            { does: { shut: 'clos shut fall com draw' } },
          ),
          drawRepeatedly(9, i =>
            fill(
              `M${i * 125 - 60} 0H${i * 125 + 70}V90Q${i * 125 + 4} 170 ${i * 125 - 60} 90Z`,
              i % 2 ? RED : '#A81A26',
            ),
          ),
          drawRepeatedly(9, i =>
            fill(
              `M${i * 125 - 60} 88Q${i * 125 + 4} 168 ${i * 125 + 70} 88V106Q${i * 125 + 4} 188 ${i * 125 - 60} 106Z`,
              GOLD,
            ),
          ),
          rect(0, 1390, 1000, 390, BLACK) + rect(0, 1380, 1000, 16, '#8A4A2E'),
          markMovablePart(
            'footlight light lamp spotlight bulb',
            drawRepeatedly(
              7,
              i =>
                fill(
                  `M${80 + i * 126} 1392C${84 + i * 126} 1310 ${176 + i * 126} 1310 ${180 + i * 126} 1392Z`,
                  '#8A5A1E',
                ) + (out > 0.5 ? '' : bulb(130 + i * 126, 1352, 24)),
            ),
            { does: { out: EXTINGUISH_VERBS } },
          ),
          markMovablePart(
            'script book page paper text',
            fill('M280 1790L330 1500L500 1536L670 1500L720 1790Z', CREAM) +
              (leaf > 0
                ? shiftAroundPoint(
                    500,
                    1536,
                    { narrow: Math.cos(Math.PI * ((leaf * 3) % 1)) },
                    fill('M500 1536L670 1500L720 1790H500Z', '#FFF8E0'),
                  )
                : ''),
            { does: { leaf: 'turn flip open leaf mov flutter' } },
          ),
          darkenPicture(out),
          drawLine(
            'M500 1536V1790M370 1580L470 1600M366 1634L470 1654M530 1600L640 1580M530 1654L640 1634',
            '#8A5A4A',
            7,
          ),
        ],
        {
          dark: [
            drawEdgeShadow('top', 130, 0.35),
            drawEdgeShadow('left', 160, 0.35),
            drawEdgeShadow('right', 160, 0.35),
          ],
          light: [
            drawLightShaft('440 -20,560 -20,880 1100,120 1100', CREAM, 0.6 * (1 - out), 0.16 * (1 - out)),
            drawShine(500, 1340, 460, '#FFD88A', 0.5 * (1 - out)),
          ],
        },
      ),
    // The shoe seems to fall away from the viewer, so it moves up the picture while it shrinks.
    // From 640 1580 it ends near 510 570, in front of the bright disc, at 0.3 of its size and
    // after 420 degrees of turning. The climb waits until fall reaches 0.25, but drift, shrinking
    // and turning begin at once: at that moment the shoe has moved 32.5 to the left, turned 105
    // degrees and is at 0.825 of its size.
    wings: ({ fall = 0, out = 0 } = {}) => {
      // Gives one crease for each wall of the shaft, in the order top, bottom, left, right. The
      // colour list below is indexed in that same order and needs four entries to match. Inner
      // ends run along the far rectangle, 300 to 700 across and 300 to 760 down, while outer ends
      // spread much wider, which makes the depth. With at 0.5 the top and bottom creases are
      // upright at x 500; with 0.0625 the top one leans from 325 out to -287.5.
      const fold = (at: number) => [
        `M${300 + at * 400} 300L${-400 + at * 1800} -40`,
        `M${300 + at * 400} 760L${-700 + at * 2400} 1800`,
        `M300 ${300 + at * 460}L-40 ${-200 + at * 1700}`,
        `M700 ${300 + at * 460}L1040 ${-200 + at * 1700}`,
      ];
      // The far wall is painted after the creases, so it trims the ends of their 17-wide strokes
      // where they meet its border. The lamp bar, ropes and boards come later because they are
      // nearer, and the shoe passes in front of them all. Here the darkening itself is the movable
      // light part; it has to stay last, or whatever followed it would keep its full colour when
      // out rises.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#7A0E1E'),
          fillArea('-20 -20,300 300,300 760,-20 1790', '#B8182A') +
            fillArea('1020 -20,700 300,700 760,1020 1790', '#5A0A18'),
          fillArea('-20 1790,300 760,700 760,1020 1790', '#8A1222'),
          drawRepeatedly(8, i =>
            fold((i + 0.5) / 8)
              .map((d, side) => drawLine(d, ['#4A0612', '#5A0A18', '#E8384A', '#8A1222'][side]!, 17))
              .join(''),
          ),
          fillArea('300 300,700 300,700 760,300 760', '#8A4A2A'),
          drawRepeatedly(7, i => rect(354 + i * 54, 300, 5, 460, '#5E2E1C')),
          fill(circle(500, 530, 196, 212), '#FFD070') + fill(circle(500, 530, 170, 186), '#FFF0B8'),
          fillArea('420 610,600 610,690 700,520 716', '#A8642A'),
          drawPlacedThing('crown', 500, 630, 190, { colour: GOLD }) + fill(circle(500, 590, 15), '#2A6AD8'),
          rect(-20, 1080, 1040, 60, '#24100E') +
            drawRepeatedly(
              5,
              i => fill(circle(110 + i * 195, 1146, 60, 26), CREAM) + rect(50 + i * 195, 1040, 120, 104, BLACK, 20),
            ),
          [130, 870].map(x => drawLine(`M${x} 1800L${x < 500 ? 330 : 670} 330`, '#F2C88A', 22)).join(''),
          rect(-20, 1500, 1040, 300, '#1A0A0A') + drawRepeatedly(9, i => rect(20 + i * 118, 1500, 74, 300, '#3A1A16')),
          markMovablePart(
            'shoe highheel heel',
            shiftAroundPoint(
              640,
              1580,
              { y: -1010 * span(fall, 0.25, 1), x: -130 * fall, size: 1 - 0.7 * fall, turn: 420 * fall },
              drawStandingThing('highheels', 640, 1650, 170, { colour: RED }),
            ),
            { does: { fall: 'fall drop tumbl slip' } },
          ),
          markMovablePart('light spotlight lamp', darkenPicture(out), { does: { out: EXTINGUISH_VERBS } }),
        ],
        {
          dark: [drawEdgeShadow('foot', 300, 0.45), drawEdgeShadow('top', 160, 0.35)],
          light: [
            drawLightShaft('0 0,190 0,690 620,330 700', CREAM, 0.55 * (1 - out), 0.25 * (1 - out)),
            drawShine(500, 530, 330, CREAM, 0.4 * (1 - out)),
          ],
        },
      );
    },
    'dressing-room': ({ out = 0, dance = 0, come = 0, wilt = 0, seconds = 0 } = {}) => {
      // Lists 14 bulb centres: six along the top from x 180 to 820, five that alternate left and
      // right going down, and three written out to finish the sides. The order is also the order
      // of going dark, since bulb i goes out once out exceeds (i + 1) / 15. At 0.5 seven are dark,
      // the whole top row and the upper left one; the last goes at 14/15, so at 1 none is lit.
      // Adding bulbs means raising the 15 as well.
      const frame = [
        ...Array.from({ length: 6 }, (_, i) => [180 + i * 128, 110]),
        ...Array.from({ length: 5 }, (_, i) => [[180, 820][i % 2]!, 238 + Math.floor(i / 2) * 128]),
        ...[
          [820, 494],
          [180, 622],
          [820, 622],
        ],
      ] as [number, number][];
      // The group is clipped to the same box as the glass, so dress and visitor show only inside
      // the mirror; the bulbs sit on the frame and must stay outside it. The dress slides at half
      // the pace of its tilt, so at either end of the slide, 50 to the side at full dance, it is
      // upright and narrowed to 0.7. The visitor's eyes appear once come passes 0.6. The rose
      // bends and shrinks about 170 806, where its stem meets the table, and changes colour past
      // 0.4. Darkening stops at 0.8 here, unlike in the other two views.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#3A0A12'),
          drawRepeatedly(12, i => rect(i * 86, 0, 34, 1120, '#460E18')),
          rect(130, 60, 740, 690, GOLD, 40) + rect(146, 76, 708, 658, '#8A5A1E', 30),
          rect(230, 160, 540, 570, '#5A1A22', 14),
          group(
            { clip: box(230, 160, 540, 570, 14) },
            rect(230, 620, 540, 120, '#2A0A0E'),
            rect(560, 250, 150, 380, '#FFD88A') +
              fillArea('560 630,710 630,760 740,440 740', '#FFC05A', { opacity: 0.6 }),
            markMovablePart(
              'dress gown',
              shiftAroundPoint(
                400,
                460,
                {
                  turn: 10 * dance * Math.sin(seconds * 3.4),
                  x: 50 * dance * Math.sin(seconds * 1.7),
                  narrow: 1 - 0.3 * dance * Math.abs(Math.sin(seconds * 1.7)),
                },
                drawStandingThing('gown', 400, 660, 400, { colour: RED }),
              ),
              {
                does: { dance: 'danc twirl spin mov sway turn swing com wav' },
              },
            ),
            markMovablePart(
              `mirror reflection ${PERSON_WORDS}`,
              come > 0
                ? drawSilhouette(640, 640 + 200 * come, 330 + 330 * come, {
                    seconds,
                    isStill: true,
                    colour: '#1E0A10',
                  }) +
                    (come > 0.6
                      ? fill(circle(632, 300 + 40 * (1 - come), 9) + circle(664, 300 + 40 * (1 - come), 9), CREAM)
                      : '')
                : '',
              {
                does: { come: 'com walk appear enter step stand look show' },
              },
            ),
            fill('M230 420L430 160H530L230 560Z', '#FFF0D8', { opacity: 0.14 }),
          ),
          markMovablePart(
            'bulb light lamp',
            frame
              .map(([x, y], i) =>
                out > (i + 1) / 15
                  ? fill(circle(x, y, 27), '#6A4A30')
                  : fill(circle(x, y, 40), '#FFC85A', { opacity: 0.5, blur: 10 }) + bulb(x, y, 27),
              )
              .join(''),
            { does: { out: `${EXTINGUISH_VERBS} flicker` } },
          ),
          rect(-20, 800, 1040, 60, '#B8643A') +
            rect(-20, 800, 1040, 14, '#F2A86A') +
            rect(-20, 860, 1040, 330, '#5E2418'),
          [30, 520].map(x => rect(x, 900, 450, 130, '#7A3220', 8) + fill(circle(x + 225, 966, 15), GOLD)).join(''),
          markMovablePart(
            'rose flower',
            shiftAroundPoint(
              170,
              806,
              { turn: -34 * wilt, tall: 1 - 0.3 * wilt },
              drawStandingThing('rose', 170, 806, 230, { colour: wilt > 0.4 ? '#7A2A30' : undefined }),
            ),
            { does: { wilt: 'wilt die dies wither droop fad' } },
          ) +
            drawPlacedThing('lipstick', 300, 806, 96) +
            drawPlacedThing('cup', 410, 806, 100),
          drawPlacedThing('crown', 660, 812, 230, { colour: GOLD }),
          drawGround(1190, ['#3A1210', '#140606']),
          darkenPicture(out * 0.8),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 420, 0.5),
            drawEdgeShadow('left', 130, 0.35),
            drawEdgeShadow('right', 130, 0.35),
          ],
          light: [drawShine(500, 420, 640, '#FFD08A', 0.5 * (1 - out))],
        },
      );
    },
  },
};
