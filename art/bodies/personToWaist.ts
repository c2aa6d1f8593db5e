/*
 * Turns a face and a few portrait options into one SVG group. The stance is worked out first and
 * then used both for measuring and for drawing, so the transform that places the head fits the
 * drawn body.
 */
import type { Face } from '../heads/face';
import type { PoseName } from './body';
import { measurePersonInPose } from './measurePersonInPose';
import { person } from './person';
import { HEAD_AND_NECK_OVERLAP } from './personMeasurements';
import { findCustomBodyMeasurements } from './physique';
import type { PersonStance } from './stance';

const NEARBY = 0.87;

export type PortraitPose = { hand?: PoseName } & Pick<PersonStance, 'held' | 'grasps' | 'atop' | 'attitude'>;

export function portraitStance(face: Face, { hand, held, attitude, ...about }: PortraitPose): PersonStance {
  // A custom skull size counts by its square root: 1.44 gives 0.87 / 1.2 = 0.725, and no custom
  // size gives 0.87.
  const near = NEARBY / (findCustomBodyMeasurements(face, face.build ?? 'slim')?.skull ?? 1) ** 0.5;
  return {
    pose: hand ?? 'stand',
    attitude: attitude ?? (hand ? undefined : 'attention'),
    held: held && face.build === 'child' ? `<g transform="scale(0.62)">${held}</g>` : held,
    ...about,
    isPosing: true,
    skull: near,
  };
}

export function drawPersonToWaist(face: Face, sitting: PortraitPose = {}) {
  const stance = portraitStance(face, sitting);
  const { frame, head } = measurePersonInPose(face, stance);
  const [x, y] = frame.neck;
  // Transforms work from right to left: the head's spot goes to 0 0, is scaled there, then lands
  // on 490 880.
  return `<g transform="translate(490 880) scale(${1 / (head.size * stance.skull!)}) translate(${-(x + head.x)} ${HEAD_AND_NECK_OVERLAP - y - head.y})">${person(face, stance)}</g>`;
}
