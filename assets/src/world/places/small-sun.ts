import { circle } from '../../lib/path';
import type { Places } from './kit';
import { sky, stars } from './kit/land';
import { door, pane, room } from './kit/rooms';
import { area, fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { masonry, near, skyline } from './kit/town';

const [INK, PLUM, CORAL, SUN, CREAM, TEAL] = ['#24163A', '#5A3A76', '#E8785A', '#FFD24A', '#FFF6D8', '#3E8A96'];

const star = (x: number, y: number, r: number) =>
  times(
    12,
    i =>
      `<g transform="rotate(${i * 30} ${x} ${y})">${fill(`M${x - r * 0.16} ${y - r * 1.1}L${x} ${y - r * (i % 2 ? 1.5 : 1.75)}L${x + r * 0.16} ${y - r * 1.1}Z`, SUN)}</g>`,
  ) +
  fill(circle(x, y, r), SUN) +
  fill(circle(x - r * 0.2, y - r * 0.2, r * 0.62), '#FFE88A');

export const smallSun: Places = {
  manner: {
    screen: 'grain',
    shadow: '#1A1034',
    inks: ['#1E1238', '#6A3E7A', '#E8845E', '#FFD07A', '#FFFBE8'],
    pull: 0.16,
    stray: 1,
  },
  views: {
    // Ten past midnight. You are wearing two jumpers and a hat.
    '': () => {
      const hall = room({ wall: '#7A5A96', floor: '#A8684A', back: [170, 70, 830, 970], skirting: CREAM });
      return plate(
        [
          hall.drawing,
          rect(170, 600, 660, 344, '#6A4A86'),
          rect(170, 590, 660, 14, CREAM),
          door(470, 970, 260, 690, TEAL, { kind: 'panels', frame: CREAM }),
          pane(500, 180, 200, 80, '#FFE28A', { frame: CREAM, bars: [3, 1], sill: false }),
          rect(545, 600, 110, 30, SUN, 5),
          line('M470 990H730', SUN, 10),
          thing('radiator', 300, 960, 210, { colour: CREAM }),
          rect(200, 400, 190, 14, INK),
          [
            [230, 'coat', CORAL],
            [340, 'scarf', SUN],
          ]
            .map(([x, n, c]) => thing(n as 'coat', x as number, 640, 230, { colour: c as string }))
            .join(''),
          rect(620, 1010, 200, 34, '#8A5238'),
          fill('M360 1060H840L880 1180H320Z', '#C8905A'),
          times(5, i => rect(420 + i * 76, 1096, 56, 9, '#8A5A3A')),
          thing('boots', 180, 1360, 190, { colour: CORAL }),
          thing('bicycle', 850, 1490, 380, { colour: TEAL }),
        ],
        {
          dark: [gloom('foot', 460, 0.5), gloom('top', 240, 0.45), gloom('left', 240, 0.4)],
          light: [shaft('545 600,655 600,860 1500,340 1500', '#FFE28A', 0.7, 0.05), shine(600, 220, 240, SUN, 0.5)],
        },
      );
    },
    // They stand in the bath. They stand in the sink.
    bathroom: () => {
      const bath = room({ wall: '#8AC0C0', floor: '#C8DCD8', back: [60, 60, 940, 930], laid: 'tiles', joint: TEAL });
      return plate(
        [
          bath.drawing,
          times(13, i => rect(60 + i * 68, 560, 4, 370, '#A8D4D0')),
          times(6, i => rect(60, 560 + i * 66, 880, 4, '#A8D4D0')),
          rect(60, 546, 880, 18, CREAM),
          pane(110, 190, 210, 240, '#2A1E56', { frame: CREAM, view: stars(30, 440, CREAM) + star(230, 300, 26) }),
          thing('mirror', 780, 520, 300),
          thing('toilet', 870, 1110, 330),
          thing('bathtub', 380, 1230, 430),
          times(5, i => {
            const x = 230 + i * 74;
            return (
              fill(
                `M${x - 30} 1000V${900 - (i % 3) * 34}q30 -40 60 0V1000Z`,
                [CORAL, PLUM, SUN, '#5AA87A', '#4A6AB8'][i]!,
              ) +
              fill(circle(x, 850 - (i % 3) * 34, 27, 30), '#C8E8A8') +
              fill(`M${x - 32} ${840 - (i % 3) * 34}q32 -50 64 0Z`, [PLUM, SUN, CORAL, '#4A6AB8', INK][i]!) +
              fill(circle(x - 9, 852 - (i % 3) * 34, 4) + circle(x + 9, 852 - (i % 3) * 34, 4), INK)
            );
          }),
          fill('M168 990H590V1010H168Z', '#FFFFFF'),
          thing('duck', 640, 1400, 130, { colour: SUN }),
          thing('toothbrush', 700, 640, 84),
          thing('rug', 330, 1540, 110, { colour: CORAL }),
        ],
        { dark: [gloom('foot', 440, 0.35), gloom('top', 200, 0.3)], light: [shine(500, 130, 480, '#FFF6D0', 0.5)] },
      );
    },
    // A star of one's own. There is generally a candle with it.
    sun: () =>
      plate(
        [
          sky(['#140E30', '#3E2A6A', '#A84A6A'], 1200),
          stars(150, 1100, CREAM, 7),
          star(250, 400, 120),
          [
            [250, 400, 250, 60],
            [250, 400, 400, 100],
          ]
            .map(([x, y, rx, ry]) =>
              fill(circle(x!, y!, rx!, ry!), 'none', { stroke: '#C8B0E8', strokeWidth: 4, opacity: 0.6 }),
            )
            .join(''),
          fill(circle(620, 440, 30), TEAL),
          fill(circle(80, 330, 20), CORAL),
          skyline(1150, 330, '#241640', { lit: '#FFC86A', count: 13, seed: 9 }),
          rect(-10, 1130, 1020, 660, '#8A5A6E'),
          masonry(-10, 1130, 1020, 660, '#7A4A62', { high: 56, wide: 140 }),
          near.rail(1190, CREAM, { gap: 110, thick: 22, low: 1460 }),
          rect(-10, 1450, 1020, 340, '#4A2E52'),
          thing('cactus', 880, 1450, 230, { colour: '#5AA87A' }),
          thing('candle', 180, 1500, 190, { colour: SUN }),
          thing('cup', 400, 1530, 110, { colour: CREAM }),
          area('560 1440,800 1420,830 1570,580 1590', CREAM),
          line('M600 1470L770 1456M604 1500L776 1486', PLUM, 6),
          fill(circle(770, 1546, 24), CORAL),
        ],
        {
          dark: [gloom('foot', 360, 0.4), gloom('top', 200, 0.25)],
          light: [shine(250, 400, 480, '#FFE28A', 0.8), shine(180, 1330, 260, '#FFD88A', 0.6)],
        },
      ),
  },
};
