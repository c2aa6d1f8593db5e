import { circle } from '../../lib/path';
import type { Places } from './kit';
import { flight } from './kit/furnishing';
import { bands, orb, sea, sky } from './kit/land';
import { area, fill, gloom, line, many, plate, rect, shine, thing, times } from './kit/sheet';
import { masonry, skyline } from './kit/town';

const [INK, DEEP, TEAL, MIST, LAMP] = ['#061A1E', '#0C3138', '#2A7A78', '#A8D8CC', '#FFD27A'];

export const ferrywoman: Places = {
  manner: { screen: 'grain', shadow: '#04141C', inks: [INK, '#0E4248', TEAL, MIST, '#FFF2CC'], pull: 0.35 },
  views: {
    // The steps below the fish market, and the lantern that somebody has to hold.
    '': () =>
      plate(
        [
          sky([DEEP, '#1E5A60', '#6AA8A0'], 900),
          skyline(820, 360, '#123E46', { seed: 8, spires: true, lit: '#E8C87A' }),
          bands(560, 880, 9, MIST, { opacity: 0.3 }),
          sea(860, ['#4A8C88', '#0E3A42'], MIST, { x: 300 }),
          masonry(640, 260, 400, 900, '#1C4A4C'),
          flight(790, 1200, 420, 380, 8, '#3E7A6E', 0.9),
          area('640 1140,1000 1140,1000 1778,380 1778', '#123A3E'),
          times(7, i => rect(590 - i * 42, 1190 + i * 84, 500 + i * 60, 26, '#3E7A6E')),
          thing('streetlamp', 735, 1150, 640, { colour: '#12242A' }),
          thing('rowboat', 240, 1080, 130, { colour: '#1A2E34' }),
          fill('M60 1778L90 1180H124L150 1778Z', INK),
          fill(circle(107, 1176, 44, 22), '#1A3A40'),
          line('M124 1230Q260 1290 330 1090', '#0A2226', 9),
        ],
        {
          lift: 250,
          dark: [gloom('foot', 900, 0.75), gloom('top', 360, 0.6), gloom('left', 260, 0.4)],
          light: [shine(735, 560, 420, LAMP, 0.9), shine(240, 470, 240, MIST, 0.35)],
        },
      ),
    // In the middle of the river. She has never lost an oar.
    boat: () =>
      plate(
        [
          sky(['#0A2A30', '#2A6A6A', '#8AC2B2'], 820),
          skyline(800, 150, '#1E545A', { seed: 4, count: 22, spires: true }),
          bands(560, 860, 9, MIST, { opacity: 0.4 }),
          sea(820, ['#5A9C94', '#123E46', INK], MIST, { count: 34 }),
          many(13, 5, ({ between }, i) => fill(circle(80 + i * 70, 770 + between(0, 40), 9), LAMP)),
          fill('M500 900C560 960 700 1240 800 1778H200C300 1240 440 960 500 900Z', '#12282C'),
          fill('M500 960C550 1030 650 1300 710 1778H290C350 1300 450 1030 500 960Z', '#5E4A36'),
          times(5, i => rect(420 - i * 30, 1090 + i * 130, 160 + i * 60, 26 + i * 5, '#8A6C4A')),
          fill('M494 560H508V920H494Z', INK),
          line('M500 566Q600 540 620 610', INK, 12),
          thing('paperlantern', 622, 750, 150, { colour: '#FFD27A' }),
          line('M-20 1200L420 1330', '#8A6C4A', 26),
          fill('M-40 1160L90 1200L80 1260L-40 1236Z', '#8A6C4A'),
        ],
        {
          lift: 280,
          dark: [gloom('top', 420, 0.6), gloom('foot', 620, 0.6)],
          light: [shine(622, 680, 480, LAMP, 0.9)],
        },
      ),
    // By day one forgets it: people go over this bridge with sandwiches.
    bridge: () =>
      plate(
        [
          sky(['#3A2A54', '#C85A4A', '#FFC070'], 820),
          orb(250, 700, 110, '#FFF0B8'),
          skyline(800, 240, '#7A3A4A', { seed: 15, spires: true }),
          sea(800, ['#F2925A', '#8A3A4A', '#3A2038'], '#FFE2A0', { x: 250, count: 40, spread: 340 }),
          masonry(0, 1120, 1000, 660, '#54404A', { high: 70, wide: 190 }),
          rect(-10, 1070, 1020, 66, '#8A6A68', 10),
          thing('sandwich', 240, 1076, 84),
          thing('streetlamp', 830, 1080, 540, { colour: '#2E1E2A' }),
        ],
        {
          lift: 250,
          dark: [gloom('top', 300, 0.4), gloom('foot', 560, 0.55)],
          light: [shine(250, 700, 520, '#FFD08A', 0.7)],
          inks: ['#2A1426', '#8A3A44', '#F28A4A', '#FFE2A0'],
        },
      ),
  },
};
