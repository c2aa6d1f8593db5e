/*
 * Draws a shore, a street and a church, each built anew when its function is called. The helpers
 * at the top return loose pieces of SVG text: sand and wind strew strokes over an area, hull and
 * weeds draw one thing at a given spot. The shore is laid out in sheet coordinates, while the
 * street and the church borrow the perspective of room for what stands along their sides. Each
 * list goes from the background to the foreground, and its order decides what is hidden.
 */
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import type { Places } from './kit';
import { pillar } from './kit/furnishing';
import { orb } from './kit/land';
import { pane, room } from './kit/rooms';
import { fill, gloom, line, many, plate, rect, shaft, thing, times } from './kit/sheet';
import { masonry } from './kit/town';

/**
 * INK and PAPER are also the first and last of the manner's inks. The manner's shadow has the same
 * value as INK but is written out, so it does not follow a change here.
 */
const [INK, SEA, PAPER, RED] = ['#0F2430', '#4A7078', '#F1E6CF', '#E0401F'];

/** Lines that a gouge leaves in the sand. */
const sand = (y: number, colour = INK, count = 70) =>
  many(count, 3, ({ between }, i) => {
    // The power keeps more strokes near the horizon. Half-way through the count t is about 0.38,
    // so with y = 850 the stroke lies near 1202 and not at 1314.
    const t = (i / count) ** 1.4;
    const [x, long] = [between(-100, 900), between(60, 240) * (0.5 + t)];
    // One curve runs out bulging upwards and the second returns bulging downwards, which leaves a
    // sliver pointed at both ends: about 4 thick at the horizon and nearly 12 at the foot.
    return fill(
      `M${x} ${y + t * (1778 - y)}q${long / 2} ${-4 - t * 9} ${long} 0q${-long / 2} ${4 + t * 7} ${-long} 0Z`,
      colour,
    );
  });
/**
 * Spreads 34 strokes evenly from the top down to about `to`; with 620 they lie some 18 apart. Each
 * starts 10 high beyond the left edge and runs out to a point. At half opacity, strokes that
 * overlap grow darker.
 */
const wind = (to: number) =>
  many(34, 6, ({ between }, i) =>
    fill(
      `M-40 ${30 + (i * to) / 34}Q${between(200, 600)} ${20 + (i * to) / 34} ${between(500, 1040)} ${34 + (i * to) / 34}Q${between(200, 500)} ${34 + (i * to) / 34} -40 ${40 + (i * to) / 34}Z`,
      SEA,
      { opacity: 0.5 },
    ),
  );
/**
 * Drawn round its own zero point and only then moved, scaled and turned as a whole. The keel lies
 * 60 below that point and the mast top 430 above it, so at 1.15 the keel is 69 away. colour
 * reaches hull, mast and ropes; the stripe stays RED and the sail PAPER.
 */
const hull = (x: number, y: number, u: number, turn: number, colour = INK) =>
  place(
    fill('M-190 -90C-150 30 -90 60 0 60C100 60 160 20 200 -110C100 -70 -100 -64 -190 -90Z', colour) +
      fill('M-176 -62C-100 -40 100 -44 184 -80L176 -56C90 -22 -90 -20 -168 -38Z', RED) +
      rect(-12, -430, 16, 360, colour) +
      fill('M10 -420C110 -330 120 -200 14 -120Z', PAPER) +
      line('M-6 -420L-170 -86M0 -420L180 -104', colour, 5),
    { x, y, scale: u, turn },
  );
/**
 * y is the upper end, since the curves run downwards from it. With h = 300 the five stems hang
 * from 210 to 306 long, 14 apart, bending left and right by turns.
 */
const weeds = (x: number, y: number, h: number) =>
  times(5, i =>
    line(`M${x + i * 14} ${y}q${i % 2 ? 30 : -30} ${h * 0.4} ${i % 2 ? -8 : 8} ${h * (0.7 + i * 0.08)}`, '#2E5A50', 11),
  );

/**
 * On the shore the sea ends at 826, just where the ground begins. The sand starts lower, at 850,
 * so no stroke crosses the horizon, and the hulls come after it to stand on top.
 */
export const lastHorse: Places = {
  manner: {
    screen: 'lines',
    size: 8,
    angle: 8,
    rough: 0.75,
    shadow: '#0F2430',
    inks: [INK, '#3A5E68', '#C8C4B0', PAPER],
    pull: 0.5,
    stray: 3,
    paper: 0.07,
  },
  views: {
    // The sea has left, fast, like somebody who remembers a pan on the stove.
    '': () =>
      plate(
        [
          rect(0, 0, 1000, 1778, PAPER),
          wind(620),
          orb(760, 560, 84, RED),
          fill('M0 800H1000V830H0Z', INK),
          fill('M0 790Q250 750 420 792Q700 830 1000 780V826H0Z', SEA),
          rect(560, 690, 34, 110, INK),
          fill('M550 692L577 600L604 692Z', INK),
          rect(594, 740, 90, 60, INK),
          rect(0, 826, 1000, 960, '#DCCDA8'),
          sand(850),
          hull(760, 1010, 0.82, 17),
          hull(300, 1130, 1.15, -15),
          fill(
            'M420 826C470 1000 380 1200 520 1400C600 1520 560 1660 640 1778H980C840 1640 860 1480 740 1360C560 1200 600 1000 470 826Z',
            '#C2B08A',
          ),
          line('M300 1190C420 1280 620 1300 760 1420', INK, 9),
          thing('anchor', 790, 1560, 200, { colour: INK }),
          masonry(-10, 1560, 330, 230, SEA, { high: 60 }),
          thing('horseshoe', 440, 1640, 80, { colour: RED }),
        ],
        { lift: 300, dark: [gloom('foot', 420, 0.5)] },
      ),
    // Thirty-nine houses, one for each winter, side by side where the sea has put them.
    street: () => {
      // Used for its perspective only: left and right place the houses, while the plate draws its
      // own sky, end and ground. back must still agree with that ground, which starts at 800.
      const way = room({
        wall: SEA,
        floor: '#DCCDA8',
        back: [400, 420, 620, 800],
        laid: 'plain',
        roof: PAPER,
        skirting: INK,
      });
      // One house on the wall, with s as its farther end. The INK strip comes last and overlaps
      // the top of the front by 6, so no gap opens between them. At 1, 1.5, 2.25 and 3.4 the
      // houses stay apart: the first strip ends at 1.44 and the second starts at 1.485.
      const front = (s: number, isLeft: boolean, c: string) => {
        const on = isLeft ? way.left : way.right;
        return (
          on(s, s * 1.42, 470, 800, c) +
          on(s * 1.08, s * 1.18, 540, 640, PAPER) +
          on(s * 1.24, s * 1.36, 660, 800, RED) +
          on(s * 0.99, s * 1.44, 430, 476, INK)
        );
      };
      return plate(
        [
          rect(0, 0, 1000, 1778, PAPER),
          wind(500),
          rect(400, 560, 220, 240, SEA),
          rect(470, 400, 70, 400, INK),
          fill('M456 404L505 260L554 404Z', INK),
          rect(0, 800, 1000, 978, '#DCCDA8'),
          sand(820, INK, 60),
          [1, 1.5, 2.25, 3.4]
            .map((s, i) => front(s, true, i % 2 ? SEA : '#2E4E58') + front(s, false, i % 2 ? '#2E4E58' : SEA))
            .join(''),
          weeds(120, 470, 300),
          weeds(850, 440, 330),
          thing('starfish', 330, 1420, 110, { colour: RED }),
          thing('shell', 660, 1530, 100, { colour: PAPER, edge: INK }),
          thing('chair', 540, 1180, 190, { colour: INK }),
          thing('crab', 210, 1640, 90, { colour: RED }),
        ],
        { dark: [gloom('foot', 420, 0.45), gloom('left', 160, 0.4), gloom('right', 160, 0.4)] },
      );
    },
    // The others go round the tower. The mare walks in at the church door.
    church: () => {
      const nave = room({
        wall: '#A8A890',
        floor: '#C2B08A',
        back: [290, 200, 710, 830],
        laid: 'flags',
        joint: '#8A7E62',
        roof: INK,
      });
      // The shaft of light begins between 440 and 560, the sides of the window; if the window
      // moves, the light must move too. The pillars go from far to near, and the red rope follows
      // so that it hangs in front of them.
      return plate(
        [
          nave.drawing,
          fill('M290 830V420C290 200 710 200 710 420V830Z', '#D2CDB4'),
          pane(440, 330, 120, 300, PAPER, {
            shape: 'arch',
            frame: INK,
            bars: [2, 3],
            sill: false,
            view: fill('M440 560q60 -50 120 0V640H440Z', SEA),
          }),
          [
            [1.15, 52],
            [1.8, 80],
            [2.9, 120],
          ]
            .map(([s, w]) => {
              // Both feet lie on the same floor line and so share one y, which is why only x is
              // taken from the right one. For s = 1.8 they come out at 122 and 878, with y near
              // 1072.
              const [[l, y], [r]] = [nave.at(290, 830, s!), nave.at(710, 830, s!)];
              return (
                pillar(l, y, -10, w!, SEA) + pillar(r, y, -10, w!, SEA) + weeds(l - 20, y - 560 * (s! / 1.6), 130 * s!)
              );
            })
            .join(''),
          line('M620 -10C610 300 640 500 622 930', RED, 20),
          fill(circle(622, 940, 20, 34), RED),
          [
            [330, 1120, 1],
            [300, 1330, 1.4],
          ]
            .map(
              ([x, y, u]) =>
                rect(x! - 120 * u!, y! - 90 * u!, 240 * u!, 26 * u!, INK) +
                rect(x! - 110 * u!, y! - 90 * u!, 22 * u!, 110 * u!, INK) +
                rect(x! + 90 * u!, y! - 90 * u!, 22 * u!, 110 * u!, INK) +
                rect(x! - 120 * u!, y! - 170 * u!, 240 * u!, 24 * u!, INK),
            )
            .join(''),
          thing('boots', 690, 1290, 130, { colour: INK }),
          fill(circle(700, 1400, 190, 26), SEA),
          thing('starfish', 800, 1560, 90, { colour: RED }),
        ],
        {
          dark: [gloom('top', 300, 0.5), gloom('foot', 420, 0.5)],
          light: [shaft('440 360,560 360,800 1500,420 1500', PAPER, 0.6, 0.1)],
        },
      );
    },
  },
};
