/*
 * Describes the places of one story as a drawing manner plus views that are functions, so a
 * picture is built when its view is called. A view hands createPlaceDrawing a list of shape
 * strings ordered from back to front, along with separate dark and light effects. Coordinates
 * share a grid 1000 wide and a little under 1800 high, with floors drawn slightly past the bottom.
 * The small helpers return strings too, which lets a view join them, reuse them or recolour them
 * before the picture is put together.
 */
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawClouds, drawGround, drawSky, drawStars } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
} from './kit/placeDrawing';
import { drawFloorboards } from './kit/rooms';
import { drawMasonry } from './kit/town';

const [INK, WINE, GOLD, CREAM, BLUE] = ['#2A141C', '#8A2E34', '#F2B84A', '#FFF0CC', '#2E4A6E'];

/**
 * Drawn point up around an origin at the end of the grip, so `x` and `y` place the grip and `turn`
 * swings the blade. For h = 330 the tip is at -330 and the guard's upper edge at -66. A turn near
 * 180 makes it hang point down.
 */
const sword = (x: number, y: number, h: number, turn: number) =>
  place(
    fill(`M0 ${-h}L${h * 0.035} ${-h * 0.9}V${-h * 0.2}H${-h * 0.035}V${-h * 0.9}Z`, '#D8E0E4') +
      rect(-h * 0.13, -h * 0.2, h * 0.26, h * 0.035, GOLD) +
      rect(-h * 0.025, -h * 0.17, h * 0.05, h * 0.17, WINE),
    { x, y, turn },
  );
const cypress = (x: number, y: number, h: number) =>
  fill(
    `M${x} ${y - h}C${x + h * 0.15} ${y - h * 0.5} ${x + h * 0.1} ${y - h * 0.1} ${x} ${y}C${x - h * 0.1} ${y - h * 0.1} ${x - h * 0.15} ${y - h * 0.5} ${x} ${y - h}Z`,
    '#2E4A44',
  );

export const schoolOfLosingPlaces: StoryPlaces = {
  manner: {
    screen: 'brush',
    rough: 0.34,
    shadow: '#24142E',
    inks: [INK, '#8A3A3E', '#E08A4A', '#F8CC8A', '#FFF8E2'],
    pull: 0.2,
    stray: 1.2,
  },
  views: {
    '': () =>
      createPlaceDrawing(
        [
          drawSky(['#1A1A4E', '#5A2E78', '#D8607A', '#FFB06A'], 800),
          drawStars(90, 560, CREAM),
          fill(circle(500, 400, 286), '#FFE6B0') + fill(circle(460, 370, 236), '#FFF4D6'),
          [
            [380, 300, 40],
            [610, 520, 54],
            [650, 290, 24],
          ]
            .map(([x, y, r]) => fill(circle(x!, y!, r!), '#F8D8A0'))
            .join(''),
          drawLine('M1010 700C930 420 800 250 690 300', CREAM, 9, { strokeDasharray: '4 32' }),
          drawPlacedThing('shoe', 500, 560, 340, { colour: WINE, turn: -26 }),
          cypress(70, 900, 620) + cypress(180, 900, 440) + cypress(930, 900, 520),
          drawMasonry(-10, 760, 1020, 300, '#7A3E5E', { high: 56, wide: 130, seam: '#542A4A' }),
          drawRepeatedly(12, i => fill(`M${i * 92 - 20} 744q46 -60 92 0Z`, i % 2 ? '#C8584E' : '#A8404A')) +
            rect(-10, 740, 1020, 34, '#E8886A'),
          fill('M390 1060V900C390 780 610 780 610 900V1060Z', '#FFC86A'),
          fill('M390 1060V900C390 780 610 780 610 900V1060H570V910C570 830 430 830 430 910V1060Z', '#542A4A'),
          rect(0, 1056, 1000, 730, '#4A2650') + drawFloorboards(1056, '#3A1C44', { spread: 340 }),
          fillArea('430 1056,570 1056,860 1790,140 1790', '#FFB86A', { opacity: 0.55 }),
          [
            [250, 1360, -66, 1.3],
            [700, 1530, 58, 1.5],
          ]
            .map(([x, y, turn, scale]) =>
              place(
                drawLine(
                  'M-34 -52C-66 -110 -30 -150 0 -150C34 -150 64 -110 34 -52L110 -96L128 -66L44 -4L40 60L96 150L62 168L0 84L-44 176L-80 160L-40 56L-44 -2L-120 40L-136 8Z',
                  CREAM,
                  10,
                ),
                { x: x!, y: y!, turn: turn!, scale: scale! },
              ),
            )
            .join(''),
          sword(850, 1030, 330, 172),
        ],
        {
          dark: [drawEdgeShadow('foot', 260, 0.35)],
          light: [drawShine(500, 400, 480, '#FFE2A0', 0.35), drawShine(500, 960, 240, '#FFC86A', 0.5)],
        },
      ),
    names: () => {
      // Groups are four uprights and a slash, so each stands for five. The last row stops after
      // three groups, giving 7 * 6 + 3 = 45 groups and 225 strokes; changing either limit changes
      // that total.
      const tallies = drawRepeatedly(8, r =>
        drawRepeatedly(6, c => {
          const [x, y] = [70 + c * 150, 700 + r * 84];
          return r === 7 && c > 2
            ? ''
            : drawRepeatedly(4, k => drawLine(`M${x + k * 25} ${y}l${(k + r) % 3} 50`, '#FFE8DC', 9)) +
                drawLine(`M${x - 14} ${y + 44}L${x + 92} ${y + 4}`, '#FFE8DC', 9);
        }),
      );
      const washing = [
        drawPlacedThing('shirt', 170, 560, 410, { colour: '#FFF2D2' }),
        sword(400, 150, 470, 180),
        drawPlacedThing('helmet', 590, 500, 300, { colour: '#C8D2E2' }),
        drawPlacedThing('trousers', 830, 600, 440, { colour: GOLD }),
      ].join('');
      // Makes the shadow from the finished washing by swapping its colours for one, so the two
      // outlines can't drift apart. The pattern matches just double-quoted fill and stroke
      // attributes with six hex digits; a short or named colour would keep its own hue. `$1` puts
      // back the attribute name, and replaceAll throws if the pattern loses its g flag.
      const shadow = washing.replaceAll(/(fill|stroke)="#[0-9A-Fa-f]{6}"/g, '$1="#6A1830"');
      // The shadow goes under the rope, the washing over it and the pegs last, so they seem to
      // grip the cloth. Peg positions are tied to the garments: 110 and 230 are the shirt's 170
      // minus and plus 60, and 770 and 890 do the same for the trousers at 830.
      return createPlaceDrawing(
        [
          drawMasonry(0, 0, 1000, 1500, '#C8484A', { high: 88, wide: 200, seed: 4, seam: '#A83440' }),
          tallies,
          `<g transform="translate(64 70)" opacity=".6">${shadow}</g>`,
          drawLine('M-20 130Q500 200 1020 120', CREAM, 10),
          washing,
          [110, 230, 400, 590, 770, 890].map(x => rect(x - 11, 130, 22, 66, '#8A4A2A', 6)).join(''),
          rect(0, 1440, 1000, 340, '#5A1E34') + rect(0, 1440, 1000, 16, '#8A3448'),
          drawPlacedThing('basket', 240, 1640, 260, { colour: GOLD }),
          drawPlacedThing('bathtub', 660, 1640, 260, { colour: '#F2D8D8' }),
        ],
        {
          dark: [drawEdgeShadow('foot', 300, 0.4), drawEdgeShadow('left', 140, 0.25)],
          light: [drawShine(560, 360, 560, '#FFE0A0', 0.4)],
        },
      );
    },
    arena: () =>
      createPlaceDrawing(
        [
          drawSky(['#3E8AC0', '#A8D8E0', CREAM], 600),
          drawClouds(3, 150, 320, '#FFFFFF', { size: 110 }),
          drawRepeatedly(
            5,
            r =>
              fill(
                `M-40 ${430 + r * 84}Q500 ${350 + r * 84} 1040 ${430 + r * 84}V1000H-40Z`,
                r % 2 ? '#E8B07A' : '#D8985E',
              ) +
              drawManyRandomly(34, r + 2, ({ between, pick }, i) => {
                const x = i * 31 + between(-8, 8);
                // Follows the curve of the tier behind. That curve starts at 430 and rises 40 in
                // the middle, and this one starts at 446 and rises 39, so heads stay about 16
                // below the edge across the row. In the first tier x = 500 gives 407, against 390
                // for the edge. Changing the tier's curve means changing this too.
                const y = 446 + r * 84 - 78 * (1 - ((x - 500) / 540) ** 2) * 0.5;
                return (
                  fill(circle(x, y, 10), pick(['#E8C0A0', '#A87454', '#6E4634'])) +
                  rect(x - 13, y + 9, 26, 34, pick([WINE, BLUE, GOLD, CREAM, '#5E8A5A']), 9)
                );
              }),
          ),
          drawRepeatedly(
            6,
            i =>
              rect(60 + i * 176, 190, 9, 240, INK) +
              fill(`M${69 + i * 176} 194q50 24 92 0v60q-46 24 -92 0Z`, i % 2 ? WINE : GOLD),
          ),
          drawMasonry(-10, 860, 1020, 170, '#C88A5E', { high: 56, wide: 130 }),
          arch(410, 1030, 180, 160, INK),
          drawGround(1025, ['#F2D29A', '#C8905E']),
          fill(circle(500, 1380, 560, 190), '#F8E0B0'),
          drawLine('M-60 1380a560 190 0 0 1 1120 0', CREAM, 8),
          sword(230, 1440, 330, -14),
          sword(790, 1440, 330, 14),
          drawManyRandomly(18, 9, ({ between }) => drawPlacedThing('rose', between(40, 960), between(1180, 1700), 74)),
        ],
        {
          dark: [drawEdgeShadow('foot', 360, 0.35)],
          light: [drawLightShaft('300 0,700 0,900 1500,100 1500', '#FFFBE2', 0.3, 0.1)],
        },
      ),
  },
};

/**
 * A hoisted declaration, so the views above can call it. The sides stop at 0.6 of `h`, and the
 * control points at 1.1 lift the curve to 0.25 * 0.6 + 0.75 * 1.1 = 0.975 of it: for h = 160 the
 * top is 156 above the foot.
 */
function arch(x: number, foot: number, w: number, h: number, colour: string) {
  return fill(
    `M${x} ${foot}V${foot - h * 0.6}C${x} ${foot - h * 1.1} ${x + w} ${foot - h * 1.1} ${x + w} ${foot - h * 0.6}V${foot}Z`,
    colour,
  );
}
