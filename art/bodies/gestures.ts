import type { Feeling } from '../heads/miens';
import type { Pose } from './pose';

/** The legs of whoever only stands there: everybody has a way of their own (`weight.ts`). */
export const standing = [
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
const onHip = [
  [-184, -630],
  [-74, -500],
] as const;

/** What people do with their hands while they only stand there and talk. */
export const gestures = {
  akimbo: {
    neck: [0, -792],
    hip: [0, -460],
    arms: [
      onHip,
      [
        [188, -630],
        [80, -500],
      ],
    ],
    legs: standing,
    nod: -4,
  },
  /** The arms as they hang. */
  loose: {
    neck: [10, -786],
    hip: [0, -460],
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
    legs: standing,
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
    legs: standing,
    nod: -2,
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
    legs: standing,
    nod: -3,
  },
  /** A hand at the back of the head. */
  scratch: {
    neck: [6, -786],
    hip: [0, -460],
    arms: [
      [
        [-206, -800],
        [-84, -930],
      ],
      [
        [112, -606],
        [84, -452],
      ],
    ],
    legs: standing,
    nod: 7,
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
    legs: standing,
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
    legs: standing,
    nod: 14,
  },
  /** The hands behind the back. */
  stroll: {
    neck: [-4, -790],
    hip: [0, -460],
    arms: [
      [
        [-126, -606],
        [-30, -498],
      ],
      [
        [128, -604],
        [36, -496],
      ],
    ],
    legs: standing,
    nod: 2,
    isBack: true,
  },
  /** Something is held up beside the shoulder, to be seen. */
  show: {
    neck: [-8, -788],
    hip: [0, -460],
    arms: [
      hanging,
      [
        [166, -616],
        [184, -752],
      ],
    ],
    legs: standing,
    nod: 3,
  },
  /** In both hands, before the chest. */
  cradle: {
    neck: [0, -788],
    hip: [0, -460],
    arms: [
      [
        [-138, -600],
        [-22, -600],
      ],
      [
        [142, -600],
        [62, -600],
      ],
    ],
    legs: standing,
    nod: 7,
  },
  /** A thumb behind the lapel, the other hand on the hip. */
  lapel: {
    neck: [0, -792],
    hip: [0, -460],
    arms: [
      onHip,
      [
        [164, -606],
        [66, -690],
      ],
    ],
    legs: standing,
    nod: -5,
  },
  /** Both hands say so, too. */
  explain: {
    neck: [6, -784],
    hip: [0, -460],
    arms: [
      [
        [-150, -600],
        [-124, -700],
      ],
      [
        [156, -600],
        [190, -690],
      ],
    ],
    legs: standing,
    nod: 5,
  },
  /** A fist that means it. */
  vow: {
    neck: [4, -786],
    hip: [0, -460],
    arms: [
      onHip,
      [
        [160, -600],
        [150, -726],
      ],
    ],
    legs: standing,
    nod: 4,
  },
} satisfies Record<string, Pose>;

/** What hands do of themselves while somebody feels like that. */
export const manners: Partial<Record<Feeling, keyof typeof gestures>> = {
  smirk: 'lapel',
  wink: 'akimbo',
  anger: 'vow',
  thinking: 'folded',
  surprise: 'swear',
  worry: 'clasp',
  sorrow: 'clasp',
};
