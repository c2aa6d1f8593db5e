/*
 * Holds the body poses for single actions as tables of points, and answers where the hand and
 * shoulder are in a pose and how far a target lies out of reach. Loading the module has a side
 * effect: the poses are merged into the shared `personPoses`, and swung counterparts into
 * `turnedPoses`. The functions at the end read `personPoses` by name, so they cover both the poses
 * that were there before and those added here. Points are in thousandths of a grown person's
 * height, with the ground at y = 0, up as negative and forward as positive x.
 */
import { isShortBuild, type PoseName, personPoses, turnedPoses } from '../../../art/bodies/body';
import { standingArmPositions } from '../../../art/bodies/gestures';
import type { PersonPose, Point } from '../../../art/bodies/pose';
import type { Face } from '../../../art/heads/face';

/**
 * The first point is the middle joint, an elbow or knee, and the second is the end, a hand or
 * foot. The upper end is not stored here; it has to follow from the neck or hip.
 */
type Limb = readonly [Point, Point];
/**
 * Takes joint and end as four plain numbers, in that order. `limb(180, -260, 170, 0)` is a knee
 * 260 above the ground with the foot on the ground almost straight below it.
 */
const limb = (ax: number, ay: number, bx: number, by: number): Limb => [
  [ax, ay],
  [bx, by],
];
/**
 * Shared by `proffer`, `lap`, `groom` and `sip`, which all have their hip at [0, -230], about
 * level with these knees. A pose with another hip height needs its own legs, and a change here
 * moves all four.
 */
const seated: PersonPose['legs'] = [limb(180, -260, 170, 0), limb(210, -230, 220, 0)];
/**
 * Legs come before `nod`, so a pose that keeps the default legs but nods has to pass
 * `standingArmPositions` explicitly, as `fiddle` does. Deeply bent poses have a large positive
 * `nod`, such as 66 in `slump`, while `climb`, which reaches upward, has -16. There is no
 * parameter for `tilt`; poses that need it spread the result and add it.
 */
const pose = (
  neck: Point,
  hip: Point,
  arms: [Limb, Limb],
  legs: PersonPose['legs'] = standingArmPositions,
  nod = 0,
): PersonPose => ({
  neck,
  hip,
  arms,
  legs,
  nod,
});

/**
 * One object serves as both `push` and `wheel`, so an edit here changes both. The neck is 90
 * further forward than the hip, which gives the lean into the load.
 */
const pushing = pose(
  [80, -765],
  [-10, -455],
  [limb(150, -600, 262, -540), limb(180, -590, 290, -530)],
  [limb(-60, -235, -170, -14), limb(90, -260, 80, 0)],
);

/**
 * The order of the two arms matters: the functions below take the hand from the second one, so
 * swapping the arms of an entry moves the grip even if the drawn outline looks much the same.
 * Entries with a `tilt` still give their points as for an upright body: `handstand` has its feet
 * near 0 and its hands at -1110, beyond the neck, and relies on the tilt of 180 to bring the hands
 * down. `satisfies` checks the entries but keeps their exact names, which `swung` and `Posture`
 * depend on. A name already present in `personPoses` would be replaced by the entry here.
 */
const singleActionPoses = {
  crouch: pose(
    [40, -570],
    [-40, -250],
    [limb(20, -400, 130, -330), limb(190, -470, 310, -370)],
    [limb(-70, -46, -250, -10), limb(166, -280, 150, 0)],
    16,
  ),
  tend: pose(
    [70, -560],
    [-30, -240],
    [limb(120, -410, 220, -290), limb(170, -420, 270, -300)],
    [limb(90, -34, -140, -10), limb(120, -26, -110, -4)],
    16,
  ),
  knee: pose(
    [30, -600],
    [0, -270],
    [limb(-104, -440, -80, -310), limb(140, -460, 190, -310)],
    [limb(-20, -40, -210, -10), limb(190, -270, 180, 0)],
    19,
  ),
  sneak: pose(
    [110, -690],
    [-30, -420],
    [limb(80, -560, 190, -590), limb(220, -600, 300, -650)],
    [limb(-60, -210, -170, -60), limb(140, -290, 110, -20)],
    8,
  ),
  pull: pose(
    [-90, -740],
    [-30, -420],
    [limb(30, -590, 170, -520), limb(50, -560, 190, -490)],
    [limb(60, -250, 110, 0), limb(-60, -210, -120, 0)],
  ),
  pray: pose(
    [20, -560],
    [-20, -240],
    [limb(40, -410, 158, -530), limb(132, -400, 176, -536)],
    [limb(90, -34, -140, -10), limb(120, -26, -110, -4)],
    20,
  ),
  bow: pose(
    [210, -660],
    [-20, -460],
    [limb(130, -520, 150, -400), limb(230, -500, 240, -380)],
    standingArmPositions,
    52,
  ),
  push: pushing,
  /** Walks behind a thing on wheels. */
  wheel: pushing,
  kick: pose(
    [-50, -780],
    [0, -465],
    [limb(-170, -640, -270, -590), limb(110, -650, 210, -590)],
    [limb(-20, -235, -40, 0), limb(140, -330, 270, -150)],
  ),
  leap: pose(
    [0, -790],
    [0, -470],
    [limb(-170, -830, -240, -970), limb(170, -830, 250, -970)],
    [limb(-110, -340, -190, -190), limb(130, -350, 60, -170)],
    -6,
  ),
  skip: pose(
    [0, -790],
    [0, -470],
    [limb(-130, -600, -220, -540), limb(130, -600, 220, -540)],
    [limb(-70, -300, -130, -130), limb(90, -310, 20, -120)],
  ),
  climb: pose(
    [0, -790],
    [0, -460],
    [limb(-130, -880, -90, -1030), limb(150, -740, 130, -880)],
    [limb(-110, -320, -70, -130), limb(60, -230, 70, 0)],
    -16,
  ),
  throw: pose(
    [-30, -780],
    [0, -460],
    [limb(100, -700, 220, -740), limb(150, -850, 250, -960)],
    [limb(-90, -235, -150, 0), limb(90, -250, 130, 0)],
  ),
  shoot: pose(
    [0, -785],
    [0, -460],
    [limb(160, -735, 330, -735), limb(-150, -690, 60, -735)],
    [limb(-80, -235, -130, 0), limb(80, -245, 120, 0)],
  ),
  aim: pose([0, -790], [0, -460], [limb(30, -640, 150, -800), limb(170, -640, 190, -800)]),
  phone: pose([0, -790], [0, -460], [limb(-230, -690, -150, -850), limb(176, -620, 72, -486)]),
  fiddle: pose(
    [0, -790],
    [0, -460],
    [limb(-120, -600, 30, -560), limb(190, -620, 262, -740)],
    standingArmPositions,
    -4,
  ),
  bear: pose([4, -790], [0, -460], [limb(-176, -620, -72, -486), limb(150, -610, 236, -590)]),
  lace: pose(
    [160, -440],
    [-30, -250],
    [limb(110, -250, 190, -80), limb(240, -270, 226, -70)],
    [limb(-60, -50, -240, -10), limb(180, -290, 190, 0)],
    34,
  ),
  soar: {
    ...pose(
      [0, -790],
      [0, -460],
      [limb(60, -600, 130, -640), limb(130, -590, 210, -640)],
      [limb(-60, -260, -150, -90), limb(60, -240, 50, 0)],
      -20,
    ),
    tilt: 52,
  },
  adrift: {
    ...pose(
      [0, -790],
      [0, -460],
      [limb(-150, -690, -250, -790), limb(150, -660, 262, -730)],
      [limb(-90, -270, -200, -130), limb(120, -310, 70, -120)],
      -6,
    ),
    tilt: 24,
  },
  drowse: pose(
    [300, -590],
    [0, -470],
    [limb(300, -440, 420, -470), limb(330, -420, 450, -440)],
    [limb(120, -330, 60, -100), limb(150, -340, 90, -50)],
    56,
  ),
  cast: pose(
    [30, -770],
    [0, -450],
    [limb(-170, -660, -250, -560), limb(160, -730, 300, -730)],
    [limb(-90, -230, -170, 0), limb(90, -250, 110, 0)],
  ),
  lounge: pose(
    [-56, -770],
    [24, -448],
    [limb(-170, -600, -66, -500), limb(96, -610, 130, -470)],
    [limb(70, -230, 150, 0), limb(100, -236, 66, -6)],
    2,
  ),
  astride: pose(
    [56, -762],
    [0, -470],
    [limb(-110, -640, -170, -500), limb(180, -660, 210, -770)],
    [limb(-190, -486, -206, -250), limb(88, -250, 74, 0)],
    8,
  ),
  propped: pose(
    [-6, -782],
    [0, -452],
    [limb(-136, -606, 52, -586), limb(134, -600, -66, -604)],
    [limb(-36, -234, -52, 0), limb(104, -292, 14, -172)],
    6,
  ),
  salute: pose([0, -790], [0, -460], [limb(-100, -610, -94, -450), limb(230, -760, 120, -905)]),
  dig: pose(
    [70, -750],
    [-20, -450],
    [limb(90, -590, 170, -560), limb(150, -560, 230, -430)],
    [limb(-70, -235, -110, 0), limb(90, -260, 90, 0)],
    14,
  ),
  pour: pose(
    [10, -788],
    [0, -460],
    [limb(-112, -620, -80, -470), limb(140, -620, 260, -600)],
    standingArmPositions,
    12,
  ),
  write: pose(
    [50, -555],
    [0, -230],
    [limb(130, -400, 240, -390), limb(160, -390, 290, -380)],
    [limb(150, -250, 120, 0), limb(180, -230, 190, 0)],
    16,
  ),
  porter: pose(
    [62, -766],
    [-10, -456],
    [limb(-30, -600, 60, -520), limb(-70, -630, 22, -540)],
    [limb(-40, -236, -130, -20), limb(84, -250, 100, 0)],
    4,
  ),
  cling: pose(
    [66, -766],
    [0, -470],
    [limb(170, -690, 268, -700), limb(186, -680, 282, -676)],
    [limb(176, -440, 130, -210), limb(200, -476, 170, -230)],
    14,
  ),
  spy: pose([0, -790], [0, -460], [limb(40, -680, 146, -886), limb(196, -740, 240, -900)], standingArmPositions, -2),
  cleave: pose(
    [12, -778],
    [0, -460],
    [limb(-170, -890, -70, -1040), limb(150, -900, 30, -1062)],
    [limb(-90, -236, -150, 0), limb(90, -250, 104, 0)],
    12,
  ),
  knock: pose(
    [34, -782],
    [-6, -458],
    [limb(-100, -612, -96, -455), limb(180, -640, 300, -766)],
    standingArmPositions,
    4,
  ),
  cook: pose([30, -782], [0, -460], [limb(60, -590, 236, -548), limb(190, -600, 336, -672)], standingArmPositions, 14),
  headlong: {
    ...pose(
      [0, -790],
      [0, -460],
      [limb(-70, -950, 6, -1110), limb(80, -950, 30, -1110)],
      [limb(-20, -235, -30, 0), limb(22, -235, 6, 0)],
    ),
    tilt: 146,
  },
  tumble: {
    ...pose(
      [0, -790],
      [0, -460],
      [limb(-170, -850, -250, -950), limb(170, -830, 264, -910)],
      [limb(-110, -300, -200, -160), limb(124, -330, 80, -140)],
    ),
    tilt: -72,
  },
  muse: pose([0, -790], [0, -460], [limb(-100, -610, -94, -450), limb(216, -880, 74, -1012)], standingArmPositions, 4),
  slap: pose(
    [34, -780],
    [6, -458],
    [limb(-130, -620, -150, -470), limb(190, -770, 322, -850)],
    [limb(-80, -235, -130, 0), limb(90, -250, 110, 0)],
  ),
  kiss: pose([40, -778], [6, -460], [limb(70, -640, 196, -740), limb(170, -620, 210, -700)], standingArmPositions, 6),
  five: pose(
    [6, -790],
    [0, -460],
    [limb(-110, -612, -104, -452), limb(160, -850, 214, -1000)],
    standingArmPositions,
    -4,
  ),
  trip: {
    ...pose(
      [0, -790],
      [0, -460],
      [limb(100, -800, 170, -930), limb(190, -760, 290, -860)],
      [limb(-60, -250, -200, -120), limb(70, -240, 30, -10)],
      -22,
    ),
    tilt: 46,
  },
  perch: pose(
    [-16, -562],
    [0, -230],
    [limb(-150, -400, -136, -206), limb(104, -400, 60, -214)],
    [limb(176, -250, 168, -20), limb(194, -226, 208, 0)],
    6,
  ),
  heave: pose(
    [70, -744],
    [-50, -430],
    [limb(120, -640, 244, -566), limb(190, -590, 262, -540)],
    [limb(-110, -230, -176, 0), limb(100, -262, 104, 0)],
    10,
  ),
  bearer: pose(
    [-14, -786],
    [4, -458],
    [limb(-150, -640, -120, -590), limb(150, -600, 246, -606)],
    standingArmPositions,
    8,
  ),
  borne: {
    ...pose(
      [0, -790],
      [0, -460],
      [limb(-110, -620, -50, -500), limb(116, -620, 84, -490)],
      [limb(140, -300, -36, -176), limb(163, -318, -13, -182)],
      6,
    ),
    tilt: -60,
  },
  proffer: pose([10, -560], [0, -230], [limb(-70, -400, 20, -290), limb(120, -470, 256, -486)], seated, 4),
  caught: pose(
    [10, -786],
    [0, -460],
    [limb(-170, -820, -240, -940), limb(170, -820, 250, -920)],
    [limb(-70, -250, -140, -70), limb(70, -262, 24, -70)],
    -8,
  ),
  courtesy: pose(
    [150, -690],
    [-50, -455],
    [limb(-60, -600, -70, -460), limb(230, -540, 260, -580)],
    standingArmPositions,
    34,
  ),
  drive: pose(
    [16, -562],
    [0, -230],
    [limb(70, -430, 186, -420), limb(110, -420, 210, -410)],
    [limb(130, -262, 140, -170), limb(150, -250, 156, -166)],
    2,
  ),
  row: pose(
    [-34, -572],
    [0, -230],
    [limb(60, -440, 200, -410), limb(90, -430, 233, -417)],
    [limb(190, -300, 260, -60), limb(210, -290, 280, -60)],
    4,
  ),
  slump: pose(
    [170, -470],
    [0, -230],
    [limb(180, -400, 330, -380), limb(220, -390, 360, -372)],
    [limb(150, -250, 120, 0), limb(180, -230, 190, 0)],
    66,
  ),
  dine: pose(
    [62, -556],
    [0, -230],
    [limb(120, -400, 230, -390), limb(190, -430, 150, -560)],
    [limb(150, -250, 120, 0), limb(180, -230, 190, 0)],
    6,
  ),
  lap: pose([10, -560], [0, -230], [limb(-80, -400, 70, -390), limb(130, -400, 130, -400)], seated, 18),
  groom: pose([20, -560], [0, -230], [limb(-70, -400, 20, -290), limb(210, -560, 150, -690)], seated, 8),
  sip: pose([10, -560], [0, -230], [limb(-70, -400, 20, -290), limb(180, -410, 128, -540)], seated, 4),
  strike: pose(
    [44, -775],
    [0, -460],
    [limb(20, -590, 150, -480), limb(190, -760, 210, -930)],
    standingArmPositions,
    16,
  ),
  forge: pose(
    [112, -738],
    [-34, -452],
    [limb(60, -560, 190, -400), limb(276, -760, 300, -890)],
    [limb(-80, -236, -150, 0), limb(80, -250, 70, 0)],
    18,
  ),
  prepare: pose(
    [40, -780],
    [0, -460],
    [limb(60, -590, 200, -500), limb(150, -590, 270, -500)],
    standingArmPositions,
    16,
  ),
  slide: pose(
    [70, -690],
    [-40, -400],
    [limb(130, -560, 210, -520), limb(170, -540, 240, -500)],
    [limb(80, -240, -20, 0), limb(120, -240, 40, 0)],
  ),
  glide: pose(
    [40, -780],
    [0, -465],
    [limb(-140, -690, -270, -680), limb(160, -690, 280, -700)],
    [limb(-110, -330, -260, -250), limb(40, -240, 40, 0)],
  ),
  handstand: {
    ...pose(
      [0, -790],
      [0, -460],
      [limb(-130, -960, -120, -1110), limb(130, -960, 120, -1110)],
      [limb(-50, -235, -90, 0), limb(50, -235, 110, -10)],
    ),
    tilt: 180,
  },
  flip: {
    ...pose(
      [0, -760],
      [0, -440],
      [limb(120, -620, 210, -480), limb(150, -600, 230, -460)],
      [limb(170, -400, 120, -200), limb(190, -390, 150, -190)],
    ),
    tilt: -140,
  },
  plank: {
    ...pose(
      [0, -790],
      [0, -460],
      [limb(90, -690, 250, -720), limb(110, -690, 270, -690)],
      [limb(-10, -235, 0, 0), limb(20, -235, 20, 0)],
      -20,
    ),
    tilt: 70,
  },
  swim: pose([40, -790], [0, -460], [limb(-130, -760, -230, -690), limb(170, -850, 290, -800)]),
} satisfies Record<string, PersonPose>;

// The code that draws bodies finds poses by their name in `personPoses`.
Object.assign(personPoses, singleActionPoses);
/** The upper body and the hands swing by these distances. */
const swung = (name: keyof typeof singleActionPoses, [x, y]: Point, hand: Point): PersonPose => {
  // `rest` carries hip, legs, nod and a possible tilt over unchanged, so only the upper body moves
  // and the feet stay where they are.
  const { neck, arms, ...rest }: PersonPose = singleActionPoses[name];
  // The offset is added to elbow and hand of both arms, so each forearm keeps its length and
  // angle. For `row` the second hand goes from [233, -417] to [344, -473]. New arrays are built,
  // which leaves the original pose intact; the cast is needed because `map` loses the fixed pair
  // types.
  const moved = arms.map(one => one.map(([ax, ay]) => [ax + hand[0], ay + hand[1]])) as unknown as PersonPose['arms'];
  // For `row` the neck goes from [-34, -572] to [66, -546], which turns a backward lean into a
  // forward one over the same hip.
  return { ...rest, neck: [neck[0] + x, neck[1] + y], arms: moved };
};
// The keys repeat the names of the poses they belong to. `dance` has no entry in
// `singleActionPoses`, so it cannot go through `swung` and lists all its points. The hand and
// shoulder functions below do not look in here: for `row`, `dig` and `pour` they give the position
// before the swing.
Object.assign(turnedPoses, {
  row: swung('row', [100, 26], [111, -56]),
  dig: swung('dig', [-14, 6], [-90, -4]),
  pour: swung('pour', [4, 4], [-44, 0]),
  dance: pose(
    [20, -790],
    [0, -470],
    [limb(-150, -680, -270, -740), limb(150, -780, 130, -930)],
    [limb(-150, -330, -110, -120), limb(30, -240, 20, 0)],
  ),
});

/**
 * Covers the names added at run time, which the type of `personPoses` need not know. That is why
 * the lookups below cast to `PoseName`; they work because the merge above has already run. A name
 * outside this union would find no pose, and reading its points would throw.
 */
export type Posture = PoseName | keyof typeof singleActionPoses;

/** In thousandths of a grown person's height. */
export const handPositionInPosture = (posture: Posture, isChild: boolean): Point => {
  // Second arm, second point: the hand that the grasp further down also uses.
  const [x, y] = (personPoses[posture as PoseName] as PersonPose).arms[1][1];
  // A child's pose is narrowed to 0.7 and lowered to 0.5, not scaled evenly. The hand of `crouch`
  // at [310, -370] becomes [217, -185].
  return isChild ? [x * 0.7, y * 0.5] : [x, y];
};

/**
 * Only the build decides. The row of people uses this for seat height, for where a hand rests on
 * the table and for the height of the whole group.
 */
export const isSmall = ({ build }: Face) => isShortBuild(build);

/**
 * Derived from the neck, since poses store no shoulder: a little forward of it and lower, as a
 * positive y offset points down.
 */
export const shoulderPositionInPosture = (posture: Posture, isChild: boolean): Point => {
  const [x, y] = (personPoses[posture as PoseName] as PersonPose).neck;
  // The child's offset is a set of its own and is added after the scaling. A neck at [0, -790]
  // gives a shoulder at [84, -731] for a grown person and at [56, -362] for a child.
  return isChild ? [x * 0.7 + 56, y * 0.5 + 33] : [x + 84, y + 59];
};

/**
 * Distance from shoulder to hand that counts as within reach, for a grown person, in the same
 * thousandths as the poses.
 */
const SLIGHTLY_BENT_ARM = 285;

/**
 * Tells how far the body would have to move forward before the hand reaches the point, with 0 when
 * it is already in reach. The reach is a circle around the shoulder; the arms stored in the pose
 * play no part, only its neck does.
 */
export function distanceFromHandToPoint(posture: Posture, isChild: boolean, [x, y]: Point): number {
  const from = shoulderPositionInPosture(posture, isChild);
  // For a child this gives 285 * 0.56 = 159.6.
  const max = SLIGHTLY_BENT_ARM * (isChild ? 0.56 : 1);
  // Height difference between shoulder and point, capped just below the reach. Without the cap, a
  // point further up or down than the arm is long would put a negative number under the root and
  // give NaN. With it, some forward reach always remains, and height beyond the cap adds nothing
  // to the result.
  const low = Math.min(max * 0.96, Math.abs(y - from[1]));
  // The root is how far forward the hand gets at that height. With the shoulder at [84, -731] and
  // a point at [500, -600], `low` is 131, the root about 253, and the result 500 - 84 - 253 = 163.
  // A point behind the shoulder gives a negative difference and therefore 0.
  return Math.max(0, x - from[0] - Math.sqrt(max ** 2 - low ** 2));
}

/**
 * Describes a grip by the pose's own hand, while `other` is passed through untouched. Unlike the
 * functions above, it has no child variant, so the numbers are those of a grown person.
 */
export const createGraspInPosture = (posture: Posture, other: Point) => {
  const { neck, arms } = personPoses[posture as PoseName] as PersonPose;
  const [x, y] = arms[1][1];
  // `at` is relative to the neck, not to the ground: for `throw`, the hand [250, -960] minus the
  // neck [-30, -780] gives [280, -180], which is forward of the neck and above it. The span is
  // zero on each side, so the grip is a bare point.
  return { at: [x - neck[0], y - neck[1]] as Point, other, span: { left: 0, right: 0, top: 0 } };
};
