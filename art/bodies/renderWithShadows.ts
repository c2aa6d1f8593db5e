/*
 * Renders a drawing in flat colours and again as a map of darkness, then darkens the first by the
 * second, in place.
 */
import type { LightCanvas, LinearColour, PixelMask } from '../lib/light';
import { lightDirection, splitIntoLightAndShadow } from './lightAndShadow';

const FULL_SHADOW_BRIGHTNESS = 0.3;

export function renderWithShadows(
  canvas: LightCanvas,
  drawing: string,
  shadow: LinearColour,
): { colour: Float32Array; mask: PixelMask } {
  // Only a leading group with a negative horizontal scale counts as mirrored.
  const looksLeft = /^<g transform="[^"]*scale\(-/.test(drawing);
  const { flat, dark } = splitIntoLightAndShadow(drawing, lightDirection(looksLeft), canvas.depth * 1000);
  const { colour, mask } = canvas.drawing(flat);
  const lit = canvas.drawing(dark);
  const strongest = Math.max(...shadow, 0.01);
  // A shadow of 0.1, 0.2, 0.6 leaves 0.27, 0.285 and 0.345 of the light; the floor of 0.01
  // prevents division by zero for black.
  const left = shadow.map(one => FULL_SHADOW_BRIGHTNESS * (0.85 + (0.3 * one) / strongest));
  for (let i = 0; i < mask.length; i++) {
    const isDark = lit.mask[i]! * (1 - lit.colour[i * 3]!);
    if (isDark) for (let c = 0; c < 3; c++) colour[i * 3 + c]! *= 1 - isDark * (1 - left[c]!);
  }
  return { colour, mask };
}
