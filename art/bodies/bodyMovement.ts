import type { HandGesture, PersonMovement } from '../heads/personMovementTypes';
import { moveHandsToTargets } from './grasp';
import type { PersonPose, Point } from './pose';
import type { PersonStance } from './stance';
import { isGait } from './steps';

/** The hip of a person who sits is lower than the second value. */
const [STANDING_HIP_Y, LOW_HIP_Y] = [-460, -330];
const [THIGH, SHIN] = [224, 238];
const [SHIFTED_HIP, SHIFTED_NECK] = [40, 38];
/** A person who stands up also steps towards the viewer, because the picture may have no room above the head. */
const STEP_NEARER = 0.6;

const distance = (a: Point, b: Point) => Math.hypot(b[0] - a[0], b[1] - a[1]);
const mix = (a: number, b: number, part: number) => a + (b - a) * part;

/** The foot stays where it is, and the knee bends forward. */
function bendLeg(from: Point, to: Point, [knee, foot]: PersonPose['legs'][0], straight: number): PersonPose['legs'][0] {
  const [upper, lower] = [mix(distance(from, knee), THIGH, straight), mix(distance(knee, foot), SHIN, straight)];
  const long = Math.max(1, distance(to, foot), Math.abs(upper - lower));
  const isStraight = long >= upper + lower;
  const along = isStraight ? (long * upper) / (upper + lower) : (upper ** 2 - lower ** 2 + long ** 2) / (2 * long);
  const out = isStraight ? 0 : Math.sqrt(upper ** 2 - along ** 2);
  const [x, y] = [(foot[0] - to[0]) / long, (foot[1] - to[1]) / long];
  return [[to[0] + x * along + y * out, to[1] + y * along - x * out], foot];
}

/** Shifts the weight, bends forward, crouches or rises from a seat. */
export function moveBody(pose: PersonPose, { weight = 0, bow = 0, crouch = 0, rise = 0 }: PersonMovement): PersonPose {
  if (!weight && !bow && !crouch && !rise) return pose;
  const { neck, hip, legs, arms } = pose;
  const isLow = hip[1] > LOW_HIP_Y;
  const up = isLow ? rise : 0;
  const foot = (legs[0][1][0] + legs[1][1][0]) / 2;
  const nearer = (hip[1] - STANDING_HIP_Y) * up * STEP_NEARER;
  const [side, down] = isLow ? [0, 0] : [SHIFTED_HIP * weight, crouch];
  const to: Point = [mix(hip[0], foot, up) + side - down * 0.2, mix(hip[1], STANDING_HIP_Y, up) + nearer + down];
  const ahead = bow + 110 * Math.sin(up * Math.PI) + down * 0.3;
  const by = [to[0] - hip[0] - side + SHIFTED_NECK * weight + ahead, to[1] - hip[1] + Math.abs(ahead) * 0.2] as const;
  const moved = ([x, y]: Point): Point => [x + by[0], y + by[1]];
  const bent = legs.map(([knee, [x, y]]) => bendLeg(hip, to, [knee, [x, y + nearer]], up));
  return {
    ...pose,
    neck: moved(neck),
    hip: to,
    arms: arms.map(limb => limb.map(moved)) as unknown as PersonPose['arms'],
    legs: isLow && !up ? legs : (bent as unknown as PersonPose['legs']),
  };
}

const degrees = (value: number, least: number) => ((((value - least) % 360) + 360) % 360) + least;
const sine = (angle: number) => Math.sin((angle * Math.PI) / 180);

/** A hand rises to the face in front of the body, not beside it, and sinks on the same way. */
const turnOfForearm = (from: number, to: number) =>
  sine(to) < sine(from) ? degrees(to - from, -172) : -degrees(from - to, -172);

type Arm = readonly [elbow: Point, hand: Point];
/** Turns the bones of an arm, so that it stays in one piece on the way; `side` is -1 for the far arm. */
function turnArm(shoulder: Point, from: Arm, to: Arm, part: number, side: 1 | -1): Arm {
  const angle = (a: Point, b: Point) => (Math.atan2(b[1] - a[1], (b[0] - a[0]) * side) * 180) / Math.PI;
  const upper = ([elbow]: Arm) => degrees(angle(shoulder, elbow), -135);
  const turns = [upper(to) - upper(from), turnOfForearm(angle(...from), angle(...to))] as const;
  const next = (joint: Point, i: 0 | 1, begun: number): Point => {
    // On a long way, the arm points to the viewer and looks shorter.
    const short = 0.4 * sine(part * 180) * Math.min(1, Math.abs(turns[i]) / 150);
    const bone = ([elbow, hand]: Arm) => (i ? distance(elbow, hand) : distance(shoulder, elbow));
    const long = mix(bone(from), bone(to), part) * (1 - short);
    const turned = begun + turns[i] * part;
    return [joint[0] + sine(turned + 90) * long * side, joint[1] + sine(turned) * long];
  };
  const elbow = next(shoulder, 0, upper(from));
  return [elbow, next(elbow, 1, angle(...from))];
}

/** Poses without a purpose; in a video, the arms hang down between gestures. */
const AT_EASE = /^(?:stand|point|ease|loose|folded|akimbo|clasp|stroll|ponder|show|explain|vow|swear|lapel|scratch)$/;
export const isIdlePose = (pose: string) => AT_EASE.test(pose);
/** Poses in which an empty hand is free for gestures. */
const FREE = /^(?:hold|clap|up|lift|wave|offer|sit|perch|rest|lotus|lap|kneel|knee|salute|throw|leap)$/;

/** Keeps a hand before the body, because the other one holds something or another person is near. */
function limitReach({ from, to, part }: HandGesture, side = 1): HandGesture {
  const limit = ([x, y]: Point): Point => [side * Math.max(-110, Math.min(110, x)), Math.max(70, y)];
  return { from: from && limit(from), to: to && limit(to), part };
}

/** Leaves out what the person can't do in this pose. */
export function fitMovementToStance(stance: PersonStance, now: PersonMovement): Partial<PersonStance> {
  const { pose, held, isPair, grasps = [], touch = [], company } = stance;
  const isIdle = isIdlePose(pose) && !touch.some(Boolean);
  const isAtBoard = company === 'atBoard';
  if (company === 'touching' || isGait(pose)) return {};
  if (!now.hands || !(isIdle || isAtBoard || FREE.test(pose))) return { moved: { ...now, hands: undefined } };
  const isFree = (i: 0 | 1) =>
    !touch[i] &&
    !(held && (i || isPair || pose === 'lift')) &&
    !grasps.some(one => one.other || !one.isFar === Boolean(i));
  const [far, near] = now.hands.map(one => (one && company === 'beside' ? limitReach(one) : one));
  const isNearFree = isAtBoard || isFree(1);
  const other = isNearFree ? far : near && limitReach(near, -1);
  const moved = { ...now, hands: [isFree(0) ? other : undefined, isNearFree ? near : undefined] as const };
  return { moved, ...(isIdle && { pose: 'loose', attitude: undefined }) };
}

export function moveHands(
  pose: PersonPose,
  { hands = [] }: PersonMovement,
  { neck, ...body }: Omit<Parameters<typeof moveHandsToTargets>[1], 'hands'> & { neck: Point },
): PersonPose {
  const arms = pose.arms.map((own, i) => {
    const { from, to, part } = hands[i] ?? { part: 0 };
    const reach = (spot?: Point) => {
      const hand: Point | undefined = spot && [neck[0] + spot[0] * body.size, neck[1] + spot[1] * body.size];
      return moveHandsToTargets(pose, { ...body, hands: i ? [undefined, hand] : [hand] }).arms[i]!;
    };
    return from || to ? turnArm(body.undo(body.shoulders[i]!), reach(from), reach(to), part, i ? 1 : -1) : own;
  });
  return { ...pose, arms: arms as unknown as PersonPose['arms'] };
}
