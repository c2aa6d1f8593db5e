import { hashOf } from '../../../models/artist/reading';
import { mix } from '../kit';
import { type Posture, STAND, shouldersOf } from './figure';
import type { Frame } from './frames';
import type { Gesture } from './hand';
import type { Bend, Spot } from './limbs';
import type { MienName } from './miens';
import { armTo } from './reach';

/**
 * How somebody stands of whom nobody says what their arms do. What is in their face is in all of them; whoever feels nothing
 * stands in a way of their own. Nobody's arms only hang.
 */

type Hand = Spot | Bend;
interface Ease {
  /** The one behind their body first: where it is from the hip, or how it is bent. */
  arms: readonly [Hand, Hand];
  gestures?: readonly [Gesture | undefined, Gesture | undefined];
  lean?: number;
  nod?: number;
  legs?: readonly [Bend, Bend];
}

/** On one leg more than on the other. */
const EASY: readonly [Bend, Bend] = [
  [15, 5],
  [-3, -2],
];
const APART: readonly [Bend, Bend] = [
  [17, 13],
  [-17, -13],
];
const HIP = { far: [52, -50], near: [-52, 50] } as const;
const LOW = { far: [14, 14], near: [-14, 4] } as const;
const at = (x: number, y: number): Spot => ({ x, y });

const usual: readonly Ease[] = [
  { arms: [LOW.far, HIP.near], legs: EASY },
  { arms: [at(7, -22), at(0, -20)], gestures: ['grip', 'grip'], nod: 2 },
  {
    arms: [
      [8, 2],
      [-22, 36],
    ],
    gestures: [undefined, 'fist'],
    legs: EASY,
  },
  {
    arms: [HIP.far, LOW.near],
    legs: [
      [3, 2],
      [-15, -5],
    ],
  },
  { arms: [at(-22, -68), at(24, -62)], gestures: ['grip', 'flat'], legs: EASY },
];

const laughing: Ease = { arms: [[34, 78], at(0, -42)], gestures: ['open', 'flat'], lean: -6, nod: -7, legs: EASY };
const startled: Ease = {
  arms: [
    [38, 148],
    [-38, -148],
  ],
  gestures: ['open', 'open'],
  lean: -8,
  nod: -3,
  legs: APART,
};
/** One hand before their mouth. */
const stunned: Ease = { arms: [[26, 40], at(10, -126)], gestures: ['open', 'flat'], lean: -7, nod: -2, legs: EASY };
const afraid: Ease = {
  arms: [at(20, -112), at(4, -108)],
  gestures: ['fist', 'fist'],
  lean: -10,
  nod: 5,
  legs: [
    [26, -4],
    [4, -22],
  ],
};
const angry: Ease = { arms: [HIP.far, HIP.near], gestures: ['fist', 'fist'], lean: 5, nod: 3, legs: APART };
const sad: Ease = { arms: [[20, 10], at(8, -70)], gestures: [undefined, 'flat'], lean: 7, nod: 6 };
const weeping: Ease = { arms: [at(22, -128), at(2, -126)], gestures: ['flat', 'flat'], lean: 8, nod: 8 };
const shy: Ease = {
  arms: [at(6, -30), at(0, -26)],
  gestures: ['grip', 'grip'],
  lean: 3,
  nod: 3,
  legs: [
    [2, -6],
    [-2, 4],
  ],
};
const fond: Ease = { arms: [LOW.far, at(2, -84)], gestures: [undefined, 'flat'], lean: 2, nod: 3, legs: EASY };
const proud: Ease = { arms: [HIP.far, HIP.near], gestures: ['fist', 'fist'], lean: -5, legs: APART };
const thoughtful: Ease = { arms: [at(-14, -62), at(10, -116)], gestures: ['grip', 'fist'], legs: EASY, nod: 2 };
const scheming: Ease = { arms: [at(14, -84), at(6, -80)], gestures: ['grip', 'grip'], lean: 8, nod: 3 };
const weary: Ease = {
  arms: [
    [26, 4],
    [2, -6],
  ],
  lean: 10,
  nod: 4,
  legs: [
    [12, -4],
    [-4, -10],
  ],
};
const cheering: Ease = {
  arms: [
    [150, 166],
    [-150, -166],
  ],
  gestures: ['fist', 'fist'],
  lean: -4,
  nod: -6,
  legs: APART,
};

const FELT: Partial<Record<MienName, Ease>> = {
  grin: fond,
  laugh: laughing,
  cheer: cheering,
  smirk: proud,
  sly: scheming,
  wicked: scheming,
  tender: fond,
  love: fond,
  blush: shy,
  guilty: shy,
  proud,
  tired: weary,
  yawn: weary,
  bored: usual[4]!,
  thinking: thoughtful,
  puzzled: thoughtful,
  worry: { ...afraid, lean: 0, legs: EASY },
  sorrow: sad,
  crying: sad,
  sobbing: weeping,
  surprise: startled,
  shocked: stunned,
  fear: afraid,
  scream: afraid,
  disgust: { ...startled, lean: -12 },
  angry,
  furious: angry,
  shout: angry,
  stern: usual[4]!,
};

const bent = (hand: Hand, shoulder: Spot, lean: number, frame: Frame): Bend =>
  'x' in hand ? armTo({ x: hand.x * frame.wide ** 0.5, y: hand.y * frame.trunk }, shoulder, lean) : hand;

/** Whoever sits has their hands on their knees. */
const SEATED: Ease = { arms: [at(44, -16), at(30, -12)], gestures: ['flat', 'flat'] };

/** The one behind their body, and the one before it. */
const both = <T>(each: (i: 0 | 1) => T): readonly [T, T] => [each(0), each(1)];

/** How they are bent that way, and how their body is. */
function bentAs({ arms, legs = STAND, lean = 0, nod = 0 }: Ease, frame: Frame) {
  const shoulders = shouldersOf(frame);
  return { arms: both(i => bent(arms[i], shoulders[i], lean, frame)), legs, lean, nod };
}

const mixed = (from: readonly [Bend, Bend], to: readonly [Bend, Bend], part: number) =>
  both((i): Bend => {
    const [upper, lower, long = 1, far = 1] = from[i];
    const [upperTo, lowerTo, longTo = 1, farTo = 1] = to[i];
    return [mix(upper, upperTo, part), mix(lower, lowerTo, part), mix(long, longTo, part), mix(far, farTo, part)];
  });

/** Whoever reaches for something stands as those who drew that expect them. */
export function atEase(pose: Posture, frame: Frame, told: string, isReaching = false): Posture {
  const felt = pose.face && FELT[pose.face];
  const isSeated = pose.legs !== undefined;
  const still = isSeated ? SEATED : usual[hashOf(told) % usual.length]!;
  const part = felt ? (pose.felt ?? 1) : 0;
  const [from, to] = [bentAs(still, frame), bentAs(felt ?? still, frame)];
  if (isReaching) return { ...pose, arms: from.arms };
  return {
    ...pose,
    arms: mixed(from.arms, to.arms, part),
    gestures: pose.gestures ?? (part > 0.5 ? felt : still)?.gestures,
    // Nobody stands quite still.
    lean:
      pose.lean ||
      0.9 * Math.sin((pose.wave ?? 0) * 2.1 + told.length) + mix(from.lean, to.lean, part) * (isSeated ? 0.6 : 1),
    nod: (pose.nod ?? 0) + mix(from.nod, to.nod, part),
    legs: pose.legs ?? mixed(from.legs, to.legs, part),
  };
}
