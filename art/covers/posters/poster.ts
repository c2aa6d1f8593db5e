import type { Sitting } from '../../bodies/sittings';
import type { Look } from '../../heads/visage/look';
import type { Front, Ground } from '../../places/grounds';
import type { ClothName } from './cloths';
import type { Stance } from './stance';

export interface Poster {
  /** Position of the eyes, and size of the head; 1 is half the picture's width. */
  at: readonly [x: number, y: number, size: number];
  cloth?: readonly ClothName[];
  /** Degrees by which the whole person leans. */
  lean?: number;
  isLeft?: boolean;
  look?: Partial<Look>;
  mood?: Sitting[1];
  ground?: Ground;
  acts?: Stance['acts'];
  /** Progress of the hands towards their pose, from 0 to 1, and their rotation in degrees. */
  reach?: number;
  sway?: number;
  lift?: number;
  thing?: readonly [x: number, y: number, size: number, turn?: number];
  front?: Front;
  beside?: number;
  opacity?: number;
}
