/*
 * Turns the measurements of one torso into a kit of garment parts that share the same scales and
 * the same line from neck to lower edge. Most parts are functions that return SVG markup for the
 * tone they are given, so a garment can pick some and stack them in its own order; the creases in
 * folds are ready-made markup. Belt and creases are clipped to the trunk's outline, which lets
 * their shapes run past the body.
 */
import { fillAndOutlinePath, OUTLINE_COLOUR, strokePath } from '../bodies/limbs';
import type { Point } from '../bodies/pose';
import type { BodyMeasurements, Face } from '../heads/face';
import { clipToPath } from '../heads/visage/lines';
import { shade } from '../lib/colour';
import { findClothesCut } from './cuts';
import { drawNecklines } from './necklines';

export interface TorsoMeasurements {
  face: Face;
  neck: Point;
  hip: Point;
  /**
   * The y of the garment's lower edge, which may lie above or below the hip.
   */
  low: number;
  /** Half the width of the waist. */
  waist: number;
  /**
   * Half the width at the hips, measured from the hip's x.
   */
  hips: number;
  /** Scale of buttons, pockets and other details; 1 is for adults. */
  k: number;
  /**
   * The rump adds width on the left and the belly on the right.
   */
  body: BodyMeasurements;
  /** Half the width of the neck. */
  throat: number;
  trunk: string;
}

export function measureGarmentParts({
  face,
  neck: [nx, ny],
  hip,
  low,
  waist,
  hips,
  k,
  body,
  throat,
  trunk,
}: TorsoMeasurements) {
  // Scale for collars, following the neck's width: with k at 1, a throat of 28 gives 1, and one of
  // 50 gives 1.59, which is cut to 1.36. The upper limit is applied last, so it wins over the
  // lower one.
  const c = Math.min(1.36, Math.max(0.6 * k, (throat + 9 * k) / 37));
  const { colour } = face;
  const dark = shade(colour, 0.2);
  // Maps 0 to the neck and 1 to the lower edge, 8k to the right of the line between them. Buttons,
  // lapels, seam and openings use it, so they stay aligned when the torso leans.
  const at = (part: number): Point => [nx + 8 * k + (hip[0] - nx) * part, ny + (low - ny) * part];
  const [bx, by] = at(1);
  const open = (tone: string, deep: number, wide = 1) => {
    const [x, y] = at(deep);
    return fillAndOutlinePath(
      `M${nx - 30 * c * wide} ${ny - 12 * k}C${nx - 22 * c} ${ny + 30 * k} ${x - 14 * k} ${y - 50 * k} ${x} ${y}C${x + 10 * k} ${y - 50 * k} ${nx + 30 * c} ${ny + 30 * k} ${nx + 36 * c * wide} ${ny - 12 * k}Q${nx + 2} ${ny + 22 * k} ${nx - 30 * c * wide} ${ny - 12 * k}Z`,
      tone,
      4,
    );
  };
  // A closed band round the neck. A larger thickness moves its lower edge down, while the upper
  // edge stays put.
  const band = (tone: string, thick = 15) =>
    fillAndOutlinePath(
      `M${nx - 37 * c} ${ny - 10 * k}Q${nx + 2} ${ny + 25 * k} ${nx + 41 * c} ${ny - 12 * k}C${nx + 48 * c} ${ny - 6 * k} ${nx + 48 * c} ${ny + (thick - 14) * k} ${nx + 43 * c} ${ny + (thick - 8) * k}Q${nx + 2} ${ny + (thick + 32) * k} ${nx - 40 * c} ${ny + (thick - 6) * k}C${nx - 45 * c} ${ny + (thick - 14) * k} ${nx - 45 * c} ${ny - 6 * k} ${nx - 37 * c} ${ny - 10 * k}Z`,
      tone,
      3.6,
    );
  // A neckline named by the clothes cut takes the place of the band, and the thickness is then
  // ignored.
  const ring = (tone: string, thick?: number) => {
    const { neckline: own } = findClothesCut(face);
    return own ? drawNecklines({ face, neck: [nx, ny], at, open, c, k })[own](tone) : band(tone, thick);
  };
  const [beltLeft, beltRight] = [
    hip[0] - (waist * 0.48 + hips * 0.53) - body.rump * 0.6,
    hip[0] + (waist * 0.48 + hips * 0.53) + body.belly * 0.9,
  ];
  const belt = (tone: string, buckle = '#E8C25A', high = 20) => {
    if (findClothesCut(face).isLoose) return '';
    // On short garments the belt moves up to stay 20k clear of the lower edge. With k at 1, the
    // hip at -400 and the edge at -400, it sits at -440 instead of -434.
    const y = Math.min(hip[1] - 34 * k, low - (high + 20) * k);
    return clipToPath(
      trunk,
      fillAndOutlinePath(
        `M${beltLeft - 24 * k} ${y}Q${hip[0]} ${y + 14 * k} ${beltRight + 24 * k} ${y}v${high * k}Q${hip[0]} ${y + (high + 14) * k} ${beltLeft - 24 * k} ${y + high * k}Z`,
        tone,
        4,
      ) +
        (buckle
          ? `<rect x="${hip[0] - 4 * k}" y="${y + 5 * k}" width="${24 * k}" height="${high * k}" rx="3" fill="${buckle}" stroke="${OUTLINE_COLOUR}" stroke-width="3.5"/>`
          : ''),
    );
  };
  // Spaces the buttons evenly with one at each end, so three fall at 0.32, 0.61 and 0.9. The
  // minimum divisor of 1 puts a single button at the start instead of dividing by zero.
  const buttons = (count: number, tone: string, from = 0.32, to = 0.9) =>
    Array.from({ length: count }, (_, i) => {
      const [x, y] = at(from + ((to - from) * i) / Math.max(1, count - 1));
      return `<circle cx="${x + 7 * k}" cy="${y}" r="${6 * k}" fill="${tone}" stroke="${OUTLINE_COLOUR}" stroke-width="3"/>`;
    }).join('');
  const lapels = (tone: string, deep: number) => {
    const [x, y] = at(deep);
    const side = (s: 1 | -1, near: number) =>
      fillAndOutlinePath(
        `M${nx + s * near * c} ${ny - 4 * k}C${nx + s * (near + 18) * c} ${ny + 14 * k} ${nx + s * (near + 22) * c} ${ny + 34 * k} ${nx + s * (near + 20) * c} ${ny + 52 * k}L${nx + s * (near + 4) * c} ${ny + 58 * k}L${nx + s * (near + 8) * c} ${ny + 74 * k}L${x} ${y}C${x + s * 6 * k} ${y - 50 * k} ${nx + s * near * 0.6 * c} ${ny + 44 * k} ${nx + s * near * c} ${ny - 4 * k}Z`,
        tone,
        4,
      );
    // The second lapel lies over the first, and both end in the same point at the given depth.
    return side(-1, 34) + side(1, 38);
  };
  const seam = (from: number) => strokePath(`M${at(from).join(' ')}L${bx} ${by - 3}`, 3.6, OUTLINE_COLOUR, 0.7);
  const folds = clipToPath(
    trunk,
    strokePath(
      `M${hip[0] - waist * 0.92} ${hip[1] - 86 * k}q${20 * k} ${16 * k} ${44 * k} ${12 * k}M${hip[0] + waist * 0.95} ${hip[1] - 96 * k}q${-16 * k} ${20 * k} ${-40 * k} ${20 * k}M${hip[0] + waist * 0.9} ${hip[1] - 62 * k}q${-14 * k} ${14 * k} ${-30 * k} ${14 * k}`,
      3.4,
      OUTLINE_COLOUR,
      0.35,
    ),
  );
  const hem = (tone: string) =>
    fillAndOutlinePath(
      `M${hip[0] - hips * 1.01} ${low - 18 * k}Q${hip[0]} ${low - 4 * k} ${hip[0] + hips * 1.01} ${low - 18 * k}L${hip[0] + hips} ${low + 2}Q${hip[0]} ${low + 15 * k} ${hip[0] - hips} ${low + 2}Z`,
      tone,
      4,
    );
  // Side is -1 or 1, and the slit slopes down towards the middle.
  const pocket = (side: number) =>
    strokePath(
      `M${hip[0] + side * hips * 0.82} ${low - 64 * k}L${hip[0] + side * hips * 0.36} ${low - 50 * k}`,
      4,
      OUTLINE_COLOUR,
      0.55,
    );
  return { c, dark, at, open, ring, beltLeft, beltRight, belt, buttons, lapels, seam, folds, hem, pocket };
}

export type GarmentParts = ReturnType<typeof measureGarmentParts>;
