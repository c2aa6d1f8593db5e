import type { Point } from './body';
import type { Grip } from './hands';

/** Where a hand is that does nothing. */
export type Spot =
  | 'thigh'
  | 'hip'
  | 'belt'
  | 'pocket'
  | 'low'
  | 'belly'
  | 'ribs'
  | 'lapel'
  | 'breast'
  | 'flank'
  | 'chin'
  | 'collar'
  | 'forearm'
  | 'otherside'
  | 'upperarm'
  | 'back';

export type Arm = readonly [
  spot: Spot,
  /** How far the elbow stands out from the side. */
  out: number,
  grip?: Grip | 'hidden',
  /** How far the hand is from there. */
  by?: Point,
];

/** How the weight is on the legs: where the hips go, how much higher the near one is, and where knees and feet are. */
export const weights = {
  even: [0, 0, [-34, -238, -46, 0], [34, -238, 46, 0]],
  near: [15, 13, [-40, -240, -84, -4], [36, -236, 26, 0]],
  far: [-14, -13, [-34, -236, -28, 0], [50, -244, 82, -4]],
  apart: [0, 2, [-62, -236, -92, 0], [60, -236, 88, 0]],
  together: [0, 0, [-22, -238, -22, 0], [22, -238, 24, 0]],
  /** The toes of one foot are behind the other. */
  crossed: [12, 10, [2, -244, 66, -4], [30, -236, 18, 0]],
  inward: [3, 5, [-14, -238, -46, 0], [16, -240, 40, 0]],
  forward: [-8, -9, [-40, -236, -56, 0], [64, -250, 96, -2]],
} as const satisfies Record<string, readonly [number, number, readonly number[], readonly number[]]>;

export interface Attitude {
  weight: keyof typeof weights;
  arms: readonly [far: Arm, near: Arm];
  /** How far the shoulders are before the hips, how far they have sunk, and how far the head is bent. */
  back: readonly [lean: number, sunk: number, nod: number];
  /** Both hands are behind the back. */
  isBack?: boolean;
}

const at = (weight: Attitude['weight'], far: Arm, near: Arm, back: Attitude['back'], isBack?: boolean): Attitude => ({
  weight,
  arms: [far, near],
  back,
  isBack,
});

/** How people stand who do nothing. */
export const attitudes = {
  /** Bolt upright, the hands at the seams. */
  attention: at('together', ['thigh', 0, 'fist'], ['thigh', 0, 'fist'], [-3, 0, -4]),
  /** A soldier who may breathe. */
  parade: at('apart', ['back', 16], ['back', 16], [-2, 0, -2], true),
  relaxed: at('near', ['thigh', 8, 'rest'], ['thigh', 2, 'rest', [6, -6]], [-4, 0, 2]),
  pockets: at('far', ['pocket', 22, 'hidden'], ['pocket', 18, 'hidden'], [8, 6, 5]),
  onePocket: at('near', ['thigh', 6, 'rest'], ['pocket', 22, 'hidden'], [-6, 0, 0]),
  /** One hand is on the hip, and the weight on the other leg. */
  hipshot: at('far', ['thigh', 4, 'rest'], ['hip', 48, 'fist'], [-8, 0, -3]),
  farHip: at('near', ['hip', 48, 'fist'], ['thigh', 6, 'rest'], [2, 0, 0]),
  fists: at('apart', ['hip', 50, 'fist'], ['hip', 46, 'fist'], [4, 0, 0]),
  /** Thumbs in the belt, the elbows back. */
  belt: at('apart', ['belt', 30, 'fist'], ['belt', 28, 'fist'], [-8, 0, -3]),
  /** Folded low, as people do who have time. */
  folded: at('far', ['otherside', 6, 'hidden'], ['forearm', 8, 'rest'], [-5, 0, 0]),
  /** Hugging themselves. */
  huddled: at('together', ['upperarm', 0, 'rest'], ['upperarm', 0, 'rest'], [6, 8, 8]),
  /** One hand round the other wrist. */
  wrist: at('near', ['low', 4, 'rest', [12, 14]], ['low', 8, 'fist', [-2, -10]], [0, 0, 2]),
  /** Fingers laced over the belly. */
  laced: at('even', ['belly', 10, 'rest', [2, 6]], ['belly', 12, 'rest', [14, 0]], [-6, 0, 2]),
  /** One arm hangs, and the other hand has it by the elbow. */
  elbow: at('crossed', ['thigh', 2, 'rest'], ['forearm', 4, 'rest'], [4, 4, 7]),
  collar: at('near', ['thigh', 6, 'rest'], ['collar', 8, 'fist'], [-2, 0, 3]),
  lapel: at('far', ['pocket', 22, 'hidden'], ['lapel', 14, 'fist'], [-8, 0, -4]),
  /** Both hands in the sleeves. */
  sleeves: at('even', ['ribs', 8, 'hidden', [34, 16]], ['ribs', 10, 'hidden', [-30, 20]], [-2, 0, 2]),
  /** Both hands in the pouch of a jumper. */
  pouch: at('inward', ['belly', 10, 'hidden', [-16, 26]], ['belly', 12, 'hidden', [20, 26]], [10, 8, 6]),
  /** One hand is in the coat. */
  napoleon: at('apart', ['hip', 34, 'fist'], ['breast', 10, 'hidden'], [-8, 0, -5]),
  /** Something is clamped under the near arm. */
  underarm: at('near', ['thigh', 4, 'rest'], ['flank', 2, 'fist'], [-3, 0, 0]),
  /** The back is bent, and the hands on it. */
  bent: at('even', ['back', 20], ['back', 24], [26, 14, 8], true),
  /** Toes turned in. */
  pigeon: at('inward', ['low', 2, 'rest', [0, 8]], ['low', 6, 'rest', [8, 0]], [6, 2, 8]),
  /** All arms: a child that cannot wait. */
  lanky: at('inward', ['thigh', 12, 'rest', [-12, 0]], ['forearm', 10, 'rest'], [-8, 0, -4]),
  /** Leaning on what the near hand has. */
  propped: at('far', ['hip', 44, 'fist'], ['thigh', 12, 'fist'], [20, 6, 2]),
  /** The same, with a back that is bent. */
  stick: at('forward', ['hip', 30, 'rest'], ['thigh', 12, 'fist'], [24, 14, 4]),
  /** What feelings do to a body. */
  startled: at('far', ['ribs', 26, 'open', [-54, -10]], ['collar', 24, 'open', [44, 44]], [-26, 0, -10]),
  laughing: at('near', ['hip', 40, 'fist'], ['belly', 20, 'rest', [10, 0]], [-24, 0, -12]),
  drooping: at('inward', ['thigh', 0, 'rest', [16, 10]], ['thigh', 0, 'rest', [-8, 10]], [22, 16, 16]),
  bristling: at('apart', ['thigh', 34, 'fist', [-26, -16]], ['thigh', 34, 'fist', [26, -16]], [16, 2, 5]),
  wringing: at('inward', ['ribs', 6, 'fist', [-4, 34]], ['ribs', 8, 'rest', [12, 26]], [8, 8, 7]),
  pondering: at('far', ['otherside', 4, 'hidden', [0, 20]], ['chin', 12, 'fist'], [2, 0, 6]),
};
export type AttitudeName = keyof typeof attitudes;

/** Whoever has something under one arm keeps that as it is: each arm may be of an attitude of its own. */
export type ArmsOf = readonly [far: AttitudeName, near: AttitudeName];
