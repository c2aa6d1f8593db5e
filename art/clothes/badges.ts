/*
 * Holds a table of ornaments and overgarments, each a function that turns the measurements of the
 * front into SVG text to lay over the clothes. Small ornaments are drawn around their own origin
 * and moved into place with placed, while pieces that must follow the neck or hips compute their
 * coordinates directly. The at function turns a number into a point on the front. The shapes
 * within a piece are joined from back to front, as SVG paints later ones on top.
 */
import { fillAndOutlinePath, fillPath, OUTLINE_COLOUR, strokePath } from '../bodies/limbs';
import type { Point } from '../bodies/pose';
import { mix, shade } from '../lib/colour';

const GOLD = '#F2C23A';
const dot = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" stroke="${OUTLINE_COLOUR}" stroke-width="3"/>`;
/**
 * Offsets passed as x and y are not scaled here, so callers multiply them by k themselves; stroke
 * widths inside the drawing do scale.
 */
const placed = (x: number, y: number, k: number, drawing: string) =>
  `<g transform="translate(${x} ${y}) scale(${k})">${drawing}</g>`;
/**
 * Alternates far and near corners, starting with a tip straight up. star(5, 38, 17) begins at 0.0
 * -38.0, then turns 36 degrees to 10.0 -13.8, and so on through ten corners.
 */
const star = (points: number, far: number, near: number) =>
  `M${Array.from({ length: points * 2 }, (_, i) => {
    const [turn, r] = [(i * Math.PI) / points, i % 2 ? near : far];
    return `${(Math.sin(turn) * r).toFixed(1)} ${(-Math.cos(turn) * r).toFixed(1)}`;
  }).join('L')}Z`;

/**
 * waist and hips are half widths measured from the centre line and are used without k, unlike the
 * fixed offsets in the drawings.
 */
interface Front {
  face: { colour: string; trim?: string; skin: string };
  neck: Point;
  hip: Point;
  low: number;
  waist: number;
  hips: number;
  k: number;
}

type Badge = (front: Front, sewn: { at: (part: number) => Point }) => string;

const drawn = {
  star: ({ k }, { at }) => {
    const [x, y] = at(0.36);
    return placed(
      x + 42 * k,
      y,
      k,
      fillAndOutlinePath(star(5, 38, 17), GOLD, 4) +
        Array.from({ length: 5 }, (_, i) => {
          // Steps of 72 degrees match the tips of the star, so a ball at radius 37 sits on each
          // tip of radius 38.
          const turn = (i * Math.PI * 2) / 5;
          return dot(Math.sin(turn) * 37, -Math.cos(turn) * 37, 6.5, GOLD);
        }).join('') +
        `<circle r="10" fill="${shade(GOLD, 0.25)}"/>`,
    );
  },
  crest: ({ k }, { at }) => {
    const [x, y] = at(0.34);
    return placed(
      x + 42 * k,
      y,
      k,
      fillAndOutlinePath(
        'M0 -30C10 -22 20 -22 28 -26C32 -2 24 22 0 34C-24 22 -32 -2 -28 -26C-20 -22 -10 -22 0 -30Z',
        GOLD,
        4,
      ) + fillPath(star(5, 14, 6), '#24305A'),
    );
  },
  // The chain dips to 30 * k above the centre and the cross reaches up to 34 * k, so the cross,
  // drawn later, covers the join.
  cross: ({ neck: [nx, ny], k }, { at }) => {
    const [x, y] = at(0.5);
    return (
      strokePath(
        `M${nx - 38 * k} ${ny + 6 * k}Q${x - 20 * k} ${y - 60 * k} ${x} ${y - 30 * k}Q${x + 24 * k} ${y - 60 * k} ${nx + 44 * k} ${ny + 4 * k}`,
        5,
        GOLD,
      ) + placed(x, y, k, fillAndOutlinePath('M-8 -34H8V-14H26V2H8V44H-8V2H-26V-14H-8Z', GOLD, 4))
    );
  },
  stethoscope: ({ neck: [nx, ny], k }, { at }) => {
    const [x, y] = at(0.56);
    // The same line is stroked twice, first wide in the outline colour and then narrower, which
    // leaves a rim of 2.25 * k on either side. The disc comes last and hides the free end.
    const tube = `M${nx - 40 * k} ${ny + 2 * k}C${nx - 44 * k} ${ny + 60 * k} ${x - 30 * k} ${y - 50 * k} ${x - 6 * k} ${y - 30 * k}C${x + 20 * k} ${y - 50 * k} ${nx + 50 * k} ${ny + 60 * k} ${nx + 46 * k} ${ny}M${x - 6 * k} ${y - 30 * k}C${x - 10 * k} ${y} ${x + 10 * k} ${y + 20 * k} ${x + 26 * k} ${y + 10 * k}`;
    return (
      strokePath(tube, 11 * k, OUTLINE_COLOUR) +
      strokePath(tube, 6.5 * k, '#4A5A7A') +
      dot(x + 30 * k, y + 8 * k, 13 * k, '#D8DEE8')
    );
  },
  // The patch of skin goes down first to open the neckline, then the two collar flaps, their white
  // stripe, and the bow over the point where the flaps meet.
  sailor: ({ neck: [nx, ny], k, face }, { at }) => {
    const [x, y] = at(0.46);
    const collar = shade(face.colour, 0.1);
    return (
      fillPath(
        `M${nx - 34 * k} ${ny - 8 * k}L${x} ${y}L${nx + 40 * k} ${ny - 10 * k}Q${nx} ${ny + 22 * k} ${nx - 34 * k} ${ny - 8 * k}Z`,
        face.skin,
      ) +
      fillAndOutlinePath(
        `M${nx - 36 * k} ${ny - 10 * k}L${nx - 84 * k} ${ny + 26 * k}L${nx - 76 * k} ${ny + 78 * k}L${x - 4 * k} ${y + 12 * k}L${x} ${y - 4 * k}ZM${nx + 42 * k} ${ny - 12 * k}L${nx + 86 * k} ${ny + 22 * k}L${nx + 80 * k} ${ny + 74 * k}L${x + 6 * k} ${y + 12 * k}L${x} ${y - 4 * k}Z`,
        collar,
        4,
      ) +
      strokePath(
        `M${nx - 74 * k} ${ny + 28 * k}L${nx - 67 * k} ${ny + 66 * k}L${x - 6 * k} ${y + 1 * k}M${nx + 77 * k} ${ny + 25 * k}L${nx + 70 * k} ${ny + 63 * k}L${x + 8 * k} ${y + 1 * k}`,
        5 * k,
        '#FFFFFF',
      ) +
      placed(
        x,
        y + 8 * k,
        k,
        fillAndOutlinePath('M0 0L-46 -20L-44 26ZM0 0L46 -20L44 26ZM-8 4L-26 66L-4 54ZM8 4L28 64L6 54Z', '#E0342E', 4) +
          dot(0, 2, 10, '#E0342E'),
      )
    );
  },
  // Goes from the widest ring to the narrowest, so each one leaves a band of the ring beneath. A
  // curve reaches half-way to its control point: a deep of 72 puts the middle of the lower edge
  // 83.1 * k below the neck. Number and String are needed because the mixed lists are typed as
  // string or number.
  broadcollar: ({ neck: [nx, ny], k }) =>
    [
      [104, 72, GOLD],
      [90, 58, '#2A56A8'],
      [74, 44, GOLD],
      [60, 30, '#C8402E'],
      [48, 18, GOLD],
    ]
      .map(([wide, deep, tone]) =>
        fillAndOutlinePath(
          `M${nx - 38 * k} ${ny - 12 * k}Q${nx} ${ny + 14 * k} ${nx + 44 * k} ${ny - 14 * k}L${nx + (Number(wide) + 2) * k} ${ny + 14 * k}Q${nx + 2} ${ny + Number(deep) * 2.1 * k} ${nx - (Number(wide) - 2) * k} ${ny + 16 * k}Z`,
          String(tone),
          3,
        ),
      )
      .join(''),
  // Nine scallops of 20.5 run from -92 to 92.5. Their steps rise and fall by equal amounts, four
  // of 5, one of 0 and four of -5, so the edge ends level with its start and the closing curve
  // fits.
  ruff: ({ neck: [nx, ny], k }) =>
    placed(
      nx + 4 * k,
      ny + 4 * k,
      k,
      `${fillAndOutlinePath(
        `M-92 0${Array.from({ length: 9 }, (_, i) => `q10 ${i % 2 ? 30 : 34} 20.5 ${i < 4 ? 5 : i === 4 ? 0 : -5}`).join('')}C86 -34 -84 -34 -92 0Z`,
        '#FBFAF6',
        4,
      )}${strokePath('M-66 -12L-80 14M-40 -18L-46 26M-12 -20L-12 32M18 -20L22 30M46 -16L56 22M70 -10L84 12', 3.4, OUTLINE_COLOUR, 0.4)}`,
    ),
  // Runs from one shoulder to the opposite hip, so its lower end follows waist and hips while its
  // upper end hangs on the neck.
  sash: ({ neck: [nx, ny], hip, waist, hips, k, face }) =>
    fillAndOutlinePath(
      `M${nx - 74 * k} ${ny + 16 * k}L${nx - 40 * k} ${ny + 2 * k}L${hip[0] + waist * 0.98} ${hip[1] - 60 * k}L${hip[0] + hips * 0.96} ${hip[1] - 20 * k}Z`,
      face.trim ?? '#D8342E',
      4,
    ),
  // Ribbons are 19 wide at steps of 24, leaving gaps of 5; -24.5 is the middle of the first one,
  // which keeps the medals centred beneath their ribbons.
  medals: ({ k }, { at }) => {
    const [x, y] = at(0.36);
    return placed(
      x + 46 * k,
      y,
      k,
      ['#D8342E', '#3A6AC8', '#4AA852']
        .map(
          (tone, i) =>
            fillAndOutlinePath(`M${-34 + i * 24} -18h19v24h-19Z`, tone, 3) + dot(-24.5 + i * 24, 16, 10, GOLD),
        )
        .join(''),
    );
  },
  emblem: ({ k, face }, { at }) => {
    const [x, y] = at(0.38);
    return placed(
      x,
      y,
      k * 1.1,
      fillAndOutlinePath('M-54 -34H54L72 -6L0 62L-72 -6Z', face.trim ?? GOLD, 4.5) +
        fillAndOutlinePath('M14 -26L-24 12H-2L-16 46L28 2H6L26 -26Z', face.trim === GOLD ? '#D8342E' : GOLD, 3.4),
    );
  },
  // The cloth hangs 110 * k below the hem of the body; the belt is drawn last so that it crosses
  // both the cloth and the red cross.
  tabard: ({ neck: [nx, ny], hip, waist, low, k }, { at }) => {
    const [x, y] = at(0.46);
    return (
      fillAndOutlinePath(
        `M${nx - 44 * k} ${ny + 4 * k}Q${nx} ${ny + 40 * k} ${nx + 50 * k} ${ny + 2 * k}L${hip[0] + waist * 0.9} ${hip[1] - 30 * k}L${hip[0] + waist} ${low + 110 * k}H${hip[0] - waist}L${hip[0] - waist * 0.9} ${hip[1] - 30 * k}Z`,
        '#F8F4EA',
        4,
      ) +
      placed(x, y + 14 * k, k, fillPath('M-13 -62H13V-20H52V8H13V104H-13V8H-52V-20H-13Z', '#C8242E')) +
      fillAndOutlinePath(
        `M${hip[0] - waist * 0.96} ${hip[1] - 40 * k}H${hip[0] + waist * 0.96}v${20 * k}H${hip[0] - waist * 0.96}Z`,
        '#6A4428',
        4,
      )
    );
  },
  // Rows step down by 26 * k and inwards by 9 * k, and the opposite turns tip the spikes away from
  // the neck on both sides.
  studs: ({ neck: [nx, ny], k }) => {
    const spike = (px: number, py: number, turn: number) =>
      `<g transform="translate(${px} ${py}) rotate(${turn}) scale(${k})">${fillAndOutlinePath('M-10 8L0 -20L10 8Z', '#E8ECF4', 3)}</g>`;
    return [0, 1, 2, 3]
      .map(
        i =>
          spike(nx - (72 - i * 9) * k, ny + (34 + i * 26) * k, -18) +
          spike(nx + (78 - i * 9) * k, ny + (32 + i * 26) * k, 18),
      )
      .join('');
  },
  kerchief: ({ neck: [nx, ny], k, face }) =>
    fillAndOutlinePath(
      `M${nx - 50 * k} ${ny - 14 * k}Q${nx} ${ny + 22 * k} ${nx + 54 * k} ${ny - 16 * k}C${nx + 62 * k} ${ny + 10 * k} ${nx + 40 * k} ${ny + 60 * k} ${nx + 4 * k} ${ny + 92 * k}C${nx - 36 * k} ${ny + 60 * k} ${nx - 60 * k} ${ny + 12 * k} ${nx - 50 * k} ${ny - 14 * k}Z`,
      mix(face.trim ?? '#D8342E', '#D8342E', 0.6),
      4,
    ) +
    [
      [-18, 20],
      [20, 18],
      [2, 48],
      [0, 8],
    ]
      .map(([dx, dy]) => `<circle cx="${nx + dx! * k}" cy="${ny + dy! * k}" r="${4.5 * k}" fill="#FFF6EC"/>`)
      .join(''),
  beads: ({ neck: [nx, ny], k }) =>
    [58, 92]
      .map((deep, row) =>
        Array.from({ length: 9 }, (_, i) => {
          const part = i / 8;
          // The sine makes the string hang: its ends lie 2 * k below the neck and its middle bead,
          // at part 0.5, lies deep + 2 below.
          const [x, y] = [nx + (-46 + part * 98) * k, ny + (Math.sin(part * Math.PI) * deep + 2) * k];
          // row is 0 for the upper string, so teeth appear on the lower one alone, at the odd
          // places.
          return row && i % 2
            ? placed(x, y, k, fillAndOutlinePath('M-6 -4H6L1 24Z', '#FBF4E0', 2.6))
            : dot(x, y, 6.5 * k, i % 3 ? '#3AA8B0' : '#D8342E');
        }).join(''),
      )
      .join(''),
  lamellar: ({ neck: [nx, ny], hip: [hx, hy], waist, hips, k, face }) => {
    const [plate, lace] = [mix(face.colour, '#221E2C', 0.6), face.trim ?? '#C83A2E'];
    // Draws one band of plates with a curved top and bottom and nine laces, which stop at 0.88 of
    // the half width to stay inside the outline.
    const row = (x: number, y: number, half: number, high: number, bend = 14) =>
      fillAndOutlinePath(
        `M${x - half} ${y}Q${x} ${y + bend * k} ${x + half} ${y}v${high}Q${x} ${y + high + bend * k} ${x - half} ${y + high}Z`,
        plate,
        3.4,
      ) +
      strokePath(
        Array.from({ length: 9 }, (_, n) => {
          const part = n / 8;
          return `M${x - half * 0.88 + half * 1.76 * part} ${y + (5 + Math.sin(part * Math.PI) * 6) * k}v${high * 0.5}`;
        }).join(''),
        5.4 * k,
        lace,
      );
    // The bands go from shoulder width to waist width. The last starts 50 * k above the hip and is
    // 34 * k high, so it overlaps the first skirt band, which starts at 34 * k above.
    const chest = [0, 1, 2, 3, 4].map(i => {
      const part = i / 4;
      const half = (92 * k * (1 - part) + waist * 1.02 * part) * (i === 2 || i === 3 ? 0.97 : 1);
      return row(nx + 6 * k + (hx - nx) * part * 0.84, ny + 46 * k + (hy - ny - 96 * k) * part, half, 34 * k);
    });
    const skirt = [0, 1, 2].map(i => row(hx, hy - 34 * k + i * 34 * k, hips * (1.08 + i * 0.1), 32 * k, 10));
    const under = `M${nx - 78 * k} ${ny + 40 * k}H${nx + 90 * k}L${hx + waist * 1.06} ${hy - 30 * k}H${hx - waist * 1.06}Z`;
    // Reversing paints the lower bands first, so each upper band overlaps the one below it. The
    // plain shape between skirt and chest fills any gaps behind the chest bands.
    return skirt.reverse().join('') + fillPath(under, shade(plate, 0.3)) + chest.reverse().join('');
  },
  tutu: ({ hip: [hx, hy], hips, k, face }) =>
    [
      [1, 66, 0.25],
      [0.94, 40, 0.12],
      [0.82, 14, 0],
    ]
      .map(([wide, low, pale]) => {
        const [half, y] = [(hips + 132 * k) * wide!, hy - 34 * k];
        const teeth = 12;
        // The widest, lowest layer comes first. Twelve scallops, each a twelfth of the full width,
        // lead exactly from one side to the other: a half of 240 gives scallops 40 wide.
        return fillAndOutlinePath(
          `M${hx - hips * 0.9} ${y}C${hx - half * 0.7} ${y - 14 * k} ${hx - half} ${y + 6 * k} ${hx - half} ${y + low! * k}${Array.from({ length: teeth }, () => `q${half / teeth} ${20 * k} ${(half * 2) / teeth} 0`).join('')}C${hx + half} ${y + 6 * k} ${hx + half * 0.7} ${y - 14 * k} ${hx + hips * 0.9} ${y}Z`,
          mix(face.colour, '#FFFFFF', 0.55 - pale!),
          3.6,
        );
      })
      .join('') +
    strokePath(
      Array.from(
        { length: 9 },
        (_, i) =>
          `M${hx + (i - 4) * hips * 0.2} ${hy - 24 * k}L${hx + (i - 4) * (hips + 118 * k) * 0.24} ${hy + 22 * k}`,
      ).join(''),
      3,
      OUTLINE_COLOUR,
      0.22,
    ),
  kilt: ({ hip: [hx, hy], hips, k, face }) => {
    // Heights are negative upwards, so this returns nothing for a hip less than 400 * k above
    // zero; the kilt needs that much room to hang.
    if (-hy < 400 * k) return '';
    const [top, low] = [hy - 30 * k, hy + 176 * k];
    // Half the width at a given depth, from 1.02 to 1.44 times hips; stripes and pleats use it
    // too, so they follow the slanting sides.
    const edge = (part: number) => hips * (1.02 + part * 0.42);
    const cloth = mix(face.trim ?? '#B8342E', '#8A1F2A', 0.35);
    return (
      fillAndOutlinePath(
        `M${hx - edge(0)} ${top}H${hx + edge(0)}L${hx + edge(1)} ${low}Q${hx} ${low + 16 * k} ${hx - edge(1)} ${low}Z`,
        cloth,
        4,
      ) +
      strokePath(
        Array.from(
          { length: 7 },
          (_, i) => `M${hx + ((i - 3) / 3.4) * edge(0)} ${top + 4}L${hx + ((i - 3) / 3.4) * edge(1)} ${low + 4}`,
        ).join(''),
        9 * k,
        '#1E4A3A',
        0.8,
      ) +
      strokePath(
        [0.2, 0.45, 0.7, 0.92]
          .map(part => `M${hx - edge(part) + 5} ${top + (low - top) * part}H${hx + edge(part) - 5}`)
          .join(''),
        8 * k,
        '#1E4A3A',
        0.7,
      ) +
      strokePath(
        [0.32, 0.58, 0.82]
          .map(part => `M${hx - edge(part) + 5} ${top + (low - top) * part}H${hx + edge(part) - 5}`)
          .join(''),
        3 * k,
        '#F2D88A',
      ) +
      fillAndOutlinePath(
        `M${hx - hips * 1.04} ${top - 8 * k}H${hx + hips * 1.04}v${22 * k}H${hx - hips * 1.04}Z`,
        '#2A2028',
        4,
      ) +
      fillAndOutlinePath(
        `M${hx - 20 * k} ${top + 40 * k}H${hx + 32 * k}L${hx + 26 * k} ${top + 104 * k}L${hx + 6 * k} ${top + 120 * k}L${hx - 14 * k} ${top + 104 * k}Z`,
        '#F0E8DA',
        4,
      )
    );
  },
  flounces: ({ hip: [hx, hy], hips, k, face }) => {
    // As with the kilt, a hip too close to the ground line gets no skirt.
    if (-hy < 400 * k) return '';
    const rows = 4;
    return Array.from({ length: rows }, (_, row) => {
      // Runs from about 0.35 for the top row to exactly 1 for the last, whose hem therefore ends 8
      // * k above zero. Rows are painted downwards, so each one covers the hem of the row above.
      const part = (row + 1.6) / (rows + 0.6);
      const [half, y] = [hips + (150 * k - hips * 0.2) * part ** 1.3, hy * (1 - part) - 8 * k];
      const folds = 7;
      const step = (half * 2) / folds;
      const deep = 54 * k;
      // The hem is traced from right to left, and the two curves of a fold cancel in height, so
      // the line comes back to the level of y.
      return (
        fillAndOutlinePath(
          `M${hx - half * 0.94} ${y - deep}Q${hx} ${y - deep + 16 * k} ${hx + half * 0.94} ${y - deep}L${hx + half + 8 * k} ${y}${Array.from({ length: folds }, () => `q${-step * 0.26} ${24 * k} ${-step / 2 - 1} ${4 * k}q${-step * 0.26} ${-16 * k} ${-step / 2 - 1} ${-4 * k}`).join('')}Z`,
          row % 2 ? shade(face.colour, 0.16) : face.colour,
          3.6,
        ) +
        strokePath(
          Array.from(
            { length: folds },
            (_, i) =>
              `M${hx - half + step * (i + 0.6)} ${y - 4}L${hx - (half - step * (i + 0.6)) * 0.94} ${y - deep + 14 * k}`,
          ).join(''),
          3,
          OUTLINE_COLOUR,
          0.3,
        )
      );
    }).join('');
  },
} satisfies Record<string, Badge>;

/**
 * satisfies checks the entries against Badge without widening the keys, so a new entry in drawn
 * extends BadgeName by itself.
 */
export type BadgeName = keyof typeof drawn;
export const badges: Readonly<Record<BadgeName, Badge>> = drawn;
