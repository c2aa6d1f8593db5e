import { circle } from '../../lib/path';
import { group } from '../../lib/svg';
import type { Places } from './kit';
import { blades, clouds, hill, orb, rocks, sea, sky } from './kit/land';
import { fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { near, skyline } from './kit/town';

const [INK, RUST, SUN, CREAM, STEEL] = ['#2A120A', '#A84A1E', '#FFC04A', '#FFF2C8', '#6A5248'];

const rivets = (x1: number, x2: number, y: number, count: number, colour = '#5E2E1A') =>
  times(count, i => fill(circle(x1 + ((x2 - x1) * i) / (count - 1), y, 8), colour));
/** A robot that stopped here long ago. */
const fallen = (x: number, foot: number, u: number, colour: string) =>
  thing('mech', x, foot, 380 * u, { colour, flip: x > 700 });

export const oldIron: Places = {
  manner: { screen: 'grain', shadow: '#24100A', inks: [INK, '#7A321A', '#E07A2E', '#FFC86A', '#FFFBE4'], pull: 0.32 },
  views: {
    // Inside there is a seat, a great many levers, and a doily.
    '': () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#8A4420'),
          fill('M120 150H880L940 760H60Z', SUN),
          group(
            { clip: 'M120 150H880L940 760H60Z' },
            sky(['#F2A03A', '#FFD88A', CREAM], 600),
            orb(690, 400, 84, '#FFFFFF'),
            hill(620, 70, '#C8742E', { seed: 3 }),
            thing('windmill', 280, 640, 210, { colour: '#8A3A1E' }),
            hill(700, 50, '#8A4A22', { seed: 6 }),
          ),
          line('M120 150H880L940 760H60Z', INK, 26),
          line('M500 150V760', INK, 16),
          rivets(140, 860, 116, 14),
          rivets(60, 940, 800, 16),
          fill('M0 850H1000V1180H0Z', '#5E2E1C'),
          times(
            5,
            i =>
              fill(circle(110 + i * 100, 950, 40), CREAM) + line(`M${110 + i * 100} 950l${i * 10 - 20} -26`, RUST, 6),
          ),
          times(
            6,
            i =>
              line(`M${610 + i * 66} 1140V${930 + (i % 3) * 34}`, STEEL, 15) +
              fill(circle(610 + i * 66, 920 + (i % 3) * 34, 24), ['#C8342A', SUN, CREAM][i % 3]!),
          ),
          rect(290, 1160, 420, 420, '#A85A34', 50),
          rect(250, 1490, 500, 200, '#8A4428', 40),
          fill(circle(500, 1300, 120, 96), CREAM),
          times(14, i => fill(circle(500 + Math.cos(i * 0.449) * 124, 1300 + Math.sin(i * 0.449) * 100, 22), CREAM)),
          times(8, i => fill(circle(500 + Math.cos(i * 0.785) * 66, 1300 + Math.sin(i * 0.785) * 52, 11), '#E8C89A')),
          thing('cup', 170, 860, 92),
          thing('bluebird', 880, 870, 76),
          rect(840, 780, 90, 16, STEEL),
        ],
        {
          dark: [gloom('foot', 480, 0.5), gloom('top', 160, 0.4)],
          light: [shaft('120 160,880 160,760 1500,240 1500', '#FFE9A8', 0.45, 0.02)],
        },
      ),
    // She has been alone up there since yesterday, with forty statues.
    ridge: () =>
      plate(
        [
          sky(['#C8522E', '#FFA84A', '#FFE2A0'], 850),
          orb(240, 470, 110, CREAM),
          clouds(3, 200, 420, '#FFC87A', { size: 140, opacity: 0.8 }),
          hill(860, 110, '#C8703A', { seed: 9 }),
          [
            [330, 840, 0.46],
            [470, 850, 0.6],
            [590, 850, 0.5],
            [200, 870, 0.36],
            [660, 850, 0.4],
          ]
            .map(([x, y, u]) => fallen(x!, y!, u!, '#8A4628'))
            .join(''),
          hill(1030, 70, '#A85A2E', { seed: 4 }),
          fallen(800, 1190, 1.7, '#5E2E1E'),
          fill('M740 600q60 -60 130 0l-10 40h-110Z', '#7A9A3E'),
          thing('nest', 800, 566, 60),
          blades(1100, 100, '#7A6A2E', { count: 60 }),
          near.bank(1470, '#4A2214', 60),
          blades(1480, 170, '#6A5A26', { count: 50 }),
          thing('daisy', 220, 1560, 170),
          thing('rifle', 330, 1620, 330, { turn: 40 }),
        ],
        { lift: 180, dark: [gloom('foot', 440, 0.45)], light: [shine(240, 470, 480, CREAM, 0.6)] },
      ),
    // It is thin and white. It walks on its own reflection, and hums.
    tower: () =>
      plate(
        [
          sky(['#5E2A2A', '#D8683A', '#FFC87A'], 860),
          orb(730, 640, 130, '#FFF0B8'),
          clouds(4, 200, 500, '#A8483A', { opacity: 0.6, size: 170, seed: 7 }),
          skyline(850, 50, '#8A3E2A', { count: 30 }),
          sea(850, ['#F2A85A', '#8A4430', INK], CREAM, { x: 500, count: 34, spread: 380 }),
          fill('M236 850L260 300Q280 230 300 300L324 850Z', '#FFFDF4'),
          fill('M280 252Q292 260 300 300L324 850H290Z', '#E2CDBA'),
          times(5, i => rect(268, 350 + i * 90, 24, 26, i === 1 ? '#FF6A3A' : '#E8C8A8', 12)),
          [
            [-1, 90],
            [1, 100],
          ]
            .map(([side, w]) =>
              line(`M${280 + side! * 20} 640Q${280 + side! * w!} 560 ${280 + side! * (w! + 40)} 860`, '#FFFDF4', 16),
            )
            .join(''),
          fill('M240 870L268 1230H292L320 870Z', '#FFF2D8', { opacity: 0.5 }),
          times(5, i =>
            line(`M${280 - 90 - i * 44} 330q${90 + i * 44} ${-110 - i * 40} ${180 + i * 88} 0`, CREAM, 5, {
              opacity: 0.6 - i * 0.1,
            }),
          ),
          near.bank(1380, '#3A1A10', 90),
          blades(1420, 200, '#4E2614', { count: 50 }),
          rocks(1640, 140, '#5E3422', { count: 4 }),
        ],
        {
          dark: [gloom('foot', 400, 0.5), gloom('top', 240, 0.35)],
          light: [shine(280, 400, 330, CREAM, 0.5), shine(730, 640, 420, SUN, 0.5)],
        },
      ),
  },
};
