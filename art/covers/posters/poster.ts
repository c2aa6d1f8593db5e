import type { Sitting } from '../../bodies/sittings';
import type { Look } from '../../heads/visage/look';
import type { Front, Ground } from '../../places/grounds';
import type { ClothName } from './cloths';
import type { Stance } from './stance';

/** How somebody is cut on their portrait: near, and out of the picture on three sides, as on the poster of a film. */
export interface Poster {
  /** Where the eyes are, and how large the head is: at 1, half as wide as the picture. */
  at: readonly [x: number, y: number, size: number];
  /** What they wear, if it is not what others have of the kind; the last lies on top. */
  cloth?: readonly ClothName[];
  /** Degrees by which all of them leans. */
  lean?: number;
  /** They look to the left. */
  isLeft?: boolean;
  /** How they hold their head, and where they look. */
  look?: Partial<Look>;
  mood?: Sitting[1];
  ground?: Ground;
  /** What their hands do, the one away from the light first. */
  acts?: Stance['acts'];
  /** How far these have got there, from 0 to 1, and by how many degrees they are turned. */
  reach?: number;
  sway?: number;
  /** How much higher they do it. */
  lift?: number;
  /** Their thing stands before them, cut off by the edge of the picture: where, how large, and how turned. */
  thing?: readonly [x: number, y: number, size: number, turn?: number];
  front?: Front;
  /** How much room there is beyond both sides of a portrait, in a wide picture. */
  beside?: number;
  /** How much of somebody is to be seen, where they vanish. */
  opacity?: number;
}
