/*
 * Shared pieces for drawing clothes on a bust: the torso's outline, its shadow, and cloth made of
 * a lit shape with a clipped dark one. Garments compute their paths from the same measurements, so
 * they follow the neck and shoulders of any build.
 */
import { clipToPath } from '../../heads/visage/lines';

/** Measurements for clothes, in head coordinates: the middle is near x = 500, and the neck ends at y = 900. */
export interface BustMeasurements {
  colour: string;
  trim: string;
  skin: string;
  left: number;
  right: number;
  half: number;
  drop: number;
}

export interface PortraitGarment {
  /**
   * Drawn before the head, so the head covers it.
   */
  behind?: (worn: BustMeasurements) => string;
  before: (worn: BustMeasurements) => string;
}

export const WHITE_CLOTH_COLOUR = '#FBF8F2';

export const drawLitShape = (d: string, colour: string) => `<path d="${d}" fill="${colour}" data-form="lit"/>`;
export const drawShadowShape = (d: string) => `<path d="${d}" fill="#000000" data-form="dark"/>`;
/** The result must not be clipped again, because nested clips below the picture crash the renderer. */
export const drawCloth = (d: string, colour: string, dark = '') =>
  drawLitShape(d, colour) + (dark && clipToPath(d, drawShadowShape(dark)));

export const PORTRAIT_HEM_Y = 2000;

/**
 * For a `half` of 400 and no drop, the shoulders lie at x = 100 and 900, y = 1040, and the hem
 * runs from -30 to 1030. A larger `dip` lowers the neckline.
 */
export function outlineBustTorso({ left, right, half, drop }: BustMeasurements, dip = 930) {
  const [l, r] = [500 - half, 500 + half];
  const y = 1040 + drop;
  return `M${left - 30} 862C${left - 70} 940 ${l + half * 0.42} ${930 + drop * 0.5} ${l} ${y}C${l - 76} ${y + 70} ${l - 100} ${y + 260} ${l - 130} ${PORTRAIT_HEM_Y}H${r + 130}C${r + 100} ${y + 260} ${r + 76} ${y + 70} ${r} ${y}C${r - half * 0.42} ${930 + drop * 0.5} ${right + 70} 940 ${right + 30} 862C${right} ${dip} ${left} ${dip} ${left - 30} 862Z`;
}

/**
 * Two patches: the body's left side and the shade under the chin.
 */
export const outlineShadowOnTorso = ({ half }: BustMeasurements) =>
  `M-900 700H${500 - half * 0.86}C${500 - half * 0.5} 1080 ${500 - half * 0.62} 1240 ${500 - half * 0.34} ${PORTRAIT_HEM_Y}H-900ZM250 800H700C690 960 560 1010 430 1000C330 990 260 930 250 800Z`;

export const drawClothOnTorso = (worn: BustMeasurements, colour = worn.colour, dip?: number) =>
  drawCloth(outlineBustTorso(worn, dip), colour, outlineShadowOnTorso(worn));

/**
 * Reflects about x = 500, so `M300 960` becomes `M700 960` and `H440` becomes `H560`. Paths need
 * absolute commands and a single space between x and y; vertical moves stay unchanged.
 */
export const mirrorPath = (d: string) =>
  d
    .replaceAll(/(-?[\d.]+) (-?[\d.]+)/g, (_, x: string, y: string) => `${1000 - Number(x)} ${y}`)
    .replaceAll(/H(-?[\d.]+)/g, (_, x: string) => `H${1000 - Number(x)}`);

/**
 * By default the left piece is shaded entirely. The mirrored one gets no shadow.
 */
export const drawClothOnBothSides = (d: string, colour: string, dark = d) =>
  drawCloth(d, colour, dark) + drawLitShape(mirrorPath(d), colour);
