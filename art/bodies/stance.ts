import type { Moved } from '../heads/moving';
import type { Stance } from './body';
import type { Grasp, Touch } from './grasp';
import type { Point } from './pose';

export interface Person extends Stance {
  /** Drawn in the near hand, around 0, 0; or in both. */
  held?: string;
  perched?: string;
  /** On the head, standing on 0, 0. */
  atop?: string;
  /** Around the neck, hanging from 0, 0. */
  pendant?: string;
  /** Between the teeth, around 0, 0. */
  bitten?: string;
  slung?: string;
  /** What is on the back has straps that are seen from before. */
  isPacked?: boolean;
  /** At the hip, hanging from 0, 0 by its strap. */
  bag?: string;
  /** On the knees of whoever sits, standing on 0, 0. */
  lap?: string;
  /** The same thing in the other hand. */
  isPair?: boolean;
  /** What they have in their hands, by its grips; instead of `held`. */
  grasps?: readonly Grasp[];
  /** They look at us, and not at what they hold. */
  isPosing?: boolean;
  /** What their hands touch that is not theirs. */
  touch?: Touch;
  /** Where that is which they look at. */
  eyed?: Point;
  /** How large the head is for the body; 1 is what most have. */
  skull?: number;
  /** Where their hands are on their way to, and how much farther the head is bent. */
  swings?: Swings;
  nod?: number;
  /** How their face is at this moment of a film. */
  now?: Moved;
  /** Somebody else stands between their arms: only the far one is drawn, only the near one, or that alone. */
  arms?: 'far' | 'near' | 'over';
}

/** Where a hand goes, from the neck of somebody who is 1000 high, and how far it has come. */
export interface Swing {
  to?: Point;
  by?: Point;
  far: number;
}

export type Swings = readonly [far?: Swing, near?: Swing];
