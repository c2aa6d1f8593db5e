import { mix, shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { shelves, stairs } from './kit/furnishing';
import { bands, blades, clouds, flakes, ground, hill, orb, rain, sea, sky, stars, wood } from './kit/land';
import { door, pane, room } from './kit/rooms';
import { area, down, fill, gloom, line, plate, rect, shaft, shine, thing, times, under } from './kit/sheet';
import { masonry, near } from './kit/town';

const [INK, MOON, GOLD, BLAZER] = ['#140A30', '#F4E6F8', '#FFC46A', '#5A3A72'];

const hills = (colours: string[], land: string) =>
  sky(colours, 900) + hill(820, 150, mix(land, colours.at(-1)!, 0.4), { seed: 6 }) + hill(930, 110, land, { seed: 2 });
/** The school on its moor, with a light in most of its windows. */
const school = (x: number, foot: number, u: number, colour: string, lit = GOLD) =>
  [
    [0, 300, 90],
    [90, 210, 170],
    [260, 380, 80],
    [340, 230, 190],
    [530, 330, 76],
  ]
    .map(
      ([at, h, w], i) =>
        rect(x + at! * u, foot - h! * u, w! * u, h! * u + 30, colour) +
        (i % 2
          ? fill(
              `M${x + (at! - 8) * u} ${foot - h! * u + 2}L${x + (at! + w! / 2) * u} ${foot - (h! + 64) * u}L${x + (at! + w! + 8) * u} ${foot - h! * u + 2}Z`,
              shade(colour, 0.3),
            )
          : fill(
              `M${x + (at! - 10) * u} ${foot - h! * u + 2}L${x + (at! + w! / 2) * u} ${foot - (h! + 150) * u}L${x + (at! + w! + 10) * u} ${foot - h! * u + 2}Z`,
              shade(colour, 0.3),
            )) +
        times(Math.floor(w! / 38), k =>
          rect(x + (at! + 14 + k * 38) * u, foot - (h! - 44) * u, 15 * u, 34 * u, lit, 7 * u),
        ) +
        times(Math.floor(w! / 38), k =>
          rect(x + (at! + 14 + k * 38) * u, foot - (h! - 128) * u, 15 * u, 34 * u, k % 2 ? lit : INK, 7 * u),
        ),
    )
    .join('');

/** A corridor that was shorter this morning. */
function corridor(wall: string, floor: string, glass: string, leaf: string) {
  const way = room({
    wall,
    floor,
    back: [430, 380, 640, 730],
    laid: 'tiles',
    joint: mix(floor, '#FFFFFF', 0.18),
    roof: shade(wall, 0.35),
    skirting: shade(wall, 0.5),
  });
  return (
    way.drawing +
    way.left(1, 8, 610, 730, shade(wall, 0.4)) +
    way.right(1, 8, 610, 730, shade(wall, 0.34)) +
    [1.15, 1.75, 2.9]
      .map(
        s =>
          way.left(s, s * 1.26, 470, 728, leaf) +
          way.left(s * 1.03, s * 1.22, 490, 560, glass) +
          way.right(s, s * 1.26, 470, 728, leaf) +
          way.right(s * 1.03, s * 1.22, 490, 560, glass),
      )
      .join('') +
    [1.3, 1.9, 3].map(s => way.roof(500, 570, s, s * 1.16, mix(glass, '#FFFFFF', 0.3))).join('') +
    door(490, 728, 90, 200, leaf, { arch: true, kind: 'glass' })
  );
}

export const hollinMoor: Places = {
  manner: {
    screen: 'hatch',
    size: 6,
    angle: 42,
    rough: 0.3,
    shadow: '#120634',
    inks: [INK, '#38206E', '#8A66BE', '#D8BCE2', '#FFF4E4'],
    pull: 0.34,
  },
  views: {
    // The bell has rung twelve, and then, with a small cough, once more.
    '': () =>
      plate(
        [
          corridor('#6A4E9A', '#4E3A7E', GOLD, '#3E2A5E'),
          thing('bell', 190, 330, 150, { colour: GOLD }),
          rect(182, 120, 16, 60, INK),
          near.doorway('#2A1848', 70, 70),
        ],
        {
          dark: [gloom('foot', 640, 0.55), gloom('top', 300, 0.5)],
          light: [shine(535, 560, 400, GOLD, 0.75), shaft('780 300,880 260,560 1500,300 1500', '#D8C2FF', 0.3, 0)],
        },
      ),
    // What a life costs is written in the left-hand drawer.
    close: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#5A3E7A'),
          shelves(
            40,
            60,
            330,
            820,
            '#7A5266',
            ['books', 'jars', 'books', 'bottles', 'books'],
            ['#8A4A7A', '#C8A04E', '#4A5A9A', '#6A4A8A', '#A85A5A'],
            7,
          ),
          pane(560, 170, 290, 480, down(['#1E1450', '#6A4AA0'], 170, 660), {
            shape: 'arch',
            bars: [2, 3],
            frame: '#C8A8D0',
            view: stars(24, 640) + orb(770, 330, 52, MOON),
          }),
          near.table(1060, '#7A4E4A'),
          rect(110, 1180, 300, 46, '#5E3838'),
          rect(120, 1240, 360, 260, '#4A2C34', 8),
          rect(140, 1258, 320, 60, '#8A5E52', 8),
          fill(circle(300, 1380, 17), GOLD),
          area('480 1130,820 1110,880 1250,500 1280', '#F6EAD2'),
          times(6, i => line(`M${530 + i * 4} ${1150 + i * 20}L${800 + i * 8} ${1134 + i * 19}`, '#A8889A', 4)),
          line('M660 1120L684 1264', '#8A5A7A', 5),
          thing('feather', 880, 1130, 170, { colour: MOON, turn: 24 }),
          thing('inkpot', 850, 1140, 84),
          thing('candle', 440, 1130, 190),
        ],
        {
          dark: [gloom('top', 320, 0.55), gloom('foot', 480, 0.5), gloom('left', 200, 0.4)],
          light: [shine(440, 990, 520, GOLD, 0.9)],
        },
      ),
    // Cocoa at two; and it goes on until it is light.
    dawn: () => {
      const refectory = room({
        wall: '#B88AA8',
        floor: '#8A6078',
        back: [120, 60, 800, 900],
        beams: '#5A3A5E',
        laid: 'boards',
      });
      return plate(
        [
          refectory.drawing,
          [190, 400, 610]
            .map(x =>
              pane(x, 190, 130, 420, down(['#F2B09A', '#FFE6C0'], 190, 600), {
                shape: 'arch',
                frame: '#F2DCE0',
                bars: [2, 3],
                view: hill(560, 60, '#8A6A9A'),
              }),
            )
            .join(''),
          [960, 1180]
            .map(
              (y, i) =>
                rect(60 - i * 90, y, 880 + i * 180, 34 + i * 12, '#7A4A4A') +
                rect(100 - i * 60, y + 34, 30, 170, '#5A343E') +
                rect(860 + i * 50, y + 34, 30, 170, '#5A343E') +
                times(6, k =>
                  thing('cup', 130 - i * 50 + k * (150 + i * 28), y + 6, 62 + i * 24, {
                    colour: ['#F6EAD8', '#C8A8D8', '#E8B45A'][k % 3]!,
                  }),
                ),
            )
            .join(''),
          near.table(1540, '#6A3E44'),
          thing('cup', 220, 1640, 190, { colour: '#F6EAD8' }),
          thing('cookie', 420, 1650, 74),
        ],
        {
          dark: [gloom('foot', 460, 0.45), gloom('top', 260, 0.4)],
          light: [
            shaft('400 200,540 200,720 1200,280 1300', '#FFE2B0', 0.5, 0.05),
            shaft('190 200,320 200,340 1200,-60 1300', '#FFE2B0', 0.4, 0.05),
          ],
        },
      );
    },
    // She is waiting on the stairs, with ink on her cuffs.
    dusk: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#7A5494'),
          rect(0, 1160, 1000, 618, '#54386A'),
          pane(110, 130, 300, 620, down(['#4A2A7A', '#D8688A', '#FFC08A'], 130, 750), {
            shape: 'arch',
            bars: [3, 4],
            frame: '#4A2E62',
            view: hill(700, 60, '#3A2458'),
          }),
          rect(560, 250, 150, 190, GOLD, 4),
          rect(574, 264, 122, 162, '#3A2A5A'),
          fill(`${circle(635, 330, 26, 32)}M590 426C592 370 678 370 680 426Z`, '#A88AB8'),
          stairs(250, 1240, 800, 640, 12, '#9A6A7A', '#4A2A42'),
          ground(1240, ['#6A4468', '#3A2244']),
          times(7, i => line(`M${i * 170 - 20} 1240L${(i - 3) * 340 + 500} 1778`, '#442A50', 4)),
          thing('grandfatherclock', 110, 1290, 520, { colour: '#5E3444' }),
          thing('paperlantern', 880, 330, 190),
        ],
        {
          dark: [gloom('foot', 520, 0.5), gloom('top', 300, 0.35), gloom('right', 220, 0.3)],
          light: [shaft('130 170,400 170,820 1300,420 1400', '#FFB08A', 0.5, 0.04), shine(880, 250, 330, GOLD, 0.7)],
        },
      ),
    // The first lesson is Doors: thirty of them, and no walls.
    lamplight: () => {
      const hall = room({
        wall: '#54407E',
        floor: '#7A5E9A',
        back: [160, 20, 840, 760],
        beams: '#2E1E50',
        laid: 'flags',
        joint: '#5E4684',
      });
      const leaves: [number, number, number, string][] = [
        [120, 840, 0.5, '#A8485A'],
        [300, 800, 0.44, '#3E8A8A'],
        [480, 790, 0.42, '#D8A23A'],
        [640, 800, 0.44, '#5A6AB8'],
        [820, 846, 0.5, '#4A8A5A'],
        [40, 1080, 0.86, '#D87A4A'],
        [690, 1090, 0.9, '#8A4A9A'],
      ];
      return plate(
        [
          hall.drawing,
          times(5, i =>
            pane(190 + i * 128, 110, 86, 300, '#2A1A54', {
              shape: 'arch',
              frame: '#8A70B4',
              sill: false,
              view: stars(30, 420, MOON, i + 3),
            }),
          ),
          leaves
            .map(
              ([x, foot, u, colour], i) =>
                under(x + 100 * u, foot, 170 * u) +
                door(x, foot, 200 * u, 560 * u, colour, {
                  arch: i % 2 === 0,
                  kind: (['panels', 'planks', 'glass'] as const)[i % 3]!,
                  frame: shade(colour, 0.4),
                  open: i === 2 ? '#BFF2FF' : undefined,
                }),
            )
            .join(''),
          thing('chandelier', 500, 500, 180, { colour: GOLD }),
          thing('key', 430, 1480, 130, { turn: 70 }),
        ],
        {
          lift: 230,
          dark: [gloom('foot', 560, 0.5), gloom('top', 200, 0.4)],
          light: [shine(500, 400, 460, GOLD, 0.55), shaft('480 590,564 590,640 1300,430 1300', '#BFF2FF', 0.7, 0)],
        },
      );
    },
    // The lake is not a short cut.
    mist: () =>
      plate(
        [
          hills(['#5E4E96', '#A890C8', '#E2CCE2'], '#5E4E8E'),
          school(560, 800, 0.5, '#6A569A', '#FFE0A8'),
          wood('fir', 900, 190, '#4A3A7C', { to: 520, count: 8 }),
          bands(640, 1000, 10, '#F2E4F4', { opacity: 0.6 }),
          sea(900, ['#B8A2CE', '#5E4A92', '#2A1A58'], '#FFF4FF', { count: 26 }),
          area('330 1040,440 1040,760 1778,40 1778', '#6A4A5E'),
          times(11, i => {
            const t = (i / 10) ** 1.7;
            return rect(330 - 290 * t, 1040 + 720 * t, 110 + 610 * t, 6 + t * 12, '#3E2642');
          }),
          [
            [318, 1050, 0.3],
            [440, 1050, 0.3],
            [210, 1330, 0.7],
            [560, 1330, 0.7],
          ]
            .map(([x, y, u]) => rect(x!, y! - 150 * u!, 46 * u!, 330 * u!, '#3A2440', 8))
            .join(''),
          thing('boots', 480, 1190, 84),
          blades(1790, 420, '#2E1C52', { count: 36, from: 740 }),
          bands(980, 1200, 4, '#F2E4F4', { opacity: 0.35, seed: 9 }),
        ],
        {
          lift: 300,
          dark: [gloom('top', 300, 0.3), gloom('foot', 560, 0.5)],
          light: [shine(300, 360, 330, '#FFF2FF', 0.4)],
        },
      ),
    // The gate on the moor. By day there is nothing behind it.
    night: () =>
      plate(
        [
          hills(['#100828', '#38207A', '#9A6AB8'], '#2A1A58'),
          stars(90, 620),
          orb(770, 330, 92, MOON),
          clouds(3, 360, 520, '#5E4296', { opacity: 0.6, seed: 6 }),
          school(170, 860, 0.95, '#20124A'),
          area('440 900,540 900,900 1778,120 1778', '#6A5290'),
          [150, 790]
            .map(
              x =>
                masonry(x, 800, 120, 640, '#43306A', { high: 54 }) +
                rect(x - 14, 770, 148, 36, '#6A5290') +
                fill(circle(x + 60, 734, 40), '#6A5290'),
            )
            .join(''),
          times(6, i => rect(286 - i * 4, 900 + i * 8, 9, 500, INK) + rect(700 + i * 14, 890 + i * 8, 9, 500, INK)),
          fill('M270 820C350 650 700 650 790 820V850C700 700 360 700 270 850Z', INK),
          blades(1780, 260, '#180C3A', { count: 80 }),
        ],
        {
          dark: [gloom('foot', 560, 0.5)],
          light: [shine(770, 330, 420, '#E8D2FF', 0.5), shine(460, 740, 330, GOLD, 0.4)],
        },
      ),
    // The same corridor by day: rather short, and smelling of polish.
    noon: () =>
      plate(
        [
          corridor('#D8C8D4', '#C8A888', '#BFE2F2', '#8A6A9A'),
          thing('backpack', 190, 1240, 190, { colour: BLAZER }),
          rect(760, 330, 170, 230, '#C89A62', 4),
          times(4, i =>
            rect(
              776 + (i % 2) * 74,
              350 + Math.floor(i / 2) * 100,
              60,
              80,
              ['#FFF6E0', '#F2C25A', '#BFD8F2', '#F2B8B8'][i]!,
            ),
          ),
        ],
        {
          dark: [gloom('foot', 500, 0.3), gloom('top', 200, 0.25)],
          light: [shaft('60 420,200 430,700 1500,300 1600', '#FFF6D8', 0.5, 0.05)],
        },
      ),
    // The yard, when even the bell has frozen.
    snow: () =>
      plate(
        [
          sky(['#2E2466', '#7A6AB4', '#C8B8DC'], 900),
          masonry(0, 200, 1000, 760, '#6E5A9A', { high: 56, wide: 130 }),
          times(
            4,
            i =>
              pane(80 + i * 240, 320, 120, 260, i === 1 ? '#4A3A7A' : GOLD, {
                shape: 'arch',
                frame: '#E2D6F0',
                bars: [2, 3],
              }) + rect(56 + i * 240, 574, 168, 22, '#FFFFFF', 10),
          ),
          rect(0, 176, 1000, 40, '#FFFFFF', 16),
          door(560, 960, 150, 300, '#4A2E62', { arch: true, kind: 'planks' }),
          ground(945, ['#F4EEFA', '#B4A4D4']),
          times(7, i => fill(circle(590 - i * 60, 1060 + i * 84, 16 + i * 3, 9 + i * 2), '#A696C8')),
          thing('snowman', 220, 1260, 330),
          thing('bench', 800, 1240, 190, { colour: '#5E3E5E' }),
          rect(690, 1050, 224, 22, '#FFFFFF', 10),
          flakes(190, '#FFFFFF', { size: 15 }),
        ],
        {
          dark: [gloom('top', 360, 0.4), gloom('foot', 400, 0.35)],
          light: [shine(140, 450, 300, GOLD, 0.5), shine(620, 450, 300, GOLD, 0.5)],
        },
      ),
    // The dormitory. Nobody sleeps who has sold it.
    storm: () => {
      const dorm = room({ wall: '#5A4A88', floor: '#5E4468', back: [240, 80, 900, 880], beams: '#2E2050' });
      return plate(
        [
          dorm.drawing,
          [320, 600]
            .map(x =>
              pane(x, 170, 200, 380, down(['#1A1244', '#5A4A96'], 170, 560), {
                shape: 'arch',
                bars: [2, 3],
                frame: '#B4A2CC',
                view:
                  fill('M420 170L380 330L440 330L370 540L400 380L350 380Z', '#FFF6D8') +
                  rain(60, '#C8D2F2', { to: 560 }),
              }),
            )
            .join(''),
          thing('bed', 300, 1060, 190, { colour: '#8A4A8A' }),
          thing('bed', 720, 1060, 190, { colour: '#4A5AA0', flip: true }),
          thing('suitcase', 520, 1100, 92),
          thing('bed', 160, 1500, 420, { colour: '#A8485A' }),
          thing('bookstack', 760, 1450, 130),
          thing('candle', 800, 1330, 120),
        ],
        {
          dark: [gloom('top', 300, 0.5), gloom('foot', 460, 0.5), gloom('left', 260, 0.4)],
          light: [shine(410, 350, 360, '#E8E2FF', 0.6), shine(800, 1250, 330, GOLD, 0.7)],
        },
      );
    },
  },
};
