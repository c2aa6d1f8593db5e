import type { Look } from '../../heads/visage/look';
import type { ActName } from './acts';
import type { ClothName } from './cloths';

/** Resting pose of a cast member beside the chat; it must fit every moment of their story. */
export interface Stance {
  tall?: number;
  /** Pose of each arm; the one away from the light comes first. */
  arms?: readonly [ArmName, ArmName];
  /** Action of each raised hand; the one away from the light comes first. */
  acts?: readonly (ActName | undefined)[];
  shoulders?: readonly [wider: number, lower: number];
  lean?: number;
  tilt?: number;
  pose?: PoseName;
  /** Drawing in the hand before the chest, with its grip at 0, 0. */
  holds?: string;
  isFlat?: boolean;
  isHung?: boolean;
  pendant?: string;
  strap?: string;
  perched?: string;
  /** Drawing on a bare head; 0, 0 is on the crown. */
  atop?: string;
  printed?: string;
  cloth?: readonly ClothName[];
  look?: Partial<Look>;
}

export type PoseName = 'carry' | 'folded' | 'joined' | 'laced';

export type ArmName = 'hang' | 'back' | 'hip' | 'bent' | 'cape' | 'none';
