import { mix, shade } from '../lib/colour';
import type { Point } from './body';
import { flat, INK, solid, stroke } from './limbs';
import type { Face } from './people';

/** The front of somebody, from the neck to the lower edge of what they wear. */
export interface Front {
  face: Face;
  neck: Point;
  hip: Point;
  /** Where the jacket or the bodice ends. */
  low: number;
  /** Half as wide as the waist, and as the hips. */
  waist: number;
  hips: number;
  /** How large what is sewn on is: 1 for who is grown. */
  k: number;
}

/** What is to be seen of clothes from the front, on the plain cloth of the body. */
export function garment({ face, neck: [nx, ny], hip, low, waist, hips, k }: Front): string {
  const { colour, trim = '#D9C8F2', skin, dress } = face;
  const dark = shade(colour, 0.2);
  /** From the neck down the front, so far. */
  const at = (part: number): Point => [nx + 8 * k + (hip[0] - nx) * part, ny + (low - ny) * part];
  const [bx, by] = at(1);
  const open = (tone: string, deep: number, wide = 1) => {
    const [x, y] = at(deep);
    return solid(
      `M${nx - 32 * k * wide} ${ny}C${nx - 20 * k} ${ny + 40 * k} ${x - 14 * k} ${y - 50 * k} ${x} ${y}C${x + 10 * k} ${y - 50 * k} ${nx + 30 * k} ${ny + 40 * k} ${nx + 38 * k * wide} ${ny}Q${nx} ${ny + 30 * k} ${nx - 32 * k * wide} ${ny}Z`,
      tone,
      4,
    );
  };
  const ring = (tone: string, thick = 15) =>
    solid(
      `M${nx - 42 * k} ${ny - 10 * k}Q${nx + 2} ${ny + 25 * k} ${nx + 46 * k} ${ny - 12 * k}C${nx + 54 * k} ${ny - 6 * k} ${nx + 54 * k} ${ny + (thick - 14) * k} ${nx + 49 * k} ${ny + (thick - 8) * k}Q${nx + 2} ${ny + (thick + 32) * k} ${nx - 45 * k} ${ny + (thick - 6) * k}C${nx - 50 * k} ${ny + (thick - 14) * k} ${nx - 50 * k} ${ny - 6 * k} ${nx - 42 * k} ${ny - 10 * k}Z`,
      tone,
      3.6,
    );
  const [beltLeft, beltRight] = [hip[0] - (waist * 0.55 + hips * 0.47), hip[0] + (waist * 0.55 + hips * 0.47)];
  const belt = (tone: string, buckle = '#E8C25A', high = 20) => {
    const y = hip[1] - 34 * k;
    return (
      solid(
        `M${beltLeft} ${y}Q${hip[0]} ${y + 14 * k} ${beltRight} ${y}v${high * k}Q${hip[0]} ${y + (high + 14) * k} ${beltLeft} ${y + high * k}Z`,
        tone,
        4,
      ) +
      (buckle
        ? `<rect x="${hip[0] - 4 * k}" y="${y + 5 * k}" width="${24 * k}" height="${high * k}" rx="3" fill="${buckle}" stroke="${INK}" stroke-width="3.5"/>`
        : '')
    );
  };
  const buttons = (count: number, tone: string, from = 0.32, to = 0.9) =>
    Array.from({ length: count }, (_, i) => {
      const [x, y] = at(from + ((to - from) * i) / Math.max(1, count - 1));
      return `<circle cx="${x + 7 * k}" cy="${y}" r="${6 * k}" fill="${tone}" stroke="${INK}" stroke-width="3"/>`;
    }).join('');
  const lapels = (tone: string, deep: number) => {
    const [x, y] = at(deep);
    const side = (s: 1 | -1, near: number) =>
      solid(
        `M${nx + s * near * k} ${ny - 4 * k}C${nx + s * (near + 18) * k} ${ny + 14 * k} ${nx + s * (near + 22) * k} ${ny + 34 * k} ${nx + s * (near + 20) * k} ${ny + 52 * k}L${nx + s * (near + 4) * k} ${ny + 58 * k}L${nx + s * (near + 8) * k} ${ny + 74 * k}L${x} ${y}C${x + s * 6 * k} ${y - 50 * k} ${nx + s * near * 0.6 * k} ${ny + 44 * k} ${nx + s * near * k} ${ny - 4 * k}Z`,
        tone,
        4,
      );
    return side(-1, 34) + side(1, 38);
  };
  const seam = (from: number) => stroke(`M${at(from).join(' ')}L${bx} ${by - 3}`, 3.6, INK, 0.7);
  const folds = stroke(
    `M${hip[0] - waist * 0.92} ${hip[1] - 86 * k}q${20 * k} ${16 * k} ${44 * k} ${12 * k}M${hip[0] + waist * 0.95} ${hip[1] - 96 * k}q${-16 * k} ${20 * k} ${-40 * k} ${20 * k}M${hip[0] + waist * 0.9} ${hip[1] - 62 * k}q${-14 * k} ${14 * k} ${-30 * k} ${14 * k}`,
    3.4,
    INK,
    0.35,
  );
  const hem = (tone: string) =>
    solid(
      `M${hip[0] - hips * 1.01} ${low - 18 * k}Q${hip[0]} ${low - 4 * k} ${hip[0] + hips * 1.01} ${low - 18 * k}L${hip[0] + hips} ${low + 2}Q${hip[0]} ${low + 15 * k} ${hip[0] - hips} ${low + 2}Z`,
      tone,
      4,
    );
  const pocket = (side: number) =>
    stroke(
      `M${hip[0] + side * hips * 0.82} ${low - 64 * k}L${hip[0] + side * hips * 0.36} ${low - 50 * k}`,
      4,
      INK,
      0.55,
    );
  const looks: Record<Face['dress'], () => string> = {
    jumper: () => folds + ring(trim) + hem(shade(colour, 0.1)),
    hoodie: () =>
      folds +
      solid(
        `M${nx - 52 * k} ${ny + 2}C${nx - 60 * k} ${ny + 40 * k} ${nx - 20 * k} ${ny + 66 * k} ${nx + 4} ${ny + 70 * k}C${nx + 34 * k} ${ny + 64 * k} ${nx + 66 * k} ${ny + 38 * k} ${nx + 56 * k} ${ny}C${nx + 44 * k} ${ny + 20 * k} ${nx + 24 * k} ${ny + 28 * k} ${nx + 2} ${ny + 28 * k}C${nx - 20 * k} ${ny + 28 * k} ${nx - 42 * k} ${ny + 20 * k} ${nx - 52 * k} ${ny + 2}Z`,
        shade(colour, 0.12),
        4,
      ) +
      stroke(`M${nx - 10 * k} ${ny + 62 * k}l-3 ${54 * k}M${nx + 20 * k} ${ny + 60 * k}l5 ${48 * k}`, 5, trim) +
      stroke(
        `M${hip[0] - 42 * k} ${low - 24 * k}L${hip[0] - 27 * k} ${low - 88 * k}H${hip[0] + 37 * k}L${hip[0] + 52 * k} ${low - 24 * k}`,
        3.6,
        INK,
        0.55,
      ) +
      hem(shade(colour, 0.1)),
    coat: () => open(trim, 0.42) + lapels(shade(colour, 0.08), 0.46) + seam(0.46) + belt(dark, shade(colour, 0.45)),
    suit: () => {
      const [x, y] = at(0.62);
      return (
        open('#FBFAFF', 0.62) +
        solid(
          `M${nx - 6 * k} ${ny + 16 * k}h${20 * k}l-5 ${18 * k}L${x + 9 * k} ${y - 40 * k}L${x} ${y - 12 * k}L${x - 9 * k} ${y - 40 * k}L${nx - 1} ${ny + 34 * k}Z`,
          trim,
          3.4,
        ) +
        lapels(shade(colour, 0.1), 0.64) +
        seam(0.64) +
        buttons(1, dark, 0.72, 0.72) +
        pocket(-1) +
        pocket(1) +
        solid(`M${nx + 44 * k} ${ny + 84 * k}l${28 * k} -3l-2 -10l-9 4l-8 -7l-5 8Z`, trim, 3)
      );
    },
    uniform: () => ring(trim, 26) + seam(0.2) + buttons(4, '#F2C85A', 0.28, 0.68) + belt(shade(colour, 0.45)),
    robe: () => {
      const [x, y] = at(0.9);
      return (
        open('#F4ECDF', 0.4, 0.8) +
        solid(
          `M${nx - 40 * k} ${ny - 6}L${nx - 22 * k} ${ny - 4}C${nx - 8 * k} ${ny + 60 * k} ${x - 6 * k} ${y - 90 * k} ${x + 22 * k} ${y}H${x}C${x - 30 * k} ${y - 80 * k} ${nx - 34 * k} ${ny + 70 * k} ${nx - 40 * k} ${ny - 6}Z`,
          trim,
          4,
        ) +
        solid(
          `M${nx + 46 * k} ${ny - 8}L${nx + 28 * k} ${ny - 6}C${nx + 20 * k} ${ny + 50 * k} ${x} ${y - 100 * k} ${x - 16 * k} ${y - 16 * k}L${x - 6 * k} ${y + 4}C${x + 18 * k} ${y - 70 * k} ${nx + 42 * k} ${ny + 60 * k} ${nx + 46 * k} ${ny - 8}Z`,
          trim,
          4,
        ) +
        belt(trim, '', 26)
      );
    },
    dress: () =>
      flat(
        `M${nx - 50 * k} ${ny + 2}C${nx - 38 * k} ${ny - 6 * k} ${nx - 34 * k} ${ny - 18 * k} ${nx - 31 * k} ${ny - 26 * k}H${nx + 36 * k}C${nx + 40 * k} ${ny - 16 * k} ${nx + 44 * k} ${ny - 6 * k} ${nx + 56 * k} ${ny}C${nx + 42 * k} ${ny + 56 * k} ${nx - 36 * k} ${ny + 56 * k} ${nx - 50 * k} ${ny + 2}Z`,
        skin,
      ) +
      stroke(
        `M${nx - 45 * k} ${ny - 2}C${nx - 36 * k} ${ny + 58 * k} ${nx + 42 * k} ${ny + 58 * k} ${nx + 53 * k} ${ny - 4}`,
        5,
        trim,
      ) +
      stroke(`M${nx - 14 * k} ${ny + 12 * k}l${14 * k} 5M${nx + 36 * k} ${ny + 10 * k}l${-14 * k} 7`, 3, INK, 0.3) +
      belt(trim, '', 15),
    cloak: () =>
      open(trim, 0.34) +
      folds +
      belt('#5A3A22') +
      `<circle cx="${nx + 4}" cy="${ny + 26 * k}" r="${12 * k}" fill="#F2C85A" stroke="${INK}" stroke-width="4"/>`,
    fur: () =>
      seam(0.2) +
      belt('#5A3A22') +
      `<g transform="translate(${nx} ${ny + 10 * k}) scale(${k})">${solid('M-84 2L-96 26L-68 32L-72 56L-40 48L-32 72L-4 56L14 76L34 52L62 60L66 34L98 30L84 0C50 -26 -50 -26 -84 2Z', trim)}</g>`,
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
                `<circle cx="${x + dx * k}" cy="${y}" r="${7 * k}" fill="${dark}" stroke="${INK}" stroke-width="3"/>`,
            )
            .join(''),
        )
        .join('') +
      belt(dark, shade(colour, 0.5), 24) +
      solid(
        `M${hip[0] - 4 * k} ${hip[1] - 8 * k}l${-22 * k} ${70 * k}l${18 * k} ${4 * k}l${18 * k} ${-68 * k}Z`,
        dark,
        3.6,
      ),
    tunic: () => {
      const [x, y] = at(0.3);
      return (
        open(shade(trim, 0.1), 0.3, 0.7) +
        stroke(
          `M${nx - 14 * k} ${ny + 26 * k}L${x + 10 * k} ${y - 30 * k}M${nx + 20 * k} ${ny + 26 * k}L${x - 10 * k} ${y - 30 * k}M${x - 8 * k} ${y - 22 * k}L${x + 4 * k} ${y - 4 * k}`,
          3.6,
          '#F2E6D0',
        ) +
        folds +
        belt('#5A3A22', '#D8B45A', 24) +
        solid(
          `M${hip[0] - hips * 0.72} ${hip[1] - 12 * k}h${34 * k}v${34 * k}q${-17 * k} ${16 * k} ${-34 * k} 0Z`,
          '#6A4428',
          3.6,
        )
      );
    },
    rags: () => {
      const patch = (part: number, dx: number, tone: string, turn: number) => {
        const [x, y] = at(part);
        return `<g transform="translate(${x + dx * k} ${y}) rotate(${turn}) scale(${k})">${solid('M-20 -17H20V18H-19Z', tone, 3.4)}${stroke('M-26 -8h10M-26 6h10M16 -8h10M16 7h10M-8 -24v10M8 -24v10M-8 13v10M8 13v10', 3, '#EADCC0')}</g>`;
      };
      const tear = (x: number, y: number) =>
        solid(`M${x} ${y}l${12 * k} ${16 * k}l${-6 * k} ${2 * k}l${10 * k} ${20 * k}l${-18 * k} ${-14 * k}Z`, skin, 3);
      return (
        open(skin, 0.26, 0.9) +
        folds +
        patch(0.52, -26, mix(colour, trim, 0.5), -8) +
        patch(0.78, 30, shade(colour, 0.24), 12) +
        tear(hip[0] + waist * 0.3, ny + 70 * k) +
        tear(hip[0] - waist * 0.7, low - 66 * k) +
        stroke(
          `M${beltLeft} ${hip[1] - 22 * k}Q${hip[0]} ${hip[1] - 8 * k} ${beltRight} ${hip[1] - 22 * k}`,
          11,
          '#C8A868',
        ) +
        stroke(
          `M${hip[0] + 6 * k} ${hip[1] - 14 * k}l${-10 * k} ${46 * k}M${hip[0] + 10 * k} ${hip[1] - 14 * k}l${10 * k} ${38 * k}`,
          7,
          '#C8A868',
        )
      );
    },
    space: () => {
      const [x, y] = at(0.46);
      return (
        ring('#B8C2D0', 34) +
        solid(`M${x - 42 * k} ${y - 26 * k}h${84 * k}v${58 * k}q${-42 * k} ${12 * k} ${-84 * k} 0Z`, '#D0D8E2', 4) +
        `<rect x="${x - 30 * k}" y="${y - 14 * k}" width="${26 * k}" height="${18 * k}" rx="3" fill="#1E2A44" stroke="${INK}" stroke-width="3"/>` +
        [
          [12, -6, '#E0402E'],
          [30, -6, '#3A9AE0'],
          [12, 14, '#F2C23A'],
        ]
          .map(
            ([dx, dy, tone]) =>
              `<circle cx="${x + Number(dx) * k}" cy="${y + Number(dy) * k}" r="${6 * k}" fill="${tone}" stroke="${INK}" stroke-width="2.6"/>`,
          )
          .join('') +
        stroke(
          `M${x - 34 * k} ${y + 36 * k}C${x - 60 * k} ${y + 80 * k} ${x - 70 * k} ${y + 20 * k} ${hip[0] - waist * 0.95} ${y + 10 * k}`,
          12,
          trim,
        ) +
        belt('#A8B2C2', trim, 24)
      );
    },
    dungarees: () =>
      ring(shade(trim, 0.1), 14) +
      solid(
        `M${nx - 38 * k} ${ny + 92 * k}H${nx + 50 * k}L${hip[0] + waist * 0.9} ${hip[1] - 60 * k}L${hip[0] + hips * 1.01} ${low}Q${hip[0]} ${low + 16 * k} ${hip[0] - hips * 1.01} ${low}L${hip[0] - waist * 0.9} ${hip[1] - 60 * k}Z`,
        colour,
        4,
      ) +
      stroke(
        `M${nx - 30 * k} ${ny + 100 * k}L${nx - 44 * k} ${ny + 14 * k}M${nx + 42 * k} ${ny + 100 * k}L${nx + 50 * k} ${ny + 12 * k}`,
        17 * k,
        colour,
      ) +
      [nx - 29 * k, nx + 41 * k]
        .map(
          x => `<circle cx="${x}" cy="${ny + 104 * k}" r="${8 * k}" fill="#E8C25A" stroke="${INK}" stroke-width="3"/>`,
        )
        .join('') +
      stroke(`M${nx - 16 * k} ${ny + 130 * k}h${44 * k}v${34 * k}q${-22 * k} ${12 * k} ${-44 * k} 0Z`, 3.6, INK, 0.55) +
      pocket(-1) +
      pocket(1),
    gown: () => {
      const [x, y] = at(0.98);
      return (
        flat(
          `M${nx - 54 * k} ${ny + 2}C${nx - 38 * k} ${ny - 6 * k} ${nx - 34 * k} ${ny - 18 * k} ${nx - 31 * k} ${ny - 26 * k}H${nx + 36 * k}C${nx + 40 * k} ${ny - 16 * k} ${nx + 44 * k} ${ny - 6 * k} ${nx + 60 * k} ${ny}C${nx + 46 * k} ${ny + 76 * k} ${nx - 40 * k} ${ny + 76 * k} ${nx - 54 * k} ${ny + 2}Z`,
          skin,
        ) +
        solid(
          `M${nx - 18 * k} ${ny + 54 * k}Q${nx + 4 * k} ${ny + 62 * k} ${nx + 26 * k} ${ny + 54 * k}L${x + 12 * k} ${y - 30 * k}L${x} ${y}L${x - 12 * k} ${y - 30 * k}Z`,
          mix(colour, trim, 0.55),
          3.4,
        ) +
        stroke(
          `M${nx - 49 * k} ${ny - 2}C${nx - 38 * k} ${ny + 76 * k} ${nx + 44 * k} ${ny + 76 * k} ${nx + 57 * k} ${ny - 4}`,
          7,
          trim,
        ) +
        solid(
          `M${beltLeft} ${hip[1] - 40 * k}Q${hip[0]} ${hip[1] - 20 * k} ${beltRight} ${hip[1] - 40 * k}v${14 * k}Q${hip[0] + 14 * k} ${hip[1] + 10 * k} ${hip[0]} ${hip[1] + 40 * k}Q${hip[0] - 14 * k} ${hip[1] + 10 * k} ${beltLeft} ${hip[1] - 26 * k}Z`,
          trim,
          3.6,
        ) +
        `<circle cx="${nx + 4}" cy="${ny + 62 * k}" r="${9 * k}" fill="#F8F4FF" stroke="${INK}" stroke-width="3"/>`
      );
    },
    bare: () => {
      const [cx, cy] = at(0.34);
      const muscle = mix(skin, '#4A1238', 0.4);
      const line = (d: string, wide = 4) => stroke(d, wide, muscle);
      return (
        (face.lashes
          ? solid(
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
    armour: () => {
      const [x, y] = at(0.56);
      return (
        ring(trim, 24) +
        stroke(`M${at(0.24).join(' ')}L${x} ${y}`, 4, INK, 0.7) +
        stroke(
          `M${x - waist * 0.96} ${y - 16 * k}Q${x} ${y + 24 * k} ${x + waist} ${y - 18 * k}M${x - waist * 0.9} ${y + 16 * k}Q${x} ${y + 52 * k} ${x + waist * 0.94} ${y + 14 * k}`,
          4,
          INK,
          0.6,
        ) +
        belt('#6A4A2A')
      );
    },
  };
  return looks[dress]();
}
