/*
 * Builds plate armour as strings of SVG shapes, where later shapes paint over earlier ones, so the
 * order in which parts are joined decides what overlaps. The torso and joint functions derive
 * their metal tone from the garment colour through steelColour, while drawLimbPlates takes a steel
 * that is ready to use. Plates are placed from the body points and widths handed in, and nothing
 * is kept between calls.
 */
import { fillAndOutlinePath, OUTLINE_COLOUR, pointBetween, strokePath, tubePath } from '../bodies/limbs';
import type { PersonMeasurements } from '../bodies/personMeasurements';
import type { Point } from '../bodies/pose';
import { mix, parseHexColour, shade } from '../lib/colour';
import type { TorsoMeasurements } from './tailoring';

/**
 * Strongly tinted colours pass through unchanged: '#C03030' has channels of about 0.75 and 0.19, a
 * gap of 0.56, which is over 0.35. Greyish ones are mixed with a blue-grey, a darker one when even
 * the strongest channel is below 0.3.
 */
export function steelColour(colour: string) {
  const tones = parseHexColour(colour).map(one => one / 255);
  const [least, most] = [Math.min(...tones), Math.max(...tones)];
  if (most - least > 0.35) return colour;
  return most < 0.3 ? mix(colour, '#8A96B4', 0.34) : mix(colour, '#D8E0F0', 0.26);
}
const shine = (d: string, width: number, steel: string) => strokePath(d, width, mix(steel, '#FFFFFF', 0.55), 0.62);

export function drawLimbPlates(
  from: Point,
  joint: Point,
  to: Point,
  [upper, middle, lower]: readonly [number, number, number],
  steel: string,
): string {
  // Draws one tapering plate from a to b. The radius at the midpoint is slightly above the
  // average, so the plate bulges: 20 and 16 give 18.72 instead of 18.
  const piece = (a: Point, b: Point, ra: number, rb: number) => {
    // The fallback to 1 keeps the division below finite when both ends coincide.
    const long = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    // This offset is perpendicular to the plate and moves the highlight off its centre line. On a
    // limb pointing straight down it goes towards positive x.
    const [ox, oy] = [((b[1] - a[1]) / long) * ra * 0.42, (-(b[0] - a[0]) / long) * ra * 0.42];
    const [s, e] = [pointBetween(a, b, 0.12), pointBetween(a, b, 0.88)];
    return (
      fillAndOutlinePath(tubePath([...a, ra], [...pointBetween(a, b, 0.5), (ra + rb) * 0.52], [...b, rb]), steel, 4.4) +
      shine(`M${s[0] + ox} ${s[1] + oy}L${e[0] + ox} ${e[1] + oy}`, ra * 0.2, steel)
    );
  };
  const [x, y] = joint;
  const r = middle * 1.16;
  // The plates cover just part of each bone, 34% to 76% of the first and 30% to 86% of the second.
  // The disc comes after them so that it lies on top at the joint.
  return (
    piece(pointBetween(from, joint, 0.34), pointBetween(from, joint, 0.76), upper * 0.98, middle * 1.06) +
    piece(pointBetween(joint, to, 0.3), pointBetween(joint, to, 0.86), middle * 1.02, lower * 1.16) +
    `<circle cx="${x}" cy="${y}" r="${r}" fill="${mix(steel, '#FFFFFF', 0.1)}" stroke="${OUTLINE_COLOUR}" stroke-width="4.6"/>` +
    shine(`M${x + r * 0.1} ${y - r * 0.5}Q${x + r * 0.62} ${y - r * 0.3} ${x + r * 0.5} ${y + r * 0.3}`, r * 0.2, steel)
  );
}

export function drawBreastplate({ face, neck: [nx, ny], hip, low, waist, hips, k }: TorsoMeasurements): string {
  const { colour, trim = '#D9C8F2' } = face;
  const steel = steelColour(colour);
  const wide = waist * 1.42;
  const foot = hip[1] - 42 * k;
  const middle = (nx + 8 * k + hip[0]) / 2;
  // Both halves start at the neck and end at the hip 4k right of centre, so their closing lines
  // coincide as one central ridge.
  const half = (side: number) =>
    `M${nx + 4 * k} ${ny + 48 * k}Q${nx + side * 34 * k} ${ny + 42 * k} ${nx + side * 62 * k} ${ny + 20 * k}C${nx + side * wide * 1.04} ${ny + 46 * k} ${middle + side * wide * 1.12} ${ny + 120 * k} ${hip[0] + side * waist * 0.98} ${foot - 16 * k}Q${hip[0] + side * waist * 0.5} ${foot + 4 * k} ${hip[0] + 4 * k} ${foot + 6 * k}Z`;
  // Hoops are built from the lowest up, so each higher one overlaps the next. They are 24k apart
  // but 30k deep at the sides, and widen from 1.03 to 1.17 times the hips going down.
  const hoops = [2, 1, 0].map(i => {
    const [y, out] = [hip[1] - 24 * k + i * 24 * k, hips * (1.03 + i * 0.07)];
    return fillAndOutlinePath(
      `M${hip[0] - out} ${y}Q${hip[0]} ${y + 18 * k} ${hip[0] + out} ${y}L${hip[0] + out * 1.04} ${y + 30 * k}Q${hip[0]} ${y + 48 * k} ${hip[0] - out * 1.04} ${y + 30 * k}Z`,
      i % 2 ? shade(steel, 0.08) : steel,
      4,
    );
  });
  // The hoops appear only if the garment reaches below the hip, and come first so that breastplate
  // and belt lie over them.
  return (
    (low > hip[1] ? hoops.join('') : '') +
    fillAndOutlinePath(half(-1), shade(steel, 0.12), 4) +
    fillAndOutlinePath(half(1), steel, 4) +
    shine(
      `M${nx + 46 * k} ${ny + 50 * k}C${nx + wide * 0.72} ${ny + 84 * k} ${middle + wide * 0.74} ${ny + 130 * k} ${hip[0] + waist * 0.6} ${foot - 34 * k}`,
      9 * k,
      steel,
    ) +
    strokePath(
      `M${nx - 58 * k} ${ny + 22 * k}Q${nx + 4 * k} ${ny + 68 * k} ${nx + 62 * k} ${ny + 20 * k}`,
      8 * k,
      trim,
    ) +
    fillAndOutlinePath(
      `M${hip[0] - waist * 1.02} ${foot - 12 * k}Q${hip[0]} ${foot + 12 * k} ${hip[0] + waist * 1.04} ${foot - 14 * k}v${19 * k}Q${hip[0]} ${foot + 32 * k} ${hip[0] - waist * 1.02} ${foot + 8 * k}Z`,
      '#5A3A22',
      4,
    ) +
    `<rect x="${hip[0] - 2 * k}" y="${foot + 4 * k}" width="${23 * k}" height="${19 * k}" rx="3" fill="${trim}" stroke="${OUTLINE_COLOUR}" stroke-width="3.5"/>`
  );
}

/**
 * Outlines a guard around a bent joint, with a rounded flap along each bone. Points are given as
 * distances along and across a bone in units of wide, so the guard turns with the limb.
 */
function cop(from: Point, [x, y]: Point, to: Point, wide: number, colour: string): string {
  const bone = ([ex, ey]: Point, side: 1 | -1) => {
    const long = Math.hypot(ex - x, ey - y) || 1;
    const [ux, uy] = [((ex - x) / long) * wide, ((ey - y) / long) * wide];
    return (on: number, out: number) =>
      `${(x + ux * on - uy * out * side).toFixed(1)} ${(y + uy * on + ux * out * side).toFixed(1)}`;
  };
  // The opposite signs make a positive "out" mean the same side on both bones of a straight limb.
  // With equal signs the outline would cross itself at the joint.
  const [up, down] = [bone(from, 1), bone(to, -1)];
  return (
    fillAndOutlinePath(
      `M${up(1, -0.86)}Q${up(1.3, 0)} ${up(1, 0.86)}L${up(0, 1.06)}L${down(1, 0.86)}Q${down(1.3, 0)} ${down(1, -0.86)}L${up(0, -1.06)}Z`,
      colour,
      4.6,
    ) + strokePath(`M${up(0, -0.9)}Q${down(0.3, 0)} ${up(0, 0.9)}`, 3.4, OUTLINE_COLOUR, 0.5)
  );
}

export function drawJointPlates(
  { face, pose, at, l, r, hips, k, girth }: PersonMeasurements,
  i: 0 | 1,
  isPlated: boolean,
): string {
  const { colour, trim = '#D9C8F2', wear = [] } = face;
  const steel = steelColour(colour);
  const [x, y] = i ? r : l;
  const [knee, foot] = pose.legs[i].map(at) as [Point, Point];
  const [elbow, hand] = pose.arms[i].map(at) as [Point, Point];
  // The shoulder piece is drawn in both cases, but elbow and knee guards only when isPlated is
  // false. A flowerbed leaves out the elbow guard of arm 0 and keeps its knee guard.
  return (
    fillAndOutlinePath(
      `M${x - 46 * girth} ${y + 26 * k}C${x - 52 * girth} ${y - 34 * k} ${x + 50 * girth} ${y - 36 * k} ${x + 46 * girth} ${y + 24 * k}C${x + 20 * girth} ${y + 46 * k} ${x - 20 * girth} ${y + 48 * k} ${x - 46 * girth} ${y + 26 * k}Z`,
      isPlated ? mix(steel, '#FFFFFF', 0.12) : trim,
    ) +
    strokePath(
      `M${x - 38 * girth} ${y + 10 * k}Q${x} ${y + 28 * k} ${x + 38 * girth} ${y + 8 * k}`,
      isPlated ? 7 : 3.4,
      isPlated ? trim : OUTLINE_COLOUR,
      isPlated ? 1 : 0.6,
    ) +
    (isPlated
      ? ''
      : `${!i && wear.includes('flowerbed') ? '' : cop(i ? r : l, elbow, hand, 25 * girth, trim)}${cop(hips[i]!, knee, foot, 29 * girth, trim)}`)
  );
}
