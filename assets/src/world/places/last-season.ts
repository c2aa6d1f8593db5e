/*
 * Draws three views of a theatre, each a back-to-front list of shapes handed to plate along with
 * its dark and light patches. There is no shared perspective here: depth comes from the order of
 * the list, from boards that fan out towards the foot, and from overlaps. Colours and bulb are
 * shared, all else belongs to a single view and is built when that view's function is called. Many
 * shapes repeat at a fixed step, so their spacing, width and neighbours have to be changed
 * together.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape, hanging } from './kit/furnishing';
import { ground, hill } from './kit/land';
import { boards, door } from './kit/rooms';
import { fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { masonry } from './kit/town';

/**
 * BLACK, WINE and RED go by name into the manner's inks, so changing one changes the printing
 * colours too. GOLD and CREAM do not: the inks hold a gold and a cream of their own, written out,
 * and will not follow.
 */
const [BLACK, WINE, RED, GOLD, CREAM] = ['#140608', '#5A1018', '#C8202E', '#E8B04A', '#FFF0C8'];

/**
 * x and y are the centre. The disc itself is flat CREAM; the glow round it comes from the shine
 * patches given to plate, which are placed by hand. If a row of bulbs moves, its shine has to be
 * moved as well.
 */
const bulb = (x: number, y: number, r = 17) => fill(circle(x, y, r), CREAM);

/**
 * On the stage the hanging scallops are 130 wide but 125 apart, so they overlap by 5 and leave no
 * slit; the gold edge starts 2 higher than the red one ends, for the same reason. The black strip
 * from 1400 comes after the footlights and meets their lower edge. In the wings 1240 is the floor
 * line for wall, door and boards. In the dressing room the mirror's border is 30 wide, and the
 * bulbs sit on its middle: 145 and 675 at the sides, 205 along the top.
 */
export const lastSeason: Places = {
  manner: { screen: 'grain', shadow: '#120406', inks: [BLACK, WINE, RED, '#F2A84A', '#FFF4D2'], pull: 0.3 },
  views: {
    // From the prompter's box one sees a hem, the light, and one hand.
    '': () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#8A4A2A'),
          rect(0, 0, 1000, 930, '#D8A25A'),
          hill(800, 60, '#A8643A', { seed: 3 }),
          thing('castle', 640, 840, 480, { colour: '#A8603A' }),
          thing('throne', 250, 950, 330, { colour: RED }),
          ground(930, ['#A8643A', '#6A3420']),
          boards(930, '#7A4026', { count: 13, spread: 260 }),
          drape(-30, -10, 330, 1130, RED, -1),
          drape(700, -10, 330, 1130, RED, 1),
          times(9, i =>
            fill(
              `M${i * 125 - 60} 0H${i * 125 + 70}V120Q${i * 125 + 4} 210 ${i * 125 - 60} 120Z`,
              i % 2 ? RED : '#A81A26',
            ),
          ),
          times(9, i =>
            fill(
              `M${i * 125 - 60} 118Q${i * 125 + 4} 208 ${i * 125 + 70} 118V136Q${i * 125 + 4} 228 ${i * 125 - 60} 136Z`,
              GOLD,
            ),
          ),
          times(
            7,
            i =>
              fill(`M${90 + i * 126} 1400C${94 + i * 126} 1330 ${176 + i * 126} 1330 ${180 + i * 126} 1400Z`, GOLD) +
              bulb(135 + i * 126, 1374, 20),
          ),
          fill('M0 1400H1000V1778H0Z', BLACK),
          fill('M300 1778L340 1520L500 1550L660 1520L700 1778Z', CREAM),
          line('M500 1550V1778M370 1590L470 1606M366 1640L470 1656M530 1606L640 1590M530 1656L640 1640', '#8A5A4A', 6),
        ],
        {
          dark: [gloom('top', 260, 0.45), gloom('left', 200, 0.35), gloom('right', 200, 0.35)],
          light: [shaft('400 0,600 0,860 1300,200 1300', CREAM, 0.5, 0.1), shine(500, 1330, 460, '#FFD88A', 0.6)],
        },
      ),
    // The pass door, where the flowers wait, and other people's gin.
    wings: () =>
      plate(
        [
          masonry(0, 0, 1000, 1300, '#5E2E2A', { high: 48, wide: 110 }),
          rect(0, 1240, 1000, 538, '#3A201A'),
          boards(1240, '#26120E'),
          door(110, 1240, 250, 620, '#3E5A4E', { kind: 'panels', frame: '#26120E' }),
          rect(130, 470, 210, 76, CREAM, 6),
          times(3, i => rect(150 + i * 64, 494, 48, 26, WINE)),
          times(
            7,
            i =>
              line(`M${470 + i * 34} -10V${880 + (i % 3) * 60}`, '#C8A878', 8) +
              fill(circle(470 + i * 34, 890 + (i % 3) * 60, 15, 26), '#A88658'),
          ),
          rect(450, 740, 240, 26, '#26120E'),
          rect(760, 60, 240, 1180, '#A8643A'),
          times(6, i => rect(760, 60 + i * 196, 240, 14, '#7A4026')),
          line('M770 70L1000 640M770 660L1000 1220', '#7A4026', 14),
          thing('mask', 560, 640, 70, { colour: CREAM }),
          thing('bouquet', 470, 1320, 240),
          thing('suitcase', 760, 1420, 230, { colour: '#8A4A2A' }),
          thing('tophat', 740, 1210, 110),
          thing('sword', 620, 1440, 260, { turn: 12 }),
          hanging(560, 240, 120, '#26120E'),
        ],
        {
          dark: [gloom('top', 300, 0.45), gloom('foot', 480, 0.5), gloom('right', 260, 0.4)],
          light: [shine(560, 260, 560, '#FFD88A', 0.8)],
        },
      ),
    // The half. She does not know the play. She does not know the year.
    'dressing-room': () =>
      plate(
        [
          rect(0, 0, 1000, 1778, WINE),
          times(12, i => rect(i * 86, 0, 34, 1120, '#6A1822')),
          rect(130, 190, 560, 640, GOLD, 20),
          rect(160, 220, 500, 580, '#8AA0A8', 8),
          fill('M160 800V520L460 220H600L200 800Z', '#A8BCC0'),
          times(5, i => bulb(145, 250 + i * 130, 22) + bulb(675, 250 + i * 130, 22) + bulb(200 + i * 105, 205, 22)),
          rect(60, 880, 780, 44, '#8A4A2E'),
          rect(70, 924, 760, 320, '#5E2A1E'),
          [90, 470].map(x => rect(x, 950, 330, 90, '#7A3C28', 6) + fill(circle(x + 165, 996, 12), GOLD)).join(''),
          thing('vase', 250, 884, 210),
          thing('lipstick', 420, 884, 70),
          thing('jar', 500, 884, 90),
          thing('cup', 620, 884, 80),
          thing('newspaper', 560, 640, 120, { turn: -6 }),
          ground(1240, ['#4A1A18', '#200A0A']),
          thing('gown', 890, 1150, 560, { colour: RED }),
          rect(780, 560, 220, 12, '#2A1010'),
          thing('chair', 330, 1500, 480, { colour: '#A8643A' }),
          thing('highheels', 620, 1440, 90, { colour: GOLD }),
        ],
        {
          dark: [gloom('foot', 500, 0.5), gloom('top', 200, 0.4), gloom('right', 240, 0.4)],
          light: [shine(410, 500, 560, '#FFE2A0', 0.7)],
        },
      ),
  },
};
