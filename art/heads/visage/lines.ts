import { deepened, mix } from '../../lib/colour';

export const fill = (d: string, colour: string, opacity = 1) =>
  `<path d="${d}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`;
/** What lies in the dark, in a colour that is `lit` where light falls: whoever prints it chooses the shadow. */
export const gloom = (d: string, colour: string, lit: string, opacity = 1) =>
  `<path d="${d}" fill="${colour}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''} data-lit="${lit}"/>`;
export const line = (d: string, colour: string, width: number, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${opacity < 1 ? ` stroke-opacity="${opacity}"` : ''}/>`;
export const dot = (x: number, y: number, r: number, colour: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}"/>`;

/** A name for a clip that only the same shape has. */
export function named(d: string) {
  let sum = 7;
  for (let i = 0; i < d.length; i += 3) sum = (sum * 33 + d.charCodeAt(i)) % 1_000_000_007;
  return `v${sum.toString(36)}`;
}
export const clipped = (to: string, drawing: string, rule = '') => {
  const id = named(to);
  return `<clipPath id="${id}"><path${rule && ` clip-rule="${rule}"`} d="${to}"/></clipPath><g clip-path="url(#${id})">${drawing}</g>`;
};
/** What is not before these. */
export const beyond = (outlines: readonly string[], drawing: string) =>
  outlines.reduce((drawn, d) => clipped(`M-2000 -2000H3000V4000H-2000Z${d}`, drawn, 'evenodd'), drawing);

/** Skin that the light does not reach, and the lines that are drawn on it. */
export const shaded = (skin: string, amount = 0.26) => mix(skin, '#4A1238', amount);
/** Skin that turns away from the light: a little deeper and warmer, so that nothing on it is lost. */
export const dimmed = (skin: string, amount: number) => mix(deepened(skin, amount), '#D0603E', amount * 0.7);
/** The other tone of a face: everything on it that lies in the dark. */
export const shadowed = (skin: string, more = 1) => dimmed(skin, 0.14 * more);
export const inked = (skin: string) => mix(skin, '#1A0A1C', 0.86);
