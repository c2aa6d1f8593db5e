import { shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape } from './kit/furnishing';
import { clouds, crescent, ground, hill, orb, sky, stars, wood } from './kit/land';
import { pane, room } from './kit/rooms';
import { fill, gloom, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { masonry } from './kit/town';

const [NIGHT, LILAC, SUN, CREAM, ROSE] = ['#2E3A86', '#8A8AD0', '#FFC84A', '#FFF6DA', '#E8788A'];

const bed = (x: number, foot: number, w: number, day: string, night: string) =>
  [0, w - 30]
    .map(
      dx =>
        rect(x + dx, foot - w * 1.15, 30, w * 1.15, '#C88A3E') + fill(circle(x + dx + 15, foot - w * 1.17, 26), SUN),
    )
    .join('') +
  rect(x - 20, foot - w * 1.1, w + 40, 50, '#C88A3E') +
  times(8, i =>
    fill(`M${x + (i * w) / 8} ${foot - w * 1.04}h${w / 8}v50q${-w / 16} 46 ${-w / 8} 0Z`, i < 4 ? day : night),
  ) +
  drape(x + 30, foot - w, w * 0.18, w * 0.86, day, -1) +
  drape(x + w * 0.78, foot - w, w * 0.18, w * 0.86, night, 1) +
  rect(x + w * 0.2, foot - w * 0.62, w * 0.6, w * 0.3, '#A8683A', 50) +
  rect(x + w * 0.1, foot - w * 0.4, w * 0.37, w * 0.13, CREAM, 24) +
  rect(x + w * 0.53, foot - w * 0.4, w * 0.37, w * 0.13, '#D8DCF4', 24) +
  times(24, i =>
    rect(
      x + 20 + (i % 8) * ((w - 40) / 8),
      foot - w * 0.28 + Math.floor(i / 8) * w * 0.08,
      (w - 40) / 8,
      w * 0.08,
      (i + Math.floor(i / 8)) % 2 ? day : night,
    ),
  ) +
  rect(x + 10, foot - w * 0.05, w - 20, 30, '#A8683A');
const castle = (x: number, foot: number, u: number, wall: string, top: string, lit: string) =>
  [
    [0, 300, 110],
    [110, 190, 230],
    [340, 400, 120],
    [460, 220, 200],
    [660, 330, 100],
  ]
    .map(
      ([dx, h, w], i) =>
        rect(x + dx! * u, foot - h! * u, w! * u, h! * u + 20, i % 2 ? shade(wall, 0.1) : wall) +
        (i % 2
          ? times(5, k => rect(x + (dx! + (k * w!) / 5) * u, foot - (h! + 24) * u, (w! / 9) * u, 26 * u, wall))
          : fill(
              `M${x + (dx! - 14) * u} ${foot - h! * u + 1}L${x + (dx! + w! / 2) * u} ${foot - (h! + 170) * u}L${x + (dx! + w! + 14) * u} ${foot - h! * u + 1}Z`,
              top,
            )) +
        times(Math.floor(w! / 50), k =>
          rect(x + (dx! + 20 + k * 50) * u, foot - (h! - 60) * u, 20 * u, 44 * u, lit, 10 * u),
        ),
    )
    .join('');

export const sevenMinutes: Places = {
  manner: {
    screen: 'dots',
    size: 6,
    angle: 30,
    rough: 0.3,
    shadow: '#1E1A4E',
    inks: ['#1E1A4E', '#6A5AA8', '#F0A06A', '#FFDC8A', '#FFFDF0'],
    pull: 0.14,
  },
  views: {
    // One castle, one bed, and one toothbrush glass. By day it is hers.
    '': () => {
      const chamber = room({ wall: '#F8D898', floor: '#D8985E', back: [50, 50, 950, 980], skirting: '#C88A3E' });
      return plate(
        [
          chamber.drawing,
          times(34, i =>
            thing(i % 2 ? 'sun' : 'star', 110 + (i % 8) * 118, 170 + Math.floor(i / 8) * 130, 40, {
              colour: '#FFE8B0',
            }),
          ),
          pane(90, 210, 230, 460, '#A8DCF2', {
            shape: 'arch',
            frame: CREAM,
            bars: [2, 3],
            view: clouds(2, 330, 520, '#FFFFFF', { size: 90 }) + orb(250, 300, 44, SUN),
          }),
          bed(400, 1180, 560, SUN, NIGHT),
          rect(90, 980, 190, 280, '#C88A3E', 8),
          rect(76, 966, 218, 26, CREAM),
          thing('glass', 140, 968, 96),
          thing('toothbrush', 150, 930, 100, { colour: ROSE }),
          thing('toothbrush', 120, 930, 100, { colour: NIGHT, flip: true }),
          thing('boots', 300, 1420, 190, { colour: ROSE }),
          thing('rug', 640, 1560, 150, { colour: ROSE }),
          thing('newspaper', 830, 1390, 90, { turn: 70 }),
        ],
        { dark: [gloom('foot', 400, 0.3)], light: [shaft('100 220,320 220,700 1500,240 1600', '#FFFBE0', 0.6, 0.05)] },
      );
    },
    // By night it is his, and he bumps his head on the bedpost.
    night: () => {
      const chamber = room({ wall: '#4A56A0', floor: '#4A3E7A', back: [50, 50, 950, 980], skirting: '#8A7AB8' });
      return plate(
        [
          chamber.drawing,
          times(34, i => thing('star', 110 + (i % 8) * 118, 170 + Math.floor(i / 8) * 130, 34, { colour: '#6A76C0' })),
          pane(680, 210, 230, 460, NIGHT, {
            shape: 'arch',
            frame: LILAC,
            bars: [2, 3],
            view: stars(40, 680, CREAM) + crescent(790, 360, 56, CREAM),
          }),
          bed(40, 1180, 560, SUN, NIGHT),
          rect(720, 980, 190, 280, '#5E4E8A', 8),
          rect(706, 966, 218, 26, LILAC),
          thing('candle', 800, 968, 150),
          thing('bookstack', 870, 966, 66),
          thing('rug', 440, 1560, 150, { colour: NIGHT }),
          thing('telescope', 850, 1500, 330),
        ],
        {
          dark: [gloom('foot', 420, 0.45), gloom('top', 260, 0.4), gloom('left', 160, 0.3)],
          light: [shine(800, 840, 420, '#FFD890', 0.7), shaft('690 220,900 220,620 1500,240 1500', '#D8E2FF', 0.35, 0)],
        },
      );
    },
    // The sun goes out at noon, and nobody else does.
    dusk: () =>
      plate(
        [
          sky(['#241A56', '#7A4A8A', '#F0907A', '#FFD898'], 900),
          stars(70, 520, CREAM),
          fill(circle(260, 360, 150), '#FFE9A8'),
          times(
            16,
            i => `<g transform="rotate(${i * 22.5} 260 360)">${fill('M250 196L260 130L270 196Z', '#FFE9A8')}</g>`,
          ),
          fill(circle(260, 360, 126), '#1A1440'),
          castle(330, 920, 0.86, '#6A4E96', '#E8788A', SUN),
          hill(940, 60, '#4A3A7A', { seed: 4 }),
          wood('poplar', 1040, 230, '#2E2A62', { count: 9 }),
          ground(1150, ['#8A6AA8', '#3A2E6E']),
          masonry(-10, 1150, 1020, 640, '#7A62A8', { high: 66, wide: 160 }),
          times(7, i => rect(i * 160 - 30, 1060, 96, 100, '#7A62A8') + rect(i * 160 - 30, 1050, 96, 17, '#A890CC')),
          thing('telescope', 820, 1070, 230),
        ],
        { dark: [gloom('foot', 460, 0.45)], light: [shine(260, 360, 380, '#FFE9B0', 0.7)] },
      ),
  },
};
