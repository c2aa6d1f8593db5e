import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape, hanging } from './kit/furnishing';
import { bands, ground, rain, sky, waves } from './kit/land';
import { boards, pane, room } from './kit/rooms';
import { area, fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { near } from './kit/town';

const [INK, DEEP, TEAL, CREAM, RUST, LAMP] = ['#0C2034', '#1C4258', '#3E7080', '#F6EAC8', '#C8502E', '#FFD23E'];

const books = (x: number, foot: number, u: number) =>
  times(
    8,
    i =>
      rect(
        x + i * 40 * u,
        foot - 170 * u,
        35 * u,
        170 * u,
        [RUST, '#2E6A6E', '#7A4A2E', '#3A5A96', '#D8A23A', '#8A2E3A', '#2E6A6E', RUST][i]!,
        3,
      ) +
      rect(x + i * 40 * u, foot - 130 * u, 35 * u, 10 * u, CREAM) +
      rect(x + i * 40 * u + 9 * u, foot - 100 * u, 17 * u, 30 * u, CREAM),
  );
const storm = () =>
  sky([INK, DEEP, '#4E7E8A'], 860) +
  bands(200, 600, 7, '#2E5A6E', { opacity: 0.6 }) +
  waves(820, 7, 110, '#2E6074', INK, '#8AB4B8') +
  rain(90, CREAM, { to: 1300 });

export const ninthLog: Places = {
  manner: { screen: 'grain', shadow: '#061626', inks: [INK, '#1E4A60', '#6A9490', '#F2D89A', '#FFFBEA'], pull: 0.22 },
  views: {
    // A round room. A stove, cold. A table laid for two.
    '': () => {
      const round = room({ wall: '#4A7880', floor: '#7A5A42', back: [60, 60, 940, 1000], roof: DEEP });
      return plate(
        [
          round.drawing,
          times(10, i => rect(60 + i * 88, 60, 5, 940, '#3E6A74')),
          pane(130, 210, 190, 270, DEEP, { shape: 'round', frame: CREAM, bars: [2, 2], sill: false, view: storm() }),
          rect(410, 460, 460, 24, '#6A4630'),
          books(430, 462, 1),
          rect(754, 300, 46, 162, '#3A6068'),
          line('M754 462V300H800V462', CREAM, 4, { strokeDasharray: '14 12' }),
          fill('M740 1010V700C740 650 900 650 900 700V1010Z', '#2A2E34'),
          rect(790, -10, 60, 680, '#2A2E34'),
          rect(766, 800, 108, 110, '#101418', 8),
          rect(730, 1000, 180, 30, '#1C2026'),
          fill('M130 1160H680L760 1240H50Z', '#A87444'),
          rect(50, 1240, 710, 30, '#7A4E30'),
          [110, 660].map(x => rect(x, 1270, 34, 330, '#6A4228')).join(''),
          [
            [270, 1200],
            [540, 1200],
          ]
            .map(
              ([x, y]) =>
                fill(circle(x!, y!, 84, 22), CREAM) +
                fill(circle(x!, y!, 58, 14), '#D8CBA8') +
                thing('cup', x! + 96, y! + 12, 64),
            )
            .join(''),
          thing('chair', 880, 1480, 470, { colour: RUST, flip: true }),
          hanging(410, 250, 110, RUST),
        ],
        {
          dark: [gloom('top', 300, 0.5), gloom('foot', 460, 0.5), gloom('left', 200, 0.35)],
          light: [shine(410, 280, 620, LAMP, 0.65)],
        },
      );
    },
    // A hundred and twenty steps. The lamp turns like something thinking.
    lamp: () =>
      plate(
        [
          storm(),
          area('500 560,1000 300,1000 620', LAMP, { opacity: 0.85 }),
          area('500 560,0 380,0 650', LAMP, { opacity: 0.5 }),
          times(6, i => rect(i * 196 - 10, 0, 18, 1180, INK)),
          [220, 960].map(y => rect(0, y, 1000, 18, INK)).join(''),
          fill('M0 0H1000V130Q500 210 0 130Z', RUST),
          rect(0, 1160, 1000, 40, RUST),
          times(7, i =>
            fill(
              `M${370 + Math.abs(3 - i) * 18} ${330 + i * 70}H${630 - Math.abs(3 - i) * 18}L${640 - Math.abs(2.6 - i) * 18} ${392 + i * 70}H${360 + Math.abs(2.6 - i) * 18}Z`,
              i % 2 ? '#F6E2A0' : CREAM,
            ),
          ),
          fill(circle(500, 570, 66), '#FFFFFF'),
          rect(400, 810, 200, 60, '#C8963E'),
          rect(440, 870, 120, 340, '#8A6028'),
          fill(circle(500, 1210, 200, 36), '#A8B4BC'),
          ground(1200, ['#4A4A50', INK]),
          boards(1200, '#22303A', { width: 6 }),
          thing('coat', 845, 760, 470, { colour: '#2E3E4E' }),
          near.rail(1430, RUST, { gap: 130, thick: 24 }),
        ],
        { dark: [gloom('foot', 480, 0.5), gloom('top', 200, 0.3)], light: [shine(500, 570, 520, '#FFF2A8', 0.9)] },
      ),
    // Across the water there is a cottage, a bed with two hollows, and thirty calendars.
    cottage: () => {
      const own = room({ wall: '#D8C49A', floor: '#8A6444', back: [80, 130, 860, 960], beams: '#5E3E2A' });
      return plate(
        [
          own.drawing,
          pane(520, 270, 250, 300, TEAL, {
            frame: '#FFFFFF',
            view:
              sky(['#5E8A96', '#B8D0C8'], 500) +
              rect(640, 380, 24, 120, CREAM) +
              fill(circle(652, 372, 22), LAMP) +
              waves(490, 3, 30, TEAL, DEEP),
          }),
          drape(480, 230, 84, 400, RUST, -1),
          drape(726, 230, 84, 400, RUST, 1),
          times(5, i => rect(180 + i * 9, 260 + i * 13, 190, 250, i % 2 ? '#E2D2A8' : CREAM, 3)),
          rect(216, 312, 190, 60, RUST),
          times(20, i => rect(230 + (i % 5) * 34, 388 + Math.floor(i / 5) * 40, 22, 24, '#C8B48A')),
          line('M236 396l14 14m0 -14l-14 14M304 396l14 14m0 -14l-14 14', RUST, 5),
          thing('bed', 400, 1180, 400, { colour: '#3A6A8A' }),
          thing('boots', 780, 1240, 150),
          thing('rug', 480, 1530, 130, { colour: '#2E6A6E' }),
          thing('candle', 860, 990, 110),
        ],
        {
          dark: [gloom('top', 260, 0.45), gloom('foot', 440, 0.45), gloom('left', 220, 0.3)],
          light: [shaft('530 280,770 280,620 1400,200 1400', '#F2FFF2', 0.4, 0.04)],
        },
      );
    },
  },
};
