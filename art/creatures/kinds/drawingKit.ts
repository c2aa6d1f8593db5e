/*
 * Builds SVG markup as plain strings, which the sibling drawing files concatenate into whole
 * pictures. Paint order is string order, so whatever is appended later covers what came before.
 * The basic shape helpers share one ink colour and one stroke setting, while the colour helpers
 * derive shades through mix. Named parts are wrapped in comment markers, so a later step can find
 * a finished part in the string and replace it.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Joint } from '../../bodies/limbs';
import type { BodyPartShape } from '../../bodies/skinOutline';
import { mix } from '../../lib/colour';

export const INK_COLOUR = '#0A0613';
export const inkAttributes = `stroke="${INK_COLOUR}" stroke-width="7" stroke-linejoin="round" stroke-linecap="round"`;

export const inkedShape = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${inkAttributes}/>`;
export const flatShape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
export const inkLine = (d: string, colour = INK_COLOUR, width = 7) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * Draws the same path twice, first in ink and 13 wider, so 6.5 units of edge stay visible on
 * either side of the coloured stroke. Swapping the two calls would bury the colour.
 */
export const inkedTube = (d: string, colour: string, width: number) =>
  inkLine(d, INK_COLOUR, width + 13) + inkLine(d, colour, width);
export const inkedCircle = (x: number, y: number, r: number, fill: string, isEdged = true) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${isEdged ? inkAttributes : ''}/>`;
export const inkedEllipse = (x: number, y: number, rx: number, ry: number, fill: string, isEdged = true) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${isEdged ? inkAttributes : ''}/>`;
export const inkedBox = (x: number, y: number, wide: number, high: number, fill: string, round = 6) =>
  `<rect x="${x}" y="${y}" width="${wide}" height="${high}" rx="${round}" fill="${fill}" ${inkAttributes}/>`;
/**
 * SVG applies the list from right to left: scale, then turn, then move. The drawing therefore
 * turns about its own origin, and its ink lines scale with it. With scale 2, turn 90 and x 100,
 * the point (10, 0) ends at (100, 20).
 */
export const transformDrawing = (drawing: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`;
export const markNamedPart = (name: string, drawing: string) => `<!--${name}-->${drawing}<!--/-->`;
/**
 * The match is lazy and stops at the first closing marker, so marked parts must not be nested. The
 * s flag lets a part span line breaks, and the name is escaped because it goes into a pattern.
 */
export const namedPartPattern = (name: string) => new RegExp(`<!--${escapeRegExp(name)}-->(.*?)<!--/-->`, 'gs');
export const createArrayOfLength = <T>(count: number, draw: (i: number) => T) =>
  Array.from({ length: count }, (_, i) => draw(i));
export const repeatDrawing = (count: number, draw: (i: number) => string) => createArrayOfLength(count, draw).join('');
/**
 * Does not clamp t: from 0 to 10, a t of 1.5 gives 15.
 */
export const interpolate = (a: number, b: number, t: number) => a + (b - a) * t;
/**
 * Give the joints for one side only; the second shape is the same list with x negated, and both
 * get the same near value.
 */
export const createMirroredShapes = (near: number, ...joints: Joint[]): BodyPartShape[] => [
  { joints, near },
  { joints: joints.map(([x, y, r]) => [-x, y, r]), near },
];
export const darkenColour = (colour: string, amount = 0.25) => mix(colour, '#1A1030', amount);
export const lightenColour = (colour: string, amount = 0.35) => mix(colour, '#FFF6E8', amount);

/**
 * Two half arcs are needed because an SVG arc that ends where it starts draws nothing. The path
 * begins at the leftmost point, and leaving out ry gives a circle.
 */
export const ovalPath = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${rx * 2} 0a${rx} ${ry} 0 1 1 ${-rx * 2} 0Z`;

/**
 * Strokes all parts in ink before filling any of them, so the fills hide every outline inside the
 * group and overlapping parts read as one body. Half of the 14-wide stroke lies outside, leaving a
 * 7-unit edge like the other shapes.
 */
export const joined = (parts: readonly string[], fill: string) =>
  `<g fill="${INK_COLOUR}" stroke="${INK_COLOUR}" stroke-width="14" stroke-linejoin="round">${parts.map(d => `<path d="${d}"/>`).join('')}</g>` +
  `<g fill="${fill}">${parts.map(d => `<path d="${d}"/>`).join('')}</g>`;

/**
 * The highlight scales with r and sits up and to the right: for r 9 it is offset by 2.7 and -3.15
 * with a radius of 2.88.
 */
export const eye = (x: number, y: number, r = 9) =>
  inkedCircle(x, y, r, INK_COLOUR, false) + inkedCircle(x + r * 0.3, y - r * 0.35, r * 0.32, '#FFFFFF', false);

export const FLAME_DRAWING =
  inkedShape(
    'M0 -190C50 -110 110 -70 100 20C92 84 50 110 0 110C-50 110 -92 84 -100 20C-108 -40 -50 -60 -46 -110C-20 -90 -10 -130 0 -190Z',
    '#F2742E',
  ) + flatShape('M0 -90C30 -40 60 -20 56 30C52 70 28 92 0 92C-28 92 -52 70 -56 30C-56 -6 -20 -30 0 -90Z', '#FFD25A');
