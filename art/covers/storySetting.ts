import type { LightCanvas } from '../lib/light';
import type { Lighting } from '../lib/lighting';

/** Setting of a story, as the background of generated pictures. The story's own cover is in `prints`. */
export interface StorySetting {
  /** `h` is the height of the picture and `u` the scale of things in it, both in picture widths. */
  scene: (canvas: LightCanvas, h: number, u: number) => void;
  lit: Lighting;
}
