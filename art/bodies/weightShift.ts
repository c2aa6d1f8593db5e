/*
 * Gives a plainly standing figure a relaxed stance by swapping in one of a few leg positions and
 * moving neck and hip to match. The face supplies the seed, so the same face gets the same stance
 * each time.
 */
import type { Face } from '../heads/face';
import { standingArmPositions } from './gestures';
import type { PersonPose, Point } from './pose';

const ways: readonly { sway: number; legs: PersonPose['legs'] }[] = [
  {
    sway: 8,
    legs: [
      [
        [-44, -236],
        [-82, -2],
      ],
      [
        [32, -238],
        [34, 0],
      ],
    ],
  },
  {
    sway: -8,
    legs: [
      [
        [-32, -238],
        [-34, 0],
      ],
      [
        [52, -242],
        [90, -2],
      ],
    ],
  },
  {
    sway: 6,
    legs: [
      [
        [-20, -244],
        [-64, -4],
      ],
      [
        [34, -238],
        [40, 0],
      ],
    ],
  },
  {
    sway: -7,
    legs: [
      [
        [-36, -238],
        [-44, 0],
      ],
      [
        [60, -246],
        [56, -2],
      ],
    ],
  },
  {
    sway: 4,
    legs: [
      [
        [-50, -236],
        [-80, 0],
      ],
      [
        [46, -238],
        [66, 0],
      ],
    ],
  },
];

const moved = ([x, y]: Point, by: number): Point => [x + by, y];

export const variationSeedOfPerson = ({ among, eyes, brows = 0, hair }: Face) => among ?? eyes + brows + hair;

export function shiftBodyWeightToOneLeg(pose: PersonPose, from: PersonPose, face: Face): PersonPose {
  // Compares by reference: legs that are a copy with equal numbers leave the pose as it is.
  if (from.legs !== standingArmPositions) return pose;
  // Multiplying by 3 spreads neighbouring seeds over the five ways: 0, 1, 2, 3, 4 pick 0, 3, 1, 4,
  // 2. The seed must be a whole number, not negative.
  const { sway, legs } = ways[(variationSeedOfPerson(face) * 3) % ways.length]!;
  // The hip moves further than the neck, so the body leans: a sway of 8 shifts them by 11.2 and 4.
  return { ...pose, neck: moved(pose.neck, sway * 0.5), hip: moved(pose.hip, sway * 1.4), legs, sway };
}
