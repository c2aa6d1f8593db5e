/*
 * Draws the loose layers worn over or behind other clothes: apron, cape, shoulder mantle and
 * scarf. Each comes back as its own string, empty if not worn, so the caller decides how they are
 * stacked. Standing shapes are written out as fixed outlines around the torso, while sitting or
 * striding poses use cloth wrapped around points, for which the apron needs the skirtPoints
 * function passed in.
 */
import { drawClothAroundPoints, fillAndOutlinePath, fillPath, OUTLINE_COLOUR, strokePath } from '../bodies/limbs';
import type { PersonMeasurements } from '../bodies/personMeasurements';
import type { Point } from '../bodies/pose';
import { drawRubberDuck } from '../heads/people';
import { shade } from '../lib/colour';
import { drapeCloakFromArms } from './drape';

export function drawApronAndCape(
  { face, build, pose, at, neck, hip, l, r, tall, wide, k, girth, isSeated, low, waist, body }: PersonMeasurements,
  skirtPoints: (to: number, pad: number) => Point[],
  isAway: boolean,
) {
  const { colour, trim = '#D9C8F2', dress, wear = [] } = face;
  // Runs from the neck at 0 to the garment's lower edge at 1, and values above 1 go past it.
  const belly = (part: number): Point => [
    neck[0] + 8 * k + (hip[0] - neck[0]) * part,
    neck[1] + (low - neck[1]) * part,
  ];
  const linen = face.apron ?? '#FBF6EC';
  // The long apron outline assumes straight legs, so it is used only if nobody is seated and both
  // knees are within 90 girths of the hip sideways.
  const isUpright = !isSeated && pose.legs.every(([knee]) => Math.abs(at(knee)[0] - hip[0]) < 90 * girth);
  const { hips, rump, belly: front } = body;
  // Left open on purpose at the right of the waist: the upright apron carries the line on down
  // round the skirt, and the other one closes it straight across the waist.
  const bib = `M${neck[0] - 42 * k} ${neck[1] + 92 * k}Q${neck[0] + 6 * k} ${neck[1] + 100 * k} ${neck[0] + 54 * k} ${neck[1] + 90 * k}C${neck[0] + 62 * k} ${neck[1] + 150 * k} ${hip[0] + waist * 0.92 + front} ${hip[1] - 150 * k} ${hip[0] + waist * 0.92 + front} ${hip[1] - 56 * k}`;
  // Heights are negative above the ground line at 0, so a hip at -400 puts the apron's foot at
  // -216, a little under halfway down.
  const [tied, foot] = [hip[1] - 54 * k, hip[1] * 0.54];
  // In other poses the lap part wraps the skirt points for a reach of 0.42, pulled in to 86% of
  // their distance from the hip, or pushed out to 104% for a stout build. The bib is painted over
  // it. A lively face gets a pocket outline; otherwise three ducks alternate right and left down
  // the front, the last at 1.1, past the garment's lower edge.
  const apron = wear.includes('apron')
    ? (isUpright
        ? fillAndOutlinePath(
            `${bib}Q${hip[0] + hips * 1.04 + front * 0.8} ${hip[1] - 30 * k} ${hip[0] + hips * 1.1 + front * 0.5} ${hip[1] + 36 * k}L${hip[0] + hips + front * 0.4} ${foot - 10 * k}Q${hip[0]} ${foot + 18 * k} ${hip[0] - hips * 0.96} ${foot - 6 * k}L${hip[0] - hips * 1.04 - rump} ${hip[1] + 36 * k}Q${hip[0] - hips - rump} ${hip[1] - 30 * k} ${hip[0] - waist * 0.92} ${tied}C${hip[0] - waist * 0.92} ${hip[1] - 150 * k} ${neck[0] - 50 * k} ${neck[1] + 150 * k} ${neck[0] - 42 * k} ${neck[1] + 92 * k}Z`,
            linen,
            4,
          ) +
          strokePath(
            `M${hip[0] - waist * 0.94} ${tied}Q${hip[0]} ${tied + 22 * k} ${hip[0] + waist * 0.98 + front} ${tied - 2 * k}`,
            6 * k,
            shade(linen, 0.14),
          ) +
          fillPath(
            `M${hip[0] + hips * 0.3} ${tied + 18 * k}Q${hip[0] + hips * 0.42} ${foot - 90 * k} ${hip[0] + hips * 0.5} ${foot + 2 * k}H${hip[0] + hips * 0.3}Q${hip[0] + hips * 0.3} ${foot - 90 * k} ${hip[0] + hips * 0.3} ${tied + 18 * k}ZM${hip[0] - hips * 0.46} ${tied + 16 * k}Q${hip[0] - hips * 0.52} ${foot - 90 * k} ${hip[0] - hips * 0.5} ${foot + 2 * k}H${hip[0] - hips * 0.66}Q${hip[0] - hips * 0.6} ${foot - 90 * k} ${hip[0] - hips * 0.46} ${tied + 16 * k}Z`,
            shade(linen, 0.1),
          )
        : drawClothAroundPoints(
            skirtPoints(0.42, 30 * girth).map(
              ([x, y]): Point => [hip[0] + (x - hip[0]) * (build === 'stout' ? 1.04 : 0.86) + 8, y + 6],
            ),
            linen,
            14,
          ) + fillAndOutlinePath(`${bib}H${hip[0] - waist * 0.9}L${neck[0] - 42 * k} ${neck[1] + 92 * k}Z`, linen, 4)) +
      strokePath(
        `M${neck[0] - 38 * k} ${neck[1] + 92 * k}L${neck[0] - 28 * k} ${neck[1] + 16}M${neck[0] + 52 * k} ${neck[1] + 92 * k}L${neck[0] + 36 * k} ${neck[1] + 12}`,
        8,
        linen,
      ) +
      (face.isLively
        ? strokePath(
            `M${hip[0] - 36 * k} ${hip[1] + 30 * k}h${84 * k}v${44 * k}q${-42 * k} ${16 * k} ${-84 * k} 0Z`,
            3.6,
            OUTLINE_COLOUR,
            0.5,
          )
        : [0.36, 0.62, 1.1]
            .map((part, i) => drawRubberDuck(belly(part)[0] + (i % 2 ? -24 : 18) * k, belly(part)[1], 0.6 * k))
            .join(''))
    : '';
  // Uses the lower foot plus 20, but never goes below 0: a foot at -120 gives -100, and one at -5
  // gives 0.
  const ground = Math.min(0, Math.max(...pose.legs.map(([, end]) => at(end)[1])) + 20);
  const hasCape = dress === 'cloak' || Boolean(face.cape);
  const capeColour = face.cape ?? shade(colour, 0.14);
  // A seated cape is a short cloth bunched around shoulders and hips, since a full drape would run
  // on below the seat. The standing one stops at least 34 above the ground: with ground at 0, the
  // hip at -420 and tall at 1, the hem is at -34 instead of -20. Both are fixed slightly inside
  // the shoulders.
  const cape =
    hasCape && isSeated
      ? drawClothAroundPoints(
          [
            [l[0] + 6, l[1] + 6],
            [r[0] - 6, r[1] + 6],
            [hip[0] - 104 * k, hip[1] + 60 * k],
            [hip[0] - 70 * k, hip[1] + 96 * k],
            [hip[0] + 50 * k, hip[1] + 60 * k],
          ],
          capeColour,
        )
      : hasCape
        ? drapeCloakFromArms({
            colour: capeColour,
            from: [l[0] + 4, l[1] + 4],
            to: [r[0] - 4, r[1] + 4],
            hip,
            foot: Math.min(ground - 34, hip[1] + 400 * tall),
            girth: k * (0.7 + wide * 0.3),
          })
        : '';
  // Needs a cape colour of its own, so a cloak alone has no mantle or clasp. Turning away hides
  // the mantle but leaves the cape.
  const mantle =
    face.cape && !isAway
      ? fillAndOutlinePath(
          `M${l[0] - 4} ${l[1] - 8 * k}C${neck[0] - 40 * k} ${neck[1] + 10 * k} ${neck[0] - 44 * k} ${neck[1] - 6 * k} ${neck[0] - 40 * k} ${neck[1] - 14 * k}Q${neck[0]} ${neck[1] + 40 * k} ${neck[0] + 46 * k} ${neck[1] - 16 * k}C${neck[0] + 50 * k} ${neck[1] - 4 * k} ${neck[0] + 48 * k} ${neck[1] + 10 * k} ${r[0] + 4} ${r[1] - 8 * k}L${r[0] + 2} ${r[1] + 26 * k}Q${neck[0] + 4} ${neck[1] + 104 * k} ${l[0] - 2} ${l[1] + 26 * k}Z`,
          face.cape,
          4,
        ) +
        `<circle cx="${neck[0] + 4}" cy="${neck[1] + 44 * k}" r="${13 * k}" fill="#F2C85A" stroke="${OUTLINE_COLOUR}" stroke-width="4"/>`
      : '';
  // The loose end is drawn after the loop, so it hangs in front of it.
  const scarf = wear.includes('scarf')
    ? fillAndOutlinePath(
        `M${neck[0] - 48 * k} ${neck[1] - 16 * k}Q${neck[0]} ${neck[1] + 26 * k} ${neck[0] + 52 * k} ${neck[1] - 18 * k}C${neck[0] + 64 * k} ${neck[1] + 8 * k} ${neck[0] + 58 * k} ${neck[1] + 26 * k} ${neck[0] + 40 * k} ${neck[1] + 36 * k}Q${neck[0]} ${neck[1] + 56 * k} ${neck[0] - 40 * k} ${neck[1] + 36 * k}C${neck[0] - 58 * k} ${neck[1] + 24 * k} ${neck[0] - 60 * k} ${neck[1] + 4 * k} ${neck[0] - 48 * k} ${neck[1] - 16 * k}Z`,
        trim,
      ) +
      fillAndOutlinePath(
        `M${neck[0] + 14 * k} ${neck[1] + 38 * k}l${40 * k} ${-8 * k}l${18 * k} ${140 * k}l${-46 * k} ${7 * k}Z`,
        trim,
      )
    : '';
  return { apron, cape, mantle, scarf };
}
