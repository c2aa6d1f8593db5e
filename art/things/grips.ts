/*
 * Decides how a person holds a given thing: which arm pose to use, how long the thing is drawn,
 * where the hand closes on it and how far it is turned. The data is kept in two layers,
 * holdingPoses for the arms and grips for the things grouped under each pose. The grips are
 * inverted once, on loading, into a map from thing to pose and measurements. findGripOfThing reads
 * that map and falls back on usual, which estimates a grip from the thing's proportions and
 * properties, so a caller gets a grip in either case.
 */
import type { Point } from '../bodies/pose';
import type { ThingName } from './drawings';
import { measureThing } from './drawThing';
import { findAnimalHeadArea } from './dressing';
import { thingHeight, thingsHeldAloft, thingsHeldWithBothHands } from './thingProperties';

/**
 * How a thing is held: its length in thousandths of a grown person's height, the position of the hand as fractions of
 * the thing's width and height, and its rotation in degrees.
 */
export type GripMeasurements = readonly [long: number, across: number, down: number, turn?: number, flip?: 1];

/**
 * The place of the arms, shared by the things listed under one way. Coordinates grow to the right
 * and downwards, so a bag at [128, 330] hangs far below the neck, while lips at [142, -22] is
 * above it.
 */
export interface HoldingPose {
  /** Position of the hand, measured from the neck. */
  at: Point;
  /** Position of the second hand on the thing, as fractions of its width and height. */
  other?: Point;
  /**
   * The three flags are optional and createGrasp copies them unchanged into the grasp, except when
   * the far hand holds a thing from a two-handed pose; then they are dropped together with the
   * pose.
   */
  isOpen?: boolean;
  isBehind?: boolean;
  isAtFace?: boolean;
}

/**
 * The mere presence of `other` has a meaning beyond the second hand's position: createGrasp tests
 * for that key and gives the far hand a simpler one-handed grip when it exists. Adding or removing
 * it therefore changes both hands. Using `satisfies` checks the entries but keeps their exact
 * keys, from which WayName is derived.
 */
export const holdingPoses = {
  fist: { at: [172, 140] },
  pole: { at: [252, 190] },
  fork: { at: [296, 176] },
  open: { at: [134, 204], other: [0.04, 0.72] },
  arms: { at: [108, 232], other: [0.02, 0.8] },
  bound: { at: [118, 268], other: [0.97, 0.9] },
  palm: { at: [172, 176], isOpen: true },
  lamp: { at: [214, 96] },
  bag: { at: [128, 330] },
  roof: { at: [116, 128], isBehind: true },
  aim: { at: [292, 40] },
  rifle: { at: [214, 62], other: [0.4, 0.52] },
  strum: { at: [196, 116], other: [0.44, 0.74] },
  pipe: { at: [190, -10], other: [0.3, 0.5], isAtFace: true },
  lips: { at: [142, -22], other: [0.06, 0.6], isAtFace: true },
  horn: { at: [150, 6], other: [0.4, 0.5], isAtFace: true },
  reed: { at: [108, 176], other: [0.5, 0.62] },
  bellows: { at: [146, 180], other: [0.04, 0.5] },
  chin: { at: [206, 30], other: [0.5, 0.16] },
  arm: { at: [-84, 190], isOpen: true },
} satisfies Record<string, HoldingPose>;
type WayName = keyof typeof holdingPoses;

/**
 * Each row is filed under the pose that suits it. The sword's [560, 0.5, 0.88, 12] means: 560 long
 * on its longer side, held in the middle of its width at 88% of its height, turned 12 degrees
 * clockwise. A final 1 mirrors the drawing around the hand: the cup is held at 0.94 of its width,
 * so flipping puts its body to the right of a near hand instead of to the left. The hand position
 * may miss the visible shape slightly, because createGrasp moves it to the nearest solid spot.
 */
const grips: Partial<Record<WayName, Partial<Record<ThingName, GripMeasurements>>>> = {
  fist: {
    sword: [560, 0.5, 0.88, 12],
    cutlass: [540, 0.36, 0.88, 12],
    katana: [600, 0.5, 0.88, 12],
    dagger: [300, 0.5, 0.88, 12],
    knife: [250, 0.5, 0.86, 12],
    axe: [470, 0.2, 0.86, -8],
    hammer: [330, 0.06, 0.94, -14],
    wrench: [270, 0.5, 0.78, 8],
    whip: [420, 0.04, 0.8],
    syringe: [200, 0.5, 0.8, 8],
    megaphone: [250, 0.24, 0.9],
    pickaxe: [520, 0.5, 0.84, 10],
    warclub: [460, 0.5, 0.9, 10],
    torch: [330, 0.5, 0.82, 8],
    flashlight: [220, 0.8, 0.5, 0, 1],
    sparkler: [360, 0.5, 0.9, 10],
    glowstick: [270, 0.5, 0.86, 10],
    lightsword: [760, 0.5, 0.86, 14],
    butterflynet: [620, 0.4, 0.9, 14],
    chopsticks: [230, 0.5, 0.86, 50],
    magicwand: [260, 0.1, 0.92],
    cross: [320, 0.5, 0.86, 6],
    rose: [270, 0.5, 0.82, 8],
    tulip: [270, 0.5, 0.82, 8],
    poppy: [270, 0.5, 0.82, 8],
    daisy: [270, 0.5, 0.82, 8],
    sunflower: [340, 0.5, 0.84, 8],
    lily: [280, 0.5, 0.86, 8],
    lavender: [260, 0.5, 0.9, 8],
    orchid: [270, 0.5, 0.9, 8],
    dandelion: [230, 0.5, 0.86, 8],
    bouquet: [280, 0.5, 0.86, 8],
    wheatear: [280, 0.5, 0.88, 8],
    branch: [360, 0.1, 0.5, -60],
    feather: [230, 0.1, 0.92],
    lollipop: [180, 0.5, 0.88, 8],
    icelolly: [170, 0.5, 0.9, 8],
    icecream: [150, 0.5, 0.8, 8],
    candle: [180, 0.5, 0.9],
    paintbrush: [240, 0.1, 0.92],
    pen: [150, 0.15, 0.85],
    pencil: [160, 0.15, 0.85],
    toothbrush: [180, 0.08, 0.92, -14],
    spoon: [200, 0.08, 0.92, -12],
    tennisracket: [400, 0.08, 0.94],
    magnifier: [150, 0.92, 0.92, 70],
    microphone: [300, 0.5, 0.34, 4],
    bone: [210, 0.1, 0.8, -20],
    carrot: [170, 0.5, 0.2, 180],
    key: [110, 0.5, 0.86, 8],
    balloon: [560, 0.5, 0.98, 16],
    balloons: [640, 0.5, 0.96, 16],
    paperlantern: [280, 0.5, 0.02],
    kite: [420, 0.5, 0.96],
    handfan: [230, 0.5, 0.9, 10],
    wine: [160, 0.5, 0.7],
    goblet: [160, 0.5, 0.62],
    whisky: [100, 0.5, 0.6],
    quill: [230, 0.2, 0.92],
    machete: [430, 0.6, 0.9],
    baseballbat: [430, 0.7, 0.92],
    rollingpin: [300, 0.08, 0.5, -84],
    pillow: [330, 0.04, 0.5, -50],
    chainsaw: [420, 0.9, 0.5, 0, 1],
    hairbrush: [180, 0.6, 0.92],
    lighter: [110, 0.5, 0.6],
    candelabra: [330, 0.5, 0.7],
    beer: [130, 0.2, 0.55],
    milk: [110, 0.5, 0.6],
    juice: [140, 0.5, 0.7],
    cocktail: [140, 0.5, 0.7],
    bottle: [210, 0.5, 0.7],
    glass: [110, 0.5, 0.6],
    cup: [110, 0.94, 0.6, 0, 1],
    chickenleg: [200, 0.88, 0.9, 50],
    baguette: [360, 0.2, 0.6, -30],
    comb: [150, 0.5, 0.7, 20],
    saw: [330, 0.9, 0.5, 110],
    scissors: [190, 0.5, 0.86, 8],
    whistle: [110, 0.5, 0.5],
    fryingpan: [330, 0.93, 0.14, 10, 1],
    tobaccopipe: [170, 0.2, 0.6],
    cigarette: [110, 0.9, 0.5],
    cutlery: [210, 0.5, 0.86],
    necklace: [190, 0.5, 0.04],
    medal: [200, 0.5, 0.06],
    mask: [190, 0.98, 0.5],
    mirror: [220, 0.5, 0.97, 8],
    phone: [120, 0.5, 0.7],
    bell: [190, 0.5, 0.04],
    dumbbell: [300, 0.5, 0.5],
    manikin: [230, 0.5, 0.7],
  },
  fork: {
    scythe: [1080, 0.86, 0.5],
    staff: [1060, 0.5, 0.42, 2],
    trident: [1040, 0.5, 0.42, 2],
  },
  pole: {
    spear: [1160, 0.5, 0.5, 2],
    rake: [900, 0.5, 0.3],
    flag: [1000, 0.06, 0.66],
    hockeystick: [860, 0.12, 0.08],
    fishingrod: [900, 0.12, 0.9],
    broom: [860, 0.9, 0.1, -40],
    shovel: [760, 0.9, 0.1, -45],
    cane: [560, 0.4, 0.06],
    surfboard: [1240, 0.1, 0.56],
    snowboard: [880, 0.1, 0.5, -45],
    bowandarrow: [560, 0.34, 0.5],
    cello: [900, 0.5, 0.2],
  },
  open: {
    logbook: [270, 0.96, 0.72],
    newspaper: [250, 0.96, 0.72],
    letter: [180, 0.96, 0.72],
    chart: [320, 0.96, 0.72],
    photoprint: [210, 0.97, 0.7],
    money: [210, 0.96, 0.72],
    laptop: [270, 0.9, 0.9],
    cards: [180, 0.8, 0.8],
    camera: [190, 0.98, 0.62],
    gamepad: [190, 0.94, 0.6],
    binoculars: [190, 0.94, 0.62],
    palette: [240, 0.9, 0.7],
    shirt: [300, 0.94, 0.3],
    scarf: [260, 0.94, 0.4],
    blanket: [330, 0.96, 0.5],
    net: [330, 0.96, 0.4],
    trophy: [260, 0.94, 0.4],
    sign: [360, 0.97, 0.36],
    wanted: [250, 0.96, 0.6],
  },
  palm: { ring: [70, 0.5, 0.96] },
  bound: { chain: [240, 0.03, 0.9, 180] },
  lamp: { lantern: [330, 0.5, 0.04], lamp: [230, 0.06, 0.5], pocketwatch: [170, 0.5, 0.04] },
  bag: {
    skateboard: [560, 0.5, 0.4, 90],
    handbag: [230, 0.5, 0.08],
    suitcase: [290, 0.5, 0.05],
    bucket: [240, 0.5, 0.06],
    basket: [290, 0.5, 0.05],
    wateringcan: [270, 0.8, 0.2],
    backpack: [280, 0.5, 0.04],
    sack: [310, 0.5, 0.1],
    cage: [330, 0.5, 0.04],
    anchor: [420, 0.5, 0.04],
    shoe: [170, 0.1, 0.06, 74],
    highheels: [180, 0.1, 0.1, 66],
    boots: [230, 0.2, 0.04],
  },
  roof: { umbrella: [820, 0.5, 0.86] },
  aim: { gun: [170, 0.17, 0.62] },
  rifle: { rifle: [720, 0.5, 0.5] },
  strum: { guitar: [650, 0.5, 0.22, 62], electricguitar: [650, 0.5, 0.22, 62] },
  pipe: { flute: [420, 0.6, 0.5, 20] },
  lips: { harmonica: [154, 0.94, 0.6] },
  horn: { trumpet: [360, 0.5, 0.5], spyglass: [270, 0.5, 0.5] },
  reed: { saxophone: [430, 0.5, 0.5] },
  arms: {
    toast: [150, 0.98, 0.8],
    sandwich: [170, 0.98, 0.8],
    burger: [170, 0.98, 0.8],
    vase: [190, 0.98, 0.8],
    plate: [190, 0.98, 0.8],
    jar: [150, 0.98, 0.8],
    bowl: [180, 0.98, 0.8],
    hamster: [140, 0.98, 0.8],
    hedgehog: [180, 0.98, 0.8],
  },
  bellows: { accordion: [330, 0.96, 0.5] },
  chin: { violin: [470, 0.5, 0.12, 70] },
  arm: { shield: [400, 0.5, 0.5], roundshield: [400, 0.5, 0.5] },
};

/**
 * Object.entries loses the literal key types, hence the casts. A thing belongs under one way: if
 * it were listed under two, the later entry would replace the earlier one.
 */
const known = new Map(
  Object.entries(grips).flatMap(([way, rows]) =>
    Object.entries(rows).map(([name, row]) => [name, { way: way as WayName, row: row as GripMeasurements }] as const),
  ),
);

/**
 * Estimates a grip for a thing without a row. The order of the tests matters: membership in the
 * two property sets comes first, then having a head area, then plain proportions, so a tall thing
 * that belongs to the two-handed set is still carried in both arms.
 */
function usual(name: ThingName): { way: WayName; row: GripMeasurements } {
  const { width, height } = measureThing({ name });
  // The length is held between 250 and 330: a thingHeight of 0.4 gives 280, while 0.2 would give
  // 140 and is raised to 250.
  const long = Math.min(330, Math.max(250, thingHeight(name) * 700));
  // The length is applied to the longer side, so a wide animal would come out small. One twice as
  // wide as high has 2 * 0.8 = 1.6, limited to 1.5, and is drawn half as long again.
  const across = findAnimalHeadArea(name) ? Math.min(1.5, Math.max(1, (width / height) * 0.8)) : 1;
  // Animals with a profile head are gripped further in from the edge than other things.
  const by = findAnimalHeadArea(name)?.isSide ? ([0.72, 0.86] as const) : ([0.98, 0.8] as const);
  if (thingsHeldWithBothHands.has(name)) return { way: 'arms', row: [long * across, ...by] };
  if (thingsHeldAloft.has(name)) return { way: 'fist', row: [330, 0.5, 0.9] };
  if (findAnimalHeadArea(name) && thingHeight(name) >= 0.14) return { way: 'arms', row: [270 * across, ...by] };
  // Slender things go in the fist: at a width of 50, a height of 100 passes because it exceeds 95.
  if (height > width * 1.9) return { way: 'fist', row: [230, 0.5, 0.86, 8] };
  // Whatever remains rests on the open palm, held near its lower edge at 0.96 of the height.
  return { way: 'palm', row: [thingHeight(name) < 0.06 ? 110 : 120, 0.5, 0.96] };
}

/**
 * A listed row wins over the estimate, so the way to correct one thing's grip is to add a row for
 * it.
 */
export const findGripOfThing = (name: ThingName) => known.get(name) ?? usual(name);
