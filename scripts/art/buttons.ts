/*
 * Draws 64 x 64 glass tiles as SVG text from a glyph function and a pair of a bright and a deep
 * colour. The layers are stacked from back to front: the filled shape, a soft light near the upper
 * left (left out when the tile is unlit), a gradient outline and last the glyph, which is called
 * with its paint and its lit state. The tile with caption space has one more layer, which darkens
 * its lower part.
 */
import { mix, tintColour } from '../../art/lib/colour';
import { box } from '../../art/lib/path';
import { gradientFillBetween, path, place, radialGradientFill, wrapInSvg } from '../../art/lib/svg';
import type { IconDrawing } from './glyphs';

/** A glass tile with a glyph, 64 x 64. */
export function tile(glyph: IconDrawing, [bright, deep]: [string, string], { lit = true, round = 18 } = {}): string {
  const shape = box(3, 3, 58, 58, round);
  // A lit tile has the colour in its ground and a white glyph. An unlit tile has a dark ground, so
  // there the glyph carries the bright colour.
  const paint = lit ? '#FFFFFF' : gradientFillBetween([tintColour(bright, 0.35), bright], 16, 14, 48, 50);
  return wrapInSvg(
    64,
    64,
    path(shape, {
      fill: lit ? gradientFillBetween([bright, deep], 8, 4, 56, 60) : mix(deep, '#150E2A', 0.82),
      opacity: lit ? 1 : 0.9,
    }),
    lit &&
      path(shape, {
        fill: radialGradientFill([tintColour(bright, 0.6), 'rgba(255,255,255,0)'], 20, 8, 40),
        opacity: 0.5,
      }),
    path(shape, {
      fill: 'none',
      stroke: gradientFillBetween([tintColour(bright, 0.5), deep, bright], 6, 4, 58, 60),
      strokeWidth: 1.8,
      opacity: lit ? 0.9 : 0.75,
    }),
    place(glyph(paint, lit), { x: 14, y: 14, scale: 1.5 }),
  );
}

/** The glyph is in the upper half, because the application writes a caption below it. */
export function drawTileWithCaptionSpace(glyph: IconDrawing, [bright, deep]: [string, string]): string {
  // A glyph on a 24-unit square becomes 24 * 1.1 = 26.4 wide, and x = (64 - 26.4) / 2 = 18.8
  // centres it. The dark gradient ends at y = 44; below that its last colour continues.
  const shape = box(3, 3, 58, 58, 14);
  return wrapInSvg(
    64,
    64,
    path(shape, { fill: gradientFillBetween([bright, deep], 8, 4, 56, 44) }),
    path(shape, {
      fill: radialGradientFill([tintColour(bright, 0.6), 'rgba(255,255,255,0)'], 20, 8, 40),
      opacity: 0.5,
    }),
    path(shape, { fill: gradientFillBetween(['rgba(21,14,42,0)', 'rgba(21,14,42,0.92)'], 32, 24, 32, 44) }),
    path(shape, {
      fill: 'none',
      stroke: gradientFillBetween([tintColour(bright, 0.5), deep, bright], 6, 4, 58, 60),
      strokeWidth: 1.6,
    }),
    place(glyph('#FFFFFF', true), { x: 18.8, y: 7, scale: 1.1 }),
  );
}
