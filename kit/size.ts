/**
 * Carries a width and a height in pixels together as one value.
 */
export interface PixelSize {
  width: number;
  height: number;
}
