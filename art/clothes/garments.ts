/*
 * Draws the details of a garment on a torso: collars, lapels, belts, buttons and folds, then any
 * badges worn over them. The torso's measurements are first turned into a kit of ready parts,
 * which the looks here, the costumes and the badges all share. One look is picked by the face's
 * dress, and mending and badges are appended after it. Since SVG paints in order, the sequence of
 * the joined strings decides what covers what.
 */
import { fillAndOutlinePath, fillPath, OUTLINE_COLOUR, strokePath } from '../bodies/limbs';
import type { Face } from '../heads/face';
import { shade } from '../lib/colour';
import { badges } from './badges';
import { drawCostumes } from './costumes';
import { drawBreastplate, steelColour } from './plateArmour';
import { measureGarmentParts, type TorsoMeasurements } from './tailoring';

export function drawGarment(front: TorsoMeasurements): string {
  const {
    face,
    neck: [nx, ny],
    hip,
    low,
    waist,
    k,
  } = front;
  const { colour, trim = '#D9C8F2', skin, dress } = face;
  // Has to come before the costumes and badges, as both are handed these parts.
  const sewn = measureGarmentParts(front);
  const { c, dark, at, open, ring, belt, buttons, lapels, seam, folds, hem, pocket } = sewn;
  const costumes = drawCostumes(front, sewn);
  // Each look is a function, so only the chosen one builds its markup. The costumes are spread in
  // first, so an entry below wins over a costume of the same name; garments without an entry here,
  // such as rags or gown, come from the costumes. The Record type makes the compiler complain when
  // a garment has no look.
  const looks: Record<Face['dress'], () => string> = {
    ...costumes,
    jumper: () => folds + ring(trim) + hem(shade(colour, 0.1)),
    // The hood lies over the folds and the cords over the hood. The pocket is placed from the hip
    // and low rather than the neck: a shape open at the bottom, 64 * k wide above and 94 * k
    // below, centred 5 * k right of the hip.
    hoodie: () =>
      folds +
      fillAndOutlinePath(
        `M${nx - 52 * c} ${ny + 2}C${nx - 60 * c} ${ny + 40 * k} ${nx - 20 * c} ${ny + 66 * k} ${nx + 4} ${ny + 70 * k}C${nx + 34 * c} ${ny + 64 * k} ${nx + 66 * c} ${ny + 38 * k} ${nx + 56 * c} ${ny}C${nx + 44 * c} ${ny + 20 * k} ${nx + 24 * c} ${ny + 28 * k} ${nx + 2} ${ny + 28 * k}C${nx - 20 * c} ${ny + 28 * k} ${nx - 42 * c} ${ny + 20 * k} ${nx - 52 * c} ${ny + 2}Z`,
        shade(colour, 0.12),
        4,
      ) +
      strokePath(`M${nx - 10 * c} ${ny + 62 * k}l-3 ${54 * k}M${nx + 20 * c} ${ny + 60 * k}l5 ${48 * k}`, 5, trim) +
      strokePath(
        `M${hip[0] - 42 * k} ${low - 24 * k}L${hip[0] - 27 * k} ${low - 88 * k}H${hip[0] + 37 * k}L${hip[0] + 52 * k} ${low - 24 * k}`,
        3.6,
        OUTLINE_COLOUR,
        0.55,
      ) +
      hem(shade(colour, 0.1)),
    coat: () => open(trim, 0.42) + lapels(shade(colour, 0.08), 0.46) + seam(0.46) + belt(dark, shade(colour, 0.45)),
    // Painted from the inside out: shirt, tie, lapels, then seam and buttons, so the lapels
    // overlap the tie's edges. The tie ends 12 * k above the point at(0.62), the same share the
    // shirt opening uses, so the two should change together.
    suit: () => {
      const [x, y] = at(0.62);
      return (
        open('#FBFAFF', 0.62) +
        fillAndOutlinePath(
          `M${nx - 6 * c} ${ny + 16 * k}h${20 * k}l-5 ${18 * k}L${x + 9 * k} ${y - 40 * k}L${x} ${y - 12 * k}L${x - 9 * k} ${y - 40 * k}L${nx - 1} ${ny + 34 * k}Z`,
          trim,
          3.4,
        ) +
        lapels(shade(colour, 0.1), 0.64) +
        seam(0.64) +
        buttons(1, dark, 0.72, 0.72) +
        pocket(-1) +
        pocket(1) +
        fillAndOutlinePath(`M${nx + 44 * c} ${ny + 84 * k}l${28 * k} -3l-2 -10l-9 4l-8 -7l-5 8Z`, trim, 3)
      );
    },
    uniform: () => ring(trim, 26) + seam(0.2) + buttons(4, '#F2C85A', 0.28, 0.68) + belt(shade(colour, 0.45)),
    // The two bands run from opposite sides of the neck and cross near the waist. The second is
    // painted over the first, and the belt comes last to cover the crossing ends.
    robe: () => {
      const [x, y] = at(0.9);
      return (
        open('#F4ECDF', 0.4, 0.8) +
        fillAndOutlinePath(
          `M${nx - 40 * c} ${ny - 6}L${nx - 22 * c} ${ny - 4}C${nx - 8 * c} ${ny + 60 * k} ${x - 6 * k} ${y - 90 * k} ${x + 22 * k} ${y}H${x}C${x - 30 * k} ${y - 80 * k} ${nx - 34 * c} ${ny + 70 * k} ${nx - 40 * c} ${ny - 6}Z`,
          trim,
          4,
        ) +
        fillAndOutlinePath(
          `M${nx + 46 * c} ${ny - 8}L${nx + 28 * c} ${ny - 6}C${nx + 20 * c} ${ny + 50 * k} ${x} ${y - 100 * k} ${x - 16 * k} ${y - 16 * k}L${x - 6 * k} ${y + 4}C${x + 18 * k} ${y - 70 * k} ${nx + 42 * c} ${ny + 60 * k} ${nx + 46 * c} ${ny - 8}Z`,
          trim,
          4,
        ) +
        belt(trim, '', 26)
      );
    },
    // Two shallow curves mark the chest, and a line runs down from there, stopping 44 * k above
    // the hip.
    tights: () => {
      const [x, y] = at(0.42);
      return (
        ring(shade(colour, 0.12), 12) +
        strokePath(
          `M${x - 58 * k} ${y - 4 * k}Q${x - 28 * k} ${y + 18 * k} ${x} ${y + 4 * k}Q${x + 30 * k} ${y + 18 * k} ${x + 56 * k} ${y - 6 * k}M${x} ${y + 40 * k}V${hip[1] - 44 * k}`,
          4,
          OUTLINE_COLOUR,
          0.3,
        ) +
        belt(trim)
      );
    },
    // The neckline is a patch of skin colour without an outline, so it reads as bare skin. The
    // trim stroke then follows its lower edge and hides the join with the cloth; moving one curve
    // means moving the other.
    dress: () =>
      fillPath(
        `M${nx - 50 * c} ${ny + 2}C${nx - 38 * c} ${ny - 6 * k} ${nx - 34 * c} ${ny - 18 * k} ${nx - 28 * c} ${ny - 26 * k}Q${nx + 2} ${ny + 34 * k} ${nx + 33 * c} ${ny - 26 * k}C${nx + 40 * c} ${ny - 16 * k} ${nx + 44 * c} ${ny - 6 * k} ${nx + 56 * c} ${ny}C${nx + 42 * c} ${ny + 56 * k} ${nx - 36 * c} ${ny + 56 * k} ${nx - 50 * c} ${ny + 2}Z`,
        skin,
      ) +
      strokePath(
        `M${nx - 45 * c} ${ny - 2}C${nx - 36 * c} ${ny + 58 * k} ${nx + 42 * c} ${ny + 58 * k} ${nx + 53 * c} ${ny - 4}`,
        5,
        trim,
      ) +
      strokePath(
        `M${nx - 14 * c} ${ny + 12 * k}l${14 * k} 5M${nx + 36 * c} ${ny + 10 * k}l${-14 * k} 7`,
        3,
        OUTLINE_COLOUR,
        0.3,
      ) +
      belt(trim, '', 15),
    // The clasp comes last, to sit on top of the opening. Its radius grows with k, but its stroke
    // stays 4 wide.
    cloak: () =>
      open(trim, 0.34) +
      folds +
      belt('#5A3A22') +
      `<circle cx="${nx + 4}" cy="${ny + 26 * k}" r="${12 * k}" fill="#F2C85A" stroke="${OUTLINE_COLOUR}" stroke-width="4"/>`,
    // The collar is written in fixed units around 0, 0 and placed by the group's transform, so its
    // outline thickens with k as well, unlike shapes that multiply their coordinates.
    fur: () =>
      seam(0.2) +
      belt('#5A3A22') +
      `<g transform="translate(${nx} ${ny + 10 * k}) scale(${k})">${fillAndOutlinePath('M-84 2L-96 26L-68 32L-72 56L-40 48L-32 72L-4 56L14 76L34 52L62 60L66 34L98 30L84 0C50 -26 -50 -26 -84 2Z', trim)}</g>`,
    armour: () => {
      // Lively faces that are not machines get the full breastplate and leave here; the others get
      // a few engraved lines and a belt.
      if (face.isLively && !face.machine) return ring(steelColour(colour), 24) + drawBreastplate(front);
      const [x, y] = at(0.56);
      return (
        ring(trim, 24) +
        strokePath(`M${at(0.24).join(' ')}L${x} ${y}`, 4, OUTLINE_COLOUR, 0.7) +
        strokePath(
          `M${x - waist * 0.96} ${y - 16 * k}Q${x} ${y + 24 * k} ${x + waist} ${y - 18 * k}M${x - waist * 0.9} ${y + 16 * k}Q${x} ${y + 52 * k} ${x + waist * 0.94} ${y + 14 * k}`,
          4,
          OUTLINE_COLOUR,
          0.6,
        ) +
        belt('#6A4A2A')
      );
    },
  };
  // Worn items without a badge add an empty string. The rest keep the order of the list, so later
  // ones cover earlier ones.
  const worn = (face.wear ?? [])
    .map(one => (one in badges ? badges[one as keyof typeof badges](front, sewn) : ''))
    .join('');
  // Rags are left out of the mending, even when the face is marked as torn.
  return looks[dress]() + (face.isTorn && dress !== 'rags' ? costumes.mended() : '') + worn;
}
