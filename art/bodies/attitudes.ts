/*
 * Describes ways of standing as data: a leg stance, a resting place for either hand and three
 * numbers for the back. Hands are given as named spots, not as coordinates like those in
 * personPoses.
 */
import type { HandGrip, Point } from './pose';

export type HandRestingSpot = 'thigh' | 'belly' | 'chin' | 'forearm' | 'elbow' | 'otherside' | 'back';

type Arm = readonly [spot: HandRestingSpot, out: number, grip?: HandGrip | 'hidden', by?: Point];

/**
 * Checking with satisfies keeps the literal keys, from which Attitude takes its allowed weights,
 * so a new row can be used at once.
 */
export const legStances = {
  even: [0, 0, [-34, -238, -46, 0], [34, -238, 46, 0]],
  near: [15, 13, [-40, -240, -84, -4], [36, -236, 26, 0]],
  far: [-14, -13, [-34, -236, -28, 0], [50, -244, 82, -4]],
  apart: [0, 2, [-62, -236, -92, 0], [60, -236, 88, 0]],
  together: [0, 0, [-22, -238, -22, 0], [22, -238, 24, 0]],
  crossed: [12, 10, [2, -244, 66, -4], [30, -236, 18, 0]],
} as const satisfies Record<string, readonly [number, number, readonly number[], readonly number[]]>;

interface Attitude {
  weight: keyof typeof legStances;
  arms: readonly [far: Arm, near: Arm];
  back: readonly [lean: number, sunk: number, nod: number];
  isBack?: boolean;
}

/**
 * Far comes before near, matching arm indices 0 and 1 elsewhere.
 */
const at = (weight: Attitude['weight'], far: Arm, near: Arm, back: Attitude['back'], isBack?: boolean): Attitude => ({
  weight,
  arms: [far, near],
  back,
  isBack,
});

/**
 * Parade and wrist put both hands on the back, so they hide both and set isBack.
 */
export const standingPostures = {
  attention: at('together', ['thigh', 0, 'fist'], ['thigh', 0, 'fist'], [-3, 0, -4]),
  hanging: at('near', ['thigh', 0, 'rest'], ['thigh', 0, 'rest'], [0, 0, 2]),
  parade: at('apart', ['back', 16, 'hidden'], ['back', 16, 'hidden'], [-2, 0, -2], true),
  folded: at('far', ['otherside', 6, 'hidden'], ['forearm', 8, 'hold'], [-5, 0, 0]),
  wrist: at('near', ['back', 10, 'hidden'], ['back', 6, 'hidden'], [0, 0, 2], true),
  laced: at('even', ['belly', 10, 'fist', [-10, 8]], ['belly', 12, 'hold', [2, 4]], [-6, 0, 2]),
  elbow: at('crossed', ['thigh', 2, 'rest'], ['forearm', 4, 'hold'], [4, 4, 7]),
  pondering: at('far', ['elbow', 4, 'hold'], ['chin', 12, 'chin'], [2, 0, 6]),
};
export type StandingPostureName = keyof typeof standingPostures;
