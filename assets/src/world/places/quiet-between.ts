import { circle } from '../../lib/path';
import { group } from '../../lib/svg';
import type { Places } from './kit';
import { blades, ground, hill, orb, sky, stars, wood } from './kit/land';
import { room } from './kit/rooms';
import { area, fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';

const [INK, INDIGO, MIST, GREEN, WHITE] = ['#0A0820', '#261E5E', '#B8A8E8', '#5AC88A', '#F4F0FF'];

const space = (y = 1778) => sky([INK, '#1A1450', '#4A2A8A'], y) + stars(150, y, WHITE, 11);
const pod = (x: number, y: number, u: number, isOpen = false) =>
  fill(
    `M${x - 90 * u} ${y}V${y - 330 * u}C${x - 90 * u} ${y - 450 * u} ${x + 90 * u} ${y - 450 * u} ${x + 90 * u} ${y - 330 * u}V${y}Z`,
    '#8A80C0',
  ) +
  fill(
    `M${x - 68 * u} ${y - 40 * u}V${y - 320 * u}C${x - 68 * u} ${y - 420 * u} ${x + 68 * u} ${y - 420 * u} ${x + 68 * u} ${y - 320 * u}V${y - 40 * u}Z`,
    isOpen ? INDIGO : '#9AE2E8',
  ) +
  (isOpen
    ? ''
    : fill(
        circle(x, y - 300 * u, 26 * u, 32 * u) +
          `M${x - 50 * u} ${y - 50 * u}V${y - 190 * u}Q${x} ${y - 280 * u} ${x + 50 * u} ${y - 190 * u}V${y - 50 * u}Z`,
        '#5E7AB0',
      )) +
  fill(circle(x, y - 16 * u, 10 * u), isOpen ? '#FF8A6A' : GREEN);

export const quietBetween: Places = {
  manner: { screen: 'grain', shadow: '#08061C', inks: [INK, '#382A86', '#8A6AD0', '#D8C8F4', '#FFFFFF'], pull: 0.2 },
  views: {
    // Cold air. A white ceiling. Nine thousand are asleep, and one is not.
    '': () => {
      const ward = room({
        wall: '#B4A8DC',
        floor: '#8A7EC0',
        back: [330, 330, 700, 780],
        laid: 'tiles',
        joint: '#9A90CC',
        roof: '#D8D0F0',
      });
      return plate(
        [
          ward.drawing,
          fill(circle(515, 520, 110), INK) +
            group({ clip: circle(515, 520, 98) }, space(700)) +
            line('M405 520a110 110 0 1 0 220 0a110 110 0 1 0 -220 0', WHITE, 13),
          [1.15, 1.7, 2.6].map(s => ward.roof(480, 550, s, s * 1.3, WHITE)).join(''),
          [
            [300, 860, 0.62],
            [740, 860, 0.62],
            [195, 1010, 1],
            [850, 1010, 1],
            [40, 1330, 1.75],
            [985, 1330, 1.75],
          ]
            .map(([x, y, u], i) => pod(x!, y!, u!, i === 4))
            .join(''),
          thing('cup', 330, 1250, 80, { colour: WHITE }),
          rect(250, 1250, 160, 18, '#7A70B0', 8),
          rect(322, 1260, 16, 190, '#7A70B0'),
        ],
        { dark: [gloom('foot', 520, 0.5), gloom('top', 160, 0.2)], light: [shine(515, 420, 480, WHITE, 0.5)] },
      );
    },
    // There is a wood on deck six. There are bees; nobody will go into how.
    wood: () =>
      plate(
        [
          space(900),
          times(7, i => line(`M${i * 170 - 20} -20Q${500 + (i - 3) * 90} 500 ${i * 170 - 20} 1000`, MIST, 13)),
          [260, 560].map(y => line(`M-20 ${y}Q500 ${y - 130} 1020 ${y}`, MIST, 10)).join(''),
          orb(720, 330, 60, '#F2D8A8'),
          hill(940, 60, '#2E6A5E', { seed: 5 }),
          wood('round', 980, 420, '#3E9A6A', { count: 7, seed: 4 }),
          wood('round', 1090, 560, '#2E7A5E', { count: 2, from: -40, to: 200 }),
          wood('poplar', 1100, 620, '#2A6A56', { count: 2, from: 820, to: 1040 }),
          ground(1100, ['#5AA86A', '#1E4A4A']),
          area('440 1100,560 1100,760 1778,160 1778', '#C8B8E0'),
          thing('bench', 270, 1330, 200, { colour: '#A88AC8' }),
          many(9, 4, ({ between }) => thing('bee', between(80, 900), between(700, 1250), between(22, 40))),
          thing('sunflower', 870, 1510, 380),
          thing('daisy', 770, 1560, 190),
          thing('tulip', 110, 1600, 230),
          blades(1778, 190, '#1E5A4A', { count: 60 }),
        ],
        {
          dark: [gloom('foot', 420, 0.4), gloom('top', 200, 0.3)],
          light: [shaft('600 0,860 0,640 1400,240 1400', '#FFF2D8', 0.5, 0.05)],
        },
      ),
    // There is one suit, and one pair of metal hands.
    airlock: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#7A70B4'),
          times(5, i => rect(0, 160 + i * 330, 1000, 9, '#5E5498')),
          fill(circle(500, 640, 400), '#4A4086'),
          fill(circle(500, 640, 350), INK),
          group(
            { clip: circle(500, 640, 336) },
            space(1100),
            fill(circle(690, 800, 170), '#E8A87A'),
            fill('M520 800A170 170 0 0 0 860 800A190 60 0 0 1 520 800Z', '#C87A6A'),
            line('M430 860Q700 900 950 690', '#FFE2B8', 13),
          ),
          times(12, i => fill(circle(500 + Math.cos(i * 0.5236) * 375, 640 + Math.sin(i * 0.5236) * 375, 15), MIST)),
          ground(1160, ['#5E5498', '#2A2260']),
          times(7, i =>
            area(
              `${i * 170 - 40} 1160,${i * 170 + 40} 1160,${i * 170 - 10} 1220,${i * 170 - 90} 1220`,
              i % 2 ? '#FFC85A' : INK,
            ),
          ),
          rect(40, 300, 190, 760, '#B4A8DC', 20),
          rect(60, 320, 150, 720, '#4A4086', 14),
          fill(circle(135, 440, 60), WHITE) +
            fill(circle(140, 446, 42, 36), '#F2B45A') +
            rect(80, 500, 110, 240, WHITE, 40) +
            rect(86, 700, 44, 260, WHITE, 18) +
            rect(140, 700, 44, 260, WHITE, 18) +
            rect(104, 560, 62, 60, MIST, 8),
          rect(840, 480, 120, 190, INK, 10),
          fill(circle(900, 540, 26), '#FF6A5A'),
          fill(circle(900, 610, 26), '#2E5A4A'),
          rect(820, 760, 160, 34, '#FFC85A', 16),
        ],
        {
          dark: [gloom('foot', 500, 0.5), gloom('top', 260, 0.4)],
          light: [shine(900, 540, 260, '#FF7A6A', 0.7), shine(620, 640, 330, '#FFD8B8', 0.35)],
        },
      ),
  },
};
