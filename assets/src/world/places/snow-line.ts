/*
 * Draws three views of a train in the snow as SVG markup, on a page about 1000 wide and 1778 high.
 * A view is a function without arguments, so loading the module builds only palette, helpers and
 * settings, and the shapes are made when a view is called. The views hand plate a list of markup
 * strings, written from the background forwards because later SVG shapes cover earlier ones, along
 * with separate lists of dark and light effects. Coordinates are absolute, so a lamp and the glow
 * laid over it agree only because their numbers do.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape } from './kit/furnishing';
import { flakes, ground, hill, peaks, sky, wood } from './kit/land';
import { boards, door, pane, room } from './kit/rooms';
import { area, fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { near } from './kit/town';

/**
 * Names are bound to colours by position, so inserting a colour in the middle would shift the
 * names after it.
 */
const [INK, NAVY, WINE, BRASS, CREAM, SNOW] = ['#0C1030', '#24346E', '#7A1E2E', '#E8B04A', '#FFEFC4', '#DCE6F8'];

/**
 * Only the white bank at the end follows the box; sky, hill and flakes are placed on the page as a
 * whole. Pass the same box as the pane the view sits in. For 330, 190, 360, 330 the bank starts at
 * y 434 on the left, passes 421 at x 546 and ends at 408 on the right edge, with its foot on the
 * sill at 520.
 */
const drift = (x: number, y: number, w: number, h: number) =>
  sky(['#1E2E66', '#6A84B8', SNOW], 620) +
  hill(560, 60, '#C8D6F0', { seed: 4 }) +
  flakes(90, '#FFFFFF', { size: 12, to: 800 }) +
  fill(
    `M${x} ${y + h}V${y + h * 0.74}Q${x + w * 0.3} ${y + h * 0.52} ${x + w * 0.6} ${y + h * 0.7}T${x + w} ${y + h * 0.66}V${y + h}Z`,
    '#FFFFFF',
  );
/**
 * Here x is the middle of the table, y the back edge of its top, and u scales everything. The top
 * widens from 260u at the back to 300u at the front, which gives the depth. At x 170 and u 0.95
 * the cloth runs from 27.5 to 312.5, so the front pair just fits on the page. The hem's control
 * point lies at 230u, but a quadratic curve goes only halfway to it, so the cloth hangs to 210u in
 * the middle.
 */
const table = (x: number, y: number, u: number) =>
  fill(`M${x - 130 * u} ${y}H${x + 130 * u}L${x + 150 * u} ${y + 40 * u}H${x - 150 * u}Z`, '#FFFFFF') +
  fill(
    `M${x - 150 * u} ${y + 40 * u}H${x + 150 * u}V${y + 190 * u}Q${x} ${y + 230 * u} ${x - 150 * u} ${y + 190 * u}Z`,
    '#E2E2EE',
  ) +
  rect(x - 46 * u, y - 110 * u, 9 * u, 120 * u, BRASS) +
  fill(`M${x - 86 * u} ${y - 100 * u}Q${x - 42 * u} ${y - 190 * u} ${x + 2 * u} ${y - 100 * u}Z`, '#FFB86A') +
  thing('wine', x + 60 * u, y + 20 * u, 100 * u);

/**
 * In the berth, the hole and the lifted boards share the edge from 640 1330 to 690 1480, which
 * makes them read as a hatch and its lid; move both or neither. The sign of x tells the two bunks
 * apart: the left one starts at -10 and gets navy bedding, the right one cream.
 */
export const snowLine: Places = {
  manner: { screen: 'grain', shadow: '#0E0A26', inks: [INK, '#5A1E3A', '#C84A3A', '#F2B45E', '#FFFAE8'], pull: 0.16 },
  views: {
    // The dining car. Outside there is nothing but white, coming down.
    '': () => {
      // The room has to exist before the plate, because the windows, rails, roof lights and carpet
      // are placed through its own methods. The back wall is given as left, top, right and bottom,
      // so the floor begins at 740, where the door stands too.
      const car = room({
        wall: '#8A2A34',
        floor: '#5E1E2E',
        back: [360, 270, 660, 740],
        laid: 'plain',
        roof: '#E8D2A0',
        skirting: '#4A1420',
      });
      // Window bays are laid end to end by depth: glass takes s to 1.27s and the post 1.27s to
      // 1.38s. The post begun at 1.08 ends at 1.49, just short of the next bay at 1.5. The small
      // far tables come before the large near ones so that the near ones overlap. The two lower
      // glows sit on the front lamps: a table at x 170 and u 0.95 has its shade centred near x
      // 130, hence the glow at 130, 900.
      return plate(
        [
          car.drawing,
          [1.08, 1.5, 2.1, 2.95]
            .map(
              s =>
                car.left(s, s * 1.27, 400, 590, BRASS) +
                car.left(s * 1.025, s * 1.245, 412, 578, SNOW) +
                car.left(s * 1.025, s * 1.245, 530, 578, '#FFFFFF') +
                car.right(s, s * 1.27, 400, 590, BRASS) +
                car.right(s * 1.025, s * 1.245, 412, 578, SNOW) +
                car.right(s * 1.025, s * 1.245, 540, 578, '#FFFFFF') +
                car.left(s * 1.27, s * 1.38, 350, 640, '#5E1622') +
                car.right(s * 1.27, s * 1.38, 350, 640, '#5E1622'),
            )
            .join(''),
          car.left(1, 8, 640, 652, BRASS),
          car.right(1, 8, 640, 652, BRASS),
          car.left(1, 8, 330, 340, BRASS),
          car.right(1, 8, 330, 340, BRASS),
          door(440, 740, 140, 360, '#5E1622', { kind: 'glass', frame: BRASS }),
          [1.3, 2, 3].map(s => car.roof(480, 540, s, s * 1.14, CREAM)).join(''),
          car.ground(450, 570, 1, 8, '#A8343E'),
          [
            [300, 850, 0.56],
            [720, 850, 0.56],
            [170, 1030, 0.95],
            [850, 1030, 0.95],
          ]
            .map(([x, y, u]) => table(x!, y!, u!))
            .join(''),
          near.table(1430, '#F4F0F4'),
          thing('knife', 300, 1560, 150, { turn: 80 }),
          thing('wine', 820, 1520, 210),
          thing('plate', 560, 1580, 70),
        ],
        {
          dark: [gloom('foot', 340, 0.4), gloom('top', 160, 0.3)],
          light: [
            shine(510, 420, 420, '#FFE2A0', 0.6),
            shine(130, 900, 240, '#FFB86A', 0.6),
            shine(810, 900, 240, '#FFB86A', 0.6),
          ],
        },
      );
    },
    // Berth seven. There is a hole in the floor, and somebody has been under it.
    berth: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#7A2A34'),
          times(9, i => rect(i * 120, 0, 8, 1200, '#5E1622')),
          rect(0, 600, 1000, 14, BRASS),
          pane(330, 190, 360, 330, SNOW, { frame: BRASS, bars: [1, 1], view: drift(330, 190, 360, 330) }),
          drape(280, 150, 90, 430, NAVY, -1),
          drape(650, 150, 90, 430, NAVY, 1),
          [
            [-10, 300],
            [740, 290],
          ]
            .map(
              ([x, w]) =>
                rect(x!, 250, w!, 40, BRASS) +
                rect(x!, 180, w!, 80, CREAM, 20) +
                rect(x!, 800, w! + 40, 60, BRASS) +
                rect(x!, 700, w! + 40, 110, x! < 0 ? NAVY : CREAM, 26),
            )
            .join(''),
          thing('pillow', 130, 730, 80),
          line('M300 290V800M740 290V800', BRASS, 10),
          ground(1180, ['#5E2A2E', '#240C18']),
          boards(1180, '#42181E'),
          area('390 1330,640 1330,690 1480,350 1480', INK),
          area('640 1330,690 1480,860 1420,780 1290', '#8A5A3A'),
          thing('tophat', 860, 700, 110),
          thing('suitcase', 170, 1330, 230, { colour: '#A8643A' }),
          thing('knife', 540, 1560, 170, { turn: 70 }),
          [420, 600].map(x => fill(circle(x, 90, 30), '#FFE2A0')).join(''),
        ],
        {
          dark: [gloom('foot', 440, 0.5), gloom('left', 160, 0.3), gloom('right', 160, 0.3)],
          light: [shine(510, 110, 520, '#FFD890', 0.6), shaft('340 200,680 200,760 1300,260 1300', SNOW, 0.25, 0)],
        },
      ),
    // Dawn. The plough is coming up the valley.
    outside: () =>
      plate(
        [
          sky(['#3A4A8E', '#C88AA8', '#FFD0A8'], 800),
          peaks(820, 460, '#7A8AC4', { seed: 8, count: 4, snow: SNOW, lit: '#A88AB4' }),
          wood('fir', 850, 170, '#2E3E78', { count: 13 }),
          hill(900, 50, SNOW, { seed: 3, to: '#A8B8E0' }),
          line('M230 860C260 780 200 740 250 660C280 610 230 560 270 500', '#FFFFFF', 40, { opacity: 0.6 }),
          rect(200, 850, 80, 40, INK, 8),
          area('1010 560,300 830,300 1030,1010 1240', WINE),
          area('1010 520,300 806,300 840,1010 590', '#4A1020'),
          area('1010 480,290 790,300 822,1010 536', '#FFFFFF'),
          times(5, i => {
            // Runs from 0 to 0.8 and stops short of 1, so the last window stays on the carriage,
            // whose side ends at x 1010.
            const t = i / 5;
            // The power 1.2 bunches the windows towards the far end. At t 0.2 the window starts
            // near 429, not at 466 as even steps would have it.
            const x = 330 + 680 * t ** 1.2;
            const w = 54 + 80 * t;
            // Uses the same power as x, so the window corners climb along one straight line.
            const y = 862 - 190 * t ** 1.2;
            // The bottom edge is level while the top rises to the right by a fifth of the width.
            // The first window, 54 wide, is 59.4 high on its left side and 70.2 on its right,
            // which turns it towards the viewer.
            return area(`${x} ${y},${x + w} ${y - w * 0.2},${x + w} ${y + w * 1.1},${x} ${y + w * 1.1}`, '#FFD27A');
          }),
          area('1010 1010,300 950,300 964,1010 1036', BRASS),
          fill('M-20 1130C200 1020 420 1060 620 1080C800 1100 900 1020 1020 1060V1800H-20Z', '#F4F8FF'),
          fill('M-20 1330C200 1260 460 1420 1020 1300V1800H-20Z', '#C8D6F0'),
          times(9, i => fill(circle(330 + i * 14 + (i % 2) * 30, 1640 - i * 62, 16 - i, 9 - i * 0.5), '#94A8D4')),
          thing('suitcase', 190, 1290, 130, { colour: '#A8643A' }),
          flakes(80, '#FFFFFF', { size: 13 }),
        ],
        {
          lift: 190,
          dark: [gloom('foot', 360, 0.3), gloom('top', 200, 0.25)],
          light: [shine(700, 830, 420, '#FFC87A', 0.4)],
        },
      ),
  },
};
