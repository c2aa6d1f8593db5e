import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { ground, rain, sky } from './kit/land';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times, under } from './kit/sheet';
import { skyline, terrace } from './kit/town';

const [NIGHT, GRASS, MUD, LIGHT, RED] = ['#16221E', '#3E8A3A', '#5A4A34', '#F6FBE0', '#D8342E'];

const mast = (x: number, foot: number, high: number) =>
  rect(x - 9, foot - high, 18, high, '#2A3430') +
  times(Math.floor(high / 70), i =>
    line(`M${x - 9} ${foot - high + i * 70}L${x + 9} ${foot - high + i * 70 + 70}`, '#4A5650', 4),
  ) +
  rect(x - 96, foot - high - 92, 192, 104, '#222C2A', 8) +
  times(8, i => fill(circle(x - 68 + (i % 4) * 45, foot - high - 66 + Math.floor(i / 4) * 48, 18), LIGHT));
const pitch = (y: number) =>
  ground(y, [GRASS, '#2A6430', '#1E4626']) +
  times(5, i => (i % 2 ? '' : rect(0, y + i * i * 38, 1000, 30 + i * 64, '#4A9A42', 0, { opacity: 0.5 })));
const goal = (x: number, foot: number, w: number, h: number, isWhole = true) =>
  times(13, i => line(`M${x + (w * i) / 12} ${foot - h}V${foot - 10}`, '#DDE6DC', 2, { opacity: 0.6 })) +
  times(8, i => line(`M${x} ${foot - h + (h * i) / 8}H${x + w}`, '#DDE6DC', 2, { opacity: 0.6 })) +
  rect(x - 9, foot - h, 18, h, '#FFFFFF') +
  rect(x + w - 9, foot - h, 18, h, '#FFFFFF') +
  rect(x - 9, foot - h - 9, isWhole ? w + 18 : w * 0.45, 18, '#FFFFFF');

export const fallowRoad: Places = {
  manner: {
    screen: 'dots',
    size: 9,
    angle: 35,
    rough: 0.34,
    shadow: '#0C1C1E',
    inks: [NIGHT, '#1E4A34', '#6AA05A', LIGHT],
    pull: 0.22,
  },
  views: {
    // It rains sideways, and half the crossbar has gone for firewood.
    '': () =>
      plate(
        [
          sky(['#1C2C34', '#3E5A5E', '#7A9488'], 700),
          terrace(690, 190, ['#6A4A3E', '#7A5646', '#5A4238'], {
            roof: '#3A2E34',
            wide: 130,
            seed: 5,
            part: 0.45,
            door: null,
          }),
          rect(0, 670, 1000, 60, '#D8D2BC'),
          ['#D8342E', '#2E5A9A', '#E8B23A', '#3A8A5A', '#D8342E']
            .map((c, i) => rect(i * 214 - 40, 676, 200, 46, c))
            .join(''),
          pitch(724),
          mast(700, 780, 420),
          fill(circle(420, 1130, 560, 90), MUD),
          fill(circle(520, 1140, 300, 40), '#9AACA0'),
          // One stands behind the goal, where the net was.
          times(8, i =>
            line(`M${110 + i * 56} 260Q${60 + i * 60} 620 ${20 + i * 50} ${1150 - i * 90}`, '#DDE6DC', 4, {
              opacity: 0.7,
            }),
          ),
          times(7, i =>
            line(
              `M100 ${330 + i * 120}Q${300 - i * 16} ${380 + i * 116} ${500 - i * 54} ${310 + i * 96}`,
              '#DDE6DC',
              4,
              { opacity: 0.7 },
            ),
          ),
          rect(84, 210, 52, 1050, '#FFFFFF') + rect(120, 210, 16, 1050, '#B8C4C0'),
          fill('M84 210H590L566 226L600 238L560 250L586 262H84Z', '#FFFFFF') + rect(84, 248, 480, 14, '#B8C4C0'),
          rect(890, 210, 52, 1050, '#FFFFFF') + rect(926, 210, 16, 1050, '#B8C4C0'),
          thing('football', 560, 1160, 190),
          rain(240, '#E6F0EA', { slant: 0.75, opacity: 0.4 }),
        ],
        {
          dark: [gloom('top', 260, 0.4), gloom('foot', 700, 0.6)],
          light: [shine(700, 310, 360, LIGHT, 0.75), shaft('620 330,780 330,960 1250,160 1250', LIGHT, 0.4, 0)],
        },
      ),
    // Half-time. Something drips. The others are singing through the wall.
    'dressing-room': () =>
      plate(
        [
          rect(0, 0, 1000, 1100, '#A8B09A'),
          rect(0, 560, 1000, 540, '#3E7A56'),
          rect(0, 540, 1000, 22, '#F2EEDC'),
          rect(-10, 250, 1020, 34, '#7A5236'),
          times(
            5,
            i =>
              rect(92 + i * 204, 284, 14, 44, '#4A3426') +
              thing('shirt', 99 + i * 204, 640, 340, { colour: i === 3 ? '#F6F2E6' : RED }),
          ),
          line('M-20 110H520V60H1020', '#8A8A84', 40),
          rect(-10, 860, 1020, 50, '#A8744A') + rect(-10, 910, 1020, 26, '#6A4630'),
          [60, 470, 880].map(x => rect(x, 936, 40, 170, '#6A4630')).join(''),
          ground(1090, ['#74786C', '#2A3430']),
          times(4, i => fill(`M520 ${150 + i * 230}q34 66 0 84q-34 -18 0 -84Z`, '#CFEAF4')),
          fill(circle(520, 1420, 380, 60), '#9AB8BC'),
          thing('bucket', 520, 1450, 470, { colour: '#7A8C94' }),
        ],
        {
          dark: [gloom('foot', 640, 0.6), gloom('left', 330, 0.5), gloom('right', 330, 0.5), gloom('top', 160, 0.4)],
          light: [shaft('430 0,610 0,860 1450,180 1450', LIGHT, 0.55, 0.1)],
        },
      ),
    // The last minute, and the whole goal.
    goal: () =>
      plate(
        [
          sky(['#0C161C', '#1C3434', '#3E6A58'], 860),
          skyline(800, 160, '#101E22', { lit: '#E8C87A', count: 14 }),
          rect(0, 740, 1000, 130, '#2E3A3C'),
          many(70, 6, ({ between, pick }) =>
            fill(
              circle(between(0, 1000), between(745, 800), 17, 20),
              pick(['#C8A084', '#8A5E48', '#E2C4AC', '#5E4034']),
            ),
          ),
          many(70, 7, ({ between, pick }) =>
            rect(
              between(-10, 980),
              between(782, 820),
              44,
              66,
              pick([RED, '#F2EEDC', '#2E4A7A', '#E8B23A', '#3E4A4E']),
              12,
            ),
          ),
          rect(0, 850, 1000, 60, '#E8E4D2'),
          pitch(905),
          mast(225, 905, 330),
          goal(150, 1190, 700, 460),
          fill('M60 1250H940L1100 1560H-100Z', '#FFFFFF', { opacity: 0 }),
          line('M-20 1200H1020M70 1200L-60 1420H1060L930 1200', '#F2F6EA', 9),
          under(500, 1500, 130, 0.4) + thing('football', 500, 1500, 190),
          // Yours. They are on the wrong feet.
          [-1, 1]
            .map(side =>
              place(
                fill('M-70 220C-84 100 -90 0 -70 -70C-50 -130 30 -136 56 -80C84 -10 80 110 70 220Z', '#1A2224') +
                  fill('M-52 -70C-34 -108 20 -110 40 -74L44 -30H-60Z', '#3A464A') +
                  times(4, i => line(`M-34 ${10 + i * 40}H30`, '#F2F6EA', 10)),
                { x: 500 + side * 190, y: 1650, turn: side * 9, flip: side < 0 },
              ),
            )
            .join(''),
          thing('hound', 760, 1380, 150),
        ],
        {
          lift: 280,
          dark: [gloom('top', 330, 0.5), gloom('foot', 260, 0.3)],
          light: [shaft('165 490,285 490,900 1500,-200 1500', LIGHT, 0.45, 0), shine(225, 520, 300, LIGHT, 0.8)],
        },
      ),
  },
};
