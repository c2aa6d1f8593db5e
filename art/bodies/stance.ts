import type { PersonMovement } from '../heads/personMovementTypes';
import type { BodyPoseOptions } from './body';
import type { Grasp, HandPositions } from './grasp';
import type { Point } from './pose';

export interface PersonStance extends BodyPoseOptions {
  /** Drawing in the near hand (or in both), with the grip at 0, 0. */
  held?: string;
  perched?: string;
  /** Drawing on the head, standing at 0, 0. */
  atop?: string;
  pendant?: string;
  /** Drawing between the teeth, around 0, 0. */
  bitten?: string;
  slung?: string;
  isPacked?: boolean;
  bag?: string;
  lap?: string;
  isPair?: boolean;
  /** These things replace `held`. */
  grasps?: readonly Grasp[];
  isPosing?: boolean;
  touch?: HandPositions;
  eyed?: Point;
  /** Size of the head relative to the body; 1 is average. */
  skull?: number;
  swings?: HandMovements;
  nod?: number;
  now?: PersonMovement;
  moved?: PersonMovement;
  arms?: 'far' | 'near' | 'none' | 'over';
}

/** `to` is measured from the neck of a person who is 1000 high. */
export interface HandMovement {
  to?: Point;
  by?: Point;
  far: number;
  /** This hand moves with the other one, because both hold the same thing. */
  isFollowing?: boolean;
}

export type HandMovements = readonly [far?: HandMovement, near?: HandMovement];
