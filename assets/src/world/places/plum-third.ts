import { circle } from '../../lib/path';
import type { Places } from './kit';
import { shelves } from './kit/furnishing';
import { flakes, ground, rain, sky, wood } from './kit/land';
import { door, pane, room } from './kit/rooms';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { house, near } from './kit/town';

const [INK, TEAL, WOOD, CREAM, PLUM] = ['#1E3A3A', '#2E6E66', '#B8743E', '#FFF4DA', '#8A4A7A'];

export const plumThird: Places = {
  manner: {
    screen: 'brush',
    rough: 0.3,
    shadow: '#1E2E3E',
    inks: [INK, '#5A7A6A', '#E0A05A', '#FFE0A8', '#FFFBEE'],
    pull: 0.16,
    stray: 1.4,
  },
  views: {
    // The bell over the door is off key. She tuned it that way.
    '': () => {
      const shop = room({ wall: '#7AB09A', floor: '#C88A54', back: [70, 80, 900, 980] });
      return plate(
        [
          shop.drawing,
          door(620, 980, 210, 600, TEAL, { kind: 'glass', frame: CREAM }),
          thing('bell', 725, 330, 84),
          line('M725 240V270M690 240H760', INK, 8),
          shelves(
            100,
            170,
            230,
            620,
            WOOD,
            ['alarmclock', 'jars', 'television', 'boxes', 'teddybear'],
            ['#D8583E', '#E8B04A', TEAL, PLUM],
            4,
          ),
          pane(380, 260, 190, 330, '#FFE9B8', {
            frame: CREAM,
            view: house(400, 600, 150, 150, '#E8A07A', { rows: [2, 2] }),
          }),
          near.table(1160, WOOD),
          thing('lamp', 120, 1200, 120),
          thing('gramophone', 190, 1190, 250),
          many(16, 4, ({ between, pick }) =>
            thing(pick(['gear', 'gear', 'notes']), between(330, 700), between(1250, 1400), between(30, 64), {
              colour: pick(['#D8A24A', '#C8783A', '#8A9AA0']),
            }),
          ),
          thing('desklamp', 820, 1200, 290, { colour: '#D8583E', flip: true }),
          thing('hammer', 500, 1470, 110, { turn: 70 }),
          thing('teapot', 690, 1180, 110),
        ],
        {
          dark: [gloom('foot', 400, 0.35), gloom('top', 220, 0.3)],
          light: [shine(800, 1170, 420, '#FFE9A0', 0.6), shaft('390 270,560 270,520 1300,200 1300', '#FFF2C8', 0.4, 0)],
        },
      );
    },
    // The corner, in the rain, when nobody comes.
    corner: () =>
      plate(
        [
          sky(['#5E8A96', '#A8CCC4'], 700),
          house(-60, 1000, 320, 640, '#C8785A', { rows: [3, 3], top: 'flat', part: 0.4, door: null }),
          house(700, 1000, 360, 560, '#D8A86A', { rows: [3, 3], top: 'flat', part: 0.5, door: null }),
          rect(240, 360, 480, 640, '#4E8A7E'),
          rect(224, 330, 512, 40, CREAM),
          [290, 440, 590].map(x => pane(x, 420, 90, 150, '#FFE2A0', { frame: CREAM })).join(''),
          rect(270, 640, 420, 360, INK),
          rect(286, 720, 240, 230, '#FFD98A'),
          thing('teddybear', 350, 946, 110),
          thing('alarmclock', 460, 946, 90),
          rect(550, 700, 120, 300, TEAL),
          rect(566, 720, 88, 150, '#FFE9B8'),
          times(8, i => fill(`M${262 + i * 55} 640h55v56q-27 34 -55 0Z`, i % 2 ? CREAM : '#D8583E')),
          ground(1000, ['#9AA09A', '#5E6E74']),
          rect(0, 1000, 1000, 26, '#C8CCC0'),
          thing('streetlamp', 840, 1240, 760, { colour: INK }),
          rect(745, 690, 190, 50, TEAL, 6),
          rect(770, 706, 140, 18, CREAM),
          many(7, 3, ({ between }) =>
            fill(circle(between(80, 900), between(1140, 1600), between(70, 190), between(10, 26)), '#C8DCD8', {
              opacity: 0.6,
            }),
          ),
          thing('bicycle', 180, 1150, 190, { colour: '#D8583E' }),
          rain(170, '#F2FBF8'),
        ],
        {
          dark: [gloom('top', 260, 0.35), gloom('foot', 460, 0.4)],
          light: [shine(400, 830, 360, '#FFD98A', 0.6), shine(840, 620, 240, '#FFE9B8', 0.5)],
        },
      ),
    // The first frost. On the bench lies a parcel with your name on it.
    bench: () => {
      const back = room({ wall: '#8A7A96', floor: '#8A5A44', back: [60, 40, 940, 940] });
      return plate(
        [
          back.drawing,
          pane(130, 190, 330, 400, '#C8E2F0', {
            frame: CREAM,
            bars: [3, 3],
            view:
              wood('bare', 590, 330, '#7A8AA8', { count: 2, from: 130, to: 460 }) + flakes(60, '#FFFFFF', { to: 600 }),
          }),
          many(30, 7, ({ between }) =>
            fill(circle(between(130, 460), between(480, 590), between(8, 22)), '#FFFFFF', { opacity: 0.6 }),
          ),
          rect(540, 230, 380, 300, '#A8785A', 8),
          [
            ['hammer', 600],
            ['saw', 720],
            ['scissors', 850],
            ['paintbrush', 660],
          ]
            .map(([n, x], i) => thing(n as 'saw', x as number, i === 3 ? 510 : 380, i === 1 ? 90 : 110))
            .join(''),
          shelves(540, 590, 380, 190, WOOD, ['jars'], ['#D8583E', '#E8B04A', TEAL, PLUM], 8),
          near.table(1080, '#A8683E'),
          thing('candle', 880, 1130, 150),
          rect(250, 1150, 330, 190, '#D2A26A', 8, { transform: 'rotate(-5 410 1250)' }),
          line('M262 1262L572 1234M400 1150L428 1344', '#8A3A34', 8),
          rect(470, 1180, 84, 50, CREAM, 4),
          thing('bell', 700, 1290, 150),
          thing('cup', 170, 1400, 130, { colour: '#D8583E' }),
        ],
        {
          dark: [gloom('foot', 420, 0.4), gloom('top', 260, 0.35)],
          light: [
            shine(880, 1000, 480, '#FFD28A', 0.7),
            shaft('140 200,450 200,620 1250,260 1250', '#F2FBFF', 0.35, 0),
          ],
        },
      );
    },
  },
};
