import { circle } from '../../lib/path';
import type { Places } from './kit';
import { hanging } from './kit/furnishing';
import { ground, rain, sky } from './kit/land';
import { room } from './kit/rooms';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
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
          sky(['#1C2C34', '#3E5A5E', '#7A9488'], 900),
          terrace(880, 200, ['#6A4A3E', '#7A5646', '#5A4238'], {
            roof: '#3A2E34',
            wide: 130,
            seed: 5,
            part: 0.45,
            door: null,
          }),
          rect(0, 850, 1000, 74, '#D8D2BC'),
          ['#D8342E', '#2E5A9A', '#E8B23A', '#3A8A5A', '#D8342E']
            .map((c, i) => rect(i * 214 - 40, 858, 200, 58, c))
            .join(''),
          pitch(924),
          mast(215, 1000, 430),
          goal(560, 1130, 370, 250, false),
          many(9, 3, ({ between }) =>
            fill(circle(between(60, 940), between(1180, 1640), between(50, 130), between(9, 22)), MUD),
          ),
          thing('football', 250, 1420, 74),
          thing('bucket', 880, 1480, 170, { colour: '#8A9AA0' }),
          rain(240, '#E6F0EA', { slant: 0.75, opacity: 0.4 }),
        ],
        {
          lift: 280,
          dark: [gloom('top', 500, 0.5), gloom('foot', 600, 0.5)],
          light: [shaft('150 480,290 480,760 1300,-120 1300', LIGHT, 0.5, 0), shine(215, 520, 340, LIGHT, 0.7)],
        },
      ),
    // Half-time. Something drips. The others are singing through the wall.
    'dressing-room': () => {
      const own = room({
        wall: '#C8CDB8',
        floor: '#8A8A7E',
        laid: 'tiles',
        joint: '#74746C',
        back: [140, 90, 860, 1000],
        roof: '#8A8E80',
      });
      return plate(
        [
          own.drawing,
          rect(140, 560, 720, 414, '#3E7A56'),
          rect(140, 548, 720, 16, '#F2EEDC'),
          rect(160, 380, 680, 24, '#7A5236'),
          times(
            6,
            i =>
              rect(196 + i * 118, 404, 10, 34, '#4A3426') +
              thing(i === 3 ? 'scarf' : 'shirt', 201 + i * 118, 610, 176, { colour: i % 2 ? '#F6F2E6' : RED }),
          ),
          rect(150, 860, 700, 34, '#A8744A'),
          times(4, i => rect(190 + i * 200, 890, 22, 120, '#6A4630')),
          thing('football', 260, 862, 66),
          thing('backpack', 420, 864, 120),
          thing('boots', 720, 1090, 110),
          line('M0 250H470V180H1000', '#8A8A84', 22),
          many(5, 2, ({ between }) => fill(`M470 ${between(280, 900)}q14 26 0 34q-14 -8 0 -34Z`, '#BFE0EA')),
          fill(circle(470, 1180, 150, 26), '#A8C8CC'),
          thing('bucket', 470, 1210, 170, { colour: '#7A8C94' }),
          hanging(640, 235, 110, '#F6F6EA'),
        ],
        {
          dark: [gloom('foot', 640, 0.55), gloom('left', 300, 0.4), gloom('right', 260, 0.35)],
          light: [shine(640, 250, 480, LIGHT, 0.55)],
        },
      );
    },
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
          fill(circle(500, 1500, 14, 7), '#FFFFFF'),
          thing('football', 500, 1506, 92),
          thing('hound', 760, 1380, 150),
        ],
        {
          lift: 280,
          dark: [gloom('top', 330, 0.5), gloom('foot', 500, 0.5)],
          light: [shaft('165 490,285 490,900 1500,-200 1500', LIGHT, 0.45, 0), shine(225, 520, 300, LIGHT, 0.8)],
        },
      ),
  },
};
