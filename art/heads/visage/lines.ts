/*
 * Small helpers that write SVG paths, strokes, dots and clips as strings, together with the skin
 * tones derived from a base colour. Opacity attributes are written only below 1, which keeps the
 * markup short.
 */
import { deepenColour, mix } from '../../lib/colour';

export const fill = (d: string, colour: string, opacity = 1) =>
  `<path d="${d}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`;
export const shadowPath = (d: string, colour: string, lit: string, opacity = 1) =>
  `<path d="${d}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''} data-lit="${lit}"/>`;
export const strokedPath = (d: string, colour: string, width: number, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${opacity < 1 ? ` stroke-opacity="${opacity}"` : ''}/>`;
export const drawDot = (x: number, y: number, r: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}"/>`;

/**
 * Derived from the path alone, so the same shape gets the same id on each drawing. The modulus
 * keeps the sum small enough for exact integer arithmetic.
 */
export function createClipId(d: string) {
  let sum = 7;
  for (let i = 0; i < d.length; i += 3) sum = (sum * 33 + d.charCodeAt(i)) % 1_000_000_007;
  return `v${sum.toString(36)}`;
}
export const clipToPath = (to: string, drawing: string, rule = '') => {
  const id = createClipId(to);
  return `<clipPath id="${id}"><path${rule && ` clip-rule="${rule}"`} d="${to}"/></clipPath><g clip-path="url(#${id})">${drawing}</g>`;
};
/**
 * A huge rectangle joined with an outline under the even-odd rule leaves a hole where the outline
 * is. Clips are nested one per outline, so the drawing must lie outside all of them.
 */
export const clipOutsidePaths = (outlines: readonly string[], drawing: string) =>
  outlines.reduce((drawn, d) => clipToPath(`M-2000 -2000H3000V4000H-2000Z${d}`, drawn, 'evenodd'), drawing);

export const skinShadeColour = (skin: string, amount = 0.26) => mix(skin, '#4A1238', amount);
export const dimSkinColour = (skin: string, amount: number) => mix(deepenColour(skin, amount), '#D0603E', amount * 0.7);
/**
 * A `more` of 1.5 deepens the skin by 0.21 and mixes in 0.147 of the warm tone.
 */
export const skinShadowColour = (skin: string, more = 1) => dimSkinColour(skin, 0.14 * more);
export const skinLineColour = (skin: string) => mix(skin, '#1A0A1C', 0.86);
