/*
 * Draws a hand from a pose that gives every finger an angle and a fold. `hand` pairs the four
 * fingers with `knuckles` by index, lets `place` arrange the values for `bone`, and then stacks
 * the pieces. That stacking does the work: straight fingers go under the palm's fill, folded ones
 * and the thumb over it.
 */
import { light, mix, shade } from '../colour';
import type { Point } from '../path';
import { circle, points, smooth, stroke } from '../path';
import { beam, group, path } from '../svg';

/** A finger: where it points (degrees from straight up) and how far it is folded, 0 to 1. */
type Finger = [angle: number, fold: number];
/**
 * Fingers are listed from the one beside the thumb outwards, the same order as `knuckles`.
 */
export type Hand = { thumb: Finger; fingers: [Finger, Finger, Finger, Finger] };

/**
 * `satisfies` checks every pose yet keeps the literal keys, from which `HandName` is made.
 */
export const hands = {
  open: {
    thumb: [-52, 0],
    fingers: [
      [-14, 0],
      [-3, 0],
      [8, 0],
      [21, 0.04],
    ],
  },
  relaxed: {
    thumb: [-34, 0.1],
    fingers: [
      [-6, 0.12],
      [-1, 0.2],
      [4, 0.3],
      [10, 0.4],
    ],
  },
  flat: {
    thumb: [-30, 0.1],
    fingers: [
      [-4, 0],
      [-1, 0],
      [2, 0],
      [6, 0],
    ],
  },
  point: {
    thumb: [-18, 0.45],
    fingers: [
      [-3, 0],
      [0, 1],
      [2, 1],
      [5, 1],
    ],
  },
  fist: {
    thumb: [24, 0.4],
    fingers: [
      [-3, 1],
      [0, 1],
      [2, 1],
      [5, 1],
    ],
  },
  victory: {
    thumb: [20, 0.5],
    fingers: [
      [-13, 0],
      [9, 0],
      [3, 1],
      [6, 1],
    ],
  },
} satisfies { [name: string]: Hand };

export type HandName = keyof typeof hands;

const palm = smooth(points('-11 6 .5, -14 -14, -22 -32, -21 -50, -6 -56, 12 -54, 23 -47, 23 -30, 15 -10, 11 6 .5'));
/** Where each finger grows, how long and how thick it is. */
const knuckles = [
  [-15, -47, 36, 12.6],
  [-3.6, -50, 41, 13],
  [8.4, -48, 37, 12.4],
  [18.4, -42, 28, 10.8],
] as const;

/** A right hand from its wrist at 0 0, the fingers up and the palm to us; mirrored it is the left one. */
export function hand({ thumb, fingers }: Hand, skin: string): string {
  const contour = shade(mix(skin, '#B03A60', 0.4), 0.22);
  const rosy = mix(skin, '#F07F92', 0.38);
  // `rooted` is the part of the length where the contour begins. The thumb passes 0.42, so its
  // base runs into the palm without a line.
  const bone = (x: number, y: number, [angle, fold]: Finger, length: number, width: number, rooted = 0): string => {
    const turn = (angle * Math.PI) / 180;
    // Above 0.7 the finger points back down by 13, whatever its length. Below that, folding
    // shortens it by up to 35%: a length of 28 at 0.4 reaches 22.4.
    const reach = fold > 0.7 ? -13 : length * (1 - 0.5 * fold);
    // `part` goes from 0 at the root to 1 at the tip. The sine is zero at both ends, so a fold
    // bows only the middle, by up to 5.
    const at = (part: number): Point => [
      x + Math.sin(turn) * reach * part + Math.cos(turn) * fold * 5 * Math.sin(part * Math.PI),
      y - Math.cos(turn) * reach * part,
    ];
    const line = (from: number) => smooth([at(from), at((from + 1) / 2), at(1)], { closed: false });
    const look = { fill: 'none', strokeLinecap: 'round' };
    const [x1, y1] = at(1);
    // The contour is the same line, 2.2 wider and painted first, which leaves a rim of 1.1 on
    // either side of the skin.
    return (
      path(line(rooted), { ...look, stroke: contour, strokeWidth: width + 2.2 }) +
      path(line(0), { ...look, stroke: beam([skin, light(skin, 0.1), rosy], x, y, x1, y1), strokeWidth: width }) +
      path(circle(x1 - width * 0.16, y1 - width * 0.1, width * 0.16, width * 0.24), {
        fill: light(skin, 0.8),
        opacity: 0.55,
      })
    );
  };
  // This limit must match the one in `bone`, or a finger that bends down would be hidden under the
  // palm.
  const drawn = fingers.map((finger, i) => ({
    folded: finger[1] > 0.7,
    drawing: bone(...place(knuckles[i]!, finger)),
  }));
  // The palm is painted twice: first as a contour beneath the straight fingers, then as skin that
  // hides their roots but leaves the rim.
  return group(
    {},
    path(palm, { fill: contour, stroke: contour, strokeWidth: 2.2 }),
    ...drawn.filter(({ folded }) => !folded).map(({ drawing }) => drawing),
    path(palm, { fill: beam([rosy, skin, light(skin, 0.1)], 0, 6, 0, -56) }),
    path(
      stroke([
        [-3, -12, 0.4],
        [-8, -27, 1.7],
        [-17, -37, 0.4],
      ]),
      { fill: contour, opacity: 0.4 },
    ),
    ...drawn.filter(({ folded }) => folded).map(({ drawing }) => drawing),
    bone(-12, -20, thumb, 34, 13, 0.42),
  );
}

/**
 * Puts the finger between position and length, as `bone` expects: the first knuckle of `open`
 * gives -15, -47, [-14, 0], 36, 12.6.
 */
const place = ([x, y, length, width]: (typeof knuckles)[number], finger: Finger) =>
  [x, y, finger, length, width] as const;
