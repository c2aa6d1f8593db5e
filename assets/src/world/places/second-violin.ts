import { shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape } from './kit/furnishing';
import { ground } from './kit/land';
import { boards } from './kit/rooms';
import { area, fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';

const [INK, BROWN, AMBER, HONEY, CREAM, TEAL] = ['#1E0E0A', '#5E2E1A', '#C8742E', '#F2B45E', '#FFF2D6', '#2E5A5E'];

const stand = (x: number, foot: number, u: number) =>
  rect(x - 6 * u, foot - 330 * u, 12 * u, 330 * u, INK) +
  line(`M${x - 70 * u} ${foot}L${x} ${foot - 70 * u}L${x + 70 * u} ${foot}`, INK, 10 * u) +
  area(
    `${x - 120 * u} ${foot - 330 * u},${x + 120 * u} ${foot - 330 * u},${x + 104 * u} ${foot - 490 * u},${x - 104 * u} ${foot - 490 * u}`,
    '#3A2018',
  ) +
  area(
    `${x - 100 * u} ${foot - 350 * u},${x - 4 * u} ${foot - 344 * u},${x - 4 * u} ${foot - 470 * u},${x - 88 * u} ${foot - 476 * u}`,
    CREAM,
  ) +
  area(
    `${x + 100 * u} ${foot - 350 * u},${x + 4 * u} ${foot - 344 * u},${x + 4 * u} ${foot - 470 * u},${x + 88 * u} ${foot - 476 * u}`,
    CREAM,
  ) +
  times(
    4,
    i =>
      rect(x - 86 * u, foot - (370 + i * 26) * u, 70 * u, 4 * u, BROWN) +
      rect(x + 16 * u, foot - (370 + i * 26) * u, 70 * u, 4 * u, BROWN),
  );
/** The house as it looks from the stage. */
const house = (seats: string, isFull: boolean) =>
  times(
    3,
    r =>
      fill(
        `M-40 ${250 + r * 190}Q500 ${350 + r * 190} 1040 ${250 + r * 190}V${340 + r * 190}Q500 ${440 + r * 190} -40 ${340 + r * 190}Z`,
        r % 2 ? HONEY : AMBER,
      ) +
      times(9, i => fill(circle(60 + i * 110, 300 + r * 190 + 88 * (1 - ((i - 4) / 4.4) ** 2), 15), CREAM)) +
      (isFull
        ? many(22, r + 5, ({ pick }, i) => {
            const x = 24 + i * 46;
            const y = 222 + r * 190 + 92 * (1 - ((x - 500) / 540) ** 2);
            return (
              fill(circle(x, y, 15, 17), pick(['#E8C0A0', '#A87454', '#6E4634'])) +
              rect(x - 20, y + 14, 40, 40, pick([INK, TEAL, '#8A2E2E', '#3A2A4A']), 10)
            );
          })
        : ''),
  ) +
  times(5, r =>
    times(12, i => {
      const w = 78 + r * 16;
      const x = 500 + (i - 5.5) * w;
      return (
        rect(x - w * 0.4, 830 + r * 56, w * 0.8, 90 + r * 10, shade(seats, r * 0.06), 18) +
        (isFull && (i + r) % 7
          ? rect(x - w * 0.27, 846 + r * 56, w * 0.54, 80, [INK, TEAL, '#3A2A4A', '#7A4A2A'][(i + r * 3) % 4]!, 16) +
            fill(circle(x, 836 + r * 56, w * 0.14, w * 0.17), ['#E8C0A0', '#A87454', '#6E4634'][(i * 2 + r) % 3]!)
          : '')
      );
    }),
  );

export const secondViolin: Places = {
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
    // Eighty musicians become furniture.
    '': () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#A8643A'),
          times(14, i =>
            fill(`M${i * 77 - 10} 0H${i * 77 + 30}L${i * 66 + 60} 830H${i * 66 + 30}Z`, i % 2 ? '#B8744A' : '#8A4E2A'),
          ),
          times(
            9,
            i =>
              rect(330 + i * 38, 190 - Math.abs(4 - i) * -24, 26, 420 - Math.abs(4 - i) * 24, HONEY, 12) +
              fill(circle(343 + i * 38, 560, 8, 14), INK),
          ),
          rect(310, 600, 370, 40, BROWN),
          [740, 860, 980]
            .map((y, r) => rect(-20, y, 1040, 60, shade('#C88A54', r * 0.08)) + rect(-20, y + 44, 1040, 76, '#7A4428'))
            .join(''),
          times(6, i => stand(120 + i * 156, 870, 0.44)),
          thing('drum', 210, 740, 120, { colour: AMBER }),
          thing('harp', 850, 860, 330),
          thing('cello', 120, 1120, 400),
          ground(1100, ['#D89A5E', '#7A4226']),
          boards(1100, '#9A5E38', { count: 13, spread: 260 }),
          stand(770, 1480, 1.1),
          thing('chair', 560, 1500, 380, { colour: BROWN }),
          thing('chair', 940, 1560, 400, { colour: BROWN, flip: true }),
        ],
        {
          dark: [gloom('foot', 440, 0.5), gloom('top', 200, 0.35)],
          light: [shaft('340 0,660 0,900 1500,200 1500', CREAM, 0.4, 0.08)],
        },
      ),
    // The heating has failed. There are two coats on the big stage, and nobody out there.
    cold: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#34242A'),
          house('#6A3234', false),
          ground(1130, ['#A87858', '#4A2A24']),
          boards(1130, '#6E4434', { count: 13, spread: 260 }),
          thing('coat', 190, 1350, 330, { colour: TEAL }),
          thing('chair', 190, 1450, 380, { colour: BROWN }),
          stand(800, 1470, 1),
          thing('cup', 560, 1500, 84, { colour: CREAM }),
          thing('scarf', 300, 1530, 170, { colour: AMBER }),
        ],
        {
          dark: [gloom('top', 480, 0.6), gloom('foot', 300, 0.4), gloom('left', 200, 0.3)],
          light: [shaft('760 0,860 0,1000 1500,560 1500', '#DCEAF2', 0.4, 0.12)],
          inks: ['#161420', '#5A4A54', '#B89A82', '#E8E0D8', '#FFFFFF'],
        },
      ),
    // The last concert. People have come to see the building one more time.
    last: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#5E2A1E'),
          thing('chandelier', 500, 250, 230, { colour: HONEY }),
          house('#A8343A', true),
          ground(1130, ['#E8B06A', '#7A4226']),
          boards(1130, '#A86A3E', { count: 13, spread: 260 }),
          fill(circle(500, 1420, 420, 110), '#FFE2A8', { opacity: 0.6 }),
          stand(850, 1480, 1.1),
          many(9, 6, ({ between }) => thing('rose', between(60, 760), between(1180, 1330), 90)),
          drape(-30, -20, 130, 1400, '#A8242E'),
          drape(900, -20, 130, 1400, '#A8242E'),
        ],
        {
          dark: [gloom('top', 220, 0.35), gloom('foot', 360, 0.45)],
          light: [shaft('430 0,570 0,860 1500,140 1500', '#FFF6D8', 0.55, 0.2), shine(500, 190, 330, '#FFE2A0', 0.6)],
        },
      ),
  },
};
