import type { PersonPose, Point } from './pose';

/** The share of a cycle of two steps that a foot is on the ground, then the length and the height of a step, in legs. */
export type StepForm = readonly [grounded: number, far: number, high: number];

/** Position of a foot relative to the hip, in legs; `begins` is the moment at which it touches the ground. */
export function strideAt([grounded, far, high]: StepForm, phase: number, begins: number): [out: number, up: number] {
  const part = (phase - begins + 2) % 1;
  if (part < grounded) return [far * (1 - (2 * part) / grounded), 0];
  const swing = (part - grounded) / (1 - grounded);
  return [-far * Math.cos(swing * Math.PI), high * Math.sin(swing * Math.PI)];
}

export function findMiddleJoint([ax, ay]: Point, [bx, by]: Point, upper: number, lower: number, side: 1 | -1): Point {
  const far = Math.hypot(bx - ax, by - ay) || 1;
  const long = Math.min(far, (upper + lower) * 0.995);
  const part = (upper ** 2 - lower ** 2 + long ** 2) / (2 * long);
  const out = Math.sqrt(Math.max(0, upper ** 2 - part ** 2)) * side;
  const [ux, uy] = [(bx - ax) / far, (by - ay) / far];
  return [ax + ux * part - uy * out, ay + uy * part + ux * out];
}

export type PersonGait = 'walk' | 'run';

export const isGait = (pose?: string): pose is PersonGait => pose === 'walk' || pose === 'run';

const GAITS = {
  walk: { step: [0.6, 0.36, 0.13], hip: -450, neck: [22, -786], swing: 21, elbow: 15 },
  run: { step: [0.34, 0.44, 0.46], hip: -432, neck: [76, -752], swing: 44, elbow: 84 },
} as const;
const [THIGH, SHIN, UPPER_ARM, FOREARM, BOB] = [224, 238, 176, 164, 9];
const LEG = THIGH + SHIN;

/** How far a person moves if the feet don't slip, in heights of a grown person. */
export function distanceOfTwoSteps(gait: PersonGait) {
  const [grounded, far] = GAITS[gait].step;
  return (2 * far * LEG) / grounded / 1000;
}

export function legsInStride(gait: PersonGait, phase: number, hip: Point): PersonPose['legs'] {
  const leg = (begins: number): readonly [Point, Point] => {
    const [out, up] = strideAt(GAITS[gait].step, phase, begins);
    const long = Math.min(1, LEG / Math.hypot(out * LEG, hip[1] + up * LEG));
    const foot: Point = [hip[0] + out * LEG * long, hip[1] - (hip[1] + up * LEG) * long];
    return [findMiddleJoint(hip, foot, THIGH, SHIN, -1), foot];
  };
  return [leg(0.5), leg(0)];
}

/** A person who walks or runs to the right, seen from the side. */
export function poseInStride(gait: PersonGait, phase: number): PersonPose {
  const { step, neck, swing, elbow, ...one } = GAITS[gait];
  const bob = BOB * Math.cos(4 * Math.PI * (phase - (gait === 'run' ? step[0] / 2 : 0)));
  const hip: Point = [0, one.hip + bob];
  const arm = (begins: number): readonly [Point, Point] => {
    const turn = -swing * Math.cos(2 * Math.PI * (phase - begins));
    const next = ([x, y]: Point, degrees: number, long: number): Point => {
      const angle = (degrees * Math.PI) / 180;
      return [x + Math.sin(angle) * long, y + Math.cos(angle) * long];
    };
    const joint = next([neck[0], neck[1] + bob + 66], turn, UPPER_ARM);
    return [joint, next(joint, turn + elbow, FOREARM)];
  };
  return {
    neck: [neck[0], neck[1] + bob],
    hip,
    arms: [arm(0.5), arm(0)],
    legs: legsInStride(gait, phase, hip),
    isAside: true,
  };
}
