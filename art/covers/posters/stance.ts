import type { FaceLook } from '../../heads/visage/look';
import type { PortraitGarmentName } from './cloths';
import type { HandGestureName } from './handGestures';

/** Resting pose of a cast member beside the chat; it must fit every moment of their story. */
export interface PortraitStance {
  tall?: number;
  /** Pose of each arm; the arm on the shadow side comes first. */
  arms?: readonly [ArmPositionName, ArmPositionName];
  /** Gesture of each raised hand; the hand on the shadow side comes first. */
  acts?: readonly (HandGestureName | undefined)[];
  shoulders?: readonly [wider: number, lower: number];
  lean?: number;
  tilt?: number;
  pose?: ArmsInFrontPoseName;
  /** Drawing in the hand in front of the chest, with its grip at 0, 0. */
  holds?: string;
  isFlat?: boolean;
  isHung?: boolean;
  pendant?: string;
  strap?: string;
  perched?: string;
  atop?: string;
  printed?: string;
  cloth?: readonly PortraitGarmentName[];
  look?: Partial<FaceLook>;
}

export type ArmsInFrontPoseName = 'carry' | 'folded' | 'joined' | 'laced';

export type ArmPositionName = 'hang' | 'back' | 'hip' | 'bent' | 'cape' | 'none';
