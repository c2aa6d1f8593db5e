/*
 * Draws three tall pictures for a story as markup strings: a score on a stand in front of two
 * crossed bows, gloved arms playing a violin among icicles, and a packed theatre behind closing
 * curtains. Each view is a function of `now`, the progress of the named movements plus the elapsed
 * seconds, and holds no state between calls, so the same input asks for the same picture. Shapes
 * are listed from back to front, because later SVG shapes cover earlier ones, while shadows and
 * lights go to `createPlaceDrawing` as a separate argument. `stand` and `house` serve the theatre
 * view alone.
 */
import { shade } from '../lib/colour';
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { busy, drawFlungPieces, notes } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCurtain } from './kit/furnishing';
import { drawGround } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLightShaft,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
  writing,
} from './kit/placeDrawing';
import { drawFloorboards } from './kit/rooms';

/**
 * The `cold` view uses none of these names, so a change here leaves its shapes as they are. The
 * bows in the first view spell out the same value as BROWN, so they don't follow a change to it
 * either.
 */
const [INK, BROWN, AMBER, HONEY, CREAM, TEAL] = ['#1E0E0A', '#5E2E1A', '#C8742E', '#F2B45E', '#FFF2D6', '#2E5A5E'];

/**
 * Everything is measured upwards from `foot`, the floor line, and multiplied by `u`, so the stand
 * grows from its base and stays on the floor. With `foot` 1480 and `u` 1.1 the post top is at 1480
 * - 363 = 1117 and the desk reaches up to 941. The pages are painted after the desk and the ruled
 * lines after the pages, or they would be hidden.
 */
const stand = (x: number, foot: number, u: number) =>
  rect(x - 6 * u, foot - 330 * u, 12 * u, 330 * u, INK) +
  drawLine(`M${x - 70 * u} ${foot}L${x} ${foot - 70 * u}L${x + 70 * u} ${foot}`, INK, 10 * u) +
  fillArea(
    `${x - 120 * u} ${foot - 330 * u},${x + 120 * u} ${foot - 330 * u},${x + 104 * u} ${foot - 490 * u},${x - 104 * u} ${foot - 490 * u}`,
    '#3A2018',
  ) +
  fillArea(
    `${x - 100 * u} ${foot - 350 * u},${x - 4 * u} ${foot - 344 * u},${x - 4 * u} ${foot - 470 * u},${x - 88 * u} ${foot - 476 * u}`,
    CREAM,
  ) +
  fillArea(
    `${x + 100 * u} ${foot - 350 * u},${x + 4 * u} ${foot - 344 * u},${x + 4 * u} ${foot - 470 * u},${x + 88 * u} ${foot - 476 * u}`,
    CREAM,
  ) +
  drawRepeatedly(
    4,
    i =>
      rect(x - 86 * u, foot - (370 + i * 26) * u, 70 * u, 4 * u, BROWN) +
      rect(x + 16 * u, foot - (370 + i * 26) * u, 70 * u, 4 * u, BROWN),
  );
/**
 * Three curved balconies come first, then five rows of stalls, each nearer row painted over the
 * one behind. `leap` gives a vertical offset for a seat number; y grows downwards, so a negative
 * result lifts the person. Its default of 0 keeps everybody seated, and it isn't called when
 * `isFull` is false.
 */
const house = (seats: string, isFull: boolean, leap: (seat: number) => number = () => 0) =>
  drawRepeatedly(
    3,
    r =>
      fill(
        `M-40 ${250 + r * 190}Q500 ${350 + r * 190} 1040 ${250 + r * 190}V${340 + r * 190}Q500 ${440 + r * 190} -40 ${340 + r * 190}Z`,
        r % 2 ? HONEY : AMBER,
      ) +
      drawRepeatedly(9, i => fill(circle(60 + i * 110, 300 + r * 190 + 88 * (1 - ((i - 4) / 4.4) ** 2), 15), CREAM)) +
      (isFull
        ? drawManyRandomly(22, r + 5, ({ pick }, i) => {
            const x = 24 + i * 46;
            // The parabola makes the heads follow the sag of the balcony. In the first row,
            // without a leap, a head at x 500 sits at 222 + 92 = 314, while the one at x 24 sits
            // at about 242.
            const y = leap(i + r) + 222 + r * 190 + 92 * (1 - ((x - 500) / 540) ** 2);
            return (
              fill(circle(x, y, 15, 17), pick(['#E8C0A0', '#A87454', '#6E4634'])) +
              rect(x - 20, y + 14, 40, 40, pick([INK, TEAL, '#8A2E2E', '#3A2A4A']), 10)
            );
          })
        : ''),
  ) +
  drawRepeatedly(5, r =>
    drawRepeatedly(12, i => {
      // Seats widen from 78 in the back row to 142 in the front one, which gives the depth.
      // Centring on 5.5 puts the twelve seats evenly about x 500; in the front row the outermost
      // fall outside the 1000-wide picture. A seat stays empty where `i + r` divides by 7, such as
      // seats 0 and 7 of the back row. Body and head must pass the same number to `leap`, or they
      // would come apart in the jump.
      const w = 78 + r * 16;
      const x = 500 + (i - 5.5) * w;
      return (
        rect(x - w * 0.4, 830 + r * 56, w * 0.8, 90 + r * 10, shade(seats, r * 0.06), 18) +
        (isFull && (i + r) % 7
          ? rect(
              x - w * 0.27,
              leap(i * 3 + r) + 846 + r * 56,
              w * 0.54,
              80,
              [INK, TEAL, '#3A2A4A', '#7A4A2A'][(i + r * 3) % 4]!,
              16,
            ) +
            fill(
              circle(x, leap(i * 3 + r) + 836 + r * 56, w * 0.14, w * 0.17),
              ['#E8C0A0', '#A87454', '#6E4634'][(i * 2 + r) % 3]!,
            )
          : '')
      );
    }),
  );

/**
 * Each reading of `now` falls back to 0, so a view called with no argument gives a still picture.
 * The names under `does` and `keeps` match the ones read from `now`, and have to be renamed
 * together.
 */
export const secondViolinPlaces: StoryPlaces = {
  manner: {
    screen: 'lines',
    size: 8,
    angle: 88,
    rough: 0.16,
    shadow: '#1A0A08',
    inks: [INK, '#7A3A1E', '#D88A3A', '#F8CC82', '#FFFAEA'],
    pull: 0.36,
    stray: 0.9,
  },
  views: {
    '': (now: MovementProgress = {}) => {
      // The bow is drawn upright along x 500 and then turned about (500, 600). Both bows therefore
      // cross at that point, which the score painted later covers.
      const bow = (turn: number, colour: string) =>
        `<g transform="rotate(${turn} 500 600)">${drawLine('M500 -60Q530 560 500 1210', '#5E2E1A', 22) + rect(462, -40, 12, 1220, CREAM) + rect(448, 1130, 76, 80, colour, 10) + fill('M456 -40H512L500 -110Z', '#5E2E1A')}</g>`;
      // The left page has staves from y 330, but the right one starts at 600 to leave room for the
      // three lines of writing. The stool legs take their length from the seat height, so both
      // pairs end at 1640 although the seats are at 1330 and 1306. The small cream mark spans
      // exactly that difference of 24.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, HONEY),
          drawRepeatedly(13, i => rect(i * 84, 0, 9, 1000, '#E2A04A')),
          drawRepeatedly(8, i =>
            fill(
              `M${i * 134 - 40} 0V${130 + (i % 2) * 40}Q${i * 134 + 30} ${200 + (i % 2) * 40} ${i * 134 + 94} ${130 + (i % 2) * 40}V0Z`,
              i % 2 ? '#B83A2E' : '#D84A38',
            ),
          ),
          rect(0, 1000, 1000, 780, AMBER) + drawFloorboards(1000, '#A85A24', { count: 13, spread: 260 }),
          bow(32, TEAL) + bow(-32, '#C8404E'),
          rect(484, 960, 32, 480, INK) + drawLine('M340 1500L500 1400L660 1500', INK, 22),
          fillArea('130 940,870 940,830 990,170 990', INK),
          fill(
            'M150 250C270 210 420 220 500 260C580 220 730 210 850 250V940C730 900 580 910 500 950C420 910 270 900 150 940Z',
            CREAM,
          ) + drawLine('M500 260V950', '#D8C09A', 9),
          [0, 1]
            .map(side =>
              drawRepeatedly(
                3,
                r =>
                  drawRepeatedly(5, k =>
                    drawLine(
                      `M${190 + side * 350} ${(side ? 600 : 330) + r * (side ? 110 : 190) + k * 16}H${460 + side * 350}`,
                      '#8A6A54',
                      3,
                    ),
                  ) +
                  drawRepeatedly(6, i => {
                    // The step of 23 is half of 46, so the notes of a stave alternate between two
                    // heights: offsets 0 and 23 in the first stave, 17 and 40 in the second.
                    const [x, y] = [
                      216 + side * 350 + i * 42,
                      (side ? 620 : 352) + r * (side ? 110 : 190) + ((i * 23 + r * 17) % 46),
                    ];
                    return fill(circle(x, y, 12, 9), INK) + rect(x + 9, y - 58, 4, 58, INK);
                  }),
              ),
            )
            .join(''),
          ['NOT TO BE', 'ATTEMPTED', 'BY FRIENDS']
            .map((words, i) => writing(words, 676, 330 + i * 78, 37, '#B83A2E', 6))
            .join(''),
          drawLine(circle(430, 700, 96), '#B8804A', 17, { opacity: 0.75 }) +
            drawLine(circle(560, 760, 96), '#8A5A34', 17, { opacity: 0.75 }),
          notes(500, 700, now.seconds ?? 0, INK, busy(now.sound ?? 0)),
          markMovablePart('note music melody song', '', {
            does: { sound: 'fl float com ris play sound danc mov leav start' },
          }),
          [
            [120, 1330, TEAL],
            [880, 1306, '#C8404E'],
          ]
            .map(
              ([x, y, c]) =>
                rect((x as number) - 100, y as number, 200, 34, c as string, 10) +
                [-84, 62]
                  .map(dx => rect((x as number) + dx, (y as number) + 30, 22, 1610 - (y as number), INK))
                  .join(''),
            )
            .join(''),
          drawLine('M250 1306V1330M236 1306h28M236 1330h28', CREAM, 5),
        ],
        { dark: [drawEdgeShadow('foot', 260, 0.35)], light: [drawShine(500, 560, 460, CREAM, 0.3)] },
      );
    },
    // `stroke` swings back and forth about once every 1.85 seconds. The bow and the hand holding
    // it both move by 0.95 and -0.29 of it, which is close to the cosine and sine of the bow's
    // 17-degree tilt. The bow thus slides along its own length and the hand stays on it; changing
    // the tilt means changing both factors in both places.
    cold: (now: MovementProgress = {}) => {
      const stroke = 130 * busy(now.play ?? 0) * Math.sin((now.seconds ?? 0) * 3.4);
      const icicles = (x: number, y: number, w: number, count: number, long: number) =>
        drawManyRandomly(count, 7, ({ between }, i) => {
          // Each icicle hangs from the middle of its own equal slot, so only the length is left to
          // chance. For the violin's nine across 340, the first is at about 349 and the lengths
          // run from 52.5 to 150.
          const [at, h] = [x + (w * (i + 0.5)) / count, long * between(0.35, 1)];
          return fill(`M${at - 13} ${y}H${at + 13}L${at} ${y + h}Z`, i % 2 ? '#FFFFFF' : '#C8F0FA');
        });
      // The glove is drawn around the origin and the sleeve runs off to -700, so the position
      // given to `place` sets the hand and not the shoulder.
      const arm = (sleeve: string, glove: string) =>
        fill('M-700 -90H-90V90H-700Z', sleeve) +
        rect(-130, -100, 60, 200, '#FFF6E8', 20) +
        fill('M-80 -84C0 -110 110 -96 130 -40C140 20 120 90 40 96H-80Z', glove) +
        drawRepeatedly(3, i => drawLine(`M30 ${-50 + i * 44}H126`, shade(glove, 0.25), 7));
      // The bow comes after the violin so that it crosses in front, and before the second arm so
      // that the glove covers it. Its icicles sit inside the same group and so tilt and travel
      // with it. The inks given here share only their last two colours with those in `manner`.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#0E2A44'),
          drawRepeatedly(9, r =>
            drawRepeatedly(13, i =>
              rect(i * 84 - 20 - (r % 2) * 42, 10 + r * 104, 68, 92, r % 2 ? '#153A56' : '#1A4462', 22),
            ),
          ),
          fill('M-20 1180C200 1110 800 1110 1020 1180V1800H-20Z', '#2E7A96'),
          fill(circle(500, 1400, 440, 120), '#9ADCE8', { opacity: 0.7 }),
          drawGroundShadow(500, 1370, 230, 0.5),
          rect(472, 140, 56, 520, '#6A2E1A', 14),
          drawPlacedThing('violin', 500, 1370, 1280, { colour: '#F0702A' }),
          icicles(330, 1250, 340, 9, 150),
          place(arm('#24324E', '#E8342E'), {
            x: 440,
            y: 330 + 26 * busy(now.play ?? 0) * Math.sin((now.seconds ?? 0) * 7),
            turn: 24,
            scale: 0.9,
          }),
          notes(500, 700, now.seconds ?? 0, '#FFF1CC', busy(now.play ?? 0)),
          markMovablePart('violin cello bow hand glove musician hero someone music they arm', '', {
            does: { play: 'play saw mov sound start bow' },
          }),
          `<g transform="translate(${stroke * 0.95} ${stroke * -0.29}) rotate(-17 500 760)">${rect(-60, 742, 1000, 20, '#5E2A1A', 10)}${rect(-60, 764, 1000, 9, '#FFFFFF')}${icicles(60, 772, 640, 14, 90)}</g>`,
          place(arm('#4A2A3E', '#F8C03A'), {
            x: 800 + stroke * 0.95,
            y: 690 - stroke * 0.29,
            turn: -14,
            scale: 0.9,
            flip: true,
          }),
          drawManyRandomly(46, 3, ({ between }) =>
            fill(circle(between(0, 1000), between(0, 1778), between(2, 9)), '#FFFFFF', { opacity: 0.8 }),
          ),
        ],
        {
          inks: ['#0E1A2E', '#1E5A78', '#6AB8CC', '#F8CC82', '#FFFAEA'],
          dark: [
            drawEdgeShadow('foot', 320, 0.5),
            drawEdgeShadow('top', 160, 0.4),
            drawEdgeShadow('left', 160, 0.3),
            drawEdgeShadow('right', 160, 0.3),
          ],
          light: [drawLightShaft('420 -20,580 -20,960 1480,40 1480', '#E8FAFF', 0.5, 0.12)],
        },
      );
    },
    // The leap uses the absolute value of a sine, so people only rise from their seats, by up to
    // 26 at full `clap`, and 1.7 per seat number keeps neighbours out of step. The flung pieces
    // restart about every 1.67 seconds and stay at 0 without clapping. Both curtains come last, to
    // close over the stage. Open, their inner edges are at 100 and 900; at `close` 1 they reach
    // 520 and 480, so they overlap by 40 and leave no gap.
    last: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#5E2A1E'),
          drawPlacedThing('chandelier', 500, 250, 230, { colour: HONEY }),
          markMovablePart('audience people crowd spectator man woman everybody hero they public', '', {
            keeps: { clap: 'clap cheer applaud stand wav danc jump shout mov laugh' },
          }),
          house('#A8343A', true, i => -26 * (now.clap ?? 0) * Math.abs(Math.sin((now.seconds ?? 0) * 6 + i * 1.7))),
          drawFlungPieces([460, 1250], now.clap ? ((now.seconds ?? 0) * 0.6) % 1 : 0, {
            colours: ['#E8344A', '#FFB8C8', CREAM],
            far: 700,
            up: 300,
            down: 500,
          }),
          drawGround(1130, ['#E8B06A', '#7A4226']),
          drawFloorboards(1130, '#A86A3E', { count: 13, spread: 260 }),
          fill(circle(500, 1420, 420, 110), '#FFE2A8', { opacity: 0.6 }),
          stand(850, 1480, 1.1),
          drawManyRandomly(9, 6, ({ between }) => drawPlacedThing('rose', between(60, 760), between(1180, 1330), 90)),
          markMovablePart('curtain', '', { does: { close: 'clos fall com draw shut', open: 'open' } }),
          drawCurtain(-30, -20, 130 + 420 * (now.close ?? 0), 1400, '#A8242E'),
          drawCurtain(900 - 420 * (now.close ?? 0), -20, 130 + 420 * (now.close ?? 0), 1400, '#A8242E'),
        ],
        {
          dark: [drawEdgeShadow('top', 220, 0.35), drawEdgeShadow('foot', 360, 0.45)],
          light: [
            drawLightShaft('430 0,570 0,860 1500,140 1500', '#FFF6D8', 0.55, 0.2),
            drawShine(500, 190, 330, '#FFE2A0', 0.6),
          ],
        },
      ),
  },
};
