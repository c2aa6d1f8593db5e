import { circle } from '../../lib/path';
import type { Places } from './kit';
import { sea } from './kit/land';
import { door, room } from './kit/rooms';
import { fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { near } from './kit/town';

const [BLACK, DARK, GREEN, BRASS] = ['#0A120C', '#1E3224', '#4E7A4A', '#C8A24E'];

export const flatNine: Places = {
  manner: {
    screen: 'lines',
    size: 5,
    angle: 0,
    shadow: '#040A06',
    inks: [BLACK, DARK, GREEN, '#A8C878', '#F6FAD8'],
    pull: 0.42,
  },
  views: {
    // The porter's desk at ten past two, and a ninth light.
    '': () => {
      const lobby = room({
        wall: '#566A4C',
        floor: '#7A8268',
        back: [90, 60, 780, 1010],
        laid: 'tiles',
        joint: '#4A5644',
      });
      return plate(
        [
          lobby.drawing,
          rect(90, 720, 690, 264, '#4A3626'),
          times(6, i => rect(104 + i * 114, 744, 96, 220, '#5E4632')),
          door(560, 984, 170, 560, '#3A4A3E', { kind: 'glass', frame: BRASS }),
          rect(140, 230, 330, 400, BRASS, 8),
          rect(154, 244, 302, 372, '#22301F', 4),
          times(
            9,
            i =>
              fill(circle(210 + (i % 3) * 95, 312 + Math.floor(i / 3) * 112, 29), i === 8 ? '#D8FF6A' : '#3A4A30') +
              rect(188 + (i % 3) * 95, 350 + Math.floor(i / 3) * 112, 44, 12, '#C8C49A'),
          ),
          thing('clock', 640, 300, 130, { colour: '#F2EED2' }),
          near.table(1270, '#5A3E28'),
          rect(200, 1330, 240, 300, '#F2ECD0', 0, { transform: 'rotate(-7 320 1480)' }),
          times(7, i => line(`M${232 - i} ${1374 + i * 34}l${150 - (i % 3) * 30} ${-17}`, '#6A6A54', 5)),
          thing('desklamp', 790, 1330, 330, { colour: '#2E6A44', flip: true }),
          thing('cup', 590, 1360, 100, { colour: '#E8E4CC' }),
        ],
        {
          dark: [gloom('top', 420, 0.6), gloom('foot', 500, 0.5), gloom('right', 330, 0.5), gloom('left', 200, 0.4)],
          light: [shine(400, 536, 230, '#CFFF5A', 0.9), shine(700, 1230, 480, '#F2FFC0', 0.7)],
        },
      );
    },
    // Six. Seven. Eight. An ordinary landing, with an umbrella stand.
    landing: () => {
      const hall = room({
        wall: '#6A7A58',
        floor: '#5E4A3A',
        back: [300, 240, 740, 900],
        laid: 'boards',
        roof: '#4A5640',
      });
      return plate(
        [
          hall.drawing,
          rect(300, 640, 440, 234, '#43523A'),
          door(350, 874, 140, 400, '#2E4A3A', { knob: BRASS }),
          door(560, 874, 140, 400, '#0E1610', { open: '#D8FF7A', frame: '#3A4A30' }),
          hall.left(1.3, 1.7, 420, 880, '#34503C'),
          hall.right(1.35, 1.8, 420, 880, '#34503C'),
          hall.ground(420, 620, 1, 5, '#7A3A34'),
          thing('bucket', 800, 1130, 170, { colour: BRASS }),
          line('M770 980L750 860M806 990L812 850M830 980L866 870', '#2E3A4A', 16),
          near.doorway('#2A3228', 118, 150),
          rect(118, 150, 60, 1630, '#8A8A70'),
          rect(822, 150, 60, 1630, '#8A8A70'),
          rect(380, 34, 240, 84, BLACK, 10),
          [0, 1, 2].map(i => rect(410 + i * 66, 52, 46, 48, i === 2 ? '#D8FF6A' : '#2E3E26', 4)).join(''),
        ],
        {
          dark: [gloom('foot', 600, 0.6), gloom('top', 300, 0.4)],
          light: [
            shaft('560 480,700 480,860 1500,420 1500', '#D8FF8A', 0.6, 0.05),
            shine(630, 680, 260, '#D8FF8A', 0.6),
          ],
        },
      );
    },
    // Her sitting room is very tidy, and up to the knee in black water.
    nine: () => {
      const parlour = room({
        wall: '#7A8460',
        floor: '#0E1A14',
        back: [130, 120, 870, 960],
        laid: 'plain',
        roof: '#3E4A36',
        skirting: '#3E4A36',
      });
      return plate(
        [
          parlour.drawing,
          times(24, i => fill(circle(180 + (i % 6) * 130, 220 + Math.floor(i / 6) * 160, 13, 24), '#94A078')),
          line('M600 960L560 820L640 690L580 560L690 420L650 300L720 180L700 60', BLACK, 26),
          line('M640 690L760 640M690 420L580 380M650 300L780 240', BLACK, 12),
          thing('armchair', 270, 1050, 330, { colour: '#5E7A5A' }),
          thing('grandfatherclock', 800, 1010, 520),
          rect(210, 300, 190, 150, BRASS, 4),
          rect(224, 314, 162, 122, '#DCE2B8'),
          sea(980, ['#24382A', '#0A140E'], '#8ABA7A', { x: 640, count: 30 }),
          thing('cup', 520, 1190, 74, { colour: '#E8E4CC', turn: 14 }),
          thing('newspaper', 760, 1330, 100, { turn: 70 }),
        ],
        {
          dark: [gloom('top', 380, 0.55), gloom('foot', 640, 0.6), gloom('left', 240, 0.45)],
          light: [shine(650, 420, 300, '#A8FF6A', 0.45), shine(320, 620, 330, '#F2FFC8', 0.4)],
        },
      );
    },
  },
};
