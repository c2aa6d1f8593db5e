/*
 * Builds SVG path data and markup for limbs, sleeves, bands, feet and cloth, and later restyles
 * the outlines of a finished drawing. Points become path strings, which the small path helpers
 * wrap in tags with a fixed attribute order. The regular expressions further down, and those that
 * split a drawing into light and shadow, recognise shapes by exactly that order, so markup and
 * patterns must change together. Coordinates follow SVG, with y growing downwards.
 */
import { mix } from '../lib/colour';
import type { Point } from './pose';

export const OUTLINE_COLOUR = '#0A0613';
const EDGE = 5;

/**
 * The opacity attribute is left out at 1, and splitIntoLightAndShadow relies on its absence to
 * recognise opaque shapes.
 */
export const fillPath = (d: string, fill: string, opacity = 1) =>
  `<path d="${d}" fill="${fill}"${opacity < 1 ? ` fill-opacity="${opacity}"` : ''}/>`;
export const fillAndOutlinePath = (d: string, fill: string, line = EDGE) =>
  `<path d="${d}" fill="${fill}" stroke="${OUTLINE_COLOUR}" stroke-width="${line}" stroke-linejoin="round"/>`;
/**
 * The opacity stands between colour and width, so the patterns of reduceOutlineWidth don't match
 * these lines and they keep their width.
 */
export const strokePath = (d: string, width = 4, colour = OUTLINE_COLOUR, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-opacity="${opacity}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const pointBetween = (a: Point, b: Point, part: number): Point => [
  a[0] + (b[0] - a[0]) * part,
  a[1] + (b[1] - a[1]) * part,
];
/**
 * Degrees from a to b with y downwards: right is 0, down is 90 and straight up is -90.
 */
export const angleBetween = (a: Point, b: Point) => (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI;

/**
 * Positive degrees turn clockwise on the screen, because y grows downwards: a point to the right
 * of the centre moves below it at 90.
 */
export function rotateAround([x, y]: Point, [cx, cy]: Point, degrees: number): Point {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  return [cx + (x - cx) * cos - (y - cy) * sin, cy + (x - cx) * sin + (y - cy) * cos];
}

export type Joint = readonly [x: number, y: number, r: number];

const STEPS = 7;

/**
 * A Catmull-Rom spline through the joints: t = 0 gives joint i and t = 1 the next one. The first
 * and last joints stand in for neighbours beyond the ends. The curve can overshoot, so the radius
 * is kept at 0.5 or more.
 */
export function interpolateJoints(joints: readonly Joint[], i: number, t: number): Joint {
  const at = (k: number) => joints[Math.min(joints.length - 1, Math.max(0, k))]!;
  const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
  const part = (k: 0 | 1 | 2) =>
    0.5 *
    (2 * b[k] +
      (c[k] - a[k]) * t +
      (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t ** 2 +
      (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t ** 3);
  return [part(0), part(1), Math.max(0.5, part(2))];
}

/**
 * Samples seven points per span plus the last joint, so six joints give 5 * 7 + 1 = 36 points.
 * Each point is offset by its radius at right angles to the line between its neighbours. The path
 * runs along one side, around the end, and back along the other.
 */
export function tubePath(...joints: Joint[]): string {
  const points: Joint[] = [];
  for (let i = 0; i < joints.length - 1; i++)
    for (let step = 0; step < STEPS; step++) points.push(interpolateJoints(joints, i, step / STEPS));
  points.push(joints.at(-1)!);
  const sides = points.map(([x, y, r], i) => {
    const [from, to] = [points[Math.max(0, i - 1)]!, points[Math.min(points.length - 1, i + 1)]!];
    const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
    const long = Math.hypot(dx, dy) || 1;
    const [ox, oy] = [(-dy / long) * r, (dx / long) * r];
    return [`${(x + ox).toFixed(1)} ${(y + oy).toFixed(1)}`, `${(x - ox).toFixed(1)} ${(y - oy).toFixed(1)}`] as const;
  });
  const [first, last] = [points[0]![2].toFixed(1), points.at(-1)![2].toFixed(1)];
  const back = sides.toReversed().map(([, right]) => right);
  return `M${sides.map(([left]) => left).join('L')}A${last} ${last} 0 0 0 ${back.join('L')}A${first} ${first} 0 0 0 ${sides[0]![0]}Z`;
}

/**
 * The outlines of all parts are painted before any fill, so the fills hide the lines where parts
 * overlap. Half of a stroke lies inside its path, which is why the width is doubled: an edge of 5
 * needs a stroke of 10.
 */
export const drawPartsWithSharedOutline = (parts: readonly string[], fill: string, edge = EDGE) =>
  `<g fill="${OUTLINE_COLOUR}" stroke="${OUTLINE_COLOUR}" stroke-width="${edge * 2}" stroke-linejoin="round">${parts.map(d => `<path d="${d}"/>`).join('')}</g>` +
  `<g fill="${fill}">${parts.map(d => `<path d="${d}"/>`).join('')}</g>`;

export function outlineBentLimb(
  from: Point,
  joint: Point,
  to: Point,
  [upper, middle, lower]: readonly [number, number, number],
) {
  // The curve passes 16% before and after the joint instead of through it, which rounds off the
  // elbow or knee.
  const [above, below] = [pointBetween(from, joint, 0.84), pointBetween(joint, to, 0.16)];
  return tubePath(
    [...from, upper],
    [...pointBetween(from, joint, 0.45), upper * 0.55 + middle * 0.5],
    [...above, middle],
    [...below, middle * 0.98],
    [...pointBetween(joint, to, 0.5), middle * 0.5 + lower * 0.56],
    [...to, lower],
  );
}

/**
 * `on` is a distance along the bone in drawing units, not a fraction, and `out` is at right angles
 * to it. For a bone that points right, at(10, 5) lies 10 to the right of the origin and 5 below.
 * The third point moves the origin away from the start of the bone.
 */
export function createPointsRelativeToBone([ax, ay]: Point, [bx, by]: Point, [x, y]: Point = [ax, ay]) {
  const long = Math.hypot(bx - ax, by - ay) || 1;
  const [ux, uy] = [(bx - ax) / long, (by - ay) / long];
  const at = (on: number, out: number) =>
    `${(x + ux * on - uy * out).toFixed(1)} ${(y + uy * on + ux * out).toFixed(1)}`;
  return { at, long };
}

export function drawShortSleeve(from: Point, to: Point, root: number, end: number) {
  const { at, long } = createPointsRelativeToBone(from, to);
  return `M${at(0, root)}C${at(long * 0.4, root * 1.1)} ${at(long * 0.7, end)} ${at(long, end)}Q${at(long + end * 0.3, 0)} ${at(long, -end)}C${at(long * 0.7, -end * 1.04)} ${at(long * 0.4, -root * 1.16)} ${at(0, -root)}A${root} ${root} 0 0 0 ${at(0, root)}Z`;
}

/**
 * Both ends curve the same way along the bone, so the band seems to wrap around the limb. At a
 * width of 40 the control points are moved by 5.6 and the curves bulge by 2.8.
 */
export function drawBandAroundLimb([ax, ay]: Point, [bx, by]: Point, wide: number, colour: string, edge = 3.4) {
  const long = Math.hypot(bx - ax, by - ay) || 1;
  const [ox, oy] = [(-(by - ay) / long) * (wide / 2), ((bx - ax) / long) * (wide / 2)];
  const [rx, ry] = [((bx - ax) / long) * wide * 0.14, ((by - ay) / long) * wide * 0.14];
  return fillAndOutlinePath(
    `M${ax + ox} ${ay + oy}Q${ax + rx} ${ay + ry} ${ax - ox} ${ay - oy}L${bx - ox} ${by - oy}Q${bx + rx} ${by + ry} ${bx + ox} ${by + oy}Z`,
    colour,
    edge,
  );
}

/**
 * Each foot has its sole near y = 0 and its toes towards positive x. Soles are painted after the
 * uppers to cover their lower edge.
 */
export function drawFoot(kind: 'bare' | 'paw' | 'trainer' | 'boot' | 'shoe' | 'slipper', colour: string) {
  if (kind === 'paw')
    return (
      fillAndOutlinePath('M-34 3C-40 -22 -32 -48 -22 -58H20C24 -44 44 -42 60 -30C76 -16 72 3 62 3Z', colour) +
      strokePath('M40 -20v16M56 -16v13', 4, OUTLINE_COLOUR, 0.6)
    );
  if (kind === 'bare')
    return (
      fillAndOutlinePath('M-24 1C-27 -16 -20 -40 -16 -52H14C14 -36 24 -26 42 -17C58 -12 64 -5 62 1Z', colour) +
      strokePath('M50 -11v7M57 -8v5M42 -14v8', 2.6, OUTLINE_COLOUR, 0.7)
    );
  if (kind === 'trainer')
    return (
      fillAndOutlinePath('M-27 -3C-31 -20 -27 -44 -20 -50H16C20 -36 34 -29 52 -23C66 -18 70 -10 69 -3Z', colour) +
      fillAndOutlinePath('M-28 -7H70C71 0 69 4 64 4H-24C-29 4 -30 -2 -28 -7Z', '#F6F3EE', 4) +
      strokePath('M14 -38L28 -30M8 -30L20 -22', 3.4, OUTLINE_COLOUR, 0.55)
    );
  if (kind === 'shoe')
    return (
      fillAndOutlinePath('M-26 -5C-30 -22 -26 -44 -21 -52H17C21 -38 34 -32 50 -26C64 -20 70 -12 69 -5Z', colour) +
      fillAndOutlinePath('M-28 -8H70C71 -1 69 3 64 3H-24C-29 3 -30 -3 -28 -8Z', mix(colour, '#140A10', 0.5), 4) +
      strokePath('M18 -40L32 -31M12 -32L25 -23', 3, OUTLINE_COLOUR, 0.5)
    );
  if (kind === 'slipper')
    return fillAndOutlinePath('M-25 2C-29 -14 -25 -26 -20 -30C-10 -20 8 -18 18 -22C36 -20 60 -14 66 2Z', colour);
  return (
    fillAndOutlinePath('M-26 2C-29 -30 -26 -76 -24 -84H18C18 -60 18 -44 28 -36C48 -28 66 -20 67 2Z', colour) +
    strokePath('M-25 -2H66', 6, OUTLINE_COLOUR, 0.55) +
    strokePath('M-18 -66H12', 3, OUTLINE_COLOUR, 0.4)
  );
}

/**
 * Monotone chain: one pass over the sorted points builds one side of the convex hull, and the
 * reversed pass builds the other.
 */
function hull(points: Point[]): Point[] {
  const sorted = points.toSorted((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (list: Point[]) => {
    const way: Point[] = [];
    for (const one of list) {
      while (way.length > 1) {
        const [a, b] = [way.at(-2)!, way.at(-1)!];
        // A cross product of 0 also removes the middle point, so points on a straight edge and
        // repeated points drop out.
        if ((b[0] - a[0]) * (one[1] - a[1]) - (b[1] - a[1]) * (one[0] - a[0]) > 0) break;
        way.pop();
      }
      way.push(one);
    }
    // The last point is dropped because the other half starts with it.
    return way.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.toReversed())];
}

/**
 * The stroke in the fill colour rounds the corners and grows the hull by half of `round`. By
 * default that is 13, and the dark path beneath grows by 18, so an edge of 5 shows.
 */
export function drawClothAroundPoints(points: Point[], colour: string, round = 26) {
  const d = `M${hull(points)
    .map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`)
    .join('L')}Z`;
  return (
    `<path d="${d}" fill="${OUTLINE_COLOUR}" stroke="${OUTLINE_COLOUR}" stroke-width="${round + EDGE * 2}" stroke-linejoin="round"/>` +
    `<path d="${d}" fill="${colour}" stroke="${colour}" stroke-width="${round}" stroke-linejoin="round"/>`
  );
}

const PIPE =
  /(<path d="([^"]+)" fill="none" stroke="#0A0613" stroke-width=")([\d.]+)("[^>]*><path d="\2" fill="none" stroke="#[0-9A-Fa-f]{6}" stroke-width=")([\d.]+)"/g;
const LINE = /stroke="#0A0613" stroke-width="([\d.]+)"/g;

export function reduceOutlineWidth(drawing: string, part: number) {
  const thin = (width: string) => (Number(width) * part).toFixed(1);
  return drawing
    .replaceAll(PIPE, (_, from: string, _d, outer: string, between: string, inner: string) => {
      // The width is divided by `part` because the next replacement multiplies it again. With
      // outer 30, inner 20 and part 0.6, the edge becomes 6 and 43.3 is written here, which ends
      // as 26.0. Plain scaling would give 18, and the coloured stroke of 20 would hide the line.
      const edge = (Number(outer) - Number(inner)) * part;
      return `${from}${((Number(inner) + edge) / part).toFixed(1)}${between}${inner}"`;
    })
    .replaceAll(LINE, (_, width: string) => `stroke="${OUTLINE_COLOUR}" stroke-width="${thin(width)}"`);
}

const GROWN =
  /(<g(?: clip-path="[^"]*")?) fill="#0A0613" stroke="#0A0613"( stroke-width="[\d.]+" stroke-linejoin="round">(?:<path d="[^"]*"\/>){1,9}<\/g><g fill="(#[0-9A-Fa-f]{6})")/g;
const INKED = /<\w+ [^>]*stroke="#0A0613"[^>]*>/g;

/**
 * splitIntoLightAndShadow calls this as well to recognise recoloured outlines, so both must get
 * the same result for the same fill.
 */
export const darkLineColour = (colour: string) => mix(colour, '#140A20', 0.62);

/**
 * The widths must be reduced first, since those patterns look for the ink colour that the next two
 * steps replace.
 */
export const recolourOutlines = (drawing: string) =>
  reduceOutlineWidth(drawing, 0.6)
    .replaceAll(
      GROWN,
      (_, group: string, rest: string, fill: string) =>
        `${group} fill="${darkLineColour(fill)}" stroke="${darkLineColour(fill)}"${rest}`,
    )
    .replaceAll(INKED, tag => {
      // Tags without a hexadecimal fill, such as plain lines, keep the ink colour.
      const fill = /fill="(#[0-9A-Fa-f]{6})"/.exec(tag)?.[1];
      return fill ? tag.replace('stroke="#0A0613"', `stroke="${darkLineColour(fill)}"`) : tag;
    });
