import type { Places } from './kit';
import { flight, pint } from './kit/furnishing';
import { crescent, ground, rocks, sky, stars } from './kit/land';
import { door, pane, room } from './kit/rooms';
import { area, dim, fill, gloom, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { masonry, skyline } from './kit/town';

const [INK, NIGHT, PLUM, MILK, LAMP] = ['#180C22', '#3A1A4A', '#7A2E66', '#F6EEF2', '#FFD68A'];

export const milkRound: Places = {
  manner: {
    screen: 'dots',
    size: 7,
    angle: 60,
    rough: 0.36,
    shadow: '#140620',
    inks: [INK, '#4A1E56', '#A8486E', '#F2B08A', '#FFF8EC'],
    pull: 0.32,
  },
  views: {
    // Every window in Tansy Row is open, and people do talk in their sleep.
    '': () => {
      const row = room({
        wall: PLUM,
        floor: '#54305E',
        back: [420, 330, 620, 820],
        laid: 'plain',
        roof: NIGHT,
        skirting: INK,
        eye: 700,
      });
      const front = (s: number, isLeft: boolean, i: number) => {
        const on = isLeft ? row.left : row.right;
        const wall = ['#8A3A5E', '#6A3470', '#9A4A5A', '#5E3A78'][i % 4]!;
        return (
          on(s, s * 1.3, 460, 820, wall) +
          on(s * 1.04, s * 1.12, 520, 620, i % 3 ? '#2A1238' : LAMP) +
          on(s * 1.17, s * 1.26, 520, 620, '#2A1238') +
          on(s * 1.04, s * 1.12, 690, 780, i % 2 ? '#2A1238' : LAMP) +
          on(s * 1.17, s * 1.27, 670, 820, ['#3A8A7A', '#D8A24A', '#C8484A', '#4A6AB0'][i % 4]!) +
          on(s, s * 1.3, 436, 466, INK)
        );
      };
      return plate(
        [
          sky([INK, NIGHT, '#8A3A6A', '#E88A7A'], 860),
          stars(60, 560, MILK),
          crescent(520, 270, 56, MILK),
          skyline(820, 60, NIGHT, { count: 20 }),
          area('0 1778,0 1650,420 820,620 820,1000 1400,1000 1778', '#4A2856'),
          area('470 820,560 820,700 1778,60 1778', '#5E3468'),
          [1, 1.3, 1.69, 2.2, 2.86, 3.7].map((s, i) => front(s, true, i) + front(s, false, i + 1)).join(''),
          times(4, i => pint(250 + (i % 2) * 74, 1420 + Math.floor(i / 2) * 44, 150)),
          rect(200, 1400, 180, 92, '#8A4A3A', 8),
          times(3, i => rect(212 + i * 58, 1400, 10, 92, '#5E2E2A')),
          thing('tomcat', 700, 1370, 110, { colour: INK }),
          thing('streetlamp', 800, 1270, 700, { colour: INK }),
        ],
        { dark: [gloom('foot', 440, 0.5), gloom('top', 220, 0.35)], light: [shine(800, 690, 380, LAMP, 0.7)] },
      );
    },
    // Nobody has moved the calendar in number twelve since 1994. Then come the steps.
    twelve: () => {
      const kitchen = room({
        wall: '#A85A66',
        floor: '#6A3A5A',
        back: [90, 90, 830, 960],
        laid: 'tiles',
        joint: '#8A5070',
      });
      return plate(
        [
          kitchen.drawing,
          rect(90, 620, 430, 340, '#E8C8B0'),
          times(3, i => rect(104 + i * 140, 660, 126, 280, '#D2A898', 5)),
          rect(80, 600, 450, 26, MILK),
          pane(150, 220, 250, 260, NIGHT, { frame: MILK, view: stars(16, 480, MILK) + crescent(320, 320, 30, MILK) }),
          thing('teapot', 190, 604, 110),
          pint(330, 604, 120),
          pint(400, 604, 120),
          rect(470, 240, 130, 190, MILK, 4),
          rect(470, 240, 130, 50, '#C83A4A', 4),
          times(12, i => rect(484 + (i % 4) * 28, 306 + Math.floor(i / 4) * 36, 18, 22, '#D8BCC4')),
          door(630, 960, 170, 560, '#3A2A4A', { open: '#FF9A6A', frame: '#5E2A4A' }),
          flight(715, 960, 160, 260, 6, '#8A3A4E', 0.7),
          thing('chair', 300, 1290, 360, { colour: '#8A4A4A' }),
          thing('flashlight', 640, 1420, 90),
        ],
        {
          dark: [gloom('top', 260, 0.4), gloom('foot', 480, 0.5), gloom('left', 200, 0.3)],
          light: [
            shine(715, 720, 400, '#FF8A5A', 0.75),
            shaft('630 420,800 420,820 1500,480 1500', '#FFB08A', 0.35, 0),
          ],
        },
      );
    },
    // It lies under the whole street. The torch finds a knee, and some time later the other.
    under: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, INK),
          masonry(0, 0, 1000, 240, '#4A2040', { high: 54 }),
          times(6, i =>
            fill(
              `M${i * 200 - 40} 240V170C${i * 200 - 30} 60 ${i * 200 + 130} 60 ${i * 200 + 140} 170V240Z`,
              '#200E28',
            ),
          ),
          times(5, i =>
            fill(`M${110 + i * 190} 240C${140 + i * 190} 330 ${80 + i * 190} 360 ${116 + i * 190} 450`, 'none', {
              stroke: '#5E2E4E',
              strokeWidth: 12,
            }),
          ),
          fill(
            'M-60 1180C40 860 190 720 330 760C430 790 440 900 480 960C560 760 700 600 830 650C960 700 980 900 1060 1000V1500H-60Z',
            '#7A5E80',
          ),
          fill(
            'M-60 1240C60 960 200 820 320 850C400 880 420 960 470 1060C560 860 700 700 820 740C940 790 980 960 1060 1060V1500H-60Z',
            '#94769A',
          ),
          fill('M560 1240C700 1170 900 1190 1060 1260V1500H540Z', '#A88AAE'),
          times(4, i => fill(`M${560 + i * 96} ${1290 + i * 4}q-60 40 -20 96q60 20 90 -30Z`, '#B89ABE')),
          ground(1390, ['#3A1E44', INK]),
          rocks(1500, 90, '#4E2E56', { count: 7, seed: 3 }),
          pint(260, 1620, 230),
          thing('flashlight', 690, 1600, 150, { turn: 34 }),
        ],
        {
          lift: 330,
          dark: [gloom('left', 300, 0.5), gloom('foot', 460, 0.5), gloom('top', 330, 0.5), dim(480, 1000, 240, 0.4)],
          light: [shaft('640 1530,700 1570,420 640,60 740', '#FFF2C0', 0.2, 0.5), shine(300, 830, 300, '#FFF2C0', 0.6)],
        },
      ),
  },
};
