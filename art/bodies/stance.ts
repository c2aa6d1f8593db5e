import type { PersonMovement } from '../heads/personMovementTypes';
import type { PoseWithAttitude } from './body';
import type { Grasp, HandPositions } from './grasp';
import type { Point } from './pose';

export interface PersonStance extends PoseWithAttitude {
  /** Drawing in the near hand (or in both), with the grip at 0, 0. */
  held?: string;
  perched?: string;
  /** Drawing on the head, standing at 0, 0. */
  atop?: string;
  /** Drawing around the neck, hanging from 0, 0. */
  pendant?: string;
  /** Drawing between the teeth, around 0, 0. */
  bitten?: string;
  slung?: string;
  isPacked?: boolean;
  /** Drawing at the hip, hanging from 0, 0 by its strap. */
  bag?: string;
  /** Drawing on the lap, standing at 0, 0. */
  lap?: string;
  isPair?: boolean;
  /** Things in the hands, with the positions at which the hands grip them; they replace `held`. */
  grasps?: readonly Grasp[];
  isPosing?: boolean;
  touch?: HandPositions;
  eyed?: Point;
  /** Size of the head relative to the body; 1 is average. */
  skull?: number;
  swings?: HandMovements;
  nod?: number;
  now?: PersonMovement;
  arms?: 'far' | 'near' | 'over';
}

/** Movement of a hand: the target `to` is measured from the neck of a person who is 1000 high. */
export interface HandMovement {
  to?: Point;
  by?: Point;
  far: number;
}

export type HandMovements = readonly [far?: HandMovement, near?: HandMovement];
