/*
 * Draws four desert scenes, a market at dawn, a river road, a night camp and a snowy pass, each as
 * layers passed to `plate` from sky to foreground. `arch` and `dome` build the town and are used
 * in the market alone; the other three lean on the land helpers and on hand-drawn slopes. Distance
 * is made by hand throughout: far things are smaller, sit higher on the page and come earlier in
 * the list, so whatever is nearer covers them. No view depends on another having been drawn.
 */
import { shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { blades, crescent, flakes, ground, hill, orb, peaks, rocks, sky, stars } from './kit/land';
import { area, fill, gloom, line, many, plate, rect, shine, thing, times } from './kit/sheet';

/**
 * Names take their colours by position, so insert in both lists at the same place. Several of
 * these do double duty, BLUE for tiles, domes, river, rug and signpost alike, and a change made
 * for one of them reaches all the rest.
 */
const [INK, WINE, SAFFRON, SAND, BLUE, CREAM] = ['#2A1428', '#A83A34', '#F2A52A', '#F6D29A', '#2E7A96', '#FFF2D0'];

/**
 * `x` is the left edge and `foot` the ground line. The opening takes the middle 68 per cent of the
 * width and comes to a point at 0.88 of the height. Tiles are as many as fit at 26 apiece: a width
 * of 210 gives eight, the last ending at 202. They hang 8 to 22 below the top, so a wall lower
 * than about 184 would bring the point of the arch up into them. The market steps its arches by
 * 210, their own width, and they join without a gap.
 */
const arch = (x: number, foot: number, w: number, h: number, wall: string, dark: string) =>
  rect(x, foot - h, w, h, wall) +
  fill(
    `M${x + w * 0.16} ${foot}V${foot - h * 0.52}C${x + w * 0.16} ${foot - h * 0.74} ${x + w * 0.4} ${foot - h * 0.76} ${x + w * 0.5} ${foot - h * 0.88}C${x + w * 0.6} ${foot - h * 0.76} ${x + w * 0.84} ${foot - h * 0.74} ${x + w * 0.84} ${foot - h * 0.52}V${foot}Z`,
    dark,
  ) +
  times(Math.floor(w / 26), i => rect(x + 6 + i * 26, foot - h + 8, 14, 14, i % 2 ? BLUE : CREAM));
/**
 * `x` is the centre here, not the left edge as in `arch`, and `r` scales every part. The drum
 * reaches 0.02r below `foot`, and the tip stands 2.4r above it: for r = 130 at 640 the tip is at
 * 328. The second fill is the shaded side, and its right-hand curve repeats that of the first, so
 * the two have to be changed together or the shadow will leave the outline. The small dome on the
 * tower has its foot at 250, ten below the tower's top, which hides the join.
 */
const dome = (x: number, foot: number, r: number, colour: string) =>
  rect(x - r * 0.86, foot - r * 0.7, r * 1.72, r * 0.72, SAND) +
  times(7, i => rect(x - r * 0.8 + i * r * 0.24, foot - r * 0.6, r * 0.12, r * 0.3, BLUE)) +
  fill(
    `M${x - r} ${foot - r * 0.7}C${x - r * 1.1} ${foot - r * 1.6} ${x - r * 0.3} ${foot - r * 1.9} ${x} ${foot - r * 2.4}C${x + r * 0.3} ${foot - r * 1.9} ${x + r * 1.1} ${foot - r * 1.6} ${x + r} ${foot - r * 0.7}Z`,
    colour,
  ) +
  fill(
    `M${x + r * 0.1} ${foot - r * 0.7}C${x + r * 0.5} ${foot - r * 1.5} ${x + r * 0.2} ${foot - r * 2} ${x} ${foot - r * 2.4}C${x + r * 0.3} ${foot - r * 1.9} ${x + r * 1.1} ${foot - r * 1.6} ${x + r} ${foot - r * 0.7}Z`,
    shade(colour, 0.25),
  );

/**
 * In the market the saffron pan hangs at 1330 and the empty one at 1300, so the scales tip towards
 * the load. In `camp` the camels lose 4 in size and rise 4 with each step to the right, from 70
 * down to 54, which sends them into the distance. The tent's panels and cords all start from 800
 * 820, so its peak moves only if every one of them does. In `pass` the two arms of the signpost
 * point opposite ways, yellow to the right and blue to the left, over a road that forks to match.
 */
export const saffronClerk: Places = {
  manner: {
    screen: 'weave',
    size: 7,
    angle: 0,
    rough: 0.5,
    shadow: '#3A1430',
    inks: [INK, '#A83A3A', '#F09A34', '#F8D49A', '#FFFBEA'],
    pull: 0.2,
    stray: 0.3,
  },
  views: {
    // Saffron is weighed at dawn, when there is no wind, by people who do not sigh.
    '': () =>
      plate(
        [
          sky(['#8A4A8A', '#F08A6A', '#FFD28A'], 800),
          orb(700, 480, 70, CREAM),
          dome(220, 640, 130, BLUE),
          rect(390, 240, 44, 420, SAND),
          dome(412, 250, 34, BLUE),
          dome(860, 640, 90, '#3E9AA0'),
          times(5, i => arch(i * 210 - 40, 960, 210, 380, i % 2 ? '#E8B87A' : '#F0C48A', '#6A2E3E')),
          ground(955, ['#F0C080', '#B8784A']),
          times(6, i => rect(0, 1010 + i * i * 26, 1000, 5, '#D8A066')),
          thing('camel', 230, 1200, 330),
          thing('camel', 830, 1140, 260, { flip: true }),
          thing('rug', 500, 1500, 190, { colour: WINE }),
          fill('M622 1330Q660 1290 700 1330Z', '#B8783A'),
          rect(486, 1140, 18, 310, '#8A5A2E'),
          line('M330 1170H660M330 1170L280 1330H380ZM660 1170L610 1300H710Z', '#8A5A2E', 8),
          fill('M268 1330H392Q330 1400 268 1330ZM598 1300H722Q660 1370 598 1300Z', '#D8A24A'),
          fill('M290 1330Q330 1270 372 1330Z', SAFFRON),
          [
            [130, 1520],
            [880, 1480],
          ]
            .map(
              ([x, y]) =>
                fill(
                  `M${x! - 110} ${y}C${x! - 130} ${y! - 130} ${x! - 60} ${y! - 170} ${x! - 50} ${y! - 190}H${x! + 50}C${x! + 60} ${y! - 170} ${x! + 130} ${y! - 130} ${x! + 110} ${y}Z`,
                  '#C8905A',
                ) + fill(`M${x! - 56} ${y! - 186}Q${x} ${y! - 260} ${x! + 56} ${y! - 186}Z`, SAFFRON),
            )
            .join(''),
        ],
        { dark: [gloom('foot', 420, 0.35), gloom('top', 200, 0.25)], light: [shine(700, 480, 480, CREAM, 0.5)] },
      ),
    // One can see the dust at noon, and by three one can count them.
    road: () =>
      plate(
        [
          sky(['#3E8AA8', '#A8D2C8', '#F8E2B0'], 820),
          orb(700, 480, 66, CREAM),
          fill('M-20 820C160 700 330 720 480 780C640 700 840 690 1020 770V1800H-20Z', '#E8B070'),
          fill('M480 780C560 820 500 900 420 960H1020V770C840 690 640 700 480 780Z', '#D89656'),
          many(9, 3, ({ between }, i) =>
            fill(circle(150 + i * 26, 730 - between(0, 70), between(26, 50)), '#F6DCA8', { opacity: 0.8 }),
          ),
          times(6, i => thing('horse', 130 + i * 40, 764, 34, { colour: INK })),
          fill('M-20 960C300 900 700 1000 1020 930V1800H-20Z', '#F0C07A'),
          fill(
            'M1020 1040C800 1060 640 1120 500 1200C330 1290 160 1320 -20 1310V1440C200 1460 420 1420 600 1320C760 1230 880 1200 1020 1190Z',
            BLUE,
          ),
          line(
            'M900 1100q-60 8 -110 24M740 1180q-50 20 -90 44M520 1230q-40 26 -90 44M420 1350q-50 14 -110 22M220 1350q-60 8 -120 6M930 1150q-50 6 -90 18',
            '#8AC0C8',
            7,
          ),
          thing('palm', 860, 1080, 560, { colour: '#5E8A5A' }),
          thing('palm', 140, 1270, 430, { colour: '#6A9A5E' }),
          thing('camel', 330, 1150, 250),
          blades(1330, 90, '#6A8A4A', { count: 30, to: 400 }),
          thing('cane', 660, 1500, 230, { turn: 70 }),
          many(14, 6, ({ between }) =>
            thing('caterpillar', between(420, 800), between(1500, 1640), between(16, 30), { colour: CREAM }),
          ),
          rocks(1778, 150, '#C88A5A', { count: 4, seed: 3 }),
        ],
        { lift: 250, dark: [gloom('foot', 360, 0.3), gloom('top', 160, 0.15)] },
      ),
    // The fourth night. In the margin of the accounts somebody is counting by the bells.
    camp: () =>
      plate(
        [
          sky(['#1E1440', '#4A2A6A', '#C86A6A'], 900),
          stars(120, 760, CREAM),
          crescent(230, 480, 74, CREAM),
          fill('M-20 900C200 760 380 800 560 860C720 760 900 780 1020 850V1800H-20Z', '#8A4A5E'),
          fill('M560 860C640 900 600 1000 480 1100H1020V850C900 780 720 760 560 860Z', '#6A3454'),
          times(5, i => thing('camel', 560 + i * 90, 800 - i * 4, 70 - i * 4, { colour: '#3A1C3E' })),
          fill('M-20 1100C300 1030 700 1120 1020 1050V1800H-20Z', '#A8604E'),
          fill('M620 1230L800 820L1010 1230Z', WINE) +
            fill('M800 820L1010 1230H860Z', '#7A2436') +
            fill('M740 1230L800 960L850 1230Z', INK) +
            times(4, i => line(`M800 820L${650 + i * 100} 1230`, SAFFRON, 6)),
          thing('campfire', 330, 1370, 230),
          thing('rug', 500, 1600, 130, { colour: BLUE }),
          thing('bookstack', 620, 1570, 110),
          thing('lamp', 760, 1590, 110),
          thing('feather', 540, 1560, 130),
        ],
        {
          lift: 200,
          dark: [gloom('foot', 380, 0.4), gloom('top', 260, 0.4)],
          light: [shine(330, 1280, 560, '#FFB04A', 0.85)],
        },
      ),
    // The pass above Tabriz. There are two roads, and it has begun to snow.
    pass: () =>
      plate(
        [
          sky(['#7A6A9A', '#C8A8B8', '#F0DCD0'], 880),
          peaks(920, 620, '#9A7A9A', { seed: 5, count: 4, snow: CREAM, lit: '#7A5A86' }),
          hill(980, 80, '#D8B8B0', { seed: 8, to: '#9A6A72' }),
          fill(
            'M470 1778C520 1500 560 1300 380 1160C260 1060 180 1020 130 950H190C260 1010 360 1060 460 1130C560 1060 700 1030 800 950H880C760 1060 620 1130 620 1250C640 1420 740 1600 780 1778Z',
            '#F6E2C8',
          ),
          rect(470, 900, 26, 330, '#6A3A34'),
          area('480 920,690 900,730 940,690 980,480 980', SAFFRON),
          area('486 1010,300 990,260 1030,300 1070,486 1070', BLUE),
          rect(540, 930, 100, 9, WINE),
          rect(330, 1022, 100, 9, CREAM),
          thing('camel', 230, 1420, 300),
          thing('camel', 840, 1300, 220, { flip: true }),
          rocks(1640, 190, '#8A5A6A', { count: 4, seed: 9 }),
          flakes(150, '#FFFFFF', { size: 14 }),
        ],
        { lift: 260, dark: [gloom('foot', 380, 0.3), gloom('top', 240, 0.25)] },
      ),
  },
};
