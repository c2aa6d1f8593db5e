/*
 * Turns a face and a build into the sizes and positions that a body is drawn with. `measureBuild`
 * supplies scales from the proportions of the build, and the functions for skull and shoulders
 * combine them with the measurements of the individual face. No state is kept, so results depend
 * on the arguments alone. The neck is the reference point: shoulders are laid out from it, and the
 * offsets of skull, lips and chin are relative to it.
 */
import type { BodyMeasurements, Face } from '../heads/face';
import { findFaceLook } from '../heads/visage/findFaceLook';
import { bodyProportionsByBuild, isShortBuild } from './body';
import { maxArmLength } from './grasp';
import { computePhysique, findCustomBodyMeasurements, isWoman } from './physique';
import type { BodyBuild, PersonPose, Point } from './pose';

const HEAD = 0.258;
const CHILDS = 1.14;
const POSED = 0.302;
const SET = 16;
const setOf = (build: BodyBuild) => (build === 'child' ? 0 : SET * bodyProportionsByBuild[build].tall);

export function measureBuild(build: BodyBuild) {
  const { tall: grown, wide, head, stoop } = bodyProportionsByBuild[build];
  const isChild = build === 'child';
  const tall = isChild ? 0.56 : grown;
  const at = ([x, y]: Point): Point => [
    x * (isChild ? 0.7 : (0.6 + wide * 0.4) * (isShortBuild(build) ? 0.84 : 1)),
    y * tall,
  ];
  const neckOf = (pose: PersonPose): Point => {
    const [x, y] = at(pose.neck);
    return [x + stoop * 0.7, y + stoop * 0.4 + setOf(build)];
  };
  return { tall, at, neckOf, head: HEAD * head * (isChild ? CHILDS : 1) };
}

export const fitNeckWidthToBody = (face: Face, headed = 1): Face => {
  const { neck = 1 } = findFaceLook(face);
  const { skull = 1, shoulders = 100 } = findCustomBodyMeasurements(face, face.build ?? 'slim') ?? {};
  headed *= skull;
  const room = face.build === 'child' ? 1 : Math.min(1, 0.5 + shoulders / 200);
  // A larger `headed` gives a smaller factor, in full proportion for a child and dampened by the
  // power 0.6 for others. An adult with neck 1, shoulders 100 and `headed` 1 gets 1.14; shoulders
  // of 60 give 0.8 times that.
  const thick = face.build === 'child' ? (neck * 1.26) / headed : (room * neck ** 0.7 * 1.14) / headed ** 0.6;
  return { ...face, look: { ...face.look, neck: thick } };
};

export const HEAD_AND_NECK_OVERLAP = 17;

export function measureSkull(face: Face): {
  size: number;
  x: number;
  y: number;
} {
  const { machine, dragon, isBones, beast, build = 'slim' } = face;
  const own = findCustomBodyMeasurements(face, build);
  const head = measureBuild(build).head * (own?.skull ?? 1);
  const y =
    HEAD_AND_NECK_OVERLAP +
    (build === 'child' ? -2 : isWoman(face) ? -13 : build === 'slim' ? -9 : -3) -
    (own?.nape ?? 0);
  return machine || dragon || isBones || beast
    ? { size: head * 1.11, x: 6, y: beast ? 52 : 20 }
    : { size: head, x: 6, y };
}

export function measureBodyScaleAndGirth(face: Face, build: BodyBuild) {
  const isChild = build === 'child';
  const isShe = isWoman(face) && !isChild;
  return {
    isChild,
    isShe,
    k: isChild ? 0.66 : isShortBuild(build) ? 0.84 : 1,
    girth: (isChild ? 0.78 : 0.55 + bodyProportionsByBuild[build].wide * 0.45) * (isShe ? 0.88 : 1),
  };
}

export const lipPosition = (size: number): Point => [6 + 132 * size, HEAD_AND_NECK_OVERLAP - 199 * size];
export const chinPosition = (size: number): Point => [6 + 110 * size, HEAD_AND_NECK_OVERLAP - 100 * size];

/**
 * Heads smaller than POSED draw a nearby hand inwards and down; from that size on nothing changes.
 * The pull fades smoothly between 190 and 330 from a point 130 above the neck. With size 0.258,
 * neck 0, -790 and hand 100, -1000, `near` is about 0.146 and the hand goes to about 89, -974.
 */
export function moveHandTowardsHead([x, y]: Point, [nx, ny]: Point, size: number): Point {
  const up = ny - y - 30;
  const far = Math.min(1, Math.max(0, (Math.hypot(x - nx, up - 100) - 190) / 140));
  const near = Math.max(0, 1 - size / POSED) * (1 - far * far * (3 - 2 * far));
  if (!near || up < 0) return [x, y - near * 30];
  return [x - Math.sign(x - nx) * Math.min(Math.abs(x - nx), near * 75), y + Math.min(up, 180) * near];
}

export function shoulderPositions(face: Face, build: BodyBuild, neck: Point, slope: number) {
  const { tall } = measureBuild(build);
  const { k } = measureBodyScaleAndGirth(face, build);
  const { shoulders, fall, arm, hunch = 0 } = computePhysique(face, build);
  // `neck` has to come from `neckOf`, which includes the lowering by `setOf`. It is subtracted
  // again here, so that the shoulders do not sink with the neck.
  const high = neck[1] + fall * tall - setOf(build);
  const l: Point = [neck[0] - shoulders, high + slope - hunch];
  const r: Point = [neck[0] + shoulders * 0.94, high - slope + hunch * 0.5];
  const sleeves: readonly [Point, Point] = [
    [l[0] + 17 * arm, l[1] + 6 * k + 24 * arm],
    [r[0] - 17 * arm, r[1] + 6 * k + 24 * arm],
  ];
  return { l, r, sleeves };
}

/**
 * Tells how far a point lies beyond the longest reach of the arm, measured from the sleeve;
 * anything within reach gives 0.
 */
export function handDistanceTo(face: Face, pose: PersonPose, hand: 0 | 1, [x, y]: Point) {
  const build = face.build ?? 'slim';
  const { tall, neckOf } = measureBuild(build);
  const [fx, fy] = shoulderPositions(face, build, neckOf(pose), 0).sleeves[hand];
  return Math.max(0, Math.hypot(x - fx, y - fy) - maxArmLength(build === 'child' ? 0.56 : tall));
}

export interface PersonMeasurements {
  face: Face;
  build: BodyBuild;
  pose: PersonPose;
  /** Converts a point of the pose into this person's coordinates. */
  at: (point: Point) => Point;
  neck: Point;
  hip: Point;
  hips: readonly Point[];
  l: Point;
  r: Point;
  tall: number;
  wide: number;
  k: number;
  girth: number;
  isSeated: boolean;
  hem?: number;
  low: number;
  waist: number;
  seat: number;
  body: BodyMeasurements;
  /** Size of the head; 1 is its natural size. */
  headed: number;
}
