import { mix, shade } from '../../lib/colour';
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { drape, pillar, shelves } from './kit/furnishing';
import { bands, crescent, flakes, ground, hill, orb, peaks, rocks, sky, stars, wood } from './kit/land';
import { boards, door, pane, room } from './kit/rooms';
import { area, down, fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { masonry, near } from './kit/town';

const [NIGHT, DEEP, ICE, FROST, SNOW] = ['#0E1A3E', '#24427E', '#6FA6D8', '#C2E2F4', '#F4FAFF'];

interface Hour {
  sky: string[];
  stone: string;
  floor: string;
  glass: string;
}
const EVENING: Hour = { sky: [NIGHT, '#3A64A8'], stone: '#4A78B4', floor: '#5E92C8', glass: '#BFE6F2' };
const THAW: Hour = { sky: ['#F2C8A8', '#FFE8C0'], stone: '#B498BC', floor: '#C8B2CE', glass: '#FFE6AE' };

const icicles = (y: number, count: number, long: number, colour: string, seed = 3) =>
  many(count, seed, ({ between }, i) => {
    const [x, w, h] = [(i / count) * 1020 - 10, between(14, 34), long * between(0.25, 1)];
    return (
      fill(`M${x - w} ${y}H${x + w}L${x + w * 0.1} ${y + h}Z`, colour) +
      fill(`M${x} ${y}H${x + w}L${x + w * 0.1} ${y + h}Z`, '#FFFFFF', { opacity: 0.35 })
    );
  });
const crown = (x: number, y: number, w: number, colour = FROST) =>
  fill(
    `M${x - w} ${y}L${x - w * 1.1} ${y - w * 1.1}L${x - w * 0.62} ${y - w * 0.5}L${x - w * 0.4} ${y - w * 1.5}L${x} ${y - w * 0.62}L${x + w * 0.4} ${y - w * 1.5}L${x + w * 0.62} ${y - w * 0.5}L${x + w * 1.1} ${y - w * 1.1}L${x + w} ${y}Z`,
    colour,
  );
const throne = (x: number, foot: number, size: number, colour: string) =>
  fill(
    `M${x - size * 0.34} ${foot}V${foot - size * 0.9}L${x - size * 0.24} ${foot - size * 1.3}L${x - size * 0.12} ${foot - size}L${x} ${foot - size * 1.55}L${x + size * 0.12} ${foot - size}L${x + size * 0.24} ${foot - size * 1.3}L${x + size * 0.34} ${foot - size * 0.9}V${foot}Z`,
    colour,
  ) +
  fill(
    `M${x} ${foot - size * 1.55}L${x + size * 0.12} ${foot - size}L${x + size * 0.24} ${foot - size * 1.3}L${x + size * 0.34} ${foot - size * 0.9}V${foot}H${x}Z`,
    shade(colour, 0.2),
  ) +
  rect(x - size * 0.2, foot - size * 0.8, size * 0.4, size * 0.42, DEEP, 10) +
  rect(x - size * 0.4, foot - size * 0.4, size * 0.8, size * 0.12, SNOW);

/** The hall of ice: pillars, three windows, and the throne at its end. */
function hall({ sky: air, stone, floor, glass }: Hour, more = '') {
  const place = room({
    wall: mix(stone, '#FFFFFF', 0.16),
    floor,
    back: [250, 130, 760, 930],
    laid: 'tiles',
    joint: mix(floor, '#FFFFFF', 0.3),
    roof: stone,
  });
  const panes = [
    [290, 300, 110],
    [450, 190, 120],
    [620, 300, 110],
  ] as const;
  return (
    place.drawing +
    panes
      .map(([x, y, w]) =>
        pane(x, y, w, 760 - y, down(air, y, 760), { shape: 'arch', frame: glass, bars: [2, 3], sill: false }),
      )
      .join('') +
    rect(380, 880, 260, 50, glass) +
    rect(410, 850, 200, 36, SNOW) +
    throne(510, 856, 200, glass) +
    [
      [1.2, 46],
      [1.75, 74],
      [2.7, 118],
    ]
      .map(([near, w]) => {
        const [[l, foot], [r]] = [place.at(250, 930, near!), place.at(760, 930, near!)];
        return pillar(l + 8, foot, -20, w!, stone) + pillar(r - 8, foot, -20, w!, stone);
      })
      .join('') +
    more
  );
}

export const borrowedWinters: Places = {
  manner: { screen: 'grain', shadow: '#0A1440', inks: [NIGHT, DEEP, ICE, FROST, '#FFFFFF'], pull: 0.2 },
  views: {
    // The doors open like a held breath let go.
    '': () =>
      plate([hall(EVENING, icicles(-6, 26, 210, FROST))], {
        dark: [gloom('top', 420, 0.45), gloom('foot', 700, 0.6)],
        light: [shine(510, 520, 420, '#D8F4FF', 0.7)],
      }),
    // The crown that was to be stolen.
    close: () =>
      plate(
        [
          sky([NIGHT, '#2E5498', '#5E92C8'], 1100),
          pane(90, 90, 300, 820, down(['#1A2E6A', '#5A9AC8', '#A8F0D8'], 90, 900), {
            shape: 'arch',
            frame: FROST,
            bars: [2, 4],
            sill: false,
          }),
          pillar(960, 1500, -20, 190, '#4A78B4'),
          drape(430, 0, 190, 1100, '#3A4A96'),
          drape(700, 0, 160, 1100, '#3A4A96'),
          ground(1060, [ICE, '#3E6AA8', DEEP]),
          rect(440, 1010, 420, 60, SNOW, 8),
          rect(480, 640, 340, 380, '#4E80BE'),
          rect(690, 640, 130, 380, '#3A68A6'),
          rect(450, 610, 400, 44, FROST, 8),
          fill('M520 616C500 560 560 540 650 540C740 540 800 560 780 616Z', '#8A2E5A'),
          crown(650, 560, 110, '#F2FBFF'),
          [
            [-44, 0],
            [0, 14],
            [44, 0],
          ]
            .map(([x, y]) => fill(circle(650 + x!, 520 + y! * 0.4, 12), '#5AC8F0'))
            .join(''),
          times(
            3,
            i =>
              area(`${120 + i * 250} 1778,${170 + i * 250} 1240,${196 + i * 250} 1240,${170 + i * 250} 1778`, DEEP) +
              fill(`M${150 + i * 250} 1250L${184 + i * 250} 1120L${216 + i * 250} 1250Z`, FROST),
          ),
        ],
        {
          dark: [gloom('top', 380, 0.5), gloom('foot', 600, 0.5), gloom('left', 220, 0.3)],
          light: [shine(650, 490, 380, '#E8FAFF', 0.85)],
        },
      ),
    // The palace, from the road that leads to it.
    dawn: () =>
      plate(
        [
          sky(['#5A6AB0', '#D8A2BE', '#FFD8B8'], 900),
          orb(730, 600, 74, '#FFF2D2'),
          peaks(900, 560, '#8E9ACC', { seed: 6, count: 4, snow: SNOW, lit: '#B8A8D4' }),
          [
            [160, 420, 60],
            [225, 560, 76],
            [310, 470, 64],
            [385, 340, 54],
          ]
            .map(
              ([x, h, w]) =>
                rect(x! - w! / 2, 900 - h!, w!, h! + 40, '#5E7ABE') +
                rect(x!, 900 - h!, w! / 2, h! + 40, '#4A62A4') +
                fill(`M${x! - w! * 0.7} ${902 - h!}L${x} ${900 - h! - w! * 2.4}L${x! + w! * 0.7} ${902 - h!}Z`, FROST) +
                rect(x! - 9, 960 - h!, 18, 44, '#FFE2A0', 9),
            )
            .join(''),
          rect(110, 800, 330, 160, '#5470B4'),
          hill(960, 60, '#E2E6F6', { seed: 3, to: '#A8B4DC' }),
          area('300 960,350 960,720 1778,180 1778', '#C2CCEA'),
          wood('fir', 1120, 260, '#4E689E', { from: 620, to: 1060, count: 6 }),
          wood('fir', 1420, 420, '#2E4478', { from: -60, to: 140, count: 2 }),
          thing('sled', 720, 1420, 130, { colour: '#A84A5A' }),
          flakes(60, '#FFFFFF'),
        ],
        { dark: [gloom('foot', 500, 0.35)], light: [shine(730, 600, 460, '#FFE2B8', 0.7)] },
      ),
    // Behind the third pillar, with a sack that chimes.
    dusk: () => {
      const own = room({
        wall: '#7A84C2',
        floor: '#8A90C4',
        back: [420, 200, 860, 900],
        laid: 'tiles',
        joint: '#A8AEDA',
      });
      return plate(
        [
          own.drawing,
          own.left(1.15, 1.5, 300, 740, '#F2A88A'),
          own.left(1.9, 2.6, 300, 740, '#F2A88A'),
          own.left(1.31, 1.34, 300, 740, FROST),
          own.left(2.2, 2.27, 300, 740, FROST),
          door(560, 900, 150, 420, '#3E4C92', { arch: true, kind: 'panels', frame: FROST }),
          pillar(880, 1240, -20, 130, '#5A6CB4'),
          pillar(60, 1560, -20, 230, '#3A4888'),
          fill('M250 1420C200 1300 250 1200 330 1180L318 1130H420L404 1180C500 1210 540 1310 490 1420Z', '#9A7A5A'),
          fill('M330 1180H404L396 1198H340Z', '#5A4230'),
          thing('candle', 600, 1410, 120, { colour: '#E8EEF8' }),
          thing('clock', 540, 1424, 96, { colour: '#F6E2A8' }),
          line('M420 1140L452 1020M392 1140L376 1030', '#E8EEF6', 12),
          thing('harp', 700, 1430, 210, { colour: '#E8C25A' }),
        ],
        {
          dark: [gloom('top', 380, 0.5), gloom('foot', 560, 0.5), gloom('right', 240, 0.3)],
          light: [
            shaft('120 420,330 420,780 1250,380 1350', '#FFC0A0', 0.55, 0.05),
            shine(600, 1320, 200, '#FFE0A0', 0.6),
          ],
        },
      );
    },
    // He keeps what they left behind. He knows all their names.
    lamplight: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#3A3050'),
          shelves(
            60,
            40,
            880,
            1040,
            '#7A5A5E',
            ['shoe', 'highheels', 'boots', 'shoe', 'boots', 'highheels'],
            undefined,
            5,
          ),
          ground(1130, ['#7A5A56', '#4A3644']),
          boards(1130, '#3A2A38', { spread: 320, width: 4 }),
          thing('rug', 500, 1500, 110, { colour: '#5A6AA8' }),
          thing('boots', 250, 1440, 120),
          thing('highheels', 700, 1470, 90, { colour: '#D85A7A' }),
          thing('candle', 850, 1290, 130),
          thing('candle', 130, 330, 96),
        ],
        {
          dark: [gloom('foot', 600, 0.5), gloom('right', 300, 0.35), gloom('top', 260, 0.5)],
          light: [shine(130, 260, 420, '#FFC070', 0.8), shine(850, 1190, 480, '#FFB868', 0.8)],
        },
      ),
    // A bridge of ice, and no far side.
    mist: () =>
      plate(
        [
          sky(['#8EA8C8', '#C8DAE8', '#E2ECF2'], 1000),
          peaks(940, 420, '#AEC2DA', { seed: 9, count: 4, snow: '#E8F0F6' }),
          bands(560, 1000, 10, '#F0F6FA', { opacity: 0.8 }),
          ground(1000, ['#D8E6EE', '#A8C0D4']),
          fill('M430 900Q500 860 570 900L1060 1778H-60Z', '#B4DAEE'),
          fill('M500 880Q540 878 570 900L1060 1778H640Z', '#94C2E0'),
          times(6, i => {
            const t = (i / 5) ** 1.9;
            return [430 - 470 * t, 570 + 470 * t]
              .map(
                x =>
                  rect(x - 8 - t * 20, 780 + t * 420, 16 + t * 40, 130 + t * 560, '#6FA6D0') +
                  fill(circle(x, 770 + t * 410, 14 + t * 30), SNOW),
              )
              .join('');
          }),
          bands(900, 1300, 6, '#FFFFFF', { opacity: 0.5, seed: 6 }),
          thing('streetlamp', 170, 1130, 640, { colour: '#4A6A96' }),
        ],
        {
          lift: 300,
          dark: [gloom('foot', 500, 0.35), gloom('top', 300, 0.2)],
          light: [shine(170, 540, 260, '#FFF0C8', 0.8)],
        },
      ),
    // The balcony, at four in the morning.
    night: () =>
      plate(
        [
          sky(['#0A1030', '#1E3272', '#3E62A8'], 1000),
          stars(90, 700),
          fill(
            'M-20 330C180 170 330 420 520 250C700 100 860 330 1020 170V420C860 560 700 330 520 480C330 640 180 400 -20 560Z',
            '#5AE0BE',
            { opacity: 0.42 },
          ),
          crescent(800, 330, 84, '#F6F2DC'),
          peaks(1000, 380, '#4A66A4', { seed: 12, count: 5, snow: '#C8DCF2' }),
          wood('fir', 1060, 150, '#1E3264', { count: 16 }),
          near.rail(1230, '#A8CCE8', { gap: 120, thick: 40 }),
          rect(-10, 1196, 1020, 26, SNOW, 12),
          drape(0, 0, 210, 1500, '#2E3E86', -1),
          near.bank(1660, '#2A4684', 8),
          icicles(-6, 18, 130, FROST, 8),
        ],
        {
          dark: [gloom('foot', 500, 0.55), gloom('left', 260, 0.4)],
          light: [shine(800, 330, 330, '#F2F6FF', 0.5), shine(380, 390, 420, '#7AFFD8', 0.35)],
        },
      ),
    // The thaw bell has rung eleven weeks early. There is a primrose in the hall.
    noon: () =>
      plate(
        [
          hall(
            THAW,
            many(16, 4, ({ between }) =>
              fill(`M${between(0, 1000)} ${between(60, 900)}q16 30 0 42q-16 -12 0 -42Z`, '#FFFFFF'),
            ) +
              fill(circle(330, 1440, 250, 44), '#E8DCEC') +
              fill(circle(300, 1436, 150, 22), '#FFF6E8') +
              thing('leaf', 276, 1450, 92, { colour: '#5AA852', turn: -50 }) +
              thing('leaf', 336, 1450, 92, { colour: '#4A984A', turn: 50 }) +
              times(
                5,
                k =>
                  `<g transform="translate(306 1346) rotate(${k * 72})">${fill('M0 0C-30 -16 -26 -52 0 -58C26 -52 30 -16 0 0Z', '#FFE25A')}</g>`,
              ) +
              fill(circle(306, 1346, 13), '#E8A22A'),
          ),
        ],
        {
          dark: [gloom('foot', 500, 0.3)],
          light: [
            shaft('450 240,570 240,760 1500,240 1500', '#FFF2C0', 0.7, 0.1),
            shine(510, 420, 420, '#FFF0C0', 0.6),
          ],
        },
      ),
    // The yard, where the sleighs wait.
    snow: () =>
      plate(
        [
          sky(['#31508E', '#7E9CCC', '#C2D4EA'], 900),
          masonry(0, 260, 1000, 700, '#6684BC', { high: 62, wide: 150 }),
          times(6, i => rect(i * 190 - 30, 190, 116, 90, '#6684BC') + rect(i * 190 - 36, 176, 128, 24, SNOW, 10)),
          door(120, 960, 260, 520, '#3A4C8A', { arch: true, kind: 'planks', frame: '#A8C6E4' }),
          [560, 760].map(x => pane(x, 420, 110, 240, '#FFE2A0', { shape: 'arch', frame: '#DCEAF6' })).join(''),
          ground(950, ['#F2F8FC', '#B8CCE4']),
          rect(0, 940, 1000, 40, SNOW, 20),
          thing('sled', 700, 1280, 190, { colour: '#B8485E' }),
          thing('streetlamp', 470, 1100, 560, { colour: '#2E4070' }),
          rocks(1778, 170, '#DCE8F4', { count: 4, seed: 4 }),
          flakes(190, '#FFFFFF', { size: 16 }),
        ],
        {
          dark: [gloom('top', 400, 0.45), gloom('foot', 420, 0.3)],
          light: [shine(470, 590, 300, '#FFE2A8', 0.8), shine(660, 540, 260, '#FFE2A8', 0.4)],
        },
      ),
    // The pass, and no way to see the road.
    storm: () =>
      plate(
        [
          sky(['#1A2648', '#46608E', '#8AA2C2'], 960),
          peaks(980, 700, '#2A3E6C', { seed: 17, count: 3, snow: '#B8CCE2' }),
          bands(300, 960, 12, '#DCE8F2', { opacity: 0.4 }),
          hill(1080, 110, '#C2D2E6', { seed: 5, to: '#6A84AE' }),
          area('420 1060,520 1050,700 1778,60 1778', '#9AB2D0'),
          wood('fir', 1180, 360, '#1E3054', { from: 600, to: 1080, count: 5 }),
          wood('bare', 1500, 620, '#14203E', { from: -30, to: 170, count: 1 }),
          many(120, 6, ({ between }) =>
            line(
              `M${between(-100, 1000)} ${between(0, 1778)}l${between(60, 190)} ${between(14, 50)}`,
              '#FFFFFF',
              between(2, 7),
              { opacity: 0.55 },
            ),
          ),
        ],
        { lift: 230, dark: [gloom('top', 480, 0.5), gloom('foot', 460, 0.45)] },
      ),
  },
};
