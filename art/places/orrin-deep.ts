/*
 * Draws three dim scenes as SVG strings: a city hanging from a cave roof, shelves of glowing jars,
 * and a wall of lit windows. The small helpers return markup at fixed or scaled positions, and the
 * views stack it back to front. Light going out is shown twice over, since the same amount that
 * dims or switches off the drawn lamps also weakens the shine laid over the picture. In the first
 * two scenes it is passed to darkenPicture as well, which stays last so that it covers the rest.
 */
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import type { StoryPlaces } from './kit';
import { drawSky } from './kit/land';
import { darkenPicture, EXTINGUISH_VERBS } from './kit/lights';
import { arc, shiftAroundPoint, span } from './kit/moving';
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
  writing,
} from './kit/placeDrawing';
import { drawMasonry } from './kit/town';

const [INK, DEEP, BRONZE, LAMP] = ['#080816', '#1C1C44', '#A8642A', '#FFC05A'];

/**
 * Everything is measured from (x, y), the foot of the glass, and scaled by u. The wire starts 320u
 * above that point and the base hangs 30u below it, so leave room for both. An unlit lamp gets
 * dark glass and no flame; the soft glow around it is the caller's job.
 */
const oil = (x: number, y: number, u: number, isLit = true) =>
  drawLine(`M${x} ${y - 320 * u}V${y - 130 * u}`, '#3A2A2A', 8 * u) +
  drawLine(`M${x - 40 * u} ${y - 100 * u}Q${x} ${y - 170 * u} ${x + 40 * u} ${y - 100 * u}`, BRONZE, 9 * u) +
  fill(`M${x - 52 * u} ${y - 104 * u}H${x + 52 * u}L${x + 38 * u} ${y}H${x - 38 * u}Z`, isLit ? '#FFE29A' : '#24243E') +
  fill(
    `M${x - 60 * u} ${y - 110 * u}h${120 * u}v${14 * u}h${-120 * u}ZM${x - 46 * u} ${y - 4 * u}h${92 * u}l${-20 * u} ${34 * u}h${-52 * u}Z`,
    BRONZE,
  ) +
  (isLit
    ? fill(
        `M${x} ${y - 84 * u}C${x + 26 * u} ${y - 46 * u} ${x + 18 * u} ${y - 14 * u} ${x} ${y - 12 * u}C${x - 18 * u} ${y - 14 * u} ${x - 22 * u} ${y - 40 * u} ${x} ${y - 84 * u}Z`,
        '#FF9A3A',
      )
    : '');
/**
 * Closed shape whose ragged lower edge forms the roof. It runs 20 units past both sides and the
 * top so no gap shows at the picture's border.
 */
const cave = (colour = '#14142E') =>
  fill(
    'M-20 -20H1020V330C940 210 900 290 830 180C760 90 690 210 600 130C520 70 450 170 370 110C280 60 210 220 130 170C80 150 40 290 -20 340Z',
    colour,
  );
/**
 * Drawn around the hanging point (500, -20), which is also the pivot the first view swings it
 * from. Moving one without the other would make the chain slide at the top.
 */
const city = () => {
  // Here y is the level of the row's ends, half its reach to either side of 500, and u the scale
  // for house height and sag.
  const tier = (y: number, half: number, houses: number, u: number) =>
    drawRepeatedly(houses, i => {
      // The half step puts each house in the middle of its slot. Four houses give 0.125, 0.375,
      // 0.625 and 0.875, which with a half of 170 puts them at x 372.5, 457.5, 542.5 and 627.5.
      const t = (i + 0.5) / houses;
      const x = 500 + (t * 2 - 1) * half;
      // Lowers the middle houses by up to 46u so that the row follows the bowed bronze line drawn
      // after it, whose midpoint sags about 48u.
      const drop = Math.sin(t * Math.PI) * 46 * u;
      // A house fills 86% of its slot, leaving a narrow gap. Heights vary in a fixed pattern: in
      // the top row, 110, 147, 124 and 161 before scaling by 0.8.
      const [w, h] = [((half * 2) / houses) * 0.86, (110 + ((i * 37) % 60)) * u];
      const wall = i % 2 ? '#4A4A9A' : '#3A3A80';
      return (
        fill(`M${x - w / 2} ${y + drop}L${x} ${y + drop - w * 0.6}L${x + w / 2} ${y + drop}Z`, '#24245E') +
        rect(x - w / 2, y + drop, w, h, wall) +
        fill(`M${x - w / 2} ${y + drop + h}H${x + w / 2}L${x} ${y + drop + h + w * 0.8}Z`, '#24245E') +
        [0.28, 0.62]
          .map((at, k) =>
            rect(x - w * 0.24, y + drop + h * at, w * 0.48, h * 0.17, (i * 3 + k) % 5 ? LAMP : '#1C1C44', 4),
          )
          .join('')
      );
    }) + drawLine(`M${500 - half} ${y + 6}Q500 ${y + 96 * u} ${500 + half} ${y + 6}`, BRONZE, 13 * u);
  // The chain and ropes come first so the houses cover their lower ends. Tiers then go from top to
  // bottom, each wider than the one above.
  return (
    drawLine('M500 -20V330', BRONZE, 18) +
    drawRepeatedly(6, i => drawLine(circle(500, 20 + i * 52, 17, 24), '#7A4A26', 9)) +
    drawLine('M500 170L90 560M500 170L910 560M500 170L260 640M500 170L740 640', BRONZE, 7) +
    tier(290, 170, 4, 0.8) +
    tier(450, 300, 6, 0.95) +
    tier(630, 430, 7, 1.15)
  );
};

/**
 * In the first view, fall has two phases: a tremble of up to 26 units below 0.33, then a squared
 * drop towards 1500 that starts at 0.3, so it gathers speed. The lamp's glow begins as soon as lit
 * is above 0, but its flame waits for 0.3. Of the three numbers on the wall, the first two are
 * dimmed and struck through.
 */
export const orrinDeepPlaces: StoryPlaces = {
  manner: {
    screen: 'grain',
    rough: 0.3,
    shadow: '#05050F',
    inks: [INK, '#24245A', '#7A5A7A', '#F0A04A', '#FFF4CC'],
    pull: 0.2,
  },
  views: {
    '': ({ swing = 0, lit = 0, dark = 0, fall = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          drawSky([INK, DEEP, '#2E2E66'], 1500),
          cave(),
          markMovablePart(
            'city town house chandelier window light hero',
            shiftAroundPoint(
              500,
              -20,
              {
                turn: 3.4 * swing * Math.sin(seconds * 1.8),
                y: 1500 * span(fall, 0.3, 1) ** 2 + 26 * Math.sin(fall * 60) * arc(fall * 3) * (fall < 0.33 ? 1 : 0),
              },
              city(),
            ),
            {
              does: { dark: EXTINGUISH_VERBS, fall: 'fall drop crash collaps break' },
              keeps: { swing: 'swing sway mov rock shak danc turn' },
            },
          ),
          rect(-10, 1180, 1020, 60, '#5A5488') + rect(-10, 1240, 1020, 560, '#24244E'),
          drawRepeatedly(9, i => rect(20 + i * 122, 1010, 13, 180, '#7A4A26')) + rect(-10, 990, 1020, 28, BRONZE),
          ['40', '39', '38']
            .map(
              (count, i) =>
                writing(count, 250 + i * 250, 1400, 110, i < 2 ? '#5A5488' : '#C8C0E8', 4) +
                (i < 2 ? drawLine(`M${170 + i * 250} 1450L${330 + i * 250} 1350`, '#C8C0E8', 9) : ''),
            )
            .join(''),
          markMovablePart(
            'lamp lantern flame oil',
            oil(170, 1150, 1.35, lit > 0.3) + (lit > 0 ? drawShine(170, 1080, 330 * lit, LAMP, 0.9 * lit) : ''),
            { does: { lit: 'light lit go turn glow start com burn on ignit flar' } },
          ),
          markMovablePart(
            'smoke steam',
            drawLine('M170 980C130 900 220 860 180 780S230 680 190 620', '#8A8AB8', 13, { opacity: 0.7 }),
          ),
          drawPlacedThing('wateringcan', 800, 1190, 170, { colour: BRONZE }),
          darkenPicture(dark),
        ],
        {
          dark: [drawEdgeShadow('foot', 420, 0.5), drawEdgeShadow('left', 100, 0.2), drawEdgeShadow('right', 100, 0.2)],
          light: [drawShine(500, 560, 480, LAMP, 0.35 * (1 - dark))],
        },
      ),
    // The creature's eyes close to a thin slit, since 7% of their height remains at shut 1, while
    // the pupils vanish completely. The gold ring belongs to the arm's shifted group, so it stays
    // on the finger during a wave.
    pym: ({ drip = 0, shut = 0, wave = 0, out = 0, swim = 0, seconds = 0 } = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#2A1E3E'),
          drawRepeatedly(
            2,
            r => rect(0, 420 + r * 400, 1000, 46, BRONZE) + rect(0, 466 + r * 400, 1000, 22, '#5A3418'),
          ),
          markMovablePart('jar light flame lamp glass', '', { does: { out: EXTINGUISH_VERBS } }),
          drawRepeatedly(10, i => {
            // Five jars stand on each of two shelves. The feet at 420 and 820 equal the tops of
            // the boards drawn earlier, so both must use the same 400 step.
            const [x, foot] = [104 + (i % 5) * 198, 420 + Math.floor(i / 5) * 400];
            // Jar 7, at x 500 on the lower shelf, holds water and a fish, so it ignores out. The
            // others go dark in turn once out passes (i + 1) / 11: the first after 0.09, the last
            // after 0.91, which leaves them dark before out reaches 1.
            const isWater = i === 7;
            return (
              rect(x - 78, foot - 270, 156, 270, isWater ? '#2A5A8A' : '#B86A24', 30) +
              rect(x - 64, foot - 210, 128, 196, isWater ? '#6AB8E8' : out > (i + 1) / 11 ? '#4A3430' : LAMP, 22) +
              (isWater
                ? markMovablePart(
                    'fish goldfish',
                    drawStandingThing(
                      'fish',
                      x + 26 * swim * Math.sin(seconds * 2.6),
                      foot - 76 - 44 * swim * (0.5 + 0.5 * Math.sin(seconds * 1.9)),
                      56,
                      { colour: '#FF9A4A', flip: swim > 0 && Math.cos(seconds * 2.6) < 0 },
                    ),
                    { does: { swim: 'swim mov jump go turn circl danc' } },
                  )
                : out > (i + 1) / 11
                  ? ''
                  : fill(
                      `M${x} ${foot - 186}C${x + 44} ${foot - 120} ${x + 36} ${foot - 46} ${x} ${foot - 42}C${x - 36} ${foot - 46} ${x - 38} ${foot - 110} ${x} ${foot - 186}Z`,
                      '#FFF2C0',
                    )) +
              rect(x - 52, foot - 308, 104, 46, '#8A5A34', 10) +
              rect(x - 50, foot - 190, 18, 130, '#FFFFFF', 9, { opacity: 0.35 })
            );
          }),
          rect(0, 1010, 1000, 70, '#C8843E') + rect(0, 1080, 1000, 700, '#4A2C24'),
          drawRepeatedly(6, i => rect(20 + i * 164, 1120, 140, 420, '#5A382C')),
          drawLine('M700 960L880 720', BRONZE, 22) +
            fill('M600 920H740C740 1000 700 1020 670 1020C630 1020 600 990 600 920Z', '#8A9AB8') +
            fill(circle(670, 922, 70, 15), '#6AB8E8'),
          markMovablePart(
            'drop water drip ladle',
            [1100, 1190, 1320]
              .map((own, i) => {
                // While dripping, a drop loops through the 420 units from 1050 down, about once
                // every 1.1 seconds. Its resting height sets its head start, so the drops keep
                // their spacing: the one at 1100 is at 1060 after one second. Any drip above 0
                // runs at the same speed.
                const y = drip > 0 ? 1050 + ((own - 1050 + seconds * 380) % 420) : own;
                return fill(
                  `M670 ${y - 34}C${690 + i * 3} ${y} ${688 + i * 3} ${y + 22} 670 ${y + 22}C${652 - i * 3} ${y + 22} ${650 - i * 3} ${y} 670 ${y - 34}Z`,
                  '#6AB8E8',
                );
              })
              .join(''),
            { does: { drip: 'drip drop fall leak run com' } },
          ),
          drawPlacedThing('wateringcan', 240, 1016, 190, { colour: BRONZE }),
          markMovablePart(
            'figure shadow monster creature customer man person ghost eye hand thing hero',
            [
              fill(
                'M60 1800C70 1500 160 1400 300 1370C250 1290 250 1180 330 1130C400 1090 500 1100 550 1160C610 1240 580 1330 530 1370C680 1400 760 1500 780 1800Z',
                '#07071A',
              ) +
                [376, 480]
                  .map(
                    x =>
                      fill(circle(x, 1240, 22, 30 * (1 - 0.93 * shut)), LAMP) +
                      fill(circle(x + 4, 1244, 8, 16 * (1 - shut)), '#07071A'),
                  )
                  .join('') +
                shiftAroundPoint(
                  730,
                  1600,
                  { turn: wave * 24 * Math.sin(seconds * 7) },
                  fill('M690 1560C740 1480 790 1330 800 1100L860 1100C870 1330 840 1560 780 1660Z', '#07071A') +
                    drawRepeatedly(4, i => rect(796 + i * 19, 1040 + (i % 3) * 8, 16, 80, '#07071A', 8)),
                  fill(circle(828, 1030, 30, 11), '#E8B84A'),
                ),
            ].join(''),
            { does: { wave: 'wav mov reach greet tak lift rais shak' }, keeps: { shut: 'blink wink clos' } },
          ),
          darkenPicture(out),
        ],
        {
          dark: [drawEdgeShadow('foot', 200, 0.3), drawEdgeShadow('left', 120, 0.3), drawEdgeShadow('right', 120, 0.3)],
          light: [drawShine(330, 300, 420, LAMP, 0.35 * (1 - out)), drawShine(800, 320, 360, LAMP, 0.35 * (1 - out))],
        },
      ),
    wall: ({ out = 0, lit = 0, walk = 0, seconds = 0 } = {}) => {
      // Picks the windows that form a capital M: two uprights in columns 1 and 7, and two
      // diagonals that meet at column 4, row 3.
      const isLetter = (c: number, r: number) => c === 1 || c === 7 || (r === c - 1 && c < 5) || (r === 7 - c && c > 3);
      // Nine columns by six rows, so index 10 is column 1, row 1.
      const spots = Array.from({ length: 54 }, (_, i) => ({ c: i % 9, r: Math.floor(i / 9) }));
      const flame = (x: number, y: number) =>
        fill(
          `M${x} ${y - 44}C${x + 34} ${y} ${x + 24} ${y + 36} ${x} ${y + 38}C${x - 24} ${y + 36} ${x - 32} ${y + 4} ${x} ${y - 44}Z`,
          '#FFF2C0',
        );
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#2A1A5E'),
          drawMasonry(0, 0, 1000, 1180, '#3E2A8A', { high: 96, wide: 240, seam: '#2E1E6E' }),
          markMovablePart(
            'light lamp flame candle fire window letter',
            spots
              .map(({ c, r }) => {
                const [x, y] = [52 + c * 112, 130 + r * 126];
                // Gives each window its own moment between 0 and 0.87, mixed so that the change
                // flickers across the wall instead of sweeping over it. Column 1, row 0 gets 7 /
                // 30, about 0.23, and switches once the amount passes 0.26.
                const order = ((c * 7 + r * 5) % 27) / 30;
                // Letter windows start lit and go dark with out; the rest start dark and come on
                // with lit. At rest the M glows, and with both amounts at 1 it stands dark among
                // lit windows.
                const isLit = isLetter(c, r) ? out <= order + 0.03 : lit > order + 0.03;
                // Without a clock the flames sit still. The check is needed because the sine also
                // contains c + r, which would otherwise push them off centre at second 0.
                return (
                  fill(
                    `M${x - 40} ${y + 46}V${y - 14}Q${x} ${y - 78} ${x + 40} ${y - 14}V${y + 46}Z`,
                    isLit ? '#F2842E' : '#160E3A',
                  ) + (isLit ? flame(x, y + (seconds && 4 * Math.sin(seconds * 9 + c + r))) : '')
                );
              })
              .join(''),
            { does: { out: EXTINGUISH_VERBS, lit: 'light lit go turn glow com burn on appear' } },
          ),
          fill('M-20 1180H1020V1800H-20Z', '#0A0820'),
          drawRepeatedly(5, i =>
            rect(-20, 1180 + i * 120, 1040, 26, ['#F2842E', '#8A3A62', '#5A2E6A', '#3A2458', '#24184A'][i]!),
          ),
          markMovablePart(
            'woman girl lamplighter figure man person hero',
            shiftAroundPoint(
              510,
              1186,
              {
                x: -620 * walk,
                y: -12 * Math.abs(Math.sin(seconds * 5)) * arc(walk),
                turn: 3 * Math.sin(seconds * 5) * arc(walk),
              },
              [
                drawLine('M640 1180V760C640 690 560 690 560 750', '#0A0820', 17),
                fill(
                  `M424 1186L456 920C466 866 550 866 562 920L606 1186Z${circle(510, 826, 40, 48)}${circle(506, 764, 19)}`,
                  '#0A0820',
                ),
                drawLine('M550 920L640 990', '#0A0820', 34) +
                  drawLine('M546 800C556 830 548 856 534 872M562 920L606 1186', '#F2842E', 7),
              ].join(''),
            ),
            { does: { walk: 'walk leav go run step climb mov com' } },
          ),
        ],
        {
          inks: [INK, '#3A2080', '#A83A6A', '#FFA04A', '#FFF4CC'],
          dark: [
            drawEdgeShadow('foot', 420, 0.5),
            drawEdgeShadow('left', 100, 0.25),
            drawEdgeShadow('right', 100, 0.25),
          ],
          light: [drawShine(500, 480, 560, '#FFC87A', 0.45 * (1 - out) + 0.3 * lit)],
        },
      );
    },
  },
};
