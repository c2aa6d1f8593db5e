import type { LightCanvas } from '../lib/light';
import type { Lighting } from '../lib/lighting';

export interface StorySetting {
  /** `h` is the height of the picture and `u` the scale of things in it, both in picture widths. */
  scene: (canvas: LightCanvas, h: number, u: number) => void;
  lit: Lighting;
}
