/*
 * Draws ten scenes of a bakery as SVG strings, inside, outside and at different hours, along with
 * the tower its new hand is to forget. The helpers at the top build pieces that recur: the striped
 * awning, shelves of bread, the oven, the flour sack and the whole shop front. They return strings
 * that a view drops into its list for plate, which runs from the background forward. Nothing is
 * kept between calls, but the views depend on the helpers' measurements, since objects are often
 * placed by hand to rest on them.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { hanging, pint, shelves } from './kit/furnishing';
import { bands, clouds, crescent, flakes, ground, peaks, rain, sky, stars } from './kit/land';
import { boards, door, pane, room } from './kit/rooms';
import { area, fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { house, masonry, near, skyline, terrace } from './kit/town';

/**
 * The helpers read these colours when a view runs, well after the module has loaded. The shop
 * front takes its wall and window glass as arguments but its door, sign and awning from here, so a
 * change of palette shows in both the dawn and the snow views.
 */
const [INK, PINK, ROSE, CREAM, TEAL, CRUST] = ['#3A1A34', '#FFB8CE', '#E8608A', '#FFF6E8', '#4AA8A0', '#D89A52'];

/**
 * Splits the width into eight strips of alternating colour, starting with b. Each strip falls 90
 * and ends in a curved hem, and its sideways lean is (i - 3.5) * 3, from -10.5 on the left to 10.5
 * on the right, so the cloth spreads from the middle. The 3.5 is the midpoint of 0 to 7: a
 * different number of strips would need that value, the divisions by 8 and the hem's w / 16
 * changed together.
 */
const awning = (x: number, y: number, w: number, a = ROSE, b = CREAM) =>
  times(8, i =>
    fill(`M${x + (i * w) / 8} ${y}h${w / 8}l${(i - 3.5) * 3} 90q${-w / 16} 50 ${-w / 8} 0Z`, i % 2 ? a : b),
  );
/**
 * Fills each shelf with one kind of baking, stepping through five names from seed. The defaults,
 * four rows and seed 2, give croissant, cupcake, pretzel and bread; three rows with seed 6 start
 * at 6 % 5 = 1 and give baguette, croissant and cupcake. The seed must be a whole number of zero
 * or more, because a negative remainder finds no name and the ! hides that from the compiler. The
 * as const keeps the names as literal types and not plain strings.
 */
const loaves = (x: number, y: number, w: number, h: number, rows = 4, seed = 2) =>
  shelves(
    x,
    y,
    w,
    h,
    '#C88A5E',
    Array.from(
      { length: rows },
      (_, i) => (['bread', 'baguette', 'croissant', 'cupcake', 'pretzel'] as const)[(i + seed) % 5]!,
    ),
    [CRUST, '#C87E3E', '#E8B06A'],
    seed,
  );
/**
 * Draws the oven from its left edge x and its base line foot, 480 wide and 560 high before scaling
 * by u. The flame lies inside the dark arch: its tip is 350 * u above the base, under a crown at
 * about 405 * u. The ledge comes last because it spans 106 to 136 * u and so covers the flat
 * bottoms of both shapes, at 130 and 132 * u. Callers rely on the height: in the '' view, 960 -
 * 560 * 0.84 is about 490, exactly where the chimney rect ends.
 */
const stove = (x: number, foot: number, u: number, fire = '#FF8A3A') =>
  masonry(x, foot - 560 * u, 480 * u, 560 * u, '#C8685A', { high: 44 * u, wide: 96 * u }) +
  fill(
    `M${x + 90 * u} ${foot - 130 * u}V${foot - 300 * u}C${x + 100 * u} ${foot - 440 * u} ${x + 380 * u} ${foot - 440 * u} ${x + 390 * u} ${foot - 300 * u}V${foot - 130 * u}Z`,
    INK,
  ) +
  fill(
    `M${x + 130 * u} ${foot - 132 * u}C${x + 120 * u} ${foot - 250 * u} ${x + 190 * u} ${foot - 230 * u} ${x + 200 * u} ${foot - 330 * u}C${x + 260 * u} ${foot - 280 * u} ${x + 270 * u} ${foot - 330 * u} ${x + 290 * u} ${foot - 350 * u}C${x + 300 * u} ${foot - 260 * u} ${x + 370 * u} ${foot - 240 * u} ${x + 350 * u} ${foot - 132 * u}Z`,
    fire,
  ) +
  rect(x + 60 * u, foot - 136 * u, 360 * u, 30 * u, '#8A4A4A');
/**
 * Here x is the middle of the sack, unlike the oven, where it is the left edge. The sack stands
 * 300 * u high on a base 200 * u wide, with sides that bulge beyond the base. The tie follows the
 * body so that it crosses the narrow neck at 250 * u, and it is 128 * u wide against a neck of 120
 * * u, so it sticks out a little on both sides.
 */
const sack = (x: number, foot: number, u: number) =>
  fill(
    `M${x - 100 * u} ${foot}C${x - 130 * u} ${foot - 150 * u} ${x - 90 * u} ${foot - 230 * u} ${x - 60 * u} ${foot - 250 * u}L${x - 76 * u} ${foot - 300 * u}H${x + 76 * u}L${x + 60 * u} ${foot - 250 * u}C${x + 90 * u} ${foot - 230 * u} ${x + 130 * u} ${foot - 150 * u} ${x + 100 * u} ${foot}Z`,
    CREAM,
  ) +
  rect(x - 64 * u, foot - 262 * u, 128 * u, 16 * u, CRUST, 6) +
  thing('wheatear', x, foot - 60 * u, 130 * u, { colour: CRUST });
/** The front of the shop, as the street sees it. */
const front = (wall: string, glass: string) =>
  rect(140, 330, 720, 660, wall) +
  rect(120, 300, 760, 44, CREAM) +
  [200, 430, 660].map(x => pane(x, 380, 120, 130, glass, { frame: CREAM })).join('') +
  rect(180, 560, 640, 74, INK, 6) +
  thing('cupcake', 240, 628, 60) +
  times(4, i => rect(300 + i * 112, 584, 90, 24, PINK, 8)) +
  rect(190, 650, 360, 300, '#FFE9B0') +
  thing('bread', 280, 940, 90) +
  thing('pie', 430, 940, 90) +
  rect(190, 800, 360, 10, CREAM) +
  thing('croissant', 260, 800, 70) +
  thing('cupcake', 370, 800, 90) +
  thing('donut', 480, 800, 70) +
  door(610, 990, 170, 330, TEAL, { kind: 'glass', frame: CREAM }) +
  awning(170, 640, 660);

/**
 * The snow view lays white strips at 284 and 626, just above the ledge at 300 and the awning at
 * 640 that the shop front draws, so moving those means moving the snow. In dusk, the washing hangs
 * at 520 - |1.5 - i| * 26, or 481, 507, 507 and 481, lower in the middle like the sagging line.
 * The paving lines there step by i * i * 24, so their gaps widen towards the viewer. In lamplight,
 * one row of flames comes before the oven and a lower one after it, which puts the oven inside the
 * fire.
 */
export const villainProbation: Places = {
  manner: {
    screen: 'dots',
    size: 8,
    angle: 45,
    rough: 0.3,
    shadow: '#5A2A5E',
    inks: [INK, '#A85A7A', '#F2A07A', '#FFD8B8', '#FFFBF2'],
    pull: 0.16,
  },
  views: {
    // Ten past five in the morning. Forty baps.
    '': () => {
      // The room is made ahead of the plate call and contributes its drawing as the first item, so
      // the oven, shelves and window lie over its wall.
      const bakery = room({
        wall: PINK,
        floor: '#F2DCC8',
        back: [80, 60, 920, 950],
        laid: 'tiles',
        joint: '#E89AB0',
        skirting: TEAL,
      });
      // The twelve baps lie in two rows of six: i = 7 is column 1, row 1, at 160 + 124 = 284 and
      // 1230 + 74 = 1304. A smaller, paler oval is shifted 10 left and 8 up on each, which makes
      // it look round and lit from above. The table has to come before the baps and the bowl, or
      // it would cover them. The warm shine is centred at 290, 760, over the mouth of the oven, so
      // it should move if the oven does.
      return plate(
        [
          bakery.drawing,
          stove(90, 960, 0.84),
          rect(230, -10, 100, 500, '#C8685A'),
          loaves(570, 330, 320, 480),
          pane(600, 110, 200, 150, '#5A4A8A', { frame: CREAM, view: stars(12, 250, CREAM) }),
          thing('clock', 860, 230, 110, { colour: CREAM }),
          near.table(1160, '#E8B888'),
          times(
            12,
            i =>
              fill(circle(160 + (i % 6) * 124, 1230 + Math.floor(i / 6) * 74, 48, 30), '#FFE9C8') +
              fill(circle(150 + (i % 6) * 124, 1222 + Math.floor(i / 6) * 74, 26, 12), '#FFF8EA'),
          ),
          thing('bowl', 880, 1200, 130, { colour: TEAL }),
          sack(110, 1600, 0.9),
        ],
        { dark: [gloom('foot', 360, 0.3)], light: [shine(290, 760, 520, '#FFC07A', 0.6)] },
      );
    },
    // The sourdough has been left overnight with a former Dark Lord, and has formed views.
    close: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#A85A8A'),
          times(40, i => rect((i % 8) * 128, Math.floor(i / 8) * 128 + 10, 120, 120, i % 3 ? '#B8689A' : '#C87AA8', 4)),
          rect(60, 330, 360, 22, CREAM),
          ['fryingpan', 'spoon', 'wateringcan'].map((n, i) => thing(n as 'spoon', 130 + i * 110, 330, 150)).join(''),
          fill(
            'M120 960C90 760 190 640 300 620C330 520 460 480 530 560C640 500 760 560 760 660C890 700 930 840 880 960Z',
            '#FFEBC8',
          ),
          fill('M760 700C900 600 850 420 930 330C970 300 1000 350 970 400C930 480 980 640 860 780Z', '#FFEBC8'),
          times(7, i => fill(circle(230 + i * 92, 760 + (i % 3) * 56, 24 + (i % 2) * 12, 17), '#F2D2A0')),
          fill(circle(430, 680, 22, 26) + circle(570, 680, 22, 26), INK) + line('M440 780Q500 830 570 776', INK, 13),
          fill('M70 930H930L860 1250H140Z', '#B8743E'),
          rect(50, 900, 900, 54, '#D8985A', 10),
          times(4, i => line(`M${190 + i * 200} 960L${210 + i * 190} 1240`, '#8A4E2A', 7)),
          [200, 760].map(x => rect(x, 1250, 44, 300, '#8A4E2A')).join(''),
          ground(1540, ['#E8C8B8', '#8A4A6A']),
          sack(870, 1640, 0.9),
        ],
        {
          lift: 150,
          dark: [gloom('top', 300, 0.4), gloom('foot', 300, 0.4), gloom('left', 160, 0.3)],
          light: [shine(500, 700, 520, '#FFF2D0', 0.5)],
        },
      ),
    // The street, before the first customer.
    dawn: () =>
      plate(
        [
          sky(['#8A8AD0', '#F8B0B8', '#FFE2B0'], 900),
          clouds(3, 130, 280, CREAM, { size: 120, opacity: 0.8 }),
          house(-80, 990, 220, 560, '#A8B8E0', { rows: [2, 3], top: 'flat', door: null }),
          house(860, 990, 240, 500, '#F2C88A', { rows: [2, 3], top: 'flat', door: null }),
          front('#F290AC', '#FFE9B0'),
          ground(985, ['#D8B8C8', '#7A5A8A']),
          rect(0, 985, 1000, 26, CREAM),
          thing('bicycle', 260, 1210, 200, { colour: TEAL }),
          thing('sign', 800, 1240, 230, { colour: CREAM }),
          thing('dove', 480, 1330, 66),
          thing('dove', 590, 1400, 74, { flip: true }),
          rect(-10, 1480, 1020, 16, '#B898B8'),
        ],
        { dark: [gloom('foot', 400, 0.35)], light: [shine(370, 800, 380, '#FFE9A8', 0.6)] },
      ),
    // The yard behind, where the cat lives, and where he is allowed to brood.
    dusk: () =>
      plate(
        [
          sky(['#5A3A8A', '#E8688A', '#FFC88A'], 800),
          skyline(780, 160, '#8A4A7A', { lit: '#FFE2A0', count: 12 }),
          masonry(-10, 560, 1020, 470, '#C8788A', { high: 50, wide: 120 }),
          rect(-10, 536, 1020, 34, CREAM),
          thing('tomcat', 250, 540, 110, { colour: INK }),
          door(620, 1030, 190, 420, TEAL, { kind: 'planks', frame: CREAM }),
          hanging(720, 550, 60, INK),
          line('M-20 260Q480 390 1020 230', CREAM, 6),
          times(4, i =>
            thing(i === 2 ? 'gown' : 'shirt', 170 + i * 210, 520 - Math.abs(1.5 - i) * 26, 190, {
              colour: [CREAM, PINK, INK, TEAL][i]!,
            }),
          ),
          ground(1025, ['#B8889A', '#5A3A6A']),
          times(6, i => rect(0, 1070 + i * i * 24, 1000, 5, '#9A6A8A')),
          thing('trashcan', 150, 1260, 270, { colour: '#8A8AA8' }),
          thing('barrel', 880, 1300, 270),
          pint(560, 1140, 100),
          thing('bowl', 430, 1350, 74, { colour: ROSE }),
          rect(250, 1420, 330, 24, '#8A4E3A'),
          [270, 540].map(x => rect(x, 1440, 20, 130, '#6A3A34')).join(''),
          thing('cup', 330, 1424, 84),
        ],
        { dark: [gloom('foot', 400, 0.45), gloom('top', 180, 0.25)], light: [shine(720, 590, 330, '#FFE2A0', 0.7)] },
      ),
    // The oven, and the whole back wall, on a Wednesday.
    lamplight: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#7A2E4A'),
          masonry(0, 0, 1000, 1150, '#8A3A4A', { high: 54, wide: 130 }),
          many(9, 3, ({ between }, i) =>
            fill(
              `M${i * 124 - 50} 1100C${i * 124 - 90} 860 ${i * 124 + between(-20, 40)} 760 ${i * 124 + between(-30, 70)} ${between(260, 560)}C${i * 124 + 90} 760 ${i * 124 + 150} 860 ${i * 124 + 110} 1100Z`,
              i % 2 ? '#FF7A3A' : '#FF9A4A',
            ),
          ),
          stove(250, 1120, 1.05, '#FFE27A'),
          many(7, 8, ({ between }, i) =>
            fill(
              `M${i * 160 - 40} 1120C${i * 160 - 50} 980 ${i * 160 + 20} 960 ${i * 160 + between(0, 50)} ${between(760, 900)}C${i * 160 + 70} 960 ${i * 160 + 120} 1000 ${i * 160 + 90} 1120Z`,
              '#FFD25A',
            ),
          ),
          ground(1110, ['#B8685A', '#4A1E3A']),
          boards(1110, '#8A4A4A'),
          thing('bucket', 190, 1390, 250, { colour: TEAL }),
          thing('fryingpan', 800, 1380, 120),
          thing('breadtray', 560, 1500, 90),
          flakes(60, '#FFE27A', { size: 9, to: 1200 }),
        ],
        {
          lift: 200,
          dark: [gloom('foot', 440, 0.5), gloom('top', 240, 0.45)],
          light: [shine(500, 860, 620, '#FFB04A', 0.5)],
        },
      ),
    // The milk comes, and one cannot see from whom.
    mist: () =>
      plate(
        [
          sky(['#B8A8D0', '#E8D2E0', '#F8ECE8'], 900),
          terrace(960, 330, ['#C8A8C8', '#D8B8C8', '#B8B0D8'], {
            roof: '#A890B8',
            glass: '#B8A8D0',
            wide: 190,
            seed: 3,
            part: 0.3,
          }),
          bands(500, 1000, 10, '#FBF4F6', { opacity: 0.7 }),
          ground(960, ['#D8C8D8', '#8A7A9E']),
          area('440 960,560 960,960 1778,40 1778', '#C8B4CC'),
          thing('van', 660, 1190, 230, { colour: TEAL }),
          thing('streetlamp', 210, 1250, 760, { colour: '#6A5A82' }),
          times(4, i => pint(330 + i * 60, 1460, 120)),
          rect(300, 1410, 250, 70, CRUST, 6),
          bands(1040, 1340, 5, '#FBF4F6', { opacity: 0.4, seed: 8 }),
        ],
        { lift: 300, dark: [gloom('foot', 400, 0.35)], light: [shine(210, 620, 330, '#FFF0C0', 0.7)] },
      ),
    // The flour store, where old generals hide behind sacks.
    night: () => {
      // This room asks for beams where the bakery and the shop ask for tiles, and its wall and
      // floor are already purple, so the scene is dark before any gloom is laid over it.
      const store = room({ wall: '#7A5A9A', floor: '#5A3E72', back: [130, 110, 850, 900], beams: '#3A2450' });
      // What is seen through the window uses the coordinates of the whole sheet: the moon at 290,
      // 310 falls inside a pane that runs from 190, 230 to 360, 430. Move the pane and the moon
      // must follow, as must the shaft of light, whose top edge starts at the same glass. The
      // helmet rests on the third sack, whose top is 960 - 300 * 0.86 = 702, with the helmet's
      // foot at 710, so it sits slightly into the cloth. The large sack at 1.4 comes after the row
      // because it is nearest.
      return plate(
        [
          store.drawing,
          pane(190, 230, 170, 200, '#2A1E5A', {
            frame: CREAM,
            view: stars(20, 440, CREAM) + crescent(290, 310, 34, CREAM),
          }),
          loaves(480, 240, 320, 360, 3, 6),
          [
            [210, 980, 0.9],
            [420, 950, 0.8],
            [640, 960, 0.86],
            [800, 1010, 1],
          ]
            .map(([x, y, u]) => sack(x!, y!, u!))
            .join(''),
          thing('helmet', 640, 710, 120, { colour: '#5A5A7A' }),
          thing('axe', 880, 1060, 330, { turn: 10 }),
          thing('shield', 330, 1120, 190, { colour: INK }),
          sack(90, 1500, 1.4),
          thing('mouse', 560, 1400, 66),
          thing('cheese', 700, 1420, 74),
          thing('ladder', 930, 1300, 900, { turn: -5, colour: CRUST }),
        ],
        {
          dark: [gloom('foot', 420, 0.45), gloom('top', 240, 0.4), gloom('right', 240, 0.4)],
          light: [shaft('200 240,360 240,640 1300,260 1300', '#D8D2FF', 0.55, 0.03)],
        },
      );
    },
    // Noon. Four of them, in cloaks, in the queue for crumpets.
    noon: () => {
      // The shop keeps its own room settings and does not share the bakery's, so its wall, floor
      // or tile joints can change without touching the '' view.
      const shop = room({
        wall: '#FFD0DC',
        floor: CREAM,
        back: [60, 40, 940, 960],
        laid: 'tiles',
        joint: ROSE,
        skirting: TEAL,
      });
      // The counter is built up in order: top, front, pale display panel, then the baking in front
      // of the panel, where x runs from 180 to 820 within its 110 to 890. The bell and vase stand
      // at 832, just inside the counter top that begins at 830. On the menu board the item bars
      // are 170, 200 or 230 wide, so the longest ends at 790 and leaves a gap before the prices at
      // 820. The cast to 'pie' satisfies the type that thing expects for a name, but it also means
      // the compiler will not catch a misspelt one in that list.
      return plate(
        [
          shop.drawing,
          loaves(100, 210, 360, 480, 4, 3),
          rect(530, 190, 360, 260, INK, 8),
          times(
            5,
            i =>
              rect(560, 220 + i * 44, 170 + (i % 3) * 30, 14, PINK, 5) + rect(820, 220 + i * 44, 44, 14, '#FFE27A', 5),
          ),
          [590, 740, 880].map((x, i) => hanging(x, 560 - (i % 2) * 30, 70, [TEAL, ROSE, TEAL][i]!)).join(''),
          rect(60, 830, 880, 40, CREAM),
          rect(80, 870, 840, 290, TEAL),
          rect(110, 900, 780, 190, '#E2F6F2'),
          ['pie', 'donut', 'cupcake', 'bread', 'croissant', 'cookie']
            .map((n, i) => thing(n as 'pie', 180 + i * 128, 1080, 84))
            .join(''),
          thing('bell', 250, 832, 66),
          thing('vase', 790, 832, 170),
          rect(80, 1140, 840, 30, CREAM),
          thing('basket', 170, 1480, 210),
          thing('sword', 840, 1560, 330, { turn: 60 }),
        ],
        { dark: [gloom('foot', 320, 0.25)], light: [shaft('0 100,260 0,800 1500,300 1600', '#FFFDE8', 0.45, 0.03)] },
      );
    },
    // From the pavement, with snow on one's horns.
    snow: () =>
      plate(
        [
          sky(['#4A4A8E', '#A89AD0', '#E8D2E4'], 900),
          house(-80, 990, 220, 560, '#7A80B8', { rows: [2, 3], top: 'flat', door: null }),
          house(860, 990, 240, 500, '#A88AB8', { rows: [2, 3], top: 'flat', door: null }),
          front('#C8688E', '#FFE29A'),
          rect(110, 284, 780, 34, '#FFFFFF', 14),
          rect(166, 626, 670, 26, '#FFFFFF', 12),
          ground(975, ['#F6F0FA', '#A8A0D0']),
          rect(0, 968, 1000, 40, '#FFFFFF', 18),
          thing('snowman', 210, 1290, 300),
          fill('M132 1010q-50 -40 -36 -96q20 44 70 60ZM290 1010q50 -40 36 -96q-20 44 -70 60Z', INK),
          thing('sled', 800, 1270, 110, { colour: TEAL }),
          flakes(190, '#FFFFFF', { size: 16 }),
        ],
        { dark: [gloom('top', 240, 0.35), gloom('foot', 320, 0.25)], light: [shine(370, 800, 420, '#FFE29A', 0.7)] },
      ),
    // What he has been sentenced to forget: the tower in the Nine Reaches.
    storm: () =>
      plate(
        [
          sky(['#24103A', '#6A2A6A', '#E0587A'], 950),
          clouds(7, 120, 480, '#3A1A52', { size: 190, seed: 4 }),
          fill('M760 100L700 330L760 330L660 620L820 290L750 290L830 100Z', '#FFE9C8'),
          peaks(980, 420, '#4A2260', { seed: 4, count: 5 }),
          fill(
            'M250 1000L290 440L240 330L300 370L320 240L360 350L390 190L430 350L460 240L480 370L540 330L490 440L530 1000Z',
            '#1E0C2A',
          ),
          times(4, i => rect(372, 470 + i * 110, 36, 66, i ? '#FF7A8A' : '#FFE27A', 18)),
          fill(
            'M1000 1010C820 980 700 1060 540 1060C460 1120 520 1300 300 1400C180 1460 140 1600 60 1778H420C460 1560 620 1460 680 1300C740 1180 860 1140 1000 1150Z',
            '#7A3A6A',
          ),
          near.bank(1500, '#180A24', 60),
          [
            [160, 1480],
            [860, 1560],
          ]
            .map(
              ([x, y]) =>
                rect(x!, y! - 330, 15, 380, INK) +
                fill(`M${x! + 15} ${y! - 326}h190l-50 70l50 70h-190Z`, ROSE) +
                thing('cupcake', x! + 80, y! - 212, 80, { colour: CREAM }),
            )
            .join(''),
          rain(80, '#F8C8D8', { opacity: 0.35, slant: 0.4 }),
        ],
        {
          dark: [gloom('foot', 360, 0.4), gloom('top', 200, 0.3)],
          light: [shine(750, 330, 420, '#FFD8E8', 0.45), shine(390, 560, 200, '#FFE27A', 0.5)],
        },
      ),
  },
};
