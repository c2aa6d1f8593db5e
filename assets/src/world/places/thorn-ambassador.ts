/*
 * Draws an office overgrown by its chair, a clipped garden and a forest path as SVG markup. Each
 * view returns a plate whose layers are listed from back to front, and the order carries meaning:
 * a plant listed after a chair grows over it, and one listed before it grows behind. The vine
 * helper uses one path string twice, once for the stem and once as the source of places for
 * leaves. Repeated objects come from small tables of position and scale, with the far ones first.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { shelves } from './kit/furnishing';
import { bands, blades, bough, clouds, ground, sky, wood } from './kit/land';
import { pane, room } from './kit/rooms';
import { area, fill, gloom, line, many, plate, rect, shaft, thing, times } from './kit/sheet';
import { near } from './kit/town';

/**
 * The names take their colours in order, so the two lists must be changed together.
 */
const [INK, FERN, LEAF, PAPER, BARK] = ['#26301E', '#4E6E3A', '#8AA858', '#F4E8C8', '#8A5E3A'];

/**
 * Draws the stem, then 16 leaves near the points named in d. The path must be written with
 * absolute commands that take whole x and y pairs, as M and C do; H, V, arcs or relative steps
 * would pair the wrong numbers. A second M is fine and gives two stems that share the leaves. The
 * size scales the stem and the leaves but not how far they stray.
 */
const vine = (d: string, seed: number, size = 1) =>
  line(d, BARK, 15 * size) +
  many(16, seed, ({ between }) => {
    // Reads the coordinates back out of the path as one flat list: x, y, x, y. A path without a
    // number would give null here and throw at map. Control points are taken along with the ends,
    // so some leaves hang a little off the stem.
    const numbers = d.match(/-?[\d.]+/g)!.map(Number);
    // Picks a pair and doubles it, so k is even and lands on an x with its y right after it. The
    // first vine in the office has 14 numbers, or 7 pairs; a draw of 4.6 becomes 4, then 8, giving
    // the point 860, 400.
    const k = Math.floor(between(0, numbers.length / 2)) * 2;
    // Leaves stray evenly to the left and right but up to 60 down and only 30 up, so they tend to
    // hang. The draws are made in the written order, x, y, size, colour, turn; putting another
    // among them would change what the later ones receive.
    return thing('leaf', numbers[k]! + between(-50, 50), numbers[k + 1]! + between(-30, 60), between(34, 70) * size, {
      colour: between(0, 1) < 0.5 ? LEAF : FERN,
      turn: between(-80, 80),
    });
  });

/**
 * A clipped tree is three balls at heights 130, 240 and 320 with radii 74, 54 and 34. The lowest
 * reaches down to 56, over the top of the 60 high trunk, and the others overlap the ball beneath,
 * so no gap shows; keep that when changing a radius. In the forest the pale bands lie between the
 * bare trees and the poplars, which sets the bare ones further off. The big trunks run up to y -20
 * so that their tops are cut by the page, and the blades come last, in front of everything.
 */
export const thornAmbassador: Places = {
  manner: {
    screen: 'hatch',
    size: 7,
    angle: 38,
    rough: 0.45,
    shadow: '#2E3A2A',
    inks: [INK, '#6A7A4A', '#C8B47A', PAPER],
    pull: 0.3,
    pen: '#2E2A1C',
    stray: 1.4,
    paper: 0.06,
  },
  views: {
    // The chair that was offered him has put out leaves.
    '': () => {
      // The back wall ends at 960, which is where the first two vines take root.
      const office = room({ wall: '#C8CBA0', floor: '#B8844E', back: [100, 50, 900, 960], skirting: BARK });
      // Two vines come before the armchair and the third after it, so the chair stands among them.
      // The trees in the window run from 440 to 700, wider than the pane's 470 to 680, to leave no
      // bare edge. The writing on the sheet widens by 10 a line, from 330 to 410, to follow paper
      // that spreads towards the viewer.
      return plate(
        [
          office.drawing,
          shelves(
            130,
            130,
            260,
            640,
            BARK,
            ['books', 'books', 'books', 'books'],
            ['#8A3A3A', '#3E5E5A', '#C89A4A', '#5E6A3A', '#6A4A5E'],
            5,
          ),
          pane(470, 190, 210, 380, '#DCE8C8', {
            frame: PAPER,
            shape: 'arch',
            bars: [2, 3],
            view: wood('round', 560, 260, LEAF, { from: 440, to: 700, count: 3 }),
          }),
          vine('M690 960C760 760 640 600 780 470C860 400 780 260 900 150', 4, 1.1),
          vine('M690 960C600 860 560 800 470 760', 9, 0.8),
          thing('armchair', 740, 1160, 400, { colour: '#6A8A4A' }),
          vine('M640 1150C560 1060 640 960 600 860M860 1150C930 1040 850 960 900 820', 6, 0.9),
          near.table(1330, '#A8704A'),
          area('250 1390,640 1376,700 1778,190 1778', PAPER),
          times(9, i => line(`M${280 - i * 5} ${1430 + i * 38}L${610 + i * 5} ${1420 + i * 38}`, BARK, 4)),
          thing('inkpot', 120, 1420, 130),
          thing('feather', 170, 1370, 190, { turn: 20 }),
          thing('acorn', 830, 1440, 100),
        ],
        {
          dark: [gloom('foot', 340, 0.35), gloom('top', 200, 0.25)],
          light: [shaft('480 200,680 200,760 1400,320 1400', '#FFFBDC', 0.4, 0.03)],
        },
      );
    },
    // A very correct garden. It has been clipped since before you were born.
    garden: () =>
      plate(
        [
          sky(['#A8C8B8', '#E2E8C8', PAPER], 800),
          clouds(3, 170, 330, '#FFFFFF', { size: 120 }),
          rect(330, 470, 360, 330, '#E2D2A4'),
          rect(314, 450, 392, 30, BARK),
          fill('M300 454L510 340L720 454Z', '#8A5A4A'),
          times(8, i =>
            rect(360 + (i % 4) * 82, 510 + Math.floor(i / 4) * 120, 44, 76, i === 5 ? '#FFE29A' : '#5E7A7A'),
          ),
          rect(0, 780, 1000, 1000, '#9AB868'),
          area('460 790,560 790,900 1778,120 1778', '#E2CFA0'),
          [
            [150, 900, 1],
            [860, 900, 1],
            [60, 1190, 1.7],
            [960, 1190, 1.7],
          ]
            .map(
              ([x, y, u]) =>
                rect(x! - 9 * u!, y! - 60 * u!, 18 * u!, 60 * u!, BARK) +
                [
                  [0, 130, 74],
                  [0, 240, 54],
                  [0, 320, 34],
                ]
                  .map(
                    ([, h, r]) =>
                      fill(circle(x!, y! - h! * u!, r! * u!), FERN) +
                      fill(circle(x! - 14 * u!, y! - (h! + 12) * u!, r! * 0.6 * u!), '#6A8E46'),
                  )
                  .join(''),
            )
            .join(''),
          [
            [250, 960, 190],
            [760, 960, 190],
          ]
            .map(([x, y, w]) => rect(x! - w! / 2, y! - 50, w!, 64, '#5E7E3E'))
            .join(''),
          thing('fountain', 505, 1010, 210),
          area('-20 1400,330 1400,250 1778,-20 1778', FERN),
          area('1020 1400,700 1400,790 1778,1020 1778', FERN),
          rect(-20, 1390, 356, 24, '#7A9E4E'),
          rect(694, 1390, 340, 24, '#7A9E4E'),
          thing('scissors', 250, 1390, 130, { turn: 30 }),
          many(7, 4, ({ between }, i) => thing('rose', 50 + i * 34, between(1480, 1760), 110)),
        ],
        { dark: [gloom('foot', 320, 0.3)] },
      ),
    // Where the paths stop, and the wood begins to listen.
    forest: () =>
      plate(
        [
          sky(['#4E6A4E', '#A8B878', '#F4E8B0'], 1000),
          wood('bare', 980, 700, '#8A9A6A', { count: 6, seed: 3 }),
          bands(560, 980, 8, '#F4EFC8', { opacity: 0.45 }),
          wood('poplar', 1060, 620, '#6A8A52', { count: 5, seed: 8 }),
          ground(1040, ['#7A9A52', '#2E4428']),
          fill(
            'M420 1040C520 1180 300 1300 480 1480C560 1560 470 1680 520 1778H860C760 1640 800 1520 660 1420C520 1310 640 1160 520 1040Z',
            '#D2BE8A',
          ),
          [
            [90, 1260, 170],
            [900, 1330, 210],
          ]
            .map(
              ([x, y, w]) =>
                fill(
                  `M${x! - w! * 0.9} ${y}C${x! - w! * 0.4} ${y! - 60} ${x! - w! * 0.4} ${y! - 300} ${x! - w! * 0.5} -20H${x! + w! * 0.5}C${x! + w! * 0.4} ${y! - 300} ${x! + w! * 0.4} ${y! - 60} ${x! + w! * 0.9} ${y}Z`,
                  BARK,
                ) + times(4, i => line(`M${x! - w! * 0.3 + i * w! * 0.2} ${y! - 90}V${60 + i * 50}`, '#5E3E26', 7)),
            )
            .join(''),
          fill(circle(118, 560, 44, 60), INK),
          bough(170, 230, 420, LEAF, { seed: 4, leaf: 1.3 }),
          bough(820, 120, 380, FERN, { flip: true, seed: 7, leaf: 1.3 }),
          thing('axe', 330, 1400, 250, { turn: -20 }),
          thing('stump', 330, 1440, 130),
          thing('fox', 690, 1170, 100),
          thing('acorn', 560, 1600, 90),
          blades(1790, 260, '#26381E', { count: 50 }),
        ],
        {
          dark: [gloom('top', 240, 0.35), gloom('foot', 360, 0.4)],
          light: [shaft('420 0,640 0,760 1400,360 1400', '#FFFBD0', 0.5, 0.05)],
        },
      ),
  },
};
