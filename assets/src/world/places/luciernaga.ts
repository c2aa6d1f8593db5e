import { box, circle } from '../../lib/path';
import type { Places } from './kit';
import { blades, crescent, ground, hill, sky, stars } from './kit/land';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { terrace } from './kit/town';

const [INK, NIGHT, PLUM, RED, CREAM, GLOW] = ['#0C0A24', '#221A56', '#5E2E7A', '#D83A3E', '#FFF2D2', '#C8FF6A'];

const sparks = (count: number, from: number, to: number, seed = 3) =>
  many(count, seed, ({ between, next }) =>
    fill(circle(between(0, 1000), between(from, to), 3 + next() ** 3 * 10), GLOW, { opacity: 0.5 + next() * 0.5 }),
  );
const big = (x: number, foot: number, u: number) =>
  times(10, i => {
    const [a, b] = [i / 10, (i + 1) / 10];
    const at = (t: number, w: number) => x + (t - 0.5) * w * u;
    return fill(
      `M${x} ${foot - 620 * u}Q${at(a, 330)} ${foot - 400 * u} ${at(a, 760)} ${foot - 230 * u}H${at(b, 760)}Q${at(b, 330)} ${foot - 400 * u} ${x} ${foot - 620 * u}ZM${at(a, 760)} ${foot - 232 * u}V${foot}H${at(b, 760)}V${foot - 232 * u}Z`,
      i % 2 ? CREAM : RED,
    );
  }) +
  times(10, i =>
    fill(
      `M${x + (i / 10 - 0.5) * 760 * u} ${foot - 234 * u}h${76 * u}q${-38 * u} ${76 * u} ${-76 * u} 0Z`,
      i % 2 ? RED : CREAM,
    ),
  ) +
  fill(
    `M${x - 70 * u} ${foot}Q${x - 40 * u} ${foot - 160 * u} ${x} ${foot - 220 * u}Q${x + 40 * u} ${foot - 160 * u} ${x + 70 * u} ${foot}Z`,
    '#FFE27A',
  ) +
  line(`M${x} ${foot - 620 * u}V${foot - 690 * u}`, INK, 6 * u) +
  fill(`M${x} ${foot - 690 * u}l${66 * u} ${20 * u}l${-66 * u} ${20 * u}Z`, GLOW);

export const luciernaga: Places = {
  manner: {
    screen: 'dots',
    size: 8,
    angle: 15,
    rough: 0.34,
    shadow: '#0A0622',
    inks: [INK, '#3A1E66', '#C83A4E', '#FFC26A', '#FFFBE0'],
    pull: 0.22,
  },
  views: {
    // A las nueve está, entera, en mitad del campo de fútbol.
    '': () =>
      plate(
        [
          sky([INK, NIGHT, PLUM, '#C85A7A'], 950),
          stars(70, 600, CREAM),
          crescent(190, 470, 60, CREAM),
          hill(900, 90, '#34205E', { seed: 4 }),
          terrace(940, 90, ['#2A1A4E'], { wide: 90, to: 330, roof: '#1E1240', part: 0.3, door: null, rows: [2, 1] }),
          ground(940, ['#3E6A4A', '#1E3A34']),
          big(660, 1060, 0.92),
          thing('goalnet', 160, 1130, 190),
          line('M-20 1190H1020', CREAM, 8, { opacity: 0.7 }),
          fill(circle(420, 1440, 330, 90), 'none', { stroke: CREAM, strokeWidth: 9, opacity: 0.6 }),
          thing('orange', 250, 1430, 60),
          blades(1780, 190, '#12242A', { count: 80 }),
          sparks(80, 120, 1300),
        ],
        {
          lift: 200,
          dark: [gloom('foot', 520, 0.5), gloom('top', 240, 0.3)],
          light: [shine(660, 900, 420, '#FFE27A', 0.6), shine(660, 440, 330, GLOW, 0.5)],
        },
      ),
    // Once personas y una cabra, muy lejos unos de otros.
    pista: () =>
      plate(
        [
          times(14, i => {
            const [a, b] = [i / 14, (i + 1) / 14];
            return fill(`M500 -260L${a * 1900 - 450} 830H${b * 1900 - 450}Z`, i % 2 ? '#E8C8A8' : '#A82E3A');
          }),
          rect(0, 800, 1000, 190, '#3A1A3E'),
          times(3, r =>
            times(8 - r, i =>
              (i * 3 + r) % 4
                ? ''
                : fill(
                    circle(90 + i * 130 + r * 40, 812 + r * 44, 20) +
                      box(64 + i * 130 + r * 40, 830 + r * 44, 54, 60, 18),
                    ['#D8A25A', '#7A5AA8', '#4A8A8A'][r]!,
                  ),
            ),
          ),
          [200, 800]
            .map(x => rect(x - 13, -10, 26, 1120, '#E8B04A') + times(12, i => rect(x - 13, i * 96, 26, 30, RED)))
            .join(''),
          line('M200 300Q500 344 800 300', CREAM, 7),
          [330, 640]
            .map(
              (x, i) =>
                line(`M${x} -10L${x + (i ? 50 : -50)} 480M${x + 120} -10L${x + 120 + (i ? 50 : -50)} 480`, CREAM, 5) +
                rect(x + (i ? 44 : -58), 474, 136, 17, '#E8B04A', 8),
            )
            .join(''),
          ground(980, ['#D89A5A', '#8A4E3A']),
          fill(circle(500, 1330, 640, 250), '#E8B06A'),
          times(16, i => {
            const t = (i / 15) * Math.PI;
            return fill(circle(500 - Math.cos(t) * 660, 1330 + Math.sin(t) * 250, 56, 40), i % 2 ? CREAM : RED);
          }),
          thing('goat', 250, 1340, 190),
          thing('drum', 790, 1330, 170, { colour: '#3A6AA8' }),
          sparks(50, 60, 700, 8),
        ],
        {
          dark: [gloom('top', 260, 0.4), gloom('foot', 380, 0.5), gloom('left', 160, 0.3), gloom('right', 160, 0.3)],
          light: [shaft('400 0,600 0,900 1500,100 1500', '#FFF2B0', 0.5, 0.15)],
        },
      ),
    // Cuarenta peldaños, y en cada uno algo escrito a lápiz.
    escalerilla: () =>
      plate(
        [
          sky([INK, NIGHT, PLUM], 1500),
          times(9, i => fill(`M500 -300L${i * 420 - 1200} 1778H${i * 420 - 990}Z`, '#3A2266')),
          stars(40, 900, CREAM),
          line('M-20 420Q500 480 1020 380', CREAM, 10),
          rect(560, 520, 440, 46, '#C8843E'),
          rect(560, 566, 440, 24, '#7A4A2A'),
          times(4, i => rect(590 + i * 120, 300, 12, 230, '#E8B04A')),
          rect(560, 296, 440, 16, '#E8B04A'),
          [660, 850].map(x => rect(x, 560, 22, 1230, '#E8C88A')).join(''),
          times(
            15,
            i =>
              rect(660, 620 + i * 84, 212, 26, '#D8A85A', 6) +
              line(`M${700 + (i % 3) * 8} ${634 + i * 84}h${90 - (i % 4) * 16}`, '#7A5A3A', 4),
          ),
          fill(circle(190, 1660, 420, 90), '#FFE9A0', { opacity: 0.35 }),
          fill(circle(190, 1660, 250, 50), '#FFE9A0', { opacity: 0.5 }),
          sparks(110, 60, 1700, 5),
          thing('pencil', 620, 760, 90, { turn: 30 }),
        ],
        {
          dark: [gloom('top', 260, 0.4), gloom('foot', 420, 0.4)],
          light: [shine(250, 430, 380, GLOW, 0.6), shine(190, 1640, 420, '#FFE27A', 0.4)],
        },
      ),
  },
};
