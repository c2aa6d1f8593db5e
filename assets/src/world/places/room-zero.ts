import { circle } from '../../lib/path';
import type { Places } from './kit';
import { flight } from './kit/furnishing';
import { door, pane, room } from './kit/rooms';
import { area, dim, fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';

const [INK, GREY, PALE, WHITE, YELLOW, RED] = ['#22262C', '#8A9298', '#D2D8DA', '#F8F8F4', '#FFD24A', '#C83A34'];

export const roomZero: Places = {
  manner: {
    screen: 'lines',
    size: 9,
    angle: 90,
    rough: 0.32,
    shadow: '#5E6A74',
    inks: [INK, '#8A949A', '#DCE0E0', '#FFFFFF'],
    pull: 0.35,
    stray: 0.2,
    paper: 0.02,
  },
  views: {
    // Two chairs, a table, a window with a view of a room.
    '': () => {
      const again = (x: number, y: number, w: number, depth: number): string =>
        rect(x, y, w, w * 1.05, depth % 2 ? WHITE : PALE) +
        area(
          `${x} ${y + w * 1.05},${x + w} ${y + w * 1.05},${x + w * 0.8} ${y + w * 0.78},${x + w * 0.2} ${y + w * 0.78}`,
          GREY,
        ) +
        rect(x + w * 0.24, y + w * 0.58, w * 0.08, w * 0.3, INK) +
        rect(x + w * 0.68, y + w * 0.58, w * 0.08, w * 0.3, INK) +
        (depth
          ? pane(x + w * 0.3, y + w * 0.14, w * 0.4, w * 0.42, WHITE, {
              frame: INK,
              bars: [1, 1],
              sill: false,
              view: again(x + w * 0.3, y + w * 0.14, w * 0.4, depth - 1),
            })
          : '');
      const white = room({
        wall: WHITE,
        floor: PALE,
        back: [170, 130, 830, 900],
        laid: 'plain',
        roof: WHITE,
        skirting: GREY,
      });
      return plate(
        [
          white.drawing,
          pane(220, 220, 330, 350, WHITE, { frame: INK, bars: [1, 1], view: again(220, 220, 330, 4) }),
          door(650, 900, 130, 480, WHITE, { kind: 'plain', frame: GREY, knob: INK }),
          fill('M380 1130H640L700 1210H320Z', WHITE) +
            rect(320, 1210, 380, 22, GREY) +
            [340, 660].map(x => rect(x, 1232, 20, 240, GREY)).join(''),
          thing('pen', 560, 1180, 90, { turn: 80 }),
          area('380 1150,500 1146,520 1190,380 1194', '#FFFFFF'),
          line('M396 1162L486 1158M398 1176L470 1174', INK, 3),
          thing('chair', 170, 1410, 430, { colour: '#4A5660' }),
          thing('chair', 845, 1410, 430, { colour: '#4A5660', flip: true }),
        ],
        { dark: [gloom('foot', 460, 0.35), gloom('left', 200, 0.2), gloom('top', 200, 0.15)] },
      );
    },
    // Forty, thirty-nine, thirty-eight. Behind each door they are all saying it together.
    corridor: () => {
      const way = room({
        wall: WHITE,
        floor: '#BFC8CC',
        back: [440, 400, 590, 690],
        laid: 'tiles',
        joint: WHITE,
        roof: PALE,
        skirting: GREY,
      });
      return plate(
        [
          way.drawing,
          [1.1, 1.6, 2.35, 3.5]
            .map(
              (s, i) =>
                way.left(s, s * 1.27, 500, 688, i === 2 ? YELLOW : GREY) +
                way.left(s * 1.02, s * 1.25, 505, 688, i === 2 ? '#FFE99A' : PALE) +
                way.right(s, s * 1.27, 500, 688, GREY) +
                way.right(s * 1.02, s * 1.25, 505, 688, PALE) +
                way.left(s * 1.21, s * 1.23, 590, 604, INK) +
                way.right(s * 1.04, s * 1.06, 590, 604, INK) +
                way.left(s * 1.09, s * 1.17, 520, 536, INK) +
                way.right(s * 1.09, s * 1.17, 520, 536, INK),
            )
            .join(''),
          [1.15, 1.7, 2.6, 4].map(s => way.roof(490, 540, s, s * 1.25, '#FFFFFF')).join(''),
          rect(480, 520, 70, 170, INK),
          fill(circle(515, 470, 24), RED),
          thing('wheelchair', 750, 1230, 250),
        ],
        {
          dark: [gloom('foot', 480, 0.4), gloom('top', 200, 0.25), dim(515, 600, 170, 0.4)],
          light: [shaft('60 700,190 640,560 1600,120 1778', YELLOW, 0.55, 0.05)],
        },
      );
    },
    // A brown carpet, with a burn shaped like Africa. The fourth step creaks.
    stairs: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#8A6A4E'),
          times(
            40,
            i =>
              fill(
                circle(70 + (i % 7) * 146 + (Math.floor(i / 7) % 2) * 70, 90 + Math.floor(i / 7) * 190, 24, 34),
                '#9A7A5A',
              ) +
              fill(
                circle(70 + (i % 7) * 146 + (Math.floor(i / 7) % 2) * 70, 90 + Math.floor(i / 7) * 190, 9),
                '#C89A5E',
              ),
          ),
          door(330, 700, 300, 560, '#5E4230', { kind: 'panels', frame: '#3A2A22' }),
          rect(330, 692, 300, 16, YELLOW),
          rect(318, 140, 10, 560, '#FFE28A'),
          flight(480, 1700, 800, 990, 9, '#6A4630', 0.56),
          times(9, k => {
            const i = 8 - k;
            const [a, b] = [i / 9, (i + 1) / 9];
            const half = (t: number) => 250 * (1 - 0.44 * t);
            const [low, top] = [1700 - 990 * a ** 0.9, 1700 - 990 * b ** 0.9];
            return (
              rect(480 - half(a), top + (low - top) * 0.32, half(a) * 2, (low - top) * 0.72, '#7A4A2E') +
              area(
                `${480 - half(a)} ${top + (low - top) * 0.34},${480 + half(a)} ${top + (low - top) * 0.34},${480 + half(b)} ${top},${480 - half(b)} ${top}`,
                '#A8683A',
              )
            );
          }),
          fill('M560 1290q34 -20 50 8q14 30 -14 56q-10 26 -20 6q-4 -26 -22 -34q-14 -20 6 -36Z', INK),
          [70, 890].map(x => rect(x, 900, 40, 900, '#3A2A22') + fill(circle(x + 20, 890, 36), '#3A2A22')).join(''),
          line('M90 900L260 420M910 900L700 420', '#3A2A22', 22),
          thing('teddybear', 250, 1560, 130),
        ],
        {
          dark: [gloom('foot', 420, 0.5), gloom('top', 260, 0.5), gloom('left', 240, 0.4), gloom('right', 240, 0.4)],
          light: [shine(480, 700, 460, YELLOW, 0.6)],
          inks: ['#20161A', '#6A4A3A', '#C89A5E', '#FFF0B8'],
        },
      ),
  },
};
