import type { Places } from './kit';
import { shelves } from './kit/furnishing';
import { blades, clouds, crescent, ground, hill, sky, stars } from './kit/land';
import { door, pane, room } from './kit/rooms';
import { fill, gloom, line, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { bunting } from './kit/town';

const [INK, GRASS, SKY, BRICK, CREAM, GOLD] = ['#2A3A34', '#7AB04A', '#8AD0E8', '#D8684A', '#FFF8E2', '#F8C84A'];

const lane = (hour: string[]) =>
  sky(hour, 800) +
  clouds(4, 170, 460, '#FFFFFF', { size: 150, opacity: 0.9 }) +
  hill(800, 130, '#9AC86A', { seed: 3 }) +
  hill(880, 80, GRASS, { seed: 8 });
const thatch = (x: number, foot: number, u: number, wall: string) =>
  rect(x, foot - 170 * u, 260 * u, 170 * u, wall) +
  fill(
    `M${x - 34 * u} ${foot - 150 * u}C${x + 10 * u} ${foot - 290 * u} ${x + 60 * u} ${foot - 330 * u} ${x + 130 * u} ${foot - 334 * u}C${x + 200 * u} ${foot - 330 * u} ${x + 250 * u} ${foot - 290 * u} ${x + 294 * u} ${foot - 150 * u}Q${x + 130 * u} ${foot - 196 * u} ${x - 34 * u} ${foot - 150 * u}Z`,
    '#D8A85A',
  ) +
  [40, 170].map(dx => pane(x + dx * u, foot - 130 * u, 50 * u, 56 * u, '#FFE9A8', { frame: CREAM })).join('') +
  door(x + 106 * u, foot, 48 * u, 106 * u, BRICK, { kind: 'planks', frame: CREAM });

export const usedDragon: Places = {
  manner: {
    screen: 'brush',
    rough: 0.3,
    shadow: '#2E4A5A',
    inks: [INK, '#5E8A5A', '#E8B05A', '#FFE8A8', '#FFFFFF'],
    pull: 0.08,
    stray: 1.6,
  },
  views: {
    // One careful owner. Low mileage. You only came in for a pony.
    '': () =>
      plate(
        [
          lane([SKY, '#C8ECF0', CREAM]),
          bunting(-20, 400, 520, 350, [BRICK, GOLD, '#3E8AB0', CREAM], 40),
          bunting(500, 350, 1020, 410, [GOLD, '#3E8AB0', CREAM, BRICK], 40),
          rect(520, 600, 380, 340, BRICK),
          fill('M490 610L710 450L930 610Z', '#A8483A'),
          rect(560, 640, 300, 80, CREAM, 6),
          thing('dragon', 640, 712, 60, { colour: GRASS }),
          rect(690, 668, 150, 24, INK, 6),
          door(650, 940, 130, 200, '#7A4A34', { kind: 'planks' }),
          ground(930, ['#E2C890', '#A88A5A']),
          times(
            8,
            i =>
              rect(-10 + i * 62, 850, 15, 130, CREAM) + rect(-10, 874, 490, 14, CREAM) + rect(-10, 924, 490, 14, CREAM),
          ),
          thing('horse', 180, 1030, 190),
          thing('donkey', 380, 1020, 140, { flip: true }),
          rect(780, 980, 16, 230, '#8A5A34'),
          rect(690, 960, 210, 110, GOLD, 8),
          times(3, i => rect(712, 980 + i * 26, 160 - i * 40, 11, INK, 4)),
          thing('wheelbarrow', 180, 1400, 230, { colour: '#3E8AB0' }),
          thing('bucket', 440, 1350, 130),
          thing('nest', 860, 1470, 120),
          thing('goldpile', 620, 1560, 90),
          blades(1790, 150, '#5E8A3E', { count: 70 }),
        ],
        {
          lift: 140,
          dark: [gloom('foot', 320, 0.3)],
          light: [shaft('0 0,300 0,760 1400,200 1500', '#FFFBE2', 0.3, 0)],
        },
      ),
    // The geese come down the lane in a line, like the law.
    lane: () =>
      plate(
        [
          lane(['#6AB8D8', '#D8F0E8', CREAM]),
          thatch(40, 930, 1.05, CREAM),
          thatch(690, 920, 1, '#F8E2C0'),
          thing('windmill', 500, 830, 300),
          ground(915, [GRASS, '#4E7A3A']),
          fill(
            'M440 900C560 980 400 1080 470 1230C540 1400 380 1560 330 1778H860C820 1560 760 1400 700 1230C660 1100 560 980 530 900Z',
            '#F0D8A0',
          ),
          times(11, i => {
            const t = i / 10;
            return thing('goose', 500 + Math.sin(i * 1.1) * 30 + t * 90, 960 + t ** 1.5 * 560, 40 + t * 96);
          }),
          times(6, i => rect(20 + i * 54, 1160 + i * 10, 17, 150, CREAM)),
          line('M0 1200L340 1260M0 1260L340 1316', CREAM, 15),
          thing('hedgehog', 230, 1470, 84),
          thing('sunflower', 910, 1400, 460),
          thing('daisy', 820, 1500, 170),
          thing('rosebush', 120, 1640, 210),
          blades(1790, 170, '#3E6A34', { count: 50 }),
        ],
        { lift: 270, dark: [gloom('foot', 320, 0.3)] },
      ),
    // On Thursday night a small old lady puts her carpet bag down in the pub.
    pub: () => {
      const bar = room({
        wall: '#D89A5A',
        floor: '#8A5A3A',
        back: [90, 80, 910, 930],
        beams: '#5E3A26',
        skirting: '#6A4228',
      });
      return plate(
        [
          bar.drawing,
          thing('fireplace', 250, 960, 460),
          pane(640, 220, 210, 240, '#2E4A7A', {
            frame: CREAM,
            view: stars(20, 470, CREAM) + crescent(780, 310, 30, CREAM),
          }),
          shelves(500, 540, 390, 180, '#7A4A2E', ['bottles'], ['#4E8A5A', BRICK, GOLD, '#3E6A8A'], 4),
          rect(470, 830, 460, 34, '#A8683A'),
          rect(490, 864, 420, 230, '#7A4A2E'),
          times(4, i => rect(504 + i * 100, 884, 88, 190, '#8A5A38')),
          thing('beer', 560, 836, 100),
          thing('beer', 640, 836, 100),
          thing('barrel', 820, 836, 130),
          thing('clock', 250, 470, 100),
          fill('M90 1310H640L720 1400H10Z', '#B8784A') +
            rect(10, 1400, 710, 30, '#7A4A2E') +
            [70, 620].map(x => rect(x, 1430, 36, 300, '#6A4228')).join(''),
          thing('egg', 240, 1360, 74),
          thing('cup', 420, 1370, 100, { colour: '#3E8AB0' }),
          thing('pie', 560, 1370, 84),
          thing('handbag', 850, 1480, 230, { colour: '#A8484A' }),
          thing('broom', 960, 1420, 560, { turn: 8 }),
        ],
        {
          dark: [gloom('foot', 380, 0.45), gloom('top', 200, 0.35), gloom('right', 200, 0.3)],
          light: [shine(250, 830, 620, '#FFB85A', 0.75)],
        },
      );
    },
  },
};
