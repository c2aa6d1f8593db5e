/*
 * Draws a football ground in three SVG scenes: the wet pitch, the dressing room at half-time and
 * the last minute in front of goal. The two scenes out of doors share the floodlight mast and the
 * striped grass, while the goal with its net serves the last one. Layers go to plate from back to
 * front, and the beams and glows go beside them in a separate list. Those lights carry coordinates
 * of their own and must be moved by hand when a mast is moved.
 */
import { circle, smooth } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { ground, rain, sky } from './kit/land';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times, under, writing } from './kit/sheet';
import { skyline, terrace } from './kit/town';

/**
 * LIGHT ties the lamps to what they shine on: it fills the bulbs, the bright patch in the puddle,
 * the beams and the glows, so the whole scene shifts with it. RED only reaches some of the clothes
 * in the crowd; the 9 on the clean shirt has the same value written out and keeps it if RED
 * changes.
 */
const [NIGHT, GRASS, MUD, LIGHT, RED] = ['#16221E', '#3E8A3A', '#5A4A34', '#F6FBE0', '#D8342E'];

/**
 * The pole is centred on x and rises high from foot, but the lamp box adds 92 above that and
 * overlaps the pole by 12 so that no gap shows. For 690, 640, 400 the pole spans 240 to 640 and
 * the box 148 to 252. Rounding down gives five braces of 70, which end at 590; rounding up would
 * send a sixth past the foot. Eight bulbs fall into two rows of four through i % 4 and the floor
 * of i / 4.
 */
const mast = (x: number, foot: number, high: number) =>
  rect(x - 9, foot - high, 18, high, '#2A3430') +
  times(Math.floor(high / 70), i =>
    line(`M${x - 9} ${foot - high + i * 70}L${x + 9} ${foot - high + i * 70 + 70}`, '#4A5650', 4),
  ) +
  rect(x - 96, foot - high - 92, 192, 104, '#222C2A', 8) +
  times(8, i => fill(circle(x - 68 + (i % 4) * 45, foot - high - 66 + Math.floor(i / 4) * 48, 18), LIGHT));
/**
 * Only the even turns draw a stripe. Offset and height both grow, by i * i * 38 and 30 + i * 64,
 * so stripes lie at 0, 152 and 608 below y and are 30, 158 and 286 high. With y at 630 they cover
 * 630 to 660, 782 to 940 and 1238 to 1524, which makes the grass stretch towards us. At half
 * opacity the shading of the ground still shows through.
 */
const pitch = (y: number) =>
  ground(y, [GRASS, '#2A6430', '#1E4626']) +
  times(5, i => (i % 2 ? '' : rect(0, y + i * i * 38, 1000, 30 + i * 64, '#4A9A42', 0, { opacity: 0.5 })));
/**
 * Here x and x + w are the middles of the posts, and foot is where they stand. Thirteen cords make
 * twelve gaps, so the outer two lie behind the posts, which are painted after the net. The eight
 * cross cords stop at seven eighths of the height and leave none on the grass. For 150, 1190, 700,
 * 460 the bar is 718 long, from 141 to 859, which closes both corners; when it is not whole it
 * measures 315 and ends at 456.
 */
const goal = (x: number, foot: number, w: number, h: number, isWhole = true) =>
  times(13, i => line(`M${x + (w * i) / 12} ${foot - h}V${foot - 10}`, '#DDE6DC', 2, { opacity: 0.6 })) +
  times(8, i => line(`M${x} ${foot - h + (h * i) / 8}H${x + w}`, '#DDE6DC', 2, { opacity: 0.6 })) +
  rect(x - 9, foot - h, 18, h, '#FFFFFF') +
  rect(x + w - 9, foot - h, 18, h, '#FFFFFF') +
  rect(x - 9, foot - h - 9, isWhole ? w + 18 : w * 0.45, 18, '#FFFFFF');

/**
 * In the first view the beam starts at 600 to 780, 210, within the lamp box of the mast at 690,
 * and in the last one at 165 to 285, 490, within that of the mast at 225. In the dressing room,
 * odd rows of tiles slip by 62, half of the 124 step, and only where i + r divides by three is a
 * tile drawn. The crowd is two passes, heads and then clothes, so the collars cover the chins; the
 * wall at 850 hides the lower hems, and the grass at 905 overlaps the wall by 5.
 */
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
          sky(['#0A181E', '#1E3E44', '#4E7A70'], 640),
          terrace(610, 150, ['#12262A', '#162E32', '#102226'], {
            roof: '#0A1618',
            glass: '#0E2024',
            wide: 120,
            seed: 5,
            part: 0.35,
            door: null,
            trim: '#1E3A3E',
          }),
          // One floodlight, which is on for an hour, because it is paid for by the hour.
          mast(690, 640, 400),
          pitch(630),
          fill('M-20 760C200 700 800 700 1020 770V1240C700 1300 300 1300 -20 1230Z', MUD) +
            fill(
              smooth([
                [90, 950],
                [260, 860],
                [520, 890],
                [760, 850],
                [930, 960],
                [790, 1070],
                [560, 1040],
                [300, 1090],
              ]),
              '#7A9A92',
            ) +
            fill(circle(690, 960, 90, 100), LIGHT, { opacity: 0.7, blur: 16 }),
          many(30, 4, ({ between }) =>
            line(`M${between(110, 780)} ${between(860, 1060)}h${between(30, 110)}`, '#4A6A62', 6),
          ),
          // There were two posts, and most of what goes between.
          rect(120, 250, 46, 650, '#FFFFFF') + rect(152, 250, 14, 650, '#9AB0AA'),
          rect(834, 250, 46, 650, '#FFFFFF') + rect(866, 250, 14, 650, '#9AB0AA'),
          fill('M120 250H560L530 268L574 282L536 296H120Z', '#FFFFFF') + fill('M166 284H545L536 296H166Z', '#9AB0AA'),
          fill('M120 900H166V1130H120ZM834 900H880V1130H834Z', '#FFFFFF', { opacity: 0.25 }),
          under(400, 1390, 170, 0.6) + thing('football', 400, 1396, 270),
          fill('M200 1390C260 1350 330 1370 400 1376S560 1350 610 1392C560 1440 260 1440 200 1390Z', '#3E3426'),
          rain(260, '#E6F0EA', { slant: 0.75, opacity: 0.45 }),
        ],
        {
          dark: [gloom('top', 160, 0.35), gloom('foot', 420, 0.5), gloom('left', 160, 0.35), gloom('right', 160, 0.35)],
          light: [shine(690, 210, 470, LIGHT, 0.85), shaft('600 210,780 210,1060 1500,-60 1500', LIGHT, 0.5, 0.04)],
        },
      ),
    // Half-time. Something drips. The others are singing through the wall.
    'dressing-room': () =>
      plate(
        [
          rect(0, 0, 1000, 1120, '#123428') + rect(0, 0, 1000, 640, '#1E4A38'),
          times(9, r =>
            times(9, i => ((i + r) % 3 ? '' : rect(i * 124 - (r % 2) * 62, 650 + r * 54, 118, 48, '#184030', 3))),
          ),
          rect(-10, 190, 1020, 30, '#7A5236'),
          // Eleven of them have been red since 1924. This one has been washed.
          [-30, 150, 690, 870, 1030].map(x => thing('shirt', x, 640, 400, { colour: '#A82A2E' })).join(''),
          rect(492, 214, 16, 50, '#4A3426') +
            thing('shirt', 500, 700, 500, { colour: '#FFFFFF' }) +
            writing('9', 500, 480, 150, '#D8342E', 7),
          rect(-10, 900, 1020, 46, '#B8804A') + rect(-10, 946, 1020, 24, '#6A4630'),
          [90, 870].map(x => rect(x, 970, 40, 160, '#4A3426')).join(''),
          thing('football', 800, 904, 150),
          ground(1110, ['#3E5A4E', '#0E1E1A']),
          times(3, i => fill(`M500 ${840 + i * 130}q26 52 0 66q-26 -14 0 -66Z`, '#DFF4FA')),
          fill(circle(500, 1450, 360, 66), '#9AC0BC') + fill(circle(500, 1444, 270, 44), '#C8E4DC'),
          thing('bucket', 500, 1470, 340, { colour: '#6A8A94' }),
        ],
        {
          dark: [gloom('foot', 320, 0.5), gloom('left', 300, 0.55), gloom('right', 300, 0.55), gloom('top', 130, 0.4)],
          light: [shaft('430 -20,570 -20,860 1470,140 1470', LIGHT, 0.55, 0.12)],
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
