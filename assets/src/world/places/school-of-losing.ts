/*
 * Draws three scenes as layered vector shapes: a yard in the evening, a brick wall covered in
 * tally strokes, and a full arena. Nothing is drawn until a view's function is called; it then
 * hands plate a list that runs from back to front, with patches of gloom and light beside it.
 * Later entries cover earlier ones, so reordering a list changes what hides what. The helpers
 * return strings, which lets the lists join shapes with + or with map and join.
 */
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { clouds, ground, orb, sky, stars } from './kit/land';
import { boards } from './kit/rooms';
import { fill, gloom, line, many, plate, rect, shaft, shine, thing, times } from './kit/sheet';
import { masonry } from './kit/town';

const [INK, WINE, CLAY, GOLD, CREAM, BLUE] = ['#2A141C', '#8A2E34', '#D8784A', '#F2B84A', '#FFF0CC', '#2E4A6E'];

/**
 * Drawn around its own origin, with the end of the grip at 0 and the blade tip at -h, so x and y
 * set down the grip end. Every part is a share of h: at 380 the cross-guard is 98.8 wide and the
 * blade starts 76 from the origin.
 */
const sword = (x: number, y: number, h: number, turn: number) =>
  place(
    fill(`M0 ${-h}L${h * 0.035} ${-h * 0.9}V${-h * 0.2}H${-h * 0.035}V${-h * 0.9}Z`, '#D8E0E4') +
      rect(-h * 0.13, -h * 0.2, h * 0.26, h * 0.035, GOLD) +
      rect(-h * 0.025, -h * 0.17, h * 0.05, h * 0.17, WINE),
    { x, y, turn },
  );
/**
 * x and y mark the foot and h is the full height. A cubic curve stays inside its control points,
 * so a tree of 560 comes out about 106 wide, not the 168 its widest controls suggest.
 */
const cypress = (x: number, y: number, h: number) =>
  fill(
    `M${x} ${y - h}C${x + h * 0.15} ${y - h * 0.5} ${x + h * 0.1} ${y - h * 0.1} ${x} ${y}C${x - h * 0.1} ${y - h * 0.1} ${x - h * 0.15} ${y - h * 0.5} ${x} ${y - h}Z`,
    '#2E4A44',
  );

/**
 * On the wall of defeats, 5 + ((r * 3 + c) % 4) gives 5 to 8 strokes per cell, with no random
 * draw. Eight strokes reach 7 * 26 + 17 = 199, which fits the column step of 290. A gold bar goes
 * under a cell when r + c is a multiple of 5, beginning with the first cell.
 */
export const schoolOfLosing: Places = {
  manner: {
    screen: 'brush',
    rough: 0.34,
    shadow: '#24142E',
    inks: [INK, '#8A3A3E', '#E08A4A', '#F8CC8A', '#FFF8E2'],
    pull: 0.2,
    stray: 1.2,
  },
  views: {
    // The practice floor, after supper. A very good shoe has just come over the wall.
    '': () =>
      plate(
        [
          sky(['#1E2450', '#5A3A6E', '#C8705E'], 800),
          stars(80, 560, CREAM),
          orb(230, 430, 62, CREAM),
          cypress(860, 860, 560),
          cypress(960, 880, 430),
          masonry(-10, 560, 1020, 420, '#C88A5E', { high: 50, wide: 120 }),
          rect(-10, 526, 1020, 44, CLAY),
          times(16, i => fill(`M${i * 68 - 20} 530q34 -44 68 0Z`, i % 2 ? WINE : '#A8483E')),
          thing('shoe', 520, 526, 70, { colour: GOLD, turn: -24 }),
          [90, 330, 700].map((x, i) => arch(x, 980, 150, 330, i === 1 ? '#FFC86A' : INK)).join(''),
          ground(975, ['#D8A070', '#8A5244']),
          boards(975, '#A86E4E'),
          rect(760, 940, 240, 20, WINE),
          [190, 860]
            .map(
              (x, i) =>
                fill(circle(x, 1300 + i * 130, 150, 50), [WINE, BLUE][i]!) +
                fill(circle(x, 1284 + i * 130, 130, 38), ['#B8443E', '#4A6E96'][i]!),
            )
            .join(''),
          sword(560, 1530, 380, 78),
          thing('paperlantern', 620, 830, 150),
          thing('broom', 60, 1270, 400, { turn: -8 }),
        ],
        {
          lift: 200,
          dark: [gloom('top', 260, 0.35), gloom('foot', 460, 0.5)],
          light: [shine(620, 760, 420, '#FFD28A', 0.75), shine(405, 830, 240, '#FFC86A', 0.4)],
        },
      ),
    // Behind the laundry there is a wall. Every defeat of the house is on it.
    names: () =>
      plate(
        [
          rect(0, 0, 1000, 1778, '#6A3A40'),
          masonry(0, 0, 1000, 1180, '#B87A5E', { high: 74, wide: 170, seed: 4 }),
          times(13, r =>
            times(
              3,
              c =>
                times(5 + ((r * 3 + c) % 4), k =>
                  rect(90 + c * 290 + k * 26, 250 + r * 64, 17, 9 + ((k * 7 + r) % 3) * 6, '#6E3A36', 4),
                ) + ((r + c) % 5 === 0 ? rect(84 + c * 290, 280 + r * 64, 190, 5, GOLD) : ''),
            ),
          ),
          line('M-20 170Q480 290 1020 130', CREAM, 7),
          times(5, i =>
            thing(i % 2 ? 'trousers' : 'shirt', 130 + i * 186, 420 - Math.abs(2 - i) * 16, 230, {
              colour: [CREAM, '#E8D8C8', '#D8E0E4'][i % 3]!,
            }),
          ),
          ground(1180, ['#8A5044', '#3A1E28']),
          thing('basket', 190, 1380, 230),
          thing('bathtub', 790, 1390, 240, { colour: '#C8B8A8' }),
          thing('paperlantern', 420, 1290, 170),
        ],
        {
          dark: [gloom('top', 260, 0.5), gloom('foot', 440, 0.5), gloom('right', 300, 0.5)],
          light: [shine(420, 1170, 640, '#FFD08A', 0.8)],
        },
      ),
    // Ten thousand people, and one triangle that goes ting.
    arena: () =>
      plate(
        [
          sky(['#3E8AC0', '#A8D8E0', CREAM], 600),
          clouds(3, 150, 320, '#FFFFFF', { size: 110 }),
          times(
            5,
            r =>
              fill(
                `M-40 ${430 + r * 84}Q500 ${350 + r * 84} 1040 ${430 + r * 84}V1000H-40Z`,
                r % 2 ? '#E8B07A' : '#D8985E',
              ) +
              many(34, r + 2, ({ between, pick }, i) => {
                const x = i * 31 + between(-8, 8);
                // Follows the curved edge of the tier, which rises 40 at x = 500 and nothing at
                // its ends, -40 and 1040. The rise here is 78 * 0.5 = 39, so heads stay 16 to 17
                // below that edge: for r = 0 the middle head is at 407 and the edge at 390. Change
                // one curve without the other and the crowd drifts off its tier.
                const y = 446 + r * 84 - 78 * (1 - ((x - 500) / 540) ** 2) * 0.5;
                return (
                  fill(circle(x, y, 10), pick(['#E8C0A0', '#A87454', '#6E4634'])) +
                  rect(x - 13, y + 9, 26, 34, pick([WINE, BLUE, GOLD, CREAM, '#5E8A5A']), 9)
                );
              }),
          ),
          times(
            6,
            i =>
              rect(60 + i * 176, 190, 9, 240, INK) +
              fill(`M${69 + i * 176} 194q50 24 92 0v60q-46 24 -92 0Z`, i % 2 ? WINE : GOLD),
          ),
          masonry(-10, 860, 1020, 170, '#C88A5E', { high: 56, wide: 130 }),
          arch(410, 1030, 180, 160, INK),
          ground(1025, ['#F2D29A', '#C8905E']),
          fill(circle(500, 1380, 560, 190), '#F8E0B0'),
          line('M-60 1380a560 190 0 0 1 1120 0', CREAM, 8),
          sword(230, 1440, 330, -14),
          sword(790, 1440, 330, 14),
          many(18, 9, ({ between }) => thing('rose', between(40, 960), between(1180, 1700), 74)),
        ],
        { dark: [gloom('foot', 360, 0.35)], light: [shaft('300 0,700 0,900 1500,100 1500', '#FFFBE2', 0.3, 0.1)] },
      ),
  },
};

/**
 * x is the left side of the opening, not its middle. A function declaration is hoisted, so the
 * views above can use it.
 */
function arch(x: number, foot: number, w: number, h: number, colour: string) {
  // The sides run straight up to 0.6 of h, and the crown of the curve reaches 0.25 * 0.6 + 0.75 *
  // 1.1 = 0.975 of h. In the arena, foot 1030 and h 160 put the crown at 874, just below the
  // wall's top at 860.
  return fill(
    `M${x} ${foot}V${foot - h * 0.6}C${x} ${foot - h * 1.1} ${x + w} ${foot - h * 1.1} ${x + w} ${foot - h * 0.6}V${foot}Z`,
    colour,
  );
}
