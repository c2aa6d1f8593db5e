import type { Canvas } from '../lib/light';
import type { Lit } from '../lib/lit';

/** Where a story plays, for pictures that the artist draws of it. Its own cover is printed (`prints`). */
export interface Cover {
  /** `h` is the height of the picture and `u` the size of things in it, both in widths. */
  scene: (canvas: Canvas, h: number, u: number) => void;
  lit: Lit;
}
