/*
 * Holds the joint positions for each named pose and works out the positions in between while a
 * person moves. A still person gets a pose straight from the table. With a phase, gaits are handed
 * to the stride code, and other poses swing between their table entry and a second pose, either
 * one written out in turnedPoses or a slight nod made on the spot. The proportions per build are
 * kept apart from the poses, so one set of coordinates serves all builds.
 */
import type { StandingPostureName } from './attitudes';
import { gesturePoses, standingArmPositions } from './gestures';
import type { BodyBuild, PersonPose, Point } from './pose';
import { isGait, legsInStride, poseInStride } from './steps';

/**
 * Coordinates have y growing downwards, with the ground near 0: standing puts the hip at -460 and
 * the neck at -790. In arms, the far arm comes first and the near one second, and each limb lists
 * its middle joint before its end, so elbow before hand and knee before foot. Swapping either
 * order would bend limbs the wrong way without any type error. Since gesturePoses is spread first,
 * an entry below with the same name would replace the gesture. Many poses share the one
 * standingArmPositions object as their legs, so changing it in place would move them all.
 */
export const personPoses = {
  ...gesturePoses,
  stand: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-108, -610],
        [-100, -450],
      ],
      [
        [108, -610],
        [104, -450],
      ],
    ],
    legs: standingArmPositions,
  },
  reach: {
    neck: [10, -790],
    hip: [0, -460],
    arms: [
      [
        [-112, -620],
        [-100, -460],
      ],
      [
        [150, -720],
        [270, -800],
      ],
    ],
    legs: standingArmPositions,
  },
  hold: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-110, -620],
        [-20, -560],
      ],
      [
        [112, -620],
        [40, -560],
      ],
    ],
    legs: standingArmPositions,
    nod: 14,
  },
  clap: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-124, -600],
        [34, -670],
      ],
      [
        [160, -600],
        [56, -690],
      ],
    ],
    legs: standingArmPositions,
    nod: 4,
  },
  eat: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-108, -610],
        [-100, -450],
      ],
      [
        [170, -640],
        [118, -770],
      ],
    ],
    legs: standingArmPositions,
  },
  point: {
    neck: [12, -790],
    hip: [0, -460],
    arms: [
      [
        [-112, -620],
        [-70, -480],
      ],
      [
        [150, -760],
        [300, -770],
      ],
    ],
    legs: standingArmPositions,
  },
  up: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-140, -850],
        [-150, -1010],
      ],
      [
        [140, -850],
        [160, -1010],
      ],
    ],
    legs: standingArmPositions,
    nod: -12,
  },
  walk: {
    neck: [26, -785],
    hip: [0, -460],
    arms: [
      [
        [70, -610],
        [130, -480],
      ],
      [
        [-60, -610],
        [-90, -460],
      ],
    ],
    legs: [
      [
        [-30, -240],
        [-120, -20],
      ],
      [
        [70, -250],
        [90, 0],
      ],
    ],
  },
  run: {
    neck: [90, -700],
    hip: [0, -400],
    arms: [
      [
        [170, -570],
        [250, -690],
      ],
      [
        [-40, -570],
        [-110, -470],
      ],
    ],
    legs: [
      [
        [-70, -210],
        [-240, -130],
      ],
      [
        [140, -260],
        [120, -20],
      ],
    ],
  },
  sit: {
    neck: [20, -560],
    hip: [0, -230],
    arms: [
      [
        [-70, -400],
        [20, -290],
      ],
      [
        [110, -390],
        [160, -280],
      ],
    ],
    legs: [
      [
        [180, -260],
        [170, 0],
      ],
      [
        [210, -230],
        [220, 0],
      ],
    ],
    nod: 10,
  },
  lie: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-150, -900],
        [-40, -960],
      ],
      [
        [118, -640],
        [50, -560],
      ],
    ],
    legs: [
      [
        [-30, -235],
        [-36, 0],
      ],
      [
        [230, -330],
        [20, -130],
      ],
    ],
    tilt: -88,
    low: 330,
  },
  guard: {
    neck: [20, -740],
    hip: [0, -430],
    arms: [
      [
        [150, -650],
        [230, -760],
      ],
      [
        [40, -560],
        [150, -640],
      ],
    ],
    legs: [
      [
        [-150, -250],
        [-220, 0],
      ],
      [
        [140, -260],
        [160, 0],
      ],
    ],
  },
  ride: {
    neck: [70, -770],
    hip: [0, -460],
    arms: [
      [
        [150, -620],
        [300, -580],
      ],
      [
        [110, -600],
        [270, -560],
      ],
    ],
    legs: [
      [
        [180, -380],
        [170, -120],
      ],
      [
        [150, -340],
        [90, -50],
      ],
    ],
    nod: 6,
  },
  kneel: {
    neck: [20, -600],
    hip: [0, -270],
    arms: [
      [
        [-104, -440],
        [-84, -320],
      ],
      [
        [130, -500],
        [250, -540],
      ],
    ],
    legs: [
      [
        [-20, -40],
        [-210, -10],
      ],
      [
        [190, -270],
        [180, 0],
      ],
    ],
  },
  dance: {
    neck: [-20, -790],
    hip: [0, -470],
    arms: [
      [
        [-150, -780],
        [-130, -930],
      ],
      [
        [150, -680],
        [270, -740],
      ],
    ],
    legs: [
      [
        [-30, -240],
        [-20, 0],
      ],
      [
        [150, -330],
        [110, -120],
      ],
    ],
    nod: -6,
  },
  ease: {
    neck: [4, -789],
    hip: [-6, -462],
    arms: [
      [
        [-180, -622],
        [-84, -488],
      ],
      [
        [110, -612],
        [104, -452],
      ],
    ],
    legs: standingArmPositions,
  },
  wave: {
    neck: [4, -790],
    hip: [0, -460],
    arms: [
      [
        [-140, -610],
        [-176, -490],
      ],
      [
        [176, -730],
        [206, -900],
      ],
    ],
    legs: standingArmPositions,
  },
  lift: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-168, -880],
        [-96, -1060],
      ],
      [
        [176, -880],
        [110, -1060],
      ],
    ],
    legs: standingArmPositions,
    nod: -10,
  },
  carry: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [10, -580],
        [118, -560],
      ],
      [
        [96, -580],
        [206, -560],
      ],
    ],
    legs: standingArmPositions,
    nod: 6,
  },
  work: {
    neck: [40, -778],
    hip: [0, -460],
    arms: [
      [
        [30, -590],
        [130, -500],
      ],
      [
        [128, -610],
        [226, -500],
      ],
    ],
    legs: standingArmPositions,
    nod: 16,
  },
  lean: {
    neck: [40, -770],
    hip: [-14, -455],
    arms: [
      [
        [70, -600],
        [158, -520],
      ],
      [
        [140, -610],
        [172, -530],
      ],
    ],
    legs: standingArmPositions,
    nod: 4,
  },
  punch: {
    neck: [70, -745],
    hip: [0, -430],
    arms: [
      [
        [70, -600],
        [110, -720],
      ],
      [
        [200, -720],
        [350, -745],
      ],
    ],
    legs: [
      [
        [-120, -230],
        [-240, 0],
      ],
      [
        [130, -260],
        [150, 0],
      ],
    ],
  },
  recoil: {
    neck: [-90, -740],
    hip: [0, -430],
    arms: [
      [
        [-210, -800],
        [-260, -930],
      ],
      [
        [60, -800],
        [140, -900],
      ],
    ],
    legs: [
      [
        [-60, -230],
        [-110, 0],
      ],
      [
        [90, -260],
        [170, -70],
      ],
    ],
    nod: -14,
  },
  pull: {
    neck: [-70, -735],
    hip: [-60, -410],
    arms: [
      [
        [60, -640],
        [190, -640],
      ],
      [
        [70, -590],
        [206, -612],
      ],
    ],
    legs: [
      [
        [10, -220],
        [-30, 0],
      ],
      [
        [80, -240],
        [150, 0],
      ],
    ],
  },
  hug: {
    neck: [34, -785],
    hip: [0, -460],
    arms: [
      [
        [96, -690],
        [214, -690],
      ],
      [
        [130, -610],
        [236, -590],
      ],
    ],
    legs: standingArmPositions,
    nod: 10,
  },
  drape: {
    neck: [20, -790],
    hip: [0, -460],
    arms: [
      [
        [90, -690],
        [196, -660],
      ],
      [
        [130, -660],
        [236, -640],
      ],
    ],
    legs: standingArmPositions,
    nod: 16,
  },
  tuck: {
    neck: [70, -760],
    hip: [-10, -460],
    arms: [
      [
        [226, -600],
        [300, -470],
      ],
      [
        [236, -620],
        [318, -486],
      ],
    ],
    legs: standingArmPositions,
    nod: 20,
  },
  waltz: {
    neck: [0, -792],
    hip: [0, -460],
    arms: [
      [
        [110, -660],
        [225, -612],
      ],
      [
        [206, -742],
        [150, -890],
      ],
    ],
    legs: [
      [
        [-50, -240],
        [-104, -14],
      ],
      [
        [50, -240],
        [60, 0],
      ],
    ],
    nod: 4,
  },
  ponder: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-70, -590],
        [60, -560],
      ],
      [
        [130, -590],
        [86, -740],
      ],
    ],
    legs: standingArmPositions,
    nod: 6,
  },
  wrestle: {
    neck: [60, -545],
    hip: [0, -230],
    arms: [
      [
        [40, -380],
        [150, -360],
      ],
      [
        [210, -370],
        [286, -490],
      ],
    ],
    legs: [
      [
        [150, -250],
        [120, 0],
      ],
      [
        [180, -230],
        [190, 0],
      ],
    ],
  },
  play: {
    neck: [46, -552],
    hip: [0, -230],
    arms: [
      [
        [120, -400],
        [96, -520],
      ],
      [
        [150, -390],
        [262, -430],
      ],
    ],
    legs: [
      [
        [150, -250],
        [120, 0],
      ],
      [
        [180, -230],
        [190, 0],
      ],
    ],
    nod: 10,
  },
  offer: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-112, -612],
        [-96, -450],
      ],
      [
        [120, -640],
        [250, -610],
      ],
    ],
    legs: standingArmPositions,
    nod: 6,
  },
  doze: {
    neck: [128, -470],
    hip: [0, -230],
    arms: [
      [
        [110, -390],
        [236, -384],
      ],
      [
        [150, -380],
        [270, -376],
      ],
    ],
    legs: [
      [
        [150, -250],
        [120, 0],
      ],
      [
        [180, -230],
        [190, 0],
      ],
    ],
    nod: 58,
  },
  lotus: {
    neck: [0, -420],
    hip: [0, -84],
    arms: [
      [
        [-150, -260],
        [-176, -110],
      ],
      [
        [150, -260],
        [180, -110],
      ],
    ],
    legs: [
      [
        [-210, -50],
        [20, -14],
      ],
      [
        [210, -50],
        [-30, -2],
      ],
    ],
  },
  rest: {
    neck: [-20, -410],
    hip: [-40, -76],
    arms: [
      [
        [-130, -250],
        [-150, -40],
      ],
      [
        [90, -270],
        [176, -236],
      ],
    ],
    legs: [
      [
        [150, -150],
        [280, -12],
      ],
      [
        [130, -250],
        [196, 0],
      ],
    ],
  },
  dive: {
    neck: [0, -790],
    hip: [0, -460],
    arms: [
      [
        [-70, -930],
        [-30, -1110],
      ],
      [
        [90, -940],
        [60, -1130],
      ],
    ],
    legs: [
      [
        [-60, -260],
        [-150, -90],
      ],
      [
        [60, -240],
        [50, 0],
      ],
    ],
    nod: -24,
    tilt: 66,
  },
} satisfies Record<string, PersonPose>;
/**
 * Taken from the table's keys, gestures included, so adding a pose extends the type by itself.
 * This works because the table is checked with satisfies; annotating it as a Record would widen
 * the names to string.
 */
export type PoseName = keyof typeof personPoses;

type Limb = readonly [Point, Point];
/**
 * Replaces arm 1 and keeps arm 0, for movements that need just one hand. In the second pose of
 * point, the near hand goes from [300, -770] to [290, -730] while the far hand stays at [-70,
 * -480]. The pose passed in is copied, not changed.
 */
const near = (pose: PersonPose, ...hand: Limb): PersonPose => ({ ...pose, arms: [pose.arms[0], hand] });

/** Second pose of repeated movements. */
export const turnedPoses: Partial<Record<string, PersonPose>> = {
  stand: { ...personPoses.stand, neck: [0, -784] },
  reach: near({ ...personPoses.reach, neck: [26, -780] }, [130, -640], [200, -600]),
  hold: near({ ...personPoses.hold, nod: 17 }, [124, -600], [104, -540]),
  clap: {
    ...personPoses.clap,
    arms: [
      [
        [-150, -640],
        [-90, -700],
      ],
      [
        [150, -630],
        [220, -700],
      ],
    ],
  },
  eat: near(personPoses.eat, [160, -620], [130, -700]),
  point: near(personPoses.point, [140, -740], [290, -730]),
  up: {
    ...personPoses.up,
    arms: [
      [
        [-150, -800],
        [-240, -930],
      ],
      [
        [150, -800],
        [250, -930],
      ],
    ],
  },
  sit: { ...personPoses.sit, neck: [26, -554], nod: 15 },
  lie: { ...personPoses.lie, neck: [8, -786] },
  guard: near({ ...personPoses.guard, neck: [60, -725] }, [170, -660], [330, -690]),
  ride: { ...personPoses.ride, neck: [78, -756], hip: [0, -448] },
  kneel: near({ ...personPoses.kneel, neck: [28, -594] }, [134, -490], [262, -556]),
  dive: { ...personPoses.dive, tilt: 74 },
};
/**
 * Phase counts one full cycle from 0 to 1, out to the second pose and back. The checks run from
 * special to general, and just names that pass all of them are blended.
 */
export function computePoseDuringMovement(name: PoseName, phase: number | undefined): PersonPose {
  const from: PersonPose = personPoses[name];
  // Compares with undefined because phase 0 is a valid moment of a movement. The table entry
  // itself is returned, not a copy, so callers must not write to it.
  if (phase === undefined) return from;
  // Gaits leave here, before turnedPoses is looked at, so a second pose entered there for a gait
  // would have no effect.
  if (isGait(name)) return poseInStride(name, phase);
  // Here just the legs move, borrowed from the walking stride and placed by this pose's own hip;
  // neck and arms stay still. The cast lets the comparison compile whichever names PoseName holds.
  if ((name as string) === 'wheel') return { ...from, legs: legsInStride('walk', phase, from.hip) };
  // Without a second pose of its own, a person sinks the neck by 6 and nods 3 further. For offer,
  // neck [0, -790] and nod 6 lead to [0, -784] and nod 9.
  const to = turnedPoses[name] ?? { ...from, neck: [from.neck[0], from.neck[1] + 6], nod: (from.nod ?? 0) + 3 };
  // Eases out and back along a cosine: phase 0 gives 0, 0.25 gives 0.5, 0.5 gives 1, 0.75 gives
  // 0.5 and 1 gives 0 again. Start and end agree, so repeating the cycle shows no jump, and the
  // movement slows at both extremes.
  const part = (1 - Math.cos(phase * 2 * Math.PI)) / 2;
  // Straight-line mix of two points. Halfway through reach, the near hand between [270, -800] and
  // [200, -600] is at [235, -700].
  const between = ([ax, ay]: Point, [bx, by]: Point): Point => [ax + (bx - ax) * part, ay + (by - ay) * part];
  // Pairs limbs and joints by index, so both poses must list them in the same order. Mapping
  // yields ordinary arrays rather than the fixed pairs of the type, hence the cast.
  const limbs = (one: readonly [Limb, Limb], other: readonly [Limb, Limb]) =>
    [0, 1].map(i => [0, 1].map(joint => between(one[i]![joint]!, other[i]![joint]!))) as unknown as PersonPose['legs'];
  // Built field by field instead of by spreading, so a new field of PersonPose must be added here
  // or it disappears as soon as a phase is given.
  return {
    neck: between(from.neck, to.neck),
    hip: between(from.hip, to.hip),
    arms: limbs(from.arms, to.arms),
    legs: limbs(from.legs, to.legs),
    tilt: from.tilt,
    low: from.low,
    isBack: from.isBack,
    nod: (from.nod ?? 0) + ((to.nod ?? 0) - (from.nod ?? 0)) * part,
  };
}

/**
 * The Record type demands a row for each build, so a new build will not compile without one. Stoop
 * is above 0 just for old, imp and hulk; arm drawing uses it to shift elbow and hand sideways, so
 * with 0 the arms stay where the pose puts them.
 */
export const bodyProportionsByBuild: Record<BodyBuild, { tall: number; wide: number; head: number; stoop: number }> = {
  slim: { tall: 1, wide: 1, head: 1, stoop: 0 },
  strong: { tall: 1.04, wide: 1.38, head: 0.96, stoop: 0 },
  stout: { tall: 0.93, wide: 1.55, head: 1.02, stoop: 0 },
  old: { tall: 0.92, wide: 1.05, head: 1.02, stoop: 46 },
  child: { tall: 0.6, wide: 0.78, head: 0.94, stoop: 0 },
  thin: { tall: 1.03, wide: 0.8, head: 0.96, stoop: 0 },
  dwarf: { tall: 0.6, wide: 1.44, head: 1.2, stoop: 0 },
  small: { tall: 0.58, wide: 0.94, head: 1.08, stoop: 0 },
  imp: { tall: 0.58, wide: 0.8, head: 1.14, stoop: 44 },
  hulk: { tall: 1, wide: 1.8, head: 0.9, stoop: 64 },
};

/**
 * These four are the builds whose tall is 0.6 or less. The list does not read the table, so a new
 * short build has to be added in both places. A missing build counts as not short.
 */
export const isShortBuild = (build?: BodyBuild) =>
  build === 'child' || build === 'dwarf' || build === 'small' || build === 'imp';

/**
 * Everything except the pose may be left out. Without a phase the person is still.
 */
export interface BodyPoseOptions {
  /** The hands close around what they touch, such as a handlebar. */
  isGripping?: boolean;
  pose: PoseName;
  attitude?: StandingPostureName;
  build?: BodyBuild;
  turn?: 'behind';
  /** Where another person is so near that gestures are limited. */
  company?: 'beside' | 'touching' | 'atBoard';
  /** Progress within a repeated movement, from 0 to 1. */
  phase?: number;
}
