/*
 * Gives the posture of a body for each named way to stand, sit or gesture, worked out afresh from
 * the seconds and the part reached. Many blend from hanging arms or standing legs into their full
 * shape by that part, while the seconds drive whatever keeps swinging. Nothing is remembered
 * between calls, so the same numbers give the same posture.
 */
import type { Posture } from '../people/figure';
import { mix } from './kit';

/** How people stand, sit and kneel, and what their arms do: some seconds after they began, as far as they have got. */

type Pose = (seconds: number, part: number) => Posture;

/**
 * 6.283 is about one full turn, so the speed is in swings per second and the result stays between
 * -1 and 1.
 */
const wave = (seconds: number, speed: number) => Math.sin(seconds * speed * 6.283);
/**
 * Where arms start from at part 0; a posture that blends from here joins on to somebody who just
 * stands.
 */
const HANG = [
  [16, 8],
  [-16, -8],
] as const;
type Arms = NonNullable<Posture['arms']>;
/**
 * Each number goes to the one in the same place, so both must name the limbs in the same order.
 * Legs are blended with it too, as they have the same shape.
 */
export const towards = (a: Arms, b: Arms, part: number): Arms => [
  [mix(a[0][0], b[0][0], part), mix(a[0][1], b[0][1], part)],
  [mix(a[1][0], b[1][0], part), mix(a[1][1], b[1][1], part)],
];
const STAND = [
  [7, 3],
  [-7, -3],
] as const;

/**
 * Each gives only what it changes. The check at the end keeps the exact names, from which the type
 * of names below is made.
 */
export const postures = {
  // Fully raised, the second number of the waving arm swings between -196 and -148.
  wave: (s, part) => ({
    arms: towards(
      HANG,
      [
        [16, 8],
        [-128, -172 + 24 * wave(s, 1.7)],
      ],
      part,
    ),
    face: 'glad',
    nod: 3 * wave(s, 0.8),
  }),
  bow: (_, part) => ({
    lean: 52 * part,
    nod: 14 * part,
    arms: towards(
      HANG,
      [
        [-6, 0],
        [-30, 34],
      ],
      part,
    ),
    face: 'shut',
  }),
  kneel: (_, part) => ({
    legs: towards(
      STAND,
      [
        [84, 2],
        [6, -84],
      ],
      part,
    ),
    arms: towards(
      HANG,
      [
        [50, 80],
        [-20, 20],
      ],
      part,
    ),
    lean: 8 * part,
    nod: 12 * part,
  }),
  salute: (_, part) => ({
    arms: towards(
      HANG,
      [
        [6, 4],
        [-104, 142],
      ],
      part,
    ),
    face: 'stern',
  }),
  // The shake is added with the same sign to both arms, so they sway to one side together instead
  // of spreading.
  up: (s, part) => {
    const shake = 12 * wave(s, 2.2);
    return {
      arms: towards(
        HANG,
        [
          [160 + shake * 0.5, 166 + shake],
          [-160 + shake * 0.5, -166 + shake],
        ],
        part,
      ),
      face: 'cheer',
    };
  },
  // It takes no part and is at full strength at once.
  clap: s => {
    // Before their chest, and not on their hips.
    const apart = 38 * Math.abs(wave(s, 1.5));
    return {
      arms: [
        [36, -108 - apart],
        [-36, 108 + apart],
      ],
      face: 'laugh',
    };
  },
  point: (_, part) => ({
    arms: towards(
      HANG,
      [
        [92, 90],
        [-18, -6],
      ],
      part,
    ),
    gaze: 0.9,
    lean: 3 * part,
  }),
  pray: (_, part) => ({
    arms: towards(
      HANG,
      [
        [26, -146],
        [-26, 146],
      ],
      part,
    ),
    nod: 14 * part,
    face: 'shut',
  }),
  offer: (_, part) => ({
    arms: towards(
      HANG,
      [
        [60, 84],
        [-40, -70],
      ],
      part,
    ),
    gaze: 0.6,
  }),
  // The arms swing at different speeds so that they do not move in step, and the lips change seven
  // times a second.
  explain: s => ({
    arms: [
      [46 + 12 * wave(s, 0.9), 92 + 30 * wave(s, 0.9)],
      [-40 - 12 * wave(s, 0.7), -90 + 30 * wave(s, 0.7)],
    ],
    miming: { lips: Math.floor(s * 7) % 2 ? 'grin' : 'small' },
  }),
  ponder: (s, part) => ({
    arms: towards(
      HANG,
      [
        [14, 6],
        [-118, 158 + 8 * wave(s, 2)],
      ],
      part,
    ),
    face: 'puzzled',
    nod: 5,
  }),
  // The quick tremble in the lean does not wait for the part: it is there from the start.
  rest: (s, part) => ({
    legs: towards(
      STAND,
      [
        [74, -44],
        [58, -58],
      ],
      part,
    ),
    arms: towards(
      HANG,
      [
        [104, -172],
        [-104, 172],
      ],
      part,
    ),
    lean: 18 * part + 1.2 * wave(s, 7),
    nod: 10,
    face: 'fear',
  }),
  weep: (s, part) => ({
    arms: towards(
      HANG,
      [
        [40, -164],
        [-40, 164],
      ],
      part,
    ),
    nod: 12 + 3 * wave(s, 1.7),
    face: 'sobbing',
  }),
  lotus: s => ({
    legs: [
      [86, -82],
      [-86, 82],
    ],
    arms: [
      [34, 70],
      [-34, -70],
    ],
    face: 'shut',
    nod: 2 * wave(s, 0.25),
  }),
  hold: (_, part) => ({
    arms: towards(
      HANG,
      [
        [20, 60],
        [-20, 20],
      ],
      part,
    ),
  }),
  pocket: (_, part) => ({
    arms: towards(
      HANG,
      [
        [10, -30],
        [-26, 30],
      ],
      part,
    ),
  }),
  // Only the upper half of the wave counts, so the head dips, comes back and pauses before the
  // next nod.
  nod: (s, part) => ({ nod: 12 * part * Math.max(0, wave(s, 1.3)), face: 'glad' }),
  deny: (s, part) => ({ gaze: 0.9 * part * wave(s, 1.2), face: 'stern' }),
  sit: () => ({
    legs: [
      [84, 2],
      [76, -4],
    ],
    arms: [
      [34, 60],
      [-4, 52],
    ],
  }),
  folded: () => ({
    arms: [
      [24, -74],
      [-24, 74],
    ],
  }),
  hips: () => ({
    arms: [
      [46, -38],
      [-46, 38],
    ],
  }),
} satisfies Record<string, Pose>;
export type PostureName = keyof typeof postures;
export const isPosture = (name: string | undefined): name is PostureName => name !== undefined && name in postures;
