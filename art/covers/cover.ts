import type { Turn } from '../bodies/turns';
import type { FaceName } from '../heads/faces';
import type { Lit, Whole } from '../heads/portrait';
import type { Canvas } from '../lib/light';
import type { air } from '../places/scenery';
import type { Thing } from '../things/things';

export interface Cover {
  /**
   * The place, which is all that stands here of a story whose cover is printed (`prints`).
   * `h` is the height of the picture and `u` the size of things in it, both in widths.
   */
  scene: (canvas: Canvas, h: number, u: number) => void;
  /** What the cover has behind its people, and the place itself has not. */
  behind?: (canvas: Canvas, h: number, u: number) => void;
  /** The ground of the scene is drawn to the picture's foot, and needs no light of its own. */
  isGrounded?: boolean;
  /** Whole people, the farthest first; their feet stand at a part of the picture's height. */
  figures?: (Omit<Whole, 'face'> & { face: FaceName })[];
  /** People to the waist, the nearest first. */
  people?: {
    face: FaceName;
    x: number;
    y: number;
    size: number;
    flip?: boolean;
    turn?: Turn;
    lean?: number;
  }[];
  /** What stands before everybody: a frame, a railing, leaves. */
  near?: (canvas: Canvas, h: number, u: number) => void;
  /** What stands or is held before them. */
  things?: Thing[];
  lit: Lit;
  /** What drifts through the picture. */
  air?: Parameters<typeof air> extends [Canvas, ...infer Rest] ? Rest : never;
}
