import type { PortraitSettings } from '../../bodies/portraitSettings';
import type { FaceLook } from '../../heads/visage/look';
import type { PortraitBackground, PortraitForeground } from '../../places/portraitBackgrounds';
import type { PortraitGarmentName } from './cloths';
import type { PortraitStance } from './stance';

export interface PortraitLayout {
  /** Position of the eyes, and size of the head; 1 is half the picture's width. */
  at: readonly [x: number, y: number, size: number];
  cloth?: readonly PortraitGarmentName[];
  lean?: number;
  isLeft?: boolean;
  look?: Partial<FaceLook>;
  mood?: PortraitSettings[1];
  ground?: PortraitBackground;
  acts?: PortraitStance['acts'];
  /** Progress of the hands towards their pose, from 0 to 1. */
  reach?: number;
  sway?: number;
  lift?: number;
  thing?: readonly [x: number, y: number, size: number, turn?: number];
  front?: PortraitForeground;
  beside?: number;
  opacity?: number;
}
