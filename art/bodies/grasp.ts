/*
 * Works out where hands go to grip things and bends the arms to get them there. First
 * `computeHandPositions` turns grasps into a target for each hand, then `moveHandsToTargets`
 * replaces the arms that have a target. The solving is done in the drawing's coordinates, and only
 * the finished elbow and hand are converted back into those of the pose.
 */
import type { PersonPose, Point } from './pose';

export interface Grasp {
  /** SVG of the thing in the hand; the hand grips it at 0, 0. */
  drawing: string;
  /** Position of the first hand, measured from the neck of a person who is 1000 high. */
  at: Point;
  /** Position of the second hand, relative to the first. */
  other?: Point;
  span: { left: number; right: number; top: number; foot?: number };
  called?: string;
  /**
   * The first hand is then the far one, so `other` falls to the near hand.
   */
  isFar?: boolean;
  /**
   * Opens the first hand only; a second hand at `other` still closes to a fist.
   */
  isOpen?: boolean;
  isHung?: boolean;
  isBehind?: boolean;
  isAtFace?: boolean;
}

/** In thousandths of a grown person's height. */
export type HandPositions = readonly [far?: Point, near?: Point];

const UPPER_ARM_LENGTH = 156;
const LOWER = 160;
/**
 * An arm may be drawn up to 12% longer than its bones before the hand falls short of its target.
 */
const STRETCHED = 1.12;

export const maxArmLength = (size: number) => (UPPER_ARM_LENGTH + LOWER) * size * STRETCHED;

/**
 * Returns elbow and hand for an arm from the shoulder `from`; `side` is -1 for the far arm, whose
 * elbow points to negative x.
 */
function reaching(from: Point, to: Point, side: -1 | 1, size = 1): readonly [Point, Point] {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const far = Math.hypot(dx, dy) || 1;
  // A near target shortens both bones, as if the arm pointed partly at the viewer. At size 1, a
  // target 200 away gives 200 / 271.8 = 0.74 of the full length; the factor stays between 0.62 and
  // 1.
  const seen = Math.min(1, Math.max(0.62, far / ((UPPER_ARM_LENGTH + LOWER) * size * 0.86))) * size;
  const [upper, lower] = [UPPER_ARM_LENGTH * seen, LOWER * seen];
  const most = (upper + lower) * STRETCHED;
  const end: Point = far > most ? [from[0] + (dx / far) * most, from[1] + (dy / far) * most] : to;
  const long = Math.min(far, most);
  // A target almost at full length or beyond gets a straight arm, with the elbow at the bones'
  // ratio.
  if (long >= upper + lower - 1) {
    const part = upper / (upper + lower);
    return [[from[0] + (end[0] - from[0]) * part, from[1] + (end[1] - from[1]) * part], end];
  }
  // A hand close to the shoulder gets a set elbow: 66 out and 130 down when it is level or lower,
  // moving to 122 out and 34 down when it is 120 higher.
  if (far < 150 * size && dy < 92 * size) {
    const high = Math.min(1, Math.max(0, -dy / (120 * size)));
    const elbow = [66 + 56 * high, 130 - 96 * high].map(one => one * size) as [number, number];
    return [[from[0] + side * elbow[0], from[1] + elbow[1]], end];
  }
  const span = Math.max(long, Math.abs(upper - lower) + 24 * size);
  const along = (upper ** 2 - lower ** 2 + span ** 2) / (2 * span);
  const out = Math.sqrt(Math.max(0, upper ** 2 - along ** 2));
  // A hand low beside the body keeps the elbow just outside it. At size 1, a hand 20 out and 200
  // down puts the elbow 50 out and 169 down. The cap of 118 keeps the root below positive.
  if (side * dx < 92 * size && dy > 96 * size) {
    const out = Math.min(118 * size, Math.max(40 * size, side * dx + 30 * size));
    const down = Math.sqrt((176 * size) ** 2 - out ** 2);
    return [[from[0] + side * out, from[1] + Math.min(dy + 16 * size, down)], end];
  }
  const [ux, uy] = [dx / far, dy / far];
  const elbows = [-1, 1].map(
    (way): Point => [from[0] + ux * along - uy * out * way, from[1] + uy * along + ux * out * way],
  );
  // Of the two possible elbows, the lower and more outward one wins, since y grows downwards.
  const ease = ([x, y]: Point) => y + side * x * 0.6;
  return [ease(elbows[0]!) > ease(elbows[1]!) ? elbows[0]! : elbows[1]!, end];
}

/** `undo` converts a point of the drawing into the pose's coordinates. */
export function moveHandsToTargets(
  pose: PersonPose,
  {
    hands,
    shoulders,
    size,
    undo,
  }: { hands: HandPositions; shoulders: readonly [Point, Point]; size: number; undo: (point: Point) => Point },
): PersonPose {
  const arms = pose.arms.map((limb, i) => {
    const hand = hands[i];
    return hand ? reaching(shoulders[i]!, hand, i ? 1 : -1, size).map(undo) : limb;
  });
  return { ...pose, arms: arms as unknown as PersonPose['arms'] };
}

export function computeHandPositions(
  grasps: readonly Grasp[],
  place: (grasp: Grasp) => Point,
  size: number,
): HandPositions {
  const hands: [Point?, Point?] = [undefined, undefined];
  for (const grasp of grasps) {
    const [x, y] = place(grasp);
    const first = grasp.isFar ? 0 : 1;
    hands[first] = [x, y];
    // The offset grows with the person, and a later grasp replaces an earlier one for the same
    // hand.
    if (grasp.other) hands[1 - first] = [x + grasp.other[0] * size, y + grasp.other[1] * size];
  }
  return hands;
}
