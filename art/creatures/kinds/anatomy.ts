/*
 * Works out the joints of a four-legged animal for a wanted gait, facing towards larger x, with y
 * growing downward and the ground at 150. createAnimalPose first fixes the shoulder and hip, then
 * chooses a spot for each foot and lets foreleg and hindleg bend the limb to reach it. The head,
 * back and neck follow from the same two points, and the tail is swung, laid on the ground or left
 * as given. With a phase, walking and running move through a cycle; without one they are fixed
 * poses.
 */
import type { Joint } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import { findMiddleJoint, strideAt } from '../../bodies/steps';
import { interpolate } from './drawingKit';

/** `run` is also used for jumping and flying. */
export type AnimalGait =
  'face' | 'stand' | 'walk' | 'run' | 'lie' | 'sleep' | 'sit' | 'howl' | 'graze' | 'rear' | 'cower' | 'blind';

export interface AnimalBodyProportions {
  /** Distance from hips to shoulders. */
  long: number;
  /** Half the height of the trunk. */
  deep: number;
  leg: number;
  /** Half the width of a leg. */
  thick: number;
  /** Position of the head, relative to the shoulders. */
  neck: [x: number, y: number, r: number];
  head: number;
  nose: [long: number, r: number, down: number];
  tail?: readonly Joint[];
  /**
   * The pose depends only on whether this is set: such an animal lies down when asked to sit,
   * howls standing up and gets shorter feet.
   */
  hoof?: string;
  isHeavy?: boolean;
  isStiff?: boolean;
  arch?: number;
}

export interface AnimalPose {
  trunk: BodyPartShape[];
  far: BodyPartShape[];
  tail: Joint[];
  head: [x: number, y: number];
  /** Degrees by which the head looks down. */
  turn: number;
  shoulder: [number, number];
  hip: [number, number];
  /** Each near foot with the joint above it; the foreleg comes first. */
  feet: [Joint, Joint][];
}

type Point = readonly [x: number, y: number];
/**
 * Keeps nearly the same distance while tilting the trunk up: for long = 100 the shoulder goes 62
 * forward and 80 up, about 101 from the hip.
 */
const rise = ([x, y]: Point, long: number): Point => [x + long * 0.62, y - long * 0.8];

const caught = (isFar: boolean): [out: number, up: number] => (isFar ? [0.46, 0.1] : [0.86, 0.34]);

const STEPS = { run: [0.28, 0.66, 0.42], walk: [0.62, 0.36, 0.12] } as const;
/** Moments in the cycle at which each foot touches the ground: the forelegs (near, far), then the hind legs. */
const FOOTFALLS = { run: [0.42, 0.54, 0, 0.12], walk: [0.25, 0.75, 0, 0.5] } as const;

/**
 * Pulls a target back until it is at most `long` away: from 0, 0 towards 30, 40 with a limit of 25
 * it returns 15, 20. A target already in reach is unchanged.
 */
function within([x, y]: Point, [fx, fy]: Point, long: number): Point {
  const part = Math.min(1, long / (Math.hypot(fx - x, fy - y) || 1));
  return [x + (fx - x) * part, y + (fy - y) * part];
}

/**
 * Rotates each joint about the tail's root by an angle that grows towards the tip, so the root
 * stays still, and the tip lags by 0.3 of a cycle, which sends a wave along the tail. When
 * running, joints that hang below the root are also turned backwards and up, by up to 0.6 radians.
 * A tail of one joint does not move.
 */
function swung(tail: readonly Joint[], phase: number, isRunning: boolean): Joint[] {
  return tail.map(([x, y, r], i) => {
    const part = i / (tail.length - 1 || 1);
    const turn = Math.sin(2 * Math.PI * (phase - 0.3 * part)) * part * (isRunning ? 0.3 : 0.16);
    const lift = isRunning && y > 0 ? 0.6 * part : 0;
    const [sin, cos] = [Math.sin(turn + lift), Math.cos(turn + lift)];
    return [x * cos - y * sin, y * cos + x * sin, r];
  });
}

/**
 * `long` equals the distance from root to foot of an ordinary standing animal without hooves. The
 * two bone lengths add up to 1.015 of it, so a standing leg keeps a slight bend.
 */
function foreleg(
  [sx, sy]: Point,
  [fx, fy]: Point,
  { deep, leg, thick: t, hoof, isHeavy }: AnimalBodyProportions,
): Joint[] {
  const root: Point = [sx, sy + deep * 0.25];
  const long = leg + deep * 0.65 - t * 0.74;
  const [ex, ey] = findMiddleJoint(root, [fx, fy], long * 0.47, long * 0.545, 1);
  const ankle = isHeavy ? 1.05 : 0.8;
  return [
    [sx, sy + deep * 0.12, deep * 0.56],
    [ex, ey, t * (isHeavy ? 1.2 : 1.4)],
    [interpolate(ex, fx, 0.5), interpolate(ey, fy, 0.5), t * (isHeavy ? 1.05 : 0.98)],
    [fx, fy - t * 0.5, t * ankle],
    [fx + t * (hoof ? 0.25 : isHeavy ? 0.3 : 0.85), fy, t * (hoof ? 0.82 : isHeavy ? 1.1 : 0.74)],
  ];
}

/**
 * Places the heel from the foot first, then solves the knee between hip and heel, bending the
 * opposite way to the foreleg. With leg = 100 and the foot 50 behind the hip, the heel sits 13 + 8
 * = 21 behind the foot and 36 - 6 = 30 above it.
 */
function hindleg(
  [hx, hy]: Point,
  [fx, fy]: Point,
  { deep, leg, thick: t, hoof, isHeavy }: AnimalBodyProportions,
): Joint[] {
  const root: Point = [hx, hy + deep * 0.1];
  const lean = (fx - hx) / leg;
  const heel: Point = [
    fx - leg * (isHeavy ? 0.05 : 0.13 + Math.max(0, -lean) * 0.16),
    fy - leg * (0.36 - Math.abs(lean) * 0.12),
  ];
  const long = leg * 0.64 + deep * 0.8 - t * 0.74;
  const [kx, ky] = findMiddleJoint(root, heel, long * 0.53, long * 0.525, -1);
  return [
    [hx + deep * 0.04, hy + deep * 0.06, deep * 0.66],
    [kx, ky, Math.min(deep * 0.7, t * (isHeavy ? 1.35 : 1.65))],
    [heel[0], heel[1], t * (isHeavy ? 1.1 : 0.82)],
    [fx, fy - t * 0.4, t * (isHeavy ? 1.05 : 0.76)],
    [fx + t * (hoof ? 0.25 : isHeavy ? 0.3 : 0.9), fy, t * (hoof ? 0.82 : isHeavy ? 1.1 : 0.74)],
  ];
}

/**
 * Keeps the tail's segment lengths but lays them out backwards from the start point. The height
 * eases down to the ground within the first 29% of the length (1 / 3.4), and past 45% the tail
 * curls up again, by about 18 for a length of 100 when part reaches 1.
 */
function onGround(tail: readonly Joint[], [x, y]: Point): Joint[] {
  const steps = tail.map(([tx, ty], i) => (i ? Math.hypot(tx - tail[i - 1]![0], ty - tail[i - 1]![1]) : 0));
  const whole = steps.reduce((sum, one) => sum + one, 0) || 1;
  let gone = 0;
  return tail.map(([, , r], i) => {
    gone += steps[i]! + (i && i === tail.length - 1 ? tail[i - 1]![2] * 0.9 : 0);
    const part = gone / whole;
    const fall = Math.min(1, part * 3.4);
    return [
      x - gone * (0.9 - 0.1 * part * part),
      interpolate(y, 150 - r, fall * fall * (3 - 2 * fall)) - whole * 0.3 * Math.max(0, part - 0.45) ** 2 * 2,
      r,
    ];
  });
}

export function createAnimalPose(frame: AnimalBodyProportions, wanted: AnimalGait, phase?: number): AnimalPose {
  const { long, deep, leg, thick: t, neck, head, nose, tail = [], hoof, isHeavy, arch = 0 } = frame;
  const gait = hoof && wanted === 'sit' ? 'lie' : wanted;
  const isDown = gait === 'lie' || gait === 'sleep';
  const sits = gait === 'sit' || (gait === 'howl' && !hoof);
  const half = long / 2;
  const up = isDown ? deep * 1.02 : leg + deep * 0.9;
  const lift = gait === 'run' && phase === undefined && !isHeavy ? leg * 0.16 : 0;
  // A heavy animal that runs with a phase uses the walking cycle. Without a phase, pace stays
  // undefined and the fixed poses below apply.
  const pace =
    phase === undefined || !/^(?:run|walk)$/.test(gait) ? undefined : gait === 'run' && !isHeavy ? 'run' : 'walk';
  const high = leg * 0.98 + deep * 0.8;
  const shoulder: [number, number] = sits ? [half * 0.4, 150 - high - deep * 0.12] : [half, 150 - up - lift];
  const hip: [number, number] = sits ? [-half * 0.62, 150 - deep * 0.98] : [-half, 150 - up - lift * 0.7];
  // This overwrites the array's values, as the swing below does, so both must happen before sx,
  // sy, hx and hy are read.
  if (gait === 'rear') Object.assign(shoulder, rise(hip, long));
  if (pace === 'run') {
    // Shoulder and hip move in opposite directions, so the trunk shortens and stretches. Without
    // hooves and with deep = 40, phase 0.92 brings them 6.4 + 8 = 14.4 closer together, and half a
    // cycle later they are as much further apart.
    const swing = (at: number) => Math.cos(2 * Math.PI * (phase! - at));
    shoulder[0] -= (hoof ? 0.05 : 0.16) * deep * swing(0.92);
    shoulder[1] -= leg * (0.09 * swing(0.2) - 0.05);
    hip[0] += (hoof ? 0.05 : 0.2) * deep * swing(0.92);
    hip[1] -= leg * (0.08 * swing(0.66) - 0.05);
  }
  const [[sx, sy], [hx, hy]] = [shoulder, hip];
  // Height of a foot's centre when its lower edge touches 150. The factors must match the radius
  // of the last joint in foreleg and hindleg, or the feet would float or sink.
  const ground = 150 - t * (hoof ? 0.82 : isHeavy ? 1.1 : 0.74);

  const stepping = ([x, y]: Point, begins: number): Point => {
    const [out, rise] = strideAt(STEPS[pace!], phase!, begins);
    return within([x, y + deep * 0.2], [x + out * leg, ground - rise * leg], (leg + deep * 0.7 - t * 0.74) * 1.02);
  };

  // Thick legs would fill the space below the belly.
  const apart = isHeavy ? 1.1 : 2;
  const fore = (isFar: boolean): Joint[] => {
    if (isDown) {
      const by = isFar ? t * 1.6 : 0;
      return [
        [sx - deep * 0.05, sy + deep * 0.2, deep * 0.5],
        [sx - deep * 0.1 + by, 150 - t * 1.15, t * 1.15],
        [sx + leg * 0.34 + by, 150 - t * 0.95, t * 0.95],
        [sx + leg * 0.56 + t + by, 150 - t * 0.78, t * 0.78],
      ];
    }
    if (pace) return foreleg(shoulder, stepping(shoulder, FOOTFALLS[pace][isFar ? 1 : 0]), frame);
    // Reached only without a phase, since a run with one has already returned above.
    if (gait === 'run') {
      const [out, rise] = caught(isFar);
      return foreleg(shoulder, [sx + out * leg, ground - rise * leg], frame);
    }
    if (gait === 'rear') {
      const out = leg * (isFar ? 0.62 : 0.74);
      return foreleg(shoulder, [sx + out, sy + leg * (isFar ? 0.06 : 0.34)], frame);
    }
    if (gait === 'walk')
      return foreleg(shoulder, [sx + leg * (isFar ? -0.3 : 0.4), ground - (isFar ? 0 : leg * 0.07)], frame);
    const step = gait === 'graze' ? 0.24 * leg : 0;
    return foreleg(
      shoulder,
      [sx + (isFar ? t * apart + step : -t * 0.2 - step * 0.3), ground - (isFar ? t * 0.25 : 0)],
      frame,
    );
  };
  const hind = (isFar: boolean): Joint[] => {
    const by = isFar ? t * 1.7 : 0;
    if (isDown || sits) {
      const thigh = sits ? deep * 0.82 : deep * 0.7;
      return [
        [hx + deep * 0.1 + by, hy + deep * 0.1, thigh * 0.8],
        [hx + deep * 0.5 + by, 150 - thigh * 0.92, thigh * 0.78],
        [hx + deep * 0.5 + by, 150 - t * 0.95, t * 0.95],
        [hx + deep * 0.95 + t * 1.2 + by, 150 - t * 0.78, t * 0.78],
      ];
    }
    if (pace) return hindleg(hip, stepping(hip, FOOTFALLS[pace][isFar ? 3 : 2]), frame);
    if (gait === 'run')
      return hindleg(hip, [hx - caught(isFar)[0] * 0.95 * leg, ground - (isFar ? 0.3 : 0.12) * leg], frame);
    if (gait === 'rear') return hindleg(hip, [hx + (isFar ? t * 3.4 : t * 0.6), ground], frame);
    if (gait === 'walk')
      return hindleg(hip, [hx + leg * (isFar ? 0.36 : -0.34), ground - (isFar ? leg * 0.04 : 0)], frame);
    return hindleg(hip, [hx + (isFar ? t * apart : -t * 0.9), ground - (isFar ? t * 0.25 : 0)], frame);
  };

  const turn = gait === 'howl' ? -52 : gait === 'graze' ? 42 : gait === 'sleep' ? 8 : 0;
  const flat = (long + leg) * 0.1;
  const x =
    gait === 'graze'
      ? sx + Math.max(deep + head * 0.8, neck[0] * 1.2)
      : sx + neck[0] * (isDown ? 1.1 : gait === 'howl' ? 0.8 : 1);
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  // Depth of the muzzle's lower edge below the head's centre once the head is turned. Grazing with
  // head = 20 and nose = [30, 8, 4] gives about 24.8 + 5.6 + 7.2 = 37.6, so the head goes to y =
  // 112.4 and the mouth touches the ground.
  const mouth = (head * 0.35 + nose[0]) * sin + (head * 0.18 + nose[2]) * cos + nose[1] * 0.9;
  const y =
    gait === 'graze'
      ? 150 - mouth
      : gait === 'sleep'
        ? 150 - Math.max(head * 1.02, mouth)
        : Math.min(150 - head * 1.25, sy + neck[1] * (isDown ? 0.86 : 1) - (gait === 'howl' ? flat : 0));
  // Chooses a centre so that circles of different radius share a top edge, deep * 0.92 above the
  // line from hip to shoulder. A rearing trunk is centred on that line instead.
  const top = (part: number, r: number) => interpolate(hy, sy, part) - (gait === 'rear' ? 0 : deep * 0.92 - r);
  const waist = deep * (hoof || isHeavy ? 0.9 : 0.74);
  const back: Joint[] = sits
    ? [
        [hx + deep * 0.08, hy, deep * 0.92],
        [interpolate(hx, sx, 0.5) - deep * 0.1, interpolate(hy, sy, 0.5), deep * 0.86],
        [sx - deep * 0.05, sy + deep * 0.1, deep * 0.84],
      ]
    : [
        [hx - deep * 0.04, top(0, deep * 0.78) + deep * 0.16, deep * 0.78],
        [interpolate(hx, sx, 0.2), top(0.2, deep * 0.82) + deep * 0.02, deep * 0.82],
        [interpolate(hx, sx, 0.5), top(0.5, waist) + deep * 0.1, waist],
        [interpolate(hx, sx, 0.8), top(0.8, deep * 0.97) + deep * 0.03, deep * 0.97],
        [sx + deep * 0.04, sy - deep * 0.02, deep * 0.88],
      ];
  const nape: Joint[] = [
    [sx - deep * 0.08, sy - deep * 0.12, deep * 0.78],
    [
      interpolate(sx, x - head * 0.3, 0.55) + (gait === 'graze' ? deep * 0.1 : isDown ? 0 : arch),
      interpolate(sy, y, gait === 'graze' ? 0.4 : 0.52) + (isDown ? 0 : arch * 0.5),
      interpolate(neck[2], deep * 0.7, 0.35),
    ],
    [x - head * 0.25, y + head * 0.08, neck[2]],
  ];
  // The foreleg must stay first in each pair, because feet is built from `near` in this order.
  const [near, other] = [
    [fore(false), hind(false)],
    [fore(true), hind(true)],
  ];
  return {
    trunk: [{ joints: back }, { joints: nape }, ...near.map(joints => ({ joints, near: deep * 0.22 }))],
    far: other.map(joints => ({ joints })),
    tail:
      isDown || sits
        ? onGround(tail, [hx - deep * 0.5, Math.min(150 - (tail[0]?.[2] ?? 0), hy + deep * (sits ? 0.5 : 0.3))])
        : (phase !== undefined && (pace || gait === 'stand') ? swung(tail, phase, pace === 'run') : tail).map(
            ([tx, ty, r]) => [hx - deep * 0.62 + tx, Math.min(150 - r, hy - deep * 0.3 + ty), r],
          ),
    head: [x, y],
    turn,
    shoulder: [sx, sy],
    hip: [hx, hy],
    feet: near.map(joints => [joints.at(-1)!, joints.at(-3)!]),
  };
}
