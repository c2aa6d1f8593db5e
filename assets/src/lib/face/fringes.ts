/*
 * Shapes the hair at the front of the head, from the forehead to the ears. `sideGuides` gives two
 * border locks, which the caller fills in with `fan`, mirrors for the left side and combs; the
 * drawing from `over` then goes on top. `partings` feeds both those guides and the hairline of the
 * cap. Random offsets come from the `chance` handed in, so the order of the draws is part of how a
 * seed looks.
 */
import { mix, shade } from '../colour';
import type { Spine } from '../path';
import { points, smooth, stroke } from '../path';
import type { Chance } from '../random';
import { beam, group, path } from '../svg';
import type { HairColour } from './hair';
import { dome, fan } from './hair';

/**
 * The tables keyed by this type are partial: a fringe that is missing there parts at 0 degrees,
 * takes the default inner guide or lays nothing over the forehead.
 */
export type Fringe = 'parted' | 'curtain' | 'bangs' | 'swept' | 'wild' | 'back' | 'none';

/** Draws locks in the colour of one head. */
export type Comb = (spines: Spine[], options?: { near?: number; shine?: number }) => string;

/** The lock over the ear and the lock nearest the nose, for the side to which the hair of a parting at `p` degrees falls. */
export function sideGuides(fringe: Fringe, p: number, end: number): [Spine, Spine] {
  // Of the lengths in use only `cropped`, with an end of 14, falls below 60; its outer lock then
  // stops at y 20 whatever `end` is.
  const short = end < 60;
  // Side locks stop at 118 even when the hair is longer: 92 stays 92, but 176 and 300 both become
  // 118.
  const fall = Math.min(end, 118);
  const outer: Spine = short
    ? [dome(p, 8), dome(34, 28), dome(64, 36), [87, -40, 30], [84, -10, 17], [82, 20, 1]]
    : [dome(p, 8), dome(34, 30), dome(66, 42), dome(96, 42), [84, 18 + fall * 0.3, 30], [80, fall, 1]];
  // Every guide here has six stops like `outer`, because `fan` pairs the two guides stop by stop.
  const inner: { [name in Fringe]?: Spine } = {
    curtain: [dome(p, 8), [17, -112, 28], [34, -82, 36], [56, -46, 34], [77, -4, 22], [74, 42, 1]],
    parted: [dome(p, 8), [22, -108, 26], [40, -80, 34], [62, -46, 32], [82, -10, 20], [88, 22, 1]],
    swept: [dome(p, 10), [18, -116, 30], [44, -94, 38], [72, -64, 34], [90, -36, 20], [98, -14, 1]],
  };
  return [
    outer,
    inner[fringe] ?? [dome(p, 8), dome(30, 28), dome(56, 36), [84, -42, 30], [88, -8, 20], [84, fall * 0.5 + 8, 1]],
  ];
}

/** Where the hair parts, in degrees from the crown. */
export const partings: { [name in Fringe]?: number } = { parted: -18, swept: -34, curtain: 2 };

/** What some fringes lay over the forehead. */
export const over: { [name in Fringe]?: (comb: Comb, chance: Chance, colour: HairColour) => string } = {
  // Each half runs from the temple to the middle, so the locks nearest the middle are painted last
  // and overlap their neighbours.
  bangs: (comb, chance) =>
    comb([
      ...fan(
        [dome(-26, 14), [-62, -98, 30], [-72, -60, 30], [-64, -20, 1]],
        [dome(-4, 14), [-14, -98, 32], [-14, -62, 32], [-10, -26, 1]],
        4,
        chance,
        6,
      ),
      ...fan(
        [dome(26, 14), [62, -98, 30], [72, -60, 30], [66, -20, 1]],
        [dome(4, 14), [14, -98, 32], [16, -62, 32], [14, -26, 1]],
        4,
        chance,
        6,
      ),
    ]),
  wild: (comb, chance) => {
    // The root lies 34 inside the round of the head, so the layers above hide where a spike
    // begins.
    const spike = (angle: number, length: number, width: number): Spine => {
      // The tip turns 4 to 16 degrees further clockwise than the spike's own angle, which makes
      // all spikes lean one way: 16 ends between 20 and 32.
      const tip = ((angle + chance.between(4, 16)) * Math.PI) / 180;
      return [
        dome(angle * 0.8, width * 0.7, -34),
        dome(angle * 0.92, width, 2),
        [Math.sin(tip) * (102 + length), -40 - Math.cos(tip) * (104 + length), 1],
      ];
    };
    // The second row stands in the gaps of the first, such as -44 midway between -56 and -32.
    const rows = [
      [-82, -56, -32, -8, 16, 40, 62, 84],
      [-68, -44, -20, 4, 28, 52, 74],
    ];
    // Painted from back to front: long spikes, slightly sunk by `near`, then short ones, then six
    // locks across the brow.
    return (
      comb(
        rows[0]!.map(angle => spike(angle, chance.between(22, 44), 40)),
        { near: 0.85 },
      ) +
      comb(rows[1]!.map(angle => spike(angle, chance.between(4, 22), 42))) +
      comb(
        fan(
          [dome(-34, 16), [-66, -96, 28], [-70, -66, 24], [-62, -30, 1]],
          [dome(12, 16), [26, -98, 30], [40, -72, 28], [58, -38, 1]],
          6,
          chance,
          8,
        ),
      )
    );
  },
  back: (_, { between }, colour) => {
    const shape = smooth(
      points(
        '-86 -4 .3, -101 -50, -78 -118, 0 -152, 78 -118, 101 -50, 86 -4 .3, 76 -52, 46 -84, 0 -92, -46 -84, -76 -52',
      ),
    );
    // `x` runs across the head and 1 - x * x lifts the middle: at 0 a strand climbs from y -94 to
    // -148, at 1 from -36 to -140, closing in from 84 to 30.
    const strand = (x: number): Spine => [
      [x * 84, -36 - 58 * (1 - x * x), 0.6],
      [x * 90, -66 - 56 * (1 - x * x), between(2, 4.5)],
      [x * 66, -100 - 42 * (1 - x * x), between(2, 4)],
      [x * 30, -140 - 8 * (1 - x * x), 0.6],
    ];
    const strands = (count: number) =>
      Array.from({ length: count }, () => stroke(strand(between(-1.02, 1.02)))).join('');
    // The clip cuts off strands that overshoot, while the contour stays outside it to keep its
    // full width.
    return group(
      {},
      path(shape, {
        fill: beam(
          [
            mix(colour.body, colour.glow, 0.2),
            colour.body,
            mix(colour.body, colour.glow, 0.5),
            colour.body,
            colour.root,
          ],
          -30,
          -152,
          20,
          -30,
        ),
      }),
      group(
        { clip: shape },
        path(strands(26), { fill: colour.root, opacity: 0.55 }),
        path(strands(16), { fill: colour.glow, opacity: 0.4 }),
      ),
      path(shape, { fill: 'none', stroke: shade(colour.root, 0.4), strokeWidth: 1, opacity: 0.5 }),
    );
  },
};

/** A shaved head still has its hair. */
export const stubble = ({ body }: HairColour) =>
  path(
    smooth(
      points(
        '-80 -6 .3, -82 -62, -50 -108, 0 -120, 50 -108, 82 -62, 80 -6 .3, 74 -54, 44 -84, 0 -90, -44 -84, -74 -54',
      ),
    ),
    { fill: body, opacity: 0.3, blur: 2.5 },
  );
