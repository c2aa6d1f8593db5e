/*
 * Computes where the joints, shoulders, hands and hips of a person are, from a face and a stance.
 * The pose goes through a chain of adjustments in which each step starts from the result of the
 * one before: weight shift, body movement, keeping the arms clear of the head, resting arms,
 * grasps and touches, then swings. Pose points are in units of the pose, and `at` converts them to
 * the drawing, where y grows downwards. The result holds the measurements of the leaning body and
 * a second set with the bow taken out.
 */
import { findClothesCut } from '../clothes/cuts';
import type { GarmentName } from '../clothes/wear';
import type { Face } from '../heads/face';
import type { StandingPostureName } from './attitudes';
import { bodyProportionsByBuild, computePoseDuringMovement, type PoseName, personPoses } from './body';
import { moveBody, moveHands } from './bodyMovement';
import { computeHandPositions, type Grasp, type HandPositions, moveHandsToTargets } from './grasp';
import { angleBetween, rotateAround } from './limbs';
import {
  chinPosition,
  lipPosition,
  measureBodyScaleAndGirth,
  measureBuild,
  measureSkull,
  moveHandTowardsHead,
  type PersonMeasurements,
  shoulderPositions,
} from './personMeasurements';
import { movePointWithHand, swingArms } from './personMovement';
import { computePhysique } from './physique';
import type { Point } from './pose';
import { createRestingArms, createRestingPose } from './resting';
import type { PersonStance } from './stance';
import { isGait } from './steps';
import { shiftBodyWeightToOneLeg, variationSeedOfPerson } from './weightShift';

const RAISED = new Set<string>(['up', 'wave', 'lift', 'dance', 'throw', 'clap', 'skip', 'leap']);
const LOW: Partial<Record<GarmentName, number>> = { suit: 62, jacket: 52, waistcoat: 22 };
const EASE: readonly PoseName[] = ['loose', 'clasp', 'ease', 'folded', 'stroll'];
/** Only these people put a hand on the hip. */
const BOLD = /^(?:proud|smirk|wink|anger|shout)$/;
const SAD_OR_AFRAID = /^(?:sorrow|crying|worry|fear)$/;

/**
 * Picks a manner of standing from the person's seed, so the same person keeps the same one. With
 * seed 7 the index is 7 % 5 = 2, 'ease': a proud mouth keeps it, a fearful one changes it to
 * 'clasp', and others get 'loose'. With something in the hands, the choice is only between 'ease'
 * and 'loose'.
 */
function easeOf(face: Face, isFree: boolean): PoseName {
  const { isLively, hasHook, mouth = '' } = face;
  if (!isLively || hasHook) return 'ease';
  const own = isFree ? EASE[variationSeedOfPerson(face) % EASE.length]! : 'ease';
  if (isFree && /^(?:ease|folded)$/.test(own) && SAD_OR_AFRAID.test(mouth)) return 'clasp';
  return own === 'ease' && !BOLD.test(mouth) ? 'loose' : own;
}

/**
 * 'ease' has no entry, so its arms stay as the pose defines them.
 */
const SETTLED: Partial<Record<PoseName, StandingPostureName>> = {
  loose: 'hanging',
  folded: 'folded',
  ponder: 'pondering',
  clasp: 'laced',
  stroll: 'wrist',
};

export function measurePersonInPose(face: Face, stance: PersonStance) {
  const {
    pose: name,
    build = face.build ?? 'slim',
    phase,
    held = '',
    lap = '',
    grasps = [],
    touch = [],
    skull: headed = 1,
    attitude,
    swings,
    moved = {},
    nod = 0,
  } = stance;
  const head = measureSkull({ ...face, build });
  const size = head.size * headed * (face.beast ? 1.2 : 1);
  const own = computePhysique(face, build);
  // The hand is limited by the size of the head, so a small head doesn't come with large hands.
  const body = { ...own, hand: Math.min(own.hand, size * 5.6) };
  const isFree = !held && !lap && !grasps.length && !touch.some(Boolean);
  const manner = name === 'ease' ? easeOf(face, isFree) : name;
  const rest = attitude ?? (isFree ? SETTLED[manner] : undefined);
  const usual = attitude
    ? createRestingPose(attitude, body)
    : shiftBodyWeightToOneLeg(computePoseDuringMovement(manner, phase), personPoses[manner], face);
  // A pose that has a tilt doesn't take the body movement.
  const free = usual.tilt ? usual : moveBody(usual, moved);
  const isCarrying = held && isGait(name);
  const swung = !free.isAside && isGait(name) ? { ...free, arms: [free.arms[1], free.arms[0]] as const } : free;
  const before: readonly [Point, Point] = [
    [112, -640],
    [196, -600],
  ];
  // When something is carried while walking, the second arm gets a fixed place in front of the
  // body instead of the swing of the gait.
  const given = isCarrying ? { ...free, arms: [free.arms[0], before] as typeof free.arms } : swung;
  const { wide, stoop } = bodyProportionsByBuild[build];
  const { isChild, isShe, k, girth } = measureBodyScaleAndGirth(face, build);
  const { tall, at, neckOf } = measureBuild(build);
  // The centre of the head lies 430 * size above the neck, which is 107.5 at a size of 0.25.
  const [cx, cy] = [at(given.neck)[0], at(given.neck)[1] - 430 * size];
  // Moves a point sideways to the edge of a circle around the head and keeps its height. At size
  // 0.25 the radius is 96, so a hand 40 below the centre ends about 87 to the side. The last line
  // scales the x of the pose by the same ratio as the x of the drawing.
  const beside = (one: Point, side: -1 | 1): Point => {
    const [x, y] = at(one);
    const [room, down] = [(RAISED.has(name) ? 464 : 384) * size, y - cy];
    if (Math.abs(down) > room || Math.abs(x - cx) > room) return one;
    const way = cx + side * Math.sqrt(Math.max(0, room ** 2 - down ** 2));
    return [(way / (x || 1)) * one[0] || way, one[1]];
  };
  const isBeside = RAISED.has(name) || (isChild && name !== 'eat');
  const posture = {
    ...given,
    arms: given.arms.map(([elbow, end], i) => {
      const there = moveHandTowardsHead(end, given.neck, size);
      return isBeside ? [elbow, there].map(one => beside(one, i ? 1 : -1)) : [elbow, there];
    }) as unknown as typeof given.arms,
  };
  const hip = at(posture.hip);
  const neck = neckOf(posture);
  const { dress, wear = [] } = face;
  const { sway = 0 } = posture;
  const lifted = (at(posture.arms[0][1])[1] - at(posture.arms[1][1])[1]) * 0.07;
  // The shoulders slope with the difference in hand height, up to 17 units before scaling: hands
  // 200 apart give 14. Small differences are ignored, and only the sway counts.
  const slope = (Math.abs(lifted) < 4 ? -sway : Math.max(-17, Math.min(17, lifted - sway * 0.5))) * k;
  const lean = angleBetween(hip, neck) + 90;
  // Only the lean beyond 12 degrees counts as a bow: 20 degrees give 8. The shoulders are computed
  // without the bow and then rotated around the hip with the neck.
  const bow = Math.sign(lean) * Math.max(0, Math.abs(lean) - 12);
  const upright = shoulderPositions(face, build, rotateAround(neck, hip, -bow), slope);
  const [l, r, ...sleeves] = [upright.l, upright.r, ...upright.sleeves].map(one => rotateAround(one, hip, bow)) as [
    Point,
    Point,
    Point,
    Point,
  ];
  const shoulders = sleeves as unknown as readonly [Point, Point];
  const grip = isChild ? 0.62 : tall;
  const lips = lipPosition(size);
  const bite = Math.min(1, size / 0.25) * grip;
  // Gives the place of a grasp in the drawing. Grasps at the face are measured from the lips, so
  // that they meet the mouth at different head sizes; others are measured from the neck, and for
  // children they move closer to the body.
  const usually = ({ at: [px, py], isAtFace }: Grasp): Point => {
    if (isAtFace) return [neck[0] + lips[0] + (px - 50) * bite, neck[1] + lips[1] + head.y + (py + 50) * bite];
    const [x, y] = isChild ? [px, py] : moveHandTowardsHead([px, py], [0, 0], size);
    return [
      neck[0] + (isChild ? (Math.abs(x) > 160 ? Math.sign(x) * Math.min(210, Math.abs(x)) : x * 0.8) : x),
      neck[1] + (y - (lap ? 84 : 0)) * (isChild ? 0.56 : 1),
    ];
  };
  const gripping = computeHandPositions(grasps, usually, grip);
  const stroked: Point | undefined = lap ? [hip[0] + 74 * k, hip[1] - 104 * k] : undefined;
  // A grasp has priority over a touch, and a touch over stroking what lies in the lap, which only
  // the second hand does.
  const touching: HandPositions = [gripping[0] ?? touch[0], gripping[1] ?? touch[1] ?? stroked];
  const undo = ([x, y]: Point): Point => [(x - stoop * 0.5) / at([1, 0])[0], y / tall];
  const chin = chinPosition(size);
  const measures = { neck, chin: [neck[0] + chin[0], neck[1] + chin[1] + head.y] as Point, hip, shoulders, body, k };
  const atEase = rest ? { ...posture, arms: createRestingArms(rest, measures, undo) } : posture;
  const limbs = { shoulders, size: isChild ? 0.56 : tall, undo };
  // Hands with a target are moved after the resting arms are set, because otherwise the resting
  // posture would replace them.
  const still = touching.some(Boolean) ? moveHandsToTargets(atEase, { ...limbs, hands: touching }) : atEase;
  const moving = swings && swingArms(still, swings, { ...limbs, neck, at });
  const { arms } = moveHands(moving?.pose ?? still, moved, { ...limbs, neck });
  const pose = { ...still, arms, nod: (still.nod ?? 0) + nod };
  // The latest movement wins: a swing first, then a moved hand, then the original target.
  const handOf = (i: 0 | 1) => moving?.hands[i] ?? (moved.hands?.[i] ? at(arms[i][1]) : touching[i]);
  const hands: HandPositions = [handOf(0), handOf(1)];
  const heldAt = (one: Grasp) => movePointWithHand(usually(one), one, moving?.ways);
  const spread = (isShe ? 23 : build === 'stout' ? 36 : 21) * wide;
  const hips = [-1, 1].map((side): Point => [hip[0] + side * spread, hip[1] + 14 * tall - side * sway * k]);
  const isSeated = hip[1] > -330 * tall;
  const isBare = face.isBones && !face.isClad;
  const hem = isBare
    ? undefined
    : wear.includes('skirt')
      ? 0.44
      : wear.includes('tutu')
        ? undefined
        : findClothesCut(face).hem;
  // A knee less than 110 * tall below the hip, as in sitting, counts as folded.
  const isFolded = pose.legs.some(([knee]) => at(knee)[1] < hip[1] + 110 * tall);
  // The clothes end less far below the hip when the legs are folded or the body bows. A suit has
  // 62, folded legs reduce that to 24.8, and a bow of 10 degrees to 19.8.
  const below = (LOW[dress] ?? 40) * (isFolded ? 0.4 : 1) * (1 - Math.min(0.9, Math.abs(bow) / 50));
  const low = hip[1] + (hem ? -17 : below) * tall;
  const { waist, hips: seat } = body;
  const frame: PersonMeasurements = {
    face,
    build,
    pose,
    at,
    neck,
    hip,
    hips,
    l,
    r,
    tall,
    wide,
    k,
    girth,
    isSeated,
    hem,
    low,
    waist,
    seat,
    body,
    headed,
  };
  // Here the neck and shoulders are turned back by the bow, while the pose and the hips stay the
  // same.
  const straight: PersonMeasurements = { ...frame, neck: rotateAround(neck, hip, -bow), l: upright.l, r: upright.r };
  return { frame, straight, bow, head, size, shoulders, grip, bite, heldAt, holding: gripping, hands, rest };
}

export function locateEyes(face: Face, stance: PersonStance): readonly [at: Point, wide: number] {
  const { frame, size } = measurePersonInPose(face, stance);
  return [[frame.neck[0] + 20, frame.neck[1] - 400 * size], 520 * size];
}
