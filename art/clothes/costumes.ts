/*
 * Builds a table of outfits, each a function that returns the SVG details to lay over a torso that
 * is already filled. The measurements fix where things sit, and the garment parts supply shared
 * pieces such as openings, belts and pockets, so an outfit is mainly a matter of choosing pieces
 * and their order. Later pieces cover earlier ones. Nothing is drawn until an entry is called,
 * though the small helpers and colours are set up once for all of them.
 */
import { fillAndOutlinePath, fillPath, OUTLINE_COLOUR, strokePath } from '../bodies/limbs';
import { clipToPath } from '../heads/visage/lines';
import { mix, shade } from '../lib/colour';
import type { GarmentParts, TorsoMeasurements } from './tailoring';

export function drawCostumes(
  { face, neck: [nx, ny], hip, low, waist, hips, k, trunk }: TorsoMeasurements,
  { c, dark, at, open, ring, beltLeft, beltRight, belt, lapels, seam, folds, pocket }: GarmentParts,
) {
  const { colour, trim = '#D9C8F2', skin } = face;
  // The shift dx is multiplied by k because it lies outside the scaled group. The stitches
  // straddle the edges: one runs from -26 to -16 across the side at -20.
  const patch = (part: number, dx: number, tone: string, turn: number) => {
    const [x, y] = at(part);
    return `<g transform="translate(${x + dx * k} ${y}) rotate(${turn}) scale(${k})">${fillAndOutlinePath('M-20 -17H20V18H-19Z', tone, 3.4)}${strokePath('M-26 -8h10M-26 6h10M16 -8h10M16 7h10M-8 -24v10M8 -24v10M-8 13v10M8 13v10', 3, '#EADCC0')}</g>`;
  };
  // Shows skin through the cloth. x and y give the top corner, and the jagged shape hangs down and
  // to the right from there.
  const tear = (x: number, y: number) =>
    fillAndOutlinePath(
      `M${x} ${y}l${12 * k} ${16 * k}l${-6 * k} ${2 * k}l${10 * k} ${20 * k}l${-18 * k} ${-14 * k}Z`,
      skin,
      3,
    );
  return {
    mended: () =>
      patch(0.56, -34, mix(colour, '#A88A5A', 0.5), -9) +
      patch(0.86, 34, shade(colour, 0.26), 11) +
      tear(hip[0] + waist * 0.36, ny + 76 * k) +
      tear(hip[0] - waist * 0.74, low - 60 * k),
    // Buttons stand in two columns on either side of the seam. The belt follows so that it lies
    // over the coat front, and its loose end comes last to hang over the belt. Since map also
    // passes an index, at must go on taking the part alone.
    trench: () =>
      open(trim, 0.36) +
      lapels(shade(colour, 0.08), 0.42) +
      seam(0.42) +
      [-26, 34]
        .map(dx =>
          [0.5, 0.66]
            .map(at)
            .map(
              ([x, y]) =>
                `<circle cx="${x + dx * k}" cy="${y}" r="${7 * k}" fill="${dark}" stroke="${OUTLINE_COLOUR}" stroke-width="3"/>`,
            )
            .join(''),
        )
        .join('') +
      belt(dark, shade(colour, 0.5), 24) +
      fillAndOutlinePath(
        `M${hip[0] - 4 * k} ${hip[1] - 8 * k}l${-22 * k} ${70 * k}l${18 * k} ${4 * k}l${18 * k} ${-68 * k}Z`,
        dark,
        3.6,
      ),
    jacket: () => {
      const [bx, by] = at(1);
      // s mirrors the lapel about the neck, so one path serves both sides; the vertical measures
      // stay the same.
      const side = (s: 1 | -1) =>
        fillAndOutlinePath(
          `M${nx + s * 34 * c} ${ny - 8 * k}C${nx + s * 56 * c} ${ny + 4 * k} ${nx + s * 64 * c} ${ny + 26 * k} ${nx + s * 54 * c} ${ny + 50 * k}L${nx + s * 20 * c} ${ny + 66 * k}C${nx + s * 24 * c} ${ny + 40 * k} ${nx + s * 30 * c} ${ny + 16 * k} ${nx + s * 34 * c} ${ny - 8 * k}Z`,
          dark,
          3.6,
        );
      // The shirt panel narrows from the neck to a strip at at(1). The lapels are painted after it
      // and cover its upper edges.
      return (
        fillPath(
          `M${nx - 34 * c} ${ny - 4}Q${nx + 2} ${ny + 30 * k} ${nx + 40 * c} ${ny - 6}C${nx + 30 * c} ${ny + 90 * k} ${bx + 22 * k} ${by - 90 * k} ${bx + 24 * k} ${by + 8 * k}L${bx - 20 * k} ${by + 9 * k}C${bx - 18 * k} ${by - 90 * k} ${nx - 22 * c} ${ny + 90 * k} ${nx - 34 * c} ${ny - 4}Z`,
          trim,
        ) +
        side(-1) +
        side(1) +
        pocket(-1) +
        pocket(1)
      );
    },
    waistcoat: () => {
      // The chain of the watch hangs from this point, where the opening ends, to near the side of
      // the waist. It is drawn after the buttons and pockets so that it crosses over them.
      const [x, y] = at(0.44);
      const [bx, by] = at(1);
      return (
        open(trim, 0.44, 1.1) +
        fillAndOutlinePath(
          `M${nx - 36 * c} ${ny - 6 * k}L${nx - 4 * c} ${ny + 26 * k}L${nx - 22 * c} ${ny + 50 * k}L${nx - 46 * c} ${ny + 12 * k}ZM${nx + 42 * c} ${ny - 8 * k}L${nx + 6 * c} ${ny + 26 * k}L${nx + 26 * c} ${ny + 48 * k}L${nx + 54 * c} ${ny + 10 * k}Z`,
          trim,
          3,
        ) +
        seam(0.44) +
        [0.56, 0.7, 0.84]
          .map(at)
          .map(
            ([cx, cy]) =>
              `<circle cx="${cx + 9 * k}" cy="${cy}" r="${5 * k}" fill="${dark}" stroke="${OUTLINE_COLOUR}" stroke-width="3"/>`,
          )
          .join('') +
        pocket(-1) +
        pocket(1) +
        strokePath(
          `M${x + 10 * k} ${y + 34 * k}Q${bx + waist * 0.4} ${by - 10 * k} ${bx + waist * 0.72} ${by - 50 * k}`,
          4,
          '#E8C25A',
        )
      );
    },
    // The laces cross over the opening, so they follow it. For the pouch the flap is 40 * k wide
    // and starts 3 * k further left than the 34 * k body, which makes it overhang by 3 * k on both
    // sides.
    tunic: () => {
      const [x, y] = at(0.3);
      return (
        open(shade(trim, 0.1), 0.3, 0.7) +
        strokePath(
          `M${nx - 14 * k} ${ny + 26 * k}L${x + 10 * k} ${y - 30 * k}M${nx + 20 * k} ${ny + 26 * k}L${x - 10 * k} ${y - 30 * k}M${x - 8 * k} ${y - 22 * k}L${x + 4 * k} ${y - 4 * k}`,
          3.6,
          '#F2E6D0',
        ) +
        folds +
        belt('#5A3A22', '#D8B45A', 24) +
        fillAndOutlinePath(
          `M${hip[0] - hips * 0.72} ${hip[1] - 12 * k}h${34 * k}v${34 * k}q${-17 * k} ${16 * k} ${-34 * k} 0Z`,
          '#6A4428',
          3.6,
        ) +
        fillAndOutlinePath(
          `M${hip[0] - hips * 0.72 - 3 * k} ${hip[1] - 14 * k}h${40 * k}v${12 * k}l${-20 * k} ${10 * k}l${-20 * k} ${-10 * k}Z`,
          '#D8B45A',
          3,
        )
      );
    },
    // Patches and tears come after the folds so that no fold runs across them. The rope sags to 15
    // * k above the hip in the middle, and its two loose ends start about there, which makes them
    // look knotted on.
    rags: () => {
      return (
        open(skin, 0.26, 0.9) +
        folds +
        patch(0.52, -26, mix(colour, trim, 0.5), -8) +
        patch(0.78, 30, shade(colour, 0.24), 12) +
        tear(hip[0] + waist * 0.3, ny + 70 * k) +
        tear(hip[0] - waist * 0.7, low - 66 * k) +
        strokePath(
          `M${beltLeft} ${hip[1] - 22 * k}Q${hip[0]} ${hip[1] - 8 * k} ${beltRight} ${hip[1] - 22 * k}`,
          11,
          '#C8A868',
        ) +
        strokePath(
          `M${hip[0] + 6 * k} ${hip[1] - 14 * k}l${-10 * k} ${46 * k}M${hip[0] + 10 * k} ${hip[1] - 14 * k}l${10 * k} ${38 * k}`,
          7,
          '#C8A868',
        )
      );
    },
    // The ring goes first and the chest box over it, followed by its screen and buttons. The hose
    // starts near the lower edge of the box and bends round to the side of the waist. Number is
    // needed because the lists mix numbers and colours.
    space: () => {
      const [x, y] = at(0.46);
      return (
        ring('#B8C2D0', 34) +
        fillAndOutlinePath(
          `M${x - 42 * k} ${y - 26 * k}h${84 * k}v${58 * k}q${-42 * k} ${12 * k} ${-84 * k} 0Z`,
          '#D0D8E2',
          4,
        ) +
        `<rect x="${x - 30 * k}" y="${y - 14 * k}" width="${26 * k}" height="${18 * k}" rx="3" fill="#1E2A44" stroke="${OUTLINE_COLOUR}" stroke-width="3"/>` +
        [
          [12, -6, '#E0402E'],
          [30, -6, '#3A9AE0'],
          [12, 14, '#F2C23A'],
        ]
          .map(
            ([dx, dy, tone]) =>
              `<circle cx="${x + Number(dx) * k}" cy="${y + Number(dy) * k}" r="${6 * k}" fill="${tone}" stroke="${OUTLINE_COLOUR}" stroke-width="2.6"/>`,
          )
          .join('') +
        strokePath(
          `M${x - 34 * k} ${y + 36 * k}C${x - waist * 0.8} ${y + 76 * k} ${x - waist} ${y + 34 * k} ${x - waist * 0.94} ${y + 10 * k}`,
          12,
          trim,
        ) +
        belt('#A8B2C2', trim, 24)
      );
    },
    // drawTorso fills the torso with trim for this outfit, so trim acts as the shirt and colour is
    // kept for the bib and straps. The straps are drawn over the bib, and the round buttons, 4 * k
    // below the strap ends, hide where they join.
    dungarees: () =>
      ring(shade(trim, 0.1), 14) +
      fillAndOutlinePath(
        `M${nx - 38 * c} ${ny + 92 * k}H${nx + 50 * c}L${hip[0] + waist * 0.9} ${hip[1] - 60 * k}L${hip[0] + hips * 1.01} ${low}Q${hip[0]} ${low + 16 * k} ${hip[0] - hips * 1.01} ${low}L${hip[0] - waist * 0.9} ${hip[1] - 60 * k}Z`,
        colour,
        4,
      ) +
      strokePath(
        `M${nx - 30 * c} ${ny + 100 * k}L${nx - 44 * c} ${ny + 14 * k}M${nx + 42 * c} ${ny + 100 * k}L${nx + 50 * c} ${ny + 12 * k}`,
        17 * k,
        colour,
      ) +
      [nx - 29 * c, nx + 41 * c]
        .map(
          x =>
            `<circle cx="${x}" cy="${ny + 104 * k}" r="${8 * k}" fill="#E8C25A" stroke="${OUTLINE_COLOUR}" stroke-width="3"/>`,
        )
        .join('') +
      strokePath(
        `M${nx - 16 * c} ${ny + 130 * k}h${44 * k}v${34 * k}q${-22 * k} ${12 * k} ${-44 * k} 0Z`,
        3.6,
        OUTLINE_COLOUR,
        0.55,
      ) +
      pocket(-1) +
      pocket(1),
    gown: () => {
      const [x, y] = at(0.98);
      // Takes just the sideways position, so the bodice seams can start around the chest and lean
      // towards the hip when the body is bent.
      const [breast] = at(0.32);
      // The sash sits 0.7 of the way from neck to hip: a hip 200 below the neck puts it 140 below.
      const tied = ny + (hip[1] - ny) * 0.7;
      const neckline = `M${nx - 49 * c} ${ny - 2}C${nx - 38 * c} ${ny + 76 * k} ${nx + 44 * c} ${ny + 76 * k} ${nx + 57 * c} ${ny - 4}`;
      // The lively version returns early with a lower neckline, shaped seams and a waistband that
      // fits between beltLeft and beltRight, so it needs no clipping.
      if (face.isLively)
        return (
          fillPath(
            `M${nx - 62 * c} ${ny + 4}C${nx - 40 * c} ${ny - 6 * k} ${nx - 34 * c} ${ny - 18 * k} ${nx - 28 * c} ${ny - 26 * k}Q${nx + 2} ${ny + 34 * k} ${nx + 33 * c} ${ny - 26 * k}C${nx + 40 * c} ${ny - 16 * k} ${nx + 46 * c} ${ny - 6 * k} ${nx + 68 * c} ${ny + 2}C${nx + 52 * c} ${ny + 84 * k} ${nx - 46 * c} ${ny + 84 * k} ${nx - 62 * c} ${ny + 4}Z`,
            skin,
          ) +
          strokePath(neckline, 8, trim) +
          strokePath(
            `M${breast - waist * 0.6} ${ny + 92 * k}C${(breast + hip[0]) / 2 - waist * 0.5} ${ny + 150 * k} ${hip[0] - waist * 0.3} ${hip[1] - 70 * k} ${hip[0] - waist * 0.16} ${hip[1] - 36 * k}M${breast + waist * 0.56} ${ny + 90 * k}C${(breast + hip[0]) / 2 + waist * 0.5} ${ny + 150 * k} ${hip[0] + waist * 0.4} ${hip[1] - 70 * k} ${hip[0] + waist * 0.26} ${hip[1] - 36 * k}`,
            4,
            mix(colour, trim, 0.7),
          ) +
          fillAndOutlinePath(
            `M${beltLeft} ${hip[1] - 46 * k}Q${hip[0]} ${hip[1] - 26 * k} ${beltRight} ${hip[1] - 46 * k}v${21 * k}Q${hip[0]} ${hip[1] - 3 * k} ${beltLeft} ${hip[1] - 25 * k}Z`,
            trim,
            3.4,
          ) +
          `<circle cx="${nx + 4}" cy="${ny + 26 * k}" r="${8 * k}" fill="#F8F4FF" stroke="${OUTLINE_COLOUR}" stroke-width="3"/>`
        );
      // The sash is drawn 1.2 times hips to either side and cut to the trunk outline, so it ends
      // exactly at the edge of the body whatever the shape. The hanging ribbon comes before it and
      // starts 16 * k below tied; the sash reaches 23 * k there and hides its top. The ribbon
      // stays outside the clip and may pass the hem.
      return (
        fillPath(
          `M${nx - 54 * c} ${ny + 2}C${nx - 38 * c} ${ny - 6 * k} ${nx - 34 * c} ${ny - 18 * k} ${nx - 28 * c} ${ny - 26 * k}Q${nx + 2} ${ny + 34 * k} ${nx + 33 * c} ${ny - 26 * k}C${nx + 40 * c} ${ny - 16 * k} ${nx + 44 * c} ${ny - 6 * k} ${nx + 60 * c} ${ny}C${nx + 46 * c} ${ny + 76 * k} ${nx - 40 * c} ${ny + 76 * k} ${nx - 54 * c} ${ny + 2}Z`,
          skin,
        ) +
        fillAndOutlinePath(
          `M${nx - 18 * c} ${ny + 54 * k}Q${nx + 4 * c} ${ny + 62 * k} ${nx + 26 * c} ${ny + 54 * k}L${x + 12 * k} ${y - 30 * k}L${x} ${y}L${x - 12 * k} ${y - 30 * k}Z`,
          mix(colour, trim, 0.55),
          3.4,
        ) +
        strokePath(
          `M${nx - 49 * c} ${ny - 2}C${nx - 38 * c} ${ny + 76 * k} ${nx + 44 * c} ${ny + 76 * k} ${nx + 57 * c} ${ny - 4}`,
          7,
          trim,
        ) +
        fillAndOutlinePath(`M${hip[0] + 2 * k} ${tied + 16 * k}h${16 * k}l${6 * k} ${220 * k}h${-18 * k}Z`, trim, 3.6) +
        clipToPath(
          trunk,
          fillAndOutlinePath(
            `M${hip[0] - hips * 1.2} ${tied}Q${hip[0]} ${tied + 18 * k} ${hip[0] + hips * 1.2} ${tied}v${14 * k}Q${hip[0]} ${tied + 32 * k} ${hip[0] - hips * 1.2} ${tied + 14 * k}Z`,
            trim,
            3.6,
          ),
        ) +
        `<circle cx="${nx + 4}" cy="${ny + 62 * k}" r="${9 * k}" fill="#F8F4FF" stroke="${OUTLINE_COLOUR}" stroke-width="3"/>`
      );
    },
    // drawTorso already fills the torso with skin for this outfit, so what remains is a band or
    // chest lines, the belly lines and a belt.
    bare: () => {
      const [cx, cy] = at(0.34);
      const muscle = mix(skin, '#4A1238', 0.4);
      // Lines take a tone mixed from the skin, so they suit any skin colour; the chest passes 5 to
      // stand out from the default of 4.
      const line = (d: string, wide = 4) => strokePath(d, wide, muscle);
      // The parentheses keep the choice to the chest alone: the two dots belong to the second
      // branch, while the belly lines and belt follow in both cases.
      return (
        (face.lashes
          ? fillAndOutlinePath(
              `M${hip[0] - waist * 1.1} ${cy - 14 * k}Q${cx} ${cy + 10 * k} ${hip[0] + waist * 1.1} ${cy - 16 * k}v${44 * k}Q${cx} ${cy + 56 * k} ${hip[0] - waist * 1.06} ${cy + 30 * k}Z`,
              colour,
              4,
            )
          : line(
              `M${cx - 62 * k} ${cy - 8 * k}Q${cx - 30 * k} ${cy + 20 * k} ${cx - 2 * k} ${cy + 2 * k}Q${cx + 32 * k} ${cy + 20 * k} ${cx + 60 * k} ${cy - 10 * k}M${cx} ${cy - 40 * k}V${cy + 4 * k}`,
              5,
            ) +
            `<circle cx="${cx - 34 * k}" cy="${cy - 8 * k}" r="${4 * k}" fill="${muscle}"/><circle cx="${cx + 32 * k}" cy="${cy - 9 * k}" r="${4 * k}" fill="${muscle}"/>`) +
        line(
          `M${cx} ${cy + 40 * k}V${hip[1] - 40 * k}M${cx - 26 * k} ${cy + 52 * k}q${26 * k} ${8 * k} ${52 * k} 0M${cx - 24 * k} ${cy + 84 * k}q${24 * k} ${8 * k} ${48 * k} 0M${nx - 30 * k} ${ny + 22 * k}l${24 * k} ${8 * k}M${nx + 44 * k} ${ny + 20 * k}l${-24 * k} ${9 * k}`,
        ) +
        belt(shade(colour, 0.1), '#D8B45A', 24)
      );
    },
  };
}
