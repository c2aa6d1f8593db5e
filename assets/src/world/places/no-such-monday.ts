/*
 * Draws one seaside place in three views: a gallows on a square with a brig offshore, the brig's
 * deck under a crescent moon, and a crowded quay. Each view is a function that builds a list of
 * SVG fragments and hands it to `plate` with its shading, so nothing is drawn until a view is
 * called. The lists run from back to front, because later SVG paints over earlier, and moving an
 * entry changes what hides what. `gallows`, `brig` and `town` keep no state and return strings, so
 * views can reuse them at other sizes.
 */
import { circle } from '../../lib/path';
import type { Places } from './kit';
import { clouds, crescent, ground, hill, orb, sea, sky } from './kit/land';
import { boards } from './kit/rooms';
import { fill, gloom, line, many, plate, rect, shine, thing, times } from './kit/sheet';
import { near, terrace } from './kit/town';

/**
 * Names and colours are paired by position, so a colour put in the middle of one list needs its
 * name at the same place in the other.
 */
const [INK, UMBER, PAPER, STRAW, RED, SLATE] = ['#1E1812', '#6A4E34', '#F0E4C4', '#D2B478', '#B8342A', '#5E7076'];

/**
 * Here `x` is the left of the post, `foot` the top of the platform, and `u` scales every length.
 * The rope starts at 548u, inside a beam whose lower edge is at 540u, so no gap shows between
 * them. With foot 1090 and u 1.06 the noose ends near 768 and the platform legs near 1291. The
 * front rail comes last, to pass before the post.
 */
const gallows = (x: number, foot: number, u: number) =>
  rect(x, foot - 560 * u, 30 * u, 560 * u, UMBER) +
  rect(x - 20 * u, foot - 570 * u, 330 * u, 30 * u, UMBER) +
  line(`M${x + 26 * u} ${foot - 430 * u}L${x + 150 * u} ${foot - 556 * u}`, UMBER, 22 * u) +
  line(`M${x + 250 * u} ${foot - 548 * u}V${foot - 400 * u}`, STRAW, 9 * u) +
  line(
    `M${x + 250 * u} ${foot - 400 * u}c${-44 * u} ${40 * u} ${-30 * u} ${96 * u} 0 ${96 * u}c${30 * u} 0 ${44 * u} ${-56 * u} 0 ${-96 * u}`,
    STRAW,
    9 * u,
  ) +
  rect(x - 80 * u, foot, 470 * u, 40 * u, '#8A6844') +
  times(5, i => rect(x - 60 * u + i * 104 * u, foot + 40 * u, 22 * u, 150 * u, UMBER)) +
  rect(x - 80 * u, foot - 110 * u, 12 * u, 110 * u, RED) +
  rect(x + 376 * u, foot - 110 * u, 12 * u, 110 * u, RED) +
  rect(x - 80 * u, foot - 118 * u, 470 * u, 14 * u, RED);
/**
 * The keel sits at `y` and the masts at about x - 103 and x + 97, which is why the sails use those
 * two offsets: move a mast and its pair must follow. Each sail hangs 116 down from its height `h`,
 * so 430 and 290 leave a gap of 24 between them. In the first view the keel is at 860 but the sea,
 * listed later, begins at 840, so the water covers the bottom of the hull.
 */
const brig = (x: number, y: number, u: number) =>
  fill(
    `M${x - 260 * u} ${y - 90 * u}L${x - 200 * u} ${y}H${x + 190 * u}L${x + 270 * u} ${y - 110 * u}Q${x} ${y - 60 * u} ${x - 260 * u} ${y - 90 * u}Z`,
    UMBER,
  ) +
  rect(x - 110 * u, y - 500 * u, 15 * u, 430 * u, INK) +
  rect(x + 90 * u, y - 460 * u, 15 * u, 390 * u, INK) +
  [
    [-103, 430],
    [-103, 290],
    [97, 400],
    [97, 270],
  ]
    .map(([dx, h]) =>
      fill(
        `M${x + (dx! - 90) * u} ${y - h! * u}H${x + (dx! + 90) * u}Q${x + (dx! + 110) * u} ${y - (h! - 70) * u} ${x + (dx! + 100) * u} ${y - (h! - 116) * u}H${x + (dx! - 100) * u}Q${x + (dx! - 74) * u} ${y - (h! - 60) * u} ${x + (dx! - 90) * u} ${y - h! * u}Z`,
        PAPER,
      ),
    )
    .join('') +
  line(
    `M${x + 268 * u} ${y - 108 * u}L${x + 400 * u} ${y - 190 * u}M${x - 103 * u} ${y - 500 * u}L${x - 256 * u} ${y - 92 * u}`,
    INK,
    6 * u,
  );
/**
 * Both harbour views share these options, seed included, and differ only in foot and height. The
 * strip listed after the houses starts 4 higher than their foot, 846 against 850 on the quay,
 * which hides the join.
 */
const town = (foot: number, high = 190) =>
  terrace(foot, high, ['#D8C296', '#C8A878', '#E2D2AA', '#B89A74'], {
    roof: '#8A4A34',
    top: 'hip',
    wide: 130,
    seed: 21,
    part: 0.4,
    trim: PAPER,
  });

/**
 * The inks run from dark to light. On the quay the gallows follows the crowd in the list, so its
 * rail, at about 789 to 796, crosses in front of the faces.
 */
export const noSuchMonday: Places = {
  manner: {
    screen: 'hatch',
    size: 6,
    angle: 48,
    rough: 0.75,
    shadow: '#2A1E14',
    inks: [INK, '#7A6244', '#D8C08C', PAPER],
    pull: 0.36,
    pen: '#1E1812',
    stray: 1.4,
    paper: 0.08,
  },
  views: {
    // A lovely gallows. It has a rail on.
    '': () =>
      plate(
        [
          sky(['#A88A5E', '#E8CC94', PAPER], 900),
          clouds(3, 250, 480, PAPER, { size: 140 }),
          brig(790, 860, 0.62),
          sea(840, [SLATE, '#8A988A'], PAPER, { to: 960, count: 12 }),
          ground(950, ['#C2A678', '#7A6042']),
          many(70, 4, ({ between }, i) => {
            // The power above 1 packs the stones together near the horizon and spreads them
            // towards the viewer, while the same `t` makes them larger. At i = 35, t is about
            // 0.41, which puts the stone at y 1297 with radii of about 45 and 15.
            const t = (i / 70) ** 1.3;
            return fill(circle(between(0, 1000), 980 + t * 780, 26 + t * 46, 9 + t * 15), '#A88A60');
          }),
          gallows(130, 1090, 1.06),
          thing('barrel', 850, 1360, 290),
          thing('anchor', 690, 1480, 160),
        ],
        { lift: 230, dark: [gloom('foot', 460, 0.45), gloom('top', 240, 0.35)] },
      ),
    // Aboard the brig it is still another day.
    brig: () =>
      plate(
        [
          sky(['#3A4044', '#7A8880', '#D8C69A'], 820),
          crescent(800, 300, 56, PAPER),
          town(800, 120),
          rect(0, 796, 1000, 26, UMBER),
          sea(820, [SLATE, '#2E3A3E'], PAPER, { to: 1000 }),
          rect(0, 960, 1000, 110, '#8A6844'),
          times(15, i => rect(i * 70, 900, 14, 90, UMBER)),
          rect(-10, 880, 1020, 30, '#6A4A30'),
          ground(1060, ['#C89E66', '#6A4A2E']),
          boards(1060, '#5A3E28', { count: 13, spread: 280 }),
          rect(150, -10, 70, 1120, UMBER),
          rect(-10, 250, 560, 30, UMBER),
          fill('M-10 276H520Q470 430 540 560H-10Z', PAPER),
          line('M220 60L1010 890M220 320L900 890', INK, 6),
          times(6, i => line(`M${470 + i * 84} ${322 + i * 88}V${500 + i * 62}`, INK, 4)),
          thing('paperlantern', 330, 860, 150),
          line('M330 560V712', INK, 5),
          fill('M620 1160H860V1330H620Z', '#8A6040'),
          rect(606, 1140, 268, 26, UMBER),
          thing('newspaper', 740, 1150, 90, { turn: 80 }),
          thing('wheel', 250, 1400, 330),
          thing('barrel', 880, 1560, 250),
        ],
        { dark: [gloom('foot', 460, 0.5), gloom('top', 240, 0.4)], light: [shine(330, 790, 360, '#FFE2A0', 0.7)] },
      ),
    // All Marram has come out on the quay to watch the seventh.
    quay: () =>
      plate(
        [
          sky(['#D8C69A', PAPER], 800),
          orb(230, 470, 74, '#FFFBEA'),
          hill(760, 90, '#B8A880', { seed: 5 }),
          rect(540, 320, 110, 500, '#D8C296'),
          fill('M524 324L595 150L666 324Z', SLATE),
          fill(circle(595, 440, 38), PAPER),
          line('M595 440V412M595 440H616', INK, 6),
          town(850),
          rect(0, 846, 1000, 130, '#A88A60'),
          times(12, i => rect(i * 90, 846, 5, 130, INK)),
          many(34, 8, ({ between, pick }, i) => {
            // People stand 30 apart, give or take 8, and are 32 wide, so the row looks packed but
            // uneven. Person 10 lands between 292 and 308, and the last, at about 990, reaches the
            // right edge.
            const x = i * 30 + between(-8, 8);
            const c = pick([RED, SLATE, UMBER, STRAW, PAPER]);
            // Body, head, then hat brim, each over the one before. The shoulders peak at 803 and
            // the head ends at 802, so changing one height means changing the other.
            return (
              fill(`M${x - 16} 850V${812}q16 -18 32 0V850Z`, c) +
              fill(circle(x, 790, 12), '#E8C8A0') +
              rect(x - 15, 776, 30, 6, INK)
            );
          }),
          gallows(700, 850, 0.52),
          sea(970, ['#94A294', SLATE, '#2E3A3E'], PAPER, { count: 24 }),
          thing('rowboat', 280, 1230, 170, { colour: UMBER }),
          near.rail(1440, UMBER, { gap: 150, thick: 34 }),
          thing('goose', 760, 1412, 130),
          line('M90 1778V-10M90 300L-10 500', STRAW, 16),
        ],
        { lift: 220, dark: [gloom('foot', 440, 0.5)] },
      ),
  },
};
