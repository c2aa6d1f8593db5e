/*
 * Draws a listener seen from behind as an SVG buffer in the size of the panel, coloured by the
 * light and the palette of the shot.
 */
import { drawSilhouetteFromBehind } from '../../../art/covers/posters/silhouetteFromBehind';
import type { HeadPosition } from './panelComposition';
import type { ComicShot } from './shot';

export function drawListenerFromBehind(
  { x, y, size, looksLeft }: HeadPosition,
  { lit, palette }: ComicShot,
  width: number,
  height: number,
) {
  const { shadow, tone, key } = lit;
  const drawing = drawSilhouetteFromBehind({
    shadow,
    glow: tone ?? key,
    coat: palette?.[2] ?? shadow,
    isLitLeft: looksLeft,
  });
  // At size 520 the silhouette keeps its own scale; 260 halves it.
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><g transform="translate(${x} ${y}) scale(${size / 520})">${drawing}</g></svg>`,
  );
}
