import { shade } from '../../lib/colour';
import { circle, stroke, way } from '../../lib/path';
import { group, place } from '../../lib/svg';
import type { Places } from './kit';
import { pillar } from './kit/furnishing';
import { bands, blades, ground, orb, sky, stars } from './kit/land';
import { area, down, fill, gloom, line, many, plate, rect, shine, thing, times, under } from './kit/sheet';

const [INK, WASH, PAPER, ROOT, LEAF, RED] = ['#23282E', '#8A9A9E', '#F0E8D2', '#A8487E', '#5A8A5A', '#C83A2E'];

/** Mountains as a brush leaves them: only their tops are there. */
const peak = (x: number, y: number, w: number, h: number, colour: string, haze = PAPER) =>
  fill(
    `M${x - w} ${y}C${x - w * 0.5} ${y - h * 0.3} ${x - w * 0.36} ${y - h} ${x} ${y - h}C${x + w * 0.22} ${y - h} ${x + w * 0.3} ${y - h * 0.5} ${x + w * 0.5} ${y - h * 0.42}C${x + w * 0.7} ${y - h * 0.36} ${x + w * 0.8} ${y - h * 0.1} ${x + w} ${y}Z`,
    down([colour, shade(colour, 0.1), haze], y - h, y),
  );
const pine = (x: number, y: number, size: number) =>
  line(
    `M${x} ${y}C${x - size * 0.1} ${y - size * 0.4} ${x + size * 0.16} ${y - size * 0.6} ${x + size * 0.05} ${y - size}`,
    INK,
    size * 0.045,
  ) +
  [
    [-0.25, 0.55, 0.26],
    [0.34, 0.7, 0.28],
    [-0.16, 0.84, 0.24],
    [0.1, 1.02, 0.26],
  ]
    .map(([dx, up, r]) => fill(circle(x + size * dx!, y - size * up!, size * r!, size * r! * 0.32), '#3E5A50'))
    .join('');

export const brokenSky: Places = {
  manner: {
    screen: 'brush',
    rough: 0.4,
    shadow: '#4A4A4E',
    inks: [INK, '#6A7478', '#C2C6BA', PAPER, '#FFFAEC'],
    pull: 0.42,
    stray: 2.2,
    paper: 0.06,
  },
  views: {
    // The hall of Azure Peak, and the stone that knows what everybody is worth.
    '': () =>
      plate(
        [
          sky([PAPER, '#DCE0D2', PAPER], 1000),
          peak(180, 900, 260, 560, WASH),
          peak(820, 900, 300, 680, '#A8B2AE'),
          bands(640, 900, 6, PAPER, { opacity: 0.85 }),
          ground(1000, ['#D8CDB2', '#A89A80']),
          times(6, i => rect(0, 1000 + i * i * 24, 1000, 5, '#9A8A70')),
          [110, 890].map(x => pillar(x, 1120, 190, 78, RED)).join(''),
          area('-60 60,1060 60,1000 210,0 210', '#3A4048'),
          times(26, i => rect(i * 40 + 4, 76, 12, 130, '#59626A')),
          fill('M-40 214C90 214 120 170 150 150H-40ZM1040 214C910 214 880 170 850 150H1040Z', INK),
          rect(0, 208, 1000, 28, '#D8A83A'),
          under(340, 1160, 270),
          place(
            fill('M190 1160C170 1000 200 820 280 700C330 640 400 700 430 800C480 920 480 1060 470 1160Z', '#7A8284') +
              fill('M350 690C410 720 480 900 470 1160H390C420 1000 410 800 350 690Z', '#565E62') +
              fill(circle(325, 860, 54, 66), '#DDE4D8') +
              thing('leaf', 326, 890, 76, { colour: LEAF }),
            { x: -150, y: -585, scale: 1.5 },
          ),
          thing('paperlantern', 690, 420, 160, { colour: '#F2C25A' }),
          line('M690 236V266', INK, 5),
        ],
        { dark: [gloom('foot', 620, 0.4), gloom('top', 300, 0.3)], light: [shine(338, 705, 330, '#E8FFD8', 0.6)] },
      ),
    // At midnight she practises on the frozen lake.
    lake: () =>
      plate(
        [
          sky(['#2C3A4E', '#6A8098', '#C8D2D2'], 880),
          orb(250, 400, 108, '#FBF4DC'),
          peak(700, 880, 360, 560, '#6E8294', '#93A6B2'),
          peak(120, 890, 240, 330, '#8496A2', '#9FB0BA'),
          ground(870, ['#D2DEDE', '#8EA6B2']),
          many(9, 4, ({ between }) =>
            line(
              `M${between(0, 900)} ${between(920, 1600)}l${between(40, 150)} ${between(-40, 60)}l${between(30, 130)} ${between(-30, 50)}`,
              '#F6FAF6',
              6,
            ),
          ),
          many(
            12,
            8,
            ({ between }) =>
              `<g transform="translate(${between(560, 960)} ${between(420, 900)}) scale(${between(0.5, 1.2)})">${times(5, k => `<g transform="rotate(${k * 72})">${fill('M0 0C-16 -16 -12 -38 0 -46C12 -38 16 -16 0 0Z', '#FFFFFF')}</g>`)}</g>`,
          ),
          fill('M560 1090C700 1010 880 1000 1020 960V1180C860 1190 680 1160 560 1090Z', '#F4F6F0'),
          pine(860, 1060, 560),
          blades(1790, 380, '#3A4A50', { count: 26, to: 420 }),
        ],
        { dark: [gloom('top', 420, 0.5), gloom('foot', 500, 0.5)], light: [shine(250, 400, 420, '#FFF6D8', 0.55)] },
      ),
    // A corner of the sky has come off. One climbs on what one grows.
    root: () =>
      plate(
        [
          sky(['#C8D0C8', '#EADFC4', PAPER], 1100),
          fill('M420 0C470 130 560 190 640 260C730 340 880 330 1000 420V0Z', '#1C1A3A'),
          group({ clip: 'M420 0C470 130 560 190 640 260C730 340 880 330 1000 420V0Z' }, stars(60, 430, '#FFF6DC')),
          fill(
            'M420 0C470 130 560 190 640 260C730 340 880 330 1000 420C880 420 760 420 650 350C540 290 440 170 420 0Z',
            '#FFFDF2',
          ),
          peak(180, 1200, 280, 420, WASH),
          peak(830, 1300, 300, 380, '#A8B2AE'),
          bands(1020, 1400, 8, PAPER, { opacity: 0.9 }),
          fill(
            stroke(way('280 1800 190, 330 1500 150, 250 1250 120, 380 1000 92, 340 780 66, 520 560 44, 610 360 16')),
            ROOT,
          ),
          fill(stroke(way('240 1800 50, 290 1500 40, 215 1250 34, 345 1000 26, 310 780 18, 500 560 10')), '#D888B0'),
          [
            [250, 1240, 200, -30],
            [400, 1000, 180, 40],
            [330, 790, 150, -40],
            [520, 560, 130, 50],
          ]
            .map(([x, y, size, turn]) => thing('leaf', x!, y!, size!, { colour: LEAF, turn: turn! }))
            .join(''),
          pine(880, 1640, 420),
        ],
        { dark: [gloom('foot', 500, 0.35)], light: [shine(760, 260, 380, '#D8C8FF', 0.4)] },
      ),
  },
};
