import { mix } from '../../lib/colour';
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { drape, hanging, shelves, stairs } from './kit/furnishing';
import { bands, flakes, ground, orb, rain, sky } from './kit/land';
import { door, pane, room } from './kit/rooms';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { masonry, near, skyline, tiles } from './kit/town';

const [INK, NAVY, SLATE, LAMP, CREAM, CORAL] = ['#141C3A', '#24386A', '#5A74A4', '#FFC870', '#FFF2D4', '#E8685A'];

const letter = (x: number, y: number, w: number, turn = 0) =>
  place(
    rect(-w / 2, -w * 0.65, w, w * 1.3, CREAM) +
      times(5, i => rect(-w * 0.36, -w * 0.44 + i * w * 0.2, w * (i % 2 ? 0.5 : 0.7), w * 0.06, SLATE)) +
      rect(-w * 0.2, -w * 0.74, w * 0.4, w * 0.14, '#F2D890'),
    { x, y, turn },
  );
/** The house across the yard; his is the window with the light. */
const across = (wall: string, { lit = LAMP, dark = INK, trim = SLATE } = {}) =>
  rect(0, 0, 1000, 1778, wall) +
  times(15, i => {
    const [x, y] = [60 + (i % 3) * 320, 60 + Math.floor(i / 3) * 330];
    const isHis = i === 5;
    return isHis
      ? ''
      : pane(x, y, 190, 220, [dark, dark, mix(lit, dark, 0.45), dark][(i * 7) % 4]!, { frame: trim }) +
          ((i * 5) % 4 === 1 ? drape(x, y, 60, 220, CORAL, -1) : '');
  }) +
  pane(680, 330, 230, 280, lit, {
    frame: CREAM,
    bars: [2, 1],
    view:
      rect(690, 480, 90, 9, '#C87A3E') +
      thing('bookstack', 730, 480, 60) +
      thing('desklamp', 870, 610, 130, { colour: CORAL }),
  }) +
  letter(748, 420, 66, -3) +
  letter(846, 426, 66, 4) +
  rect(360, 0, 17, 1778, trim);
const yard = (y: number, colours: string[]) =>
  ground(y, colours) +
  many(50, 6, ({ between }, i) => {
    const t = (i / 50) ** 1.3;
    return fill(circle(between(0, 1000), y + 24 + t * (1750 - y), 26 + t * 44, 9 + t * 15), '#FFFFFF', {
      opacity: 0.08,
    });
  });

export const wrongWindow: Places = {
  manner: {
    screen: 'grain',
    shadow: '#0E1430',
    inks: [INK, '#34508A', '#C87A5A', '#FFD08A', '#FFFAEC'],
    pull: 0.18,
    stray: 0.8,
  },
  views: {
    // It is raining in the soft, unserious way it does here. The light across the way has come on.
    '': () =>
      plate(
        [
          across(NAVY),
          rain(170, '#C8DCF6', { to: 1200 }),
          rect(0, 0, 64, 1778, '#6A4A5A'),
          rect(936, 0, 64, 1778, '#6A4A5A'),
          rect(0, 0, 1000, 60, '#6A4A5A'),
          near.sill(1230, '#A8785E'),
          thing('cactus', 160, 1240, 210, { colour: '#5A9A6A' }),
          thing('cup', 380, 1244, 100, { colour: CORAL }),
          thing('radiator', 500, 1700, 330, { colour: '#C8A898' }),
        ],
        {
          dark: [gloom('foot', 380, 0.45), gloom('top', 200, 0.3), gloom('left', 200, 0.3)],
          light: [shine(795, 470, 420, LAMP, 0.7)],
        },
      ),
    // Three sheets tonight, and the tape smoothed down with a thumb.
    close: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, NAVY),
          masonry(0, 0, 1000, 1778, '#2E4478', { high: 60, wide: 140 }),
          pane(130, 130, 740, 1000, LAMP, {
            frame: CREAM,
            bars: [2, 2],
            view:
              rect(130, 130, 740, 1000, '#F2A85A') +
              shelves(180, 190, 250, 330, '#B8683A', ['books', 'books'], [CORAL, NAVY, '#5A9A6A', CREAM], 3) +
              thing('desklamp', 740, 1110, 400, { colour: CORAL }),
          }),
          letter(300, 380, 210, -3),
          letter(690, 360, 210, 4),
          letter(500, 790, 230, -1),
          rain(60, '#DCE8F8'),
          thing('tomcat', 800, 1160, 130, { colour: INK }),
          thing('daisy', 230, 1166, 170),
          thing('rosebush', 420, 1180, 90),
        ],
        { dark: [gloom('foot', 500, 0.55), gloom('top', 130, 0.35)], light: [shine(500, 600, 560, '#FFE2A8', 0.5)] },
      ),
    // In the morning there is a ladder. He says that he is measuring.
    dawn: () =>
      plate(
        [
          across('#D8989A', { lit: '#FFE2A0', dark: '#8A7AA8', trim: CREAM }),
          thing('ladder', 610, 1240, 860, { colour: '#C88A4E', turn: 7 }),
          yard(1160, ['#C8A0A0', '#7A6A96']),
          thing('bicycle', 200, 1330, 210, { colour: '#3E8A9A' }),
          thing('oak', 130, 1240, 560, { colour: '#8AA86A' }),
          thing('bench', 250, 1500, 170),
          thing('dove', 700, 1450, 74),
          rect(430, 1440, 200, 9, '#F2D25A'),
          line('M430 1444q-40 60 30 90', '#F2D25A', 9),
        ],
        { dark: [gloom('foot', 360, 0.35)], light: [shaft('0 0,420 0,960 1200,300 1300', '#FFF2D0', 0.4, 0.03)] },
      ),
    // The roofs. One can see the bakery from here, and, on Sundays, the point.
    dusk: () =>
      plate(
        [
          sky(['#3A3A7A', '#C8688A', '#FFB880'], 850),
          orb(260, 560, 74, '#FFE9B8'),
          skyline(860, 230, '#7A4A7A', { lit: LAMP, count: 14 }),
          [
            [-40, 880, 330, '#8A4A5E'],
            [300, 940, 300, '#6A4272'],
            [620, 860, 420, '#A85A5A'],
          ]
            .map(
              ([x, y, w, c]) =>
                fill(
                  `M${x} ${y}L${(x as number) + (w as number) / 2} ${(y as number) - 160}L${(x as number) + (w as number)} ${y}V1300H${x}Z`,
                  c as string,
                ) +
                rect((x as number) + (w as number) * 0.66, (y as number) - 210, 50, 130, INK) +
                pane((x as number) + (w as number) * 0.3, (y as number) + 30, 70, 84, LAMP, { frame: CREAM }),
            )
            .join(''),
          near.bank(1230, '#4A3A66', 20),
          tiles(1260, 6, 84, 66, ['#5A4878', '#42345E']),
          thing('chair', 190, 1330, 260, { colour: CORAL }),
          thing('wine', 340, 1300, 110),
          line('M820 1250V640M740 700H900M760 760H880', INK, 9),
          thing('tomcat', 640, 1240, 120, { colour: INK }),
        ],
        { lift: 300, dark: [gloom('foot', 380, 0.4)], light: [shine(260, 560, 420, '#FFD8A0', 0.5)] },
      ),
    // Her old tin, both pans, and no experience.
    lamplight: () => {
      const kitchen = room({
        wall: '#E8A87A',
        floor: '#A8685A',
        back: [70, 60, 930, 930],
        laid: 'tiles',
        joint: '#C88A74',
      });
      return plate(
        [
          kitchen.drawing,
          pane(110, 200, 230, 300, NAVY, {
            frame: CREAM,
            view: rain(40, '#C8DCF6', { to: 500 }) + rect(230, 300, 70, 90, LAMP),
          }),
          shelves(420, 210, 250, 250, '#A85A3E', ['jars', 'jars'], [CORAL, '#5A9A6A', LAMP, SLATE], 4),
          thing('oven', 790, 950, 330),
          rect(740, 200, 110, 440, '#B8847A'),
          rect(70, 650, 620, 34, CREAM),
          rect(80, 684, 600, 250, '#5A8A9A'),
          times(4, i => rect(96 + i * 148, 710, 134, 200, '#6A9AAA', 4)),
          thing('teapot', 180, 654, 110, { colour: CORAL }),
          thing('fryingpan', 540, 654, 60),
          hanging(420, 130, 90, CORAL),
          near.table(1200, '#C8885A'),
          thing('cupcake', 200, 1290, 150),
          thing('bowl', 420, 1310, 170, { colour: SLATE }),
          thing('egg', 590, 1300, 66),
          thing('egg', 660, 1320, 66),
          thing('pie', 830, 1310, 120),
          many(40, 4, ({ between }) =>
            fill(circle(between(60, 940), between(1230, 1400), between(3, 14), between(2, 6)), CREAM),
          ),
        ],
        { dark: [gloom('foot', 340, 0.35), gloom('top', 140, 0.25)], light: [shine(420, 160, 620, '#FFE9A8', 0.55)] },
      );
    },
    // One can hardly see the other side, and it is eleven metres and forty.
    mist: () =>
      plate(
        [
          across('#A8B4C8', { lit: '#FFE2B0', dark: '#8A98B4', trim: '#C8D2E0' }),
          bands(80, 1200, 16, '#F2F4F8', { opacity: 0.6 }),
          yard(1170, ['#B8C2D2', '#6A7896']),
          thing('baretree', 170, 1300, 760, { colour: '#6A7490' }),
          thing('streetlamp', 840, 1330, 620, { colour: '#5A6484' }),
          thing('bench', 440, 1410, 170, { colour: '#7A7488' }),
          bands(1150, 1400, 4, '#F2F4F8', { opacity: 0.4, seed: 7 }),
        ],
        {
          dark: [gloom('foot', 360, 0.35)],
          light: [shine(795, 470, 360, '#FFE9B8', 0.8), shine(840, 820, 240, '#FFF2C8', 0.4)],
        },
      ),
    // A real letter, with a stamp. It lies between the salt and the marker pen.
    night: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#34406E'),
          times(12, i => rect(i * 88, 0, 40, 1100, '#3A4878')),
          pane(540, 160, 330, 420, INK, {
            frame: CREAM,
            view: skyline(560, 330, NAVY, { count: 14, lit: LAMP }) + rect(690, 300, 60, 76, LAMP),
          }),
          thing('clock', 250, 400, 150),
          shelves(130, 520, 290, 200, '#8A5A5E', ['books'], [CORAL, LAMP, SLATE, '#5A9A6A'], 6),
          near.table(1010, '#9A6A5E'),
          place(
            rect(-190, -110, 380, 220, CREAM, 4) +
              line('M-190 -110L0 30L190 -110', '#D8C2A0', 6) +
              rect(110, -92, 60, 70, CORAL) +
              rect(120, -82, 40, 50, '#FFE2B0') +
              rect(-60, 40, 150, 10, SLATE) +
              rect(-60, 64, 110, 10, SLATE),
            { x: 430, y: 1200, turn: -7 },
          ),
          thing('jar', 170, 1160, 120, { colour: CREAM }),
          thing('pen', 740, 1240, 170, { turn: 60, colour: CORAL }),
          thing('candle', 850, 1110, 190),
          thing('cup', 240, 1420, 130, { colour: SLATE }),
        ],
        {
          dark: [gloom('foot', 380, 0.45), gloom('top', 220, 0.4), gloom('left', 200, 0.3)],
          light: [shine(850, 970, 560, '#FFD08A', 0.75)],
        },
      ),
    // You meet him by the letter boxes. Up close he is taller.
    noon: () => {
      const hall = room({
        wall: '#F2D8B0',
        floor: '#D8E0E0',
        back: [120, 60, 880, 950],
        laid: 'tiles',
        joint: SLATE,
        skirting: '#5A8A9A',
      });
      return plate(
        [
          hall.drawing,
          rect(120, 620, 760, 304, '#7AA8B0'),
          rect(120, 608, 760, 16, CREAM),
          rect(170, 250, 330, 330, '#8A5A3E', 8),
          times(
            12,
            i =>
              rect(186 + (i % 3) * 102, 266 + Math.floor(i / 3) * 76, 94, 66, i === 7 ? CORAL : '#C88A52', 4) +
              rect(206 + (i % 3) * 102, 280 + Math.floor(i / 3) * 76, 54, 8, INK) +
              fill(circle(233 + (i % 3) * 102, 312 + Math.floor(i / 3) * 76, 6), CREAM),
          ),
          letter(446, 470, 40, 12),
          door(600, 950, 190, 600, '#3E6A7A', { kind: 'glass', frame: CREAM }),
          thing('bicycle', 230, 1120, 230, { colour: CORAL }),
          thing('vase', 860, 1130, 270),
          thing('carton', 560, 1380, 190),
          thing('rug', 690, 1120, 60, { colour: SLATE }),
        ],
        {
          dark: [gloom('foot', 360, 0.3), gloom('top', 160, 0.2)],
          light: [shaft('620 370,780 370,760 1500,220 1500', '#FFFBE2', 0.5, 0.05)],
        },
      );
    },
    // It has snowed in the yard, and somebody has written in it, very large.
    snow: () =>
      plate(
        [
          across('#5E78A8', { trim: '#C8D8EC' }),
          times(15, i => rect(44 + (i % 3) * 320, 292 + Math.floor(i / 3) * 330, 224, 17, '#FFFFFF', 8)),
          yard(1130, ['#F2F6FC', '#A8BCDC']),
          rect(-10, 1120, 1020, 34, '#FFFFFF', 17),
          fill(
            'M470 1420C350 1330 330 1250 410 1236C450 1232 466 1260 470 1276C474 1260 490 1232 530 1236C610 1250 590 1330 470 1420Z',
            '#9AB2D8',
          ),
          thing('snowman', 820, 1360, 270),
          thing('bench', 180, 1320, 160),
          rect(80, 1156, 200, 20, '#FFFFFF', 10),
          thing('baretree', 120, 1250, 560, { colour: INK }),
          flakes(190, '#FFFFFF', { size: 15 }),
        ],
        { dark: [gloom('top', 240, 0.3), gloom('foot', 300, 0.25)], light: [shine(795, 470, 420, LAMP, 0.7)] },
      ),
    // The stairs, and Mrs Abara's keys, in a thunderstorm.
    storm: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#4E5E90'),
          rect(0, 700, 1000, 1078, '#3E4C7A'),
          pane(120, 150, 260, 440, INK, {
            shape: 'arch',
            frame: CREAM,
            bars: [2, 3],
            view:
              fill('M270 160L210 340L262 340L200 560L310 300L256 300L320 160Z', '#F2F6FF') +
              rain(50, '#C8DCF6', { to: 600 }),
          }),
          stairs(330, 1220, 760, 680, 12, '#C89A7A', '#5A3A42'),
          door(90, 1220, 190, 470, CORAL, { kind: 'panels', frame: CREAM }),
          ground(1220, ['#8A7A9A', '#34406A']),
          thing('rug', 190, 1300, 50, { colour: LAMP }),
          thing('bucket', 420, 1390, 190),
          many(5, 4, ({ between }) => fill(`M420 ${between(200, 1100)}q14 26 0 34q-14 -8 0 -34Z`, '#DCE8F8')),
          thing('carton', 820, 1420, 190),
          thing('key', 640, 1480, 110, { turn: 80 }),
          hanging(560, 260, 90, CORAL),
        ],
        {
          dark: [gloom('foot', 400, 0.45), gloom('top', 180, 0.35), gloom('right', 200, 0.3)],
          light: [shine(560, 290, 520, '#FFE2A0', 0.65), shine(250, 360, 240, '#E8F2FF', 0.4)],
        },
      ),
  },
};
