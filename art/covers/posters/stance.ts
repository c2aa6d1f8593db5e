import type { Look } from '../../heads/visage/look';
import type { ActName } from './acts';
import type { ClothName } from './cloths';

/** How somebody of the cast stands beside the chat: at rest, with nothing that isn't true at any moment of their story. */
export interface Stance {
  /** Beside others of the same build. */
  tall?: number;
  /** What the arms do, the one away from the light first. */
  arms?: readonly [ArmName, ArmName];
  /** What a hand does that is raised: the one away from the light first. */
  acts?: readonly (ActName | undefined)[];
  /** How much farther shoulders reach than those of most people, and how much lower they hang. */
  shoulders?: readonly [wider: number, lower: number];
  /** Degrees by which all of somebody leans back, and the head towards its far side. */
  lean?: number;
  tilt?: number;
  /** What they do before the chest. */
  pose?: PoseName;
  /** What is in the hand before the chest, around its grip. */
  holds?: string;
  /** It lies between thumb and fingers, or hangs from them. */
  isFlat?: boolean;
  isHung?: boolean;
  /** Round the neck on a string, and what colour a strap across the chest has. */
  pendant?: string;
  strap?: string;
  /** What sits or grows on the shoulder that is away from the light. */
  perched?: string;
  /** What a head has where nothing covers it, around 0, 0 on its crown. */
  atop?: string;
  /** What is printed on their clothes. */
  printed?: string;
  /** Where their portrait shows the back. */
  cloth?: readonly ClothName[];
  look?: Partial<Look>;
}

export type PoseName = 'carry' | 'folded' | 'joined' | 'laced';

export type ArmName = 'hang' | 'back' | 'hip' | 'bent' | 'cape' | 'none';
