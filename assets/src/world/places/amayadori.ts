/*
 * Draws a wooden railway stop in the rain, its shelves of forgotten things, and its track at the
 * end of the day. Each view is a function that hands `plate` a list of drawings from back to
 * front, with patches of dark and light as a second argument. The valley is shared by the two
 * outdoor views, which give it different skies.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { hanging, shelves } from './kit/furnishing';
import { bands, blades, ground, hill, rain, sky, wood } from './kit/land';
import { room } from './kit/rooms';
import { area, fill, gloom, line, plate, rect, shine, thing, times, under } from './kit/sheet';
import { near } from './kit/town';

/**
 * The first four are also among the inks of the manner below, so a change here reaches both the
 * drawings and that list.
 */
const [INK, DEEP, RAIN, PALE, WOOD, LAMP] = ['#16222E', '#2C4458', '#6C8CA4', '#D6E2E4', '#7A5236', '#FFE0A0'];

/**
 * Only the sky takes the caller's colours. Hills, mist and firs are fixed, so the same valley lies
 * behind the platform and the track.
 */
const valley = (colours: string[]) =>
  sky(colours, 900) +
  hill(760, 170, '#7E9CAC', { seed: 3 }) +
  bands(620, 800, 6, PALE, { opacity: 0.5 }) +
  hill(880, 130, '#4E7080', { seed: 8 }) +
  wood('fir', 920, 190, '#31505E', { count: 15, seed: 4 });
/**
 * Sixteen sleepers, 66 apart, from -10 to 1016, so that the row runs off both edges of a picture
 * 1000 wide. The lower rail is nearer and therefore thicker, 12 against 9.
 */
const rails = (y: number, colour: string) =>
  rect(0, y, 1000, 130, '#3A4A50') +
  times(16, i => rect(i * 66 - 10, y + 26, 36, 62, '#5A4A40')) +
  rect(0, y + 30, 1000, 9, colour) +
  rect(0, y + 76, 1000, 12, colour);
/** The roof over the platform, on its posts. */
const shelter = () =>
  area('0 0,1000 0,1000 168,0 214', '#4A3428') +
  times(12, i => rect(i * 88, 0, 8, 200, '#382720')) +
  area('0 214,1000 168,1000 196,0 244', WOOD) +
  [118, 846]
    .map(
      x =>
        rect(x, 200, 40, 930, WOOD) +
        rect(x + 26, 200, 14, 930, '#5A3A28') +
        area(`${x} 330,${x - 96} 226,${x - 60} 222,${x} 288`, WOOD) +
        area(`${x + 40} 330,${x + 136} 220,${x + 100} 216,${x + 40} 288`, WOOD),
    )
    .join('');

export const amayadori: Places = {
  manner: {
    screen: 'lines',
    size: 6,
    angle: 76,
    shadow: '#13202E',
    inks: [INK, DEEP, RAIN, PALE, '#FFF6DC'],
    pull: 0.4,
  },
  views: {
    // The platform: a wooden roof, a white clock, a bench that is not wet.
    '': () =>
      plate(
        [
          valley(['#5A7C94', '#A8C0C8', PALE]),
          rain(170, '#EAF4F6'),
          rails(930, '#B8C8CC'),
          ground(1070, ['#8A8478', '#5C5850']),
          rect(0, 1070, 1000, 16, '#C8C0AC'),
          rect(0, 1106, 1000, 20, '#E8C25A'),
          shelter(),
          line('M300 190V300', INK, 7),
          thing('clock', 300, 470, 178, { colour: '#F6F2E6' }),
          under(690, 1290, 230),
          thing('bench', 690, 1290, 250, { colour: '#9A6A42' }),
        ],
        { dark: [gloom('top', 330, 0.55), gloom('foot', 620, 0.6)], light: [shine(300, 380, 330, LAMP, 0.5)] },
      ),
    // Everything that people forget is on these shelves.
    shelves: () => {
      // The room goes in first and everything else stands on it. The lamp hangs at 760 and its
      // shine is centred there too, so they have to be moved together.
      const hall = room({ wall: '#6A5A48', floor: '#7A5A40', back: [150, 60, 850, 1080], joint: '#4A3526' });
      return plate(
        [
          hall.drawing,
          shelves(
            170,
            120,
            400,
            900,
            '#8A6444',
            ['boxes', 'books', 'bottles', 'boxes', 'jars', 'boxes'],
            ['#B8483E', '#3E6A8A', '#D8B25A', '#6A8A6A', '#C8C0B0'],
            4,
          ),
          shelves(
            600,
            120,
            235,
            900,
            '#8A6444',
            ['boxes', 'teddybear', 'tophat', 'boxes', 'shoe', 'suitcase'],
            ['#B8483E', '#5A7A9A', '#D8B25A', '#A88A9A'],
            9,
          ),
          thing('ladder', 590, 1200, 1000, { colour: '#B88A54', turn: 5 }),
          near.table(1330, '#8A5E3C'),
          thing('carton', 215, 1420, 190, { colour: '#E2C08A' }),
          hanging(760, 300, 130, '#2E4A54'),
        ],
        {
          dark: [gloom('top', 420, 0.5), gloom('foot', 560, 0.55), gloom('left', 260, 0.4)],
          light: [shine(760, 330, 480, LAMP, 0.75)],
        },
      );
    },
    // The rain is ending. One last train, a long way off.
    rails: () =>
      plate(
        [
          valley(['#1C2C44', '#46607E', '#C89A8A']),
          ground(900, ['#2C3C40', '#16222A']),
          area('470 880,530 880,900 1778,100 1778', '#3C4648'),
          times(11, i => {
            // Squaring crowds the sleepers together in the distance: the sixth of the eleven is
            // only a quarter of the way down, not half.
            const t = (i / 10) ** 2;
            // The first sleeper spans 450 to 550, 8 high; the last 78 to 922, 38 high. Both stick
            // out about 20 beyond the bed on either side, so these numbers belong to the corners
            // of the bed above.
            return rect(470 - 372 * t - 20, 890 + 870 * t, 60 + 744 * t + 40, 8 + 30 * t, '#5E4C40');
          }),
          area('484 880,490 880,260 1778,200 1778', '#B8C8D4'),
          area('510 880,516 880,800 1778,740 1778', '#B8C8D4'),
          fill(circle(500, 850, 26), '#FFF2C8'),
          rect(478, 872, 44, 10, INK),
          rect(780, 560, 22, 700, INK),
          rect(690, 590, 200, 26, INK),
          fill(circle(720, 650, 26), '#E0483A'),
          fill(circle(860, 650, 26), '#3A5A4A'),
          blades(1778, 300, '#16262A', { count: 70 }),
          rain(50, '#D8E8F0', { opacity: 0.3 }),
        ],
        {
          lift: 300,
          dark: [gloom('top', 500, 0.45), gloom('foot', 700, 0.6)],
          light: [shine(500, 850, 330, LAMP, 0.95), shine(720, 650, 120, '#FF7A5A', 0.7)],
        },
      ),
  },
};
