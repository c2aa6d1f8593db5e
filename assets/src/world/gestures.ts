import type { Pose } from './body';

const legs = [
  [
    [-38, -238],
    [-62, 0],
  ],
  [
    [36, -240],
    [46, 0],
  ],
] as const;
const hanging = [
  [-108, -610],
  [-100, -450],
] as const;

/** What people do with their hands while they only stand there and talk. */
export const gestures = {
  akimbo: {
    neck: [0, -792],
    hip: [0, -460],
    arms: [
      [
        [-184, -630],
        [-74, -500],
      ],
      [
        [188, -630],
        [80, -500],
      ],
    ],
    legs,
    nod: -4,
  },
  /** The weight on one leg, the arms as they hang. */
  loose: {
    neck: [10, -786],
    hip: [-10, -460],
    arms: [
      [
        [-124, -612],
        [-108, -450],
      ],
      [
        [120, -606],
        [84, -452],
      ],
    ],
    legs: [
      [
        [-52, -236],
        [-92, -4],
      ],
      [
        [26, -240],
        [30, 0],
      ],
    ],
    nod: 3,
  },
  folded: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-136, -606],
        [58, -586],
      ],
      [
        [134, -600],
        [-70, -604],
      ],
    ],
    legs,
    nod: -2,
  },
  /** One hand round the other arm. */
  shy: {
    neck: [-6, -784],
    hip: [0, -460],
    arms: [
      hanging,
      [
        [120, -590],
        [-62, -590],
      ],
    ],
    legs,
    nod: 12,
  },
  /** A hand on the heart. */
  swear: {
    neck: [0, -792],
    hip: [0, -460],
    arms: [
      hanging,
      [
        [150, -600],
        [30, -680],
      ],
    ],
    legs,
    nod: -3,
  },
  shrug: {
    neck: [0, -776],
    hip: [0, -460],
    arms: [
      [
        [-150, -610],
        [-214, -690],
      ],
      [
        [156, -610],
        [222, -690],
      ],
    ],
    legs,
    nod: 7,
  },
  /** A hand at the back of the head. */
  scratch: {
    neck: [6, -786],
    hip: [0, -460],
    arms: [
      hanging,
      [
        [214, -800],
        [128, -930],
      ],
    ],
    legs,
    nod: 9,
  },
  /** Hands together, low. */
  clasp: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-116, -600],
        [-20, -500],
      ],
      [
        [122, -600],
        [22, -506],
      ],
    ],
    legs,
    nod: 4,
  },
  /** Bent towards whoever is small, or deaf, or lying. */
  stoop: {
    neck: [74, -752],
    hip: [-20, -458],
    arms: [
      [
        [-70, -590],
        [-54, -440],
      ],
      [
        [150, -580],
        [196, -450],
      ],
    ],
    legs,
    nod: 14,
  },
} satisfies Record<string, Pose>;
