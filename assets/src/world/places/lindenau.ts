/*
 * Draws a shop full of clocks, a market square and a child's room, each built when its function is
 * called. All three use dial, which returns a complete clock face for a centre, a radius and an
 * hour. The two interiors start from the drawing that room returns and lay their own things over
 * it; the square is set out by hand in sheet coordinates. In each list the far things come first
 * and the near ones cover them.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { ground, hill, orb, sky } from './kit/land';
import { pane, room } from './kit/rooms';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { near, terrace } from './kit/town';

/**
 * INK is the first of the manner's inks as well as the colour of hands and hour marks, so changing
 * it alters both.
 */
const [INK, BRASS, CREAM, RUST, SUN] = ['#14202A', '#D8A24A', '#F6EAC8', '#A8582E', '#FFD25A'];

/**
 * Marks and hands are drawn pointing straight up and then turned about the centre. hour may be a
 * fraction: 3.5 turns the short hand by 105 degrees and the long one by 180, which reads half past
 * three. Every third mark is longer. The small disc comes last to cover the place where the hands
 * cross.
 */
const dial = (x: number, y: number, r: number, hour: number, rim = BRASS) =>
  fill(circle(x, y, r), rim) +
  fill(circle(x, y, r * 0.84), CREAM) +
  times(
    12,
    i =>
      `<g transform="rotate(${i * 30} ${x} ${y})">${rect(x - r * 0.03, y - r * 0.78, r * 0.06, r * (i % 3 ? 0.1 : 0.18), INK)}</g>`,
  ) +
  `<g transform="rotate(${hour * 30} ${x} ${y})">${rect(x - r * 0.05, y - r * 0.46, r * 0.1, r * 0.5, INK, r * 0.04)}</g><g transform="rotate(${(hour % 1) * 360} ${x} ${y})">${rect(x - r * 0.035, y - r * 0.68, r * 0.07, r * 0.72, INK, r * 0.03)}</g>` +
  fill(circle(x, y, r * 0.08), RUST);

/**
 * In the square the tower is 190 wide from 620, so its middle is 715; the tip of the roof, the
 * dial and both windows are centred on that number and must move with it.
 */
export const lindenau: Places = {
  manner: {
    screen: 'hatch',
    size: 7,
    angle: 62,
    rough: 0.36,
    shadow: '#0E1A22',
    inks: [INK, '#34505A', '#C08A3E', '#F2D48A', '#FFF8E2'],
    pull: 0.3,
    pen: '#1C1A1E',
  },
  views: {
    // Zweihundert Uhren ticken durcheinander.
    '': () => {
      // The end wall takes up 780 of the 1000 across, which leaves room for the clocks to hang
      // flat on it without any perspective.
      const shop = room({ wall: '#4E6A68', floor: '#8A5E3A', back: [110, 40, 890, 1000] });
      // The 26 clocks fill rows of six, 132 apart, so the fifth row holds only two. Each is nudged
      // a little and given its own size and hour; large neighbours can touch, and the later one
      // then lies on top. The gears get y + r as foot and r * 2 as height, which centres them on
      // the listed point.
      return plate(
        [
          shop.drawing,
          many(26, 7, ({ between }, i) =>
            dial(
              170 + (i % 6) * 132 + between(-14, 14),
              150 + Math.floor(i / 6) * 158 + between(-22, 22),
              between(36, 66),
              between(0, 12),
              [BRASS, RUST, '#3A2A22', '#C8C0A8'][i % 4],
            ),
          ),
          thing('grandfatherclock', 90, 1150, 760),
          thing('grandfatherclock', 930, 1180, 690, { colour: '#5E3A2E' }),
          near.table(1240, '#9A6238'),
          fill(circle(330, 1330, 130, 44), CREAM),
          [
            [270, 1320, 30],
            [340, 1344, 40],
            [400, 1314, 24],
          ]
            .map(([x, y, r]) => thing('gear', x!, y! + r!, r! * 2, { colour: BRASS }))
            .join(''),
          thing('magnifier', 650, 1400, 150),
          thing('pocketwatch', 830, 1420, 150),
          thing('desklamp', 150, 1330, 260, { colour: '#2E5A4E' }),
        ],
        { dark: [gloom('foot', 420, 0.4), gloom('top', 260, 0.45)], light: [shine(300, 1240, 520, SUN, 0.6)] },
      );
    },
    // Nach dem Mittag ist Abend. Das war schon immer so.
    markt: () =>
      plate(
        [
          sky(['#34506A', '#C8785A', '#FFC888'], 900),
          terrace(960, 330, ['#E2B070', '#C8785A', '#D8CBA0', '#8AA08A'], {
            wide: 170,
            seed: 12,
            roof: RUST,
            part: 0.7,
          }),
          rect(620, 330, 190, 640, '#D8C8A0'),
          rect(760, 330, 50, 640, '#B8A47E'),
          fill('M596 334L715 110L834 334Z', '#3E6A5E'),
          rect(708, 50, 14, 70, BRASS),
          dial(715, 450, 84, 6),
          [560, 700].map(y => pane(680, y, 70, 110, INK, { shape: 'arch', frame: CREAM })).join(''),
          ground(955, ['#B89A78', '#6A5448']),
          many(60, 5, ({ between }, i) => {
            // The power gathers the stones towards the back: half-way through, t is about 0.41 and
            // the stone lies near 1299.
            const t = (i / 60) ** 1.3;
            // Wider than high, so they look flat on the ground, and growing from 26 by 8 at the
            // back to almost 70 by 24 in front.
            return fill(circle(between(0, 1000), 990 + t * 760, 26 + t * 44, 8 + t * 16), '#8A7260', { opacity: 0.6 });
          }),
          thing('fountain', 270, 1230, 330),
          thing('store', 110, 990, 250),
          thing('streetlamp', 900, 1290, 560, { colour: INK }),
          thing('dove', 470, 1360, 66),
          thing('dove', 560, 1410, 74, { flip: true }),
        ],
        { dark: [gloom('top', 260, 0.3), gloom('foot', 460, 0.45)], light: [shine(900, 790, 300, SUN, 0.6)] },
      ),
    // In der Schublade ist es nicht dunkel. Es ist Nachmittag.
    schublade: () => {
      const child = room({ wall: '#F2CE86', floor: '#D89A54', back: [230, 180, 850, 900], roof: '#C88A4A' });
      // The doorway and the wide strip from 1560 down come after the toys, so they stand in front
      // of the room. The hill and the sun are cut off at the window's edge by pane. The shaft of
      // light starts at 320 to 530, just inside that window, and has to move with it.
      return plate(
        [
          child.drawing,
          pane(310, 280, 220, 340, SUN, {
            frame: CREAM,
            view: hill(600, 40, '#8AB05A') + orb(450, 380, 44, '#FFFDE8'),
          }),
          rect(620, 330, 160, 130, CREAM),
          fill(circle(660, 376, 20), SUN) + line('M700 440v-60l26 -22l26 22v60M690 440h80', RUST, 6),
          thing('bed', 680, 1010, 230, { colour: '#5A8AA0' }),
          thing('rug', 480, 1340, 190, { colour: '#A8583E' }),
          thing('train', 380, 1270, 110),
          thing('teddybear', 640, 1290, 170),
          thing('ball', 250, 1380, 80),
          thing('bee', 560, 560, 34),
          near.doorway('#5E3A26', 70, 90),
          rect(0, 1560, 1000, 218, '#7A4E30'),
          rect(0, 1560, 1000, 24, '#A8704A'),
          fill(circle(500, 1680, 34), BRASS),
          dial(900, 160, 58, 3),
        ],
        {
          dark: [gloom('foot', 260, 0.4), gloom('left', 100, 0.3)],
          light: [
            shaft('320 290,530 290,900 1500,420 1500', '#FFF6C8', 0.75, 0.2),
            shine(420, 440, 420, '#FFF2B0', 0.6),
          ],
        },
      );
    },
  },
};
