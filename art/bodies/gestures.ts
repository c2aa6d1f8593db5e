/*
 * Fixed neck, hip, arm and leg points for standing gestures, and a table that picks one of these
 * poses from a feeling. It is all data and no logic. The poses share a few constants, so a change
 * to the common legs moves every pose here, and a change to a shared far arm moves each pose that
 * uses it.
 */
import type { Feeling } from '../heads/expressions';
import type { PersonPose } from './pose';

/**
 * Despite the name, these points serve as the `legs` of every pose below: knee and then foot,
 * first for the far leg, then for the near one. Both feet have y 0, and because y grows downwards,
 * the knees at about -240 lie above them.
 */
export const standingArmPositions = [
  [
    [-38, -238],
    [-62, 0],
  ],
  [
    [36, -240],
    [46, 0],
  ],
] as const;
/**
 * A far arm that hangs down, elbow first and then hand; `swear` and `show` share it.
 */
const hanging = [
  [-108, -610],
  [-100, -450],
] as const;
/**
 * Far arm of `akimbo`, `lapel` and `vow`. The hand at y -500 ends 40 above their hip at -460, and
 * the elbow sticks out 110 further than the hand.
 */
const onHip = [
  [-184, -630],
  [-74, -500],
] as const;

/**
 * `satisfies` checks the entries against PersonPose but keeps their literal keys, from which the
 * table below takes its value type. An annotation with string keys would let a misspelt pose name
 * pass there.
 */
export const gesturePoses = {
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
    legs: standingArmPositions,
    nod: -4,
  },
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
    legs: standingArmPositions,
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
    legs: standingArmPositions,
    nod: -2,
  },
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
    legs: standingArmPositions,
    nod: -3,
  },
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
    legs: standingArmPositions,
    nod: 7,
  },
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
    legs: standingArmPositions,
    nod: 4,
  },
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
    legs: standingArmPositions,
    nod: 14,
  },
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
    legs: standingArmPositions,
    nod: 2,
    isBack: true,
  },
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
    legs: standingArmPositions,
    nod: 3,
  },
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
    legs: standingArmPositions,
    nod: 7,
  },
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
    legs: standingArmPositions,
    nod: -5,
  },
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
    legs: standingArmPositions,
    nod: 5,
  },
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
    legs: standingArmPositions,
    nod: 4,
  },
} satisfies Record<string, PersonPose>;

/**
 * A feeling without an entry gives undefined, so whoever looks one up has to cope with having no
 * pose.
 */
export const gesturePoseByFeeling: Partial<Record<Feeling, keyof typeof gesturePoses>> = {
  smirk: 'lapel',
  wink: 'akimbo',
  anger: 'vow',
  thinking: 'folded',
  surprise: 'swear',
  worry: 'clasp',
  sorrow: 'clasp',
};
