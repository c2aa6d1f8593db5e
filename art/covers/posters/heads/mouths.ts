/*
 * Draws a mouth around the origin as SVG markup, from a style and a lip position. Closed lips
 * start as a line of five points, which the style strokes, thickens or fills in its own manner.
 * Open lips share fixed outlines, and the style only sets their scale, teeth and tongue. Gum and
 * round lips are handled first by drawStyledMouth, since neither table has an entry for them.
 */
import type { FacialExpression } from '../../../heads/expressions';
import { clipToPath, dimSkinColour, drawDot, fill, strokedPath } from '../../../heads/visage/lines';
import { mix } from '../../../lib/colour';
import { type BrushPath, brushStrokePath, smooth } from '../../../lib/path';

const WHITE = '#FFFDF6';
const MAW = '#6A1428';

type Lips = FacialExpression['lips'];
type Closed = 'smile' | 'smirk' | 'line' | 'small' | 'pout' | 'wave' | 'frown';
type Open = 'grin' | 'laugh' | 'shout' | 'wail';

interface Mouth {
  ink: string;
  skin: string;
  red: string;
  isPainted: boolean;
}

type Line = readonly (readonly [x: number, y: number])[];
/**
 * Points run from left to right, and a smaller y is higher. Each line needs exactly five points
 * with the middle one at index 2, because brush, between and several styles address them by
 * position.
 */
const LINES: Record<Closed, Line> = {
  smile: [
    [-68, -14],
    [-36, 10],
    [0, 17],
    [36, 10],
    [68, -14],
  ],
  smirk: [
    [-54, 6],
    [-22, 13],
    [12, 10],
    [42, -2],
    [68, -24],
  ],
  line: [
    [-52, 0],
    [-26, 4],
    [0, 6],
    [26, 4],
    [52, 0],
  ],
  small: [
    [-32, 1],
    [-16, 5],
    [0, 7],
    [16, 4],
    [32, -2],
  ],
  pout: [
    [-42, 12],
    [-20, 0],
    [0, -4],
    [22, 0],
    [44, 9],
  ],
  wave: [
    [-56, 8],
    [-30, -8],
    [0, 6],
    [28, 12],
    [56, -2],
  ],
  frown: [
    [-60, 22],
    [-32, 0],
    [0, -7],
    [32, 0],
    [60, 22],
  ],
};

/**
 * A factor above 1 widens instead: the wide style passes 1.36, which moves a smile's corner from
 * 68 to about 92.
 */
const narrowed = (places: Line, by: number, down = 1): Line => places.map(([x, y]) => [x * by, y * down]);
const path = (places: Line) =>
  smooth(
    places.map(([x, y]) => [x, y]),
    { closed: false },
  );
/**
 * Thickness swells towards the middle. For 18 the five widths are 4.32, 14.4, 18, 14.4 and 4.32.
 */
const brush = (places: Line, thick: number, ends = 0.24) =>
  brushStrokePath(places.map(([x, y], i): BrushPath[number] => [x, y, thick * [ends, 0.8, 1, 0.8, ends][i]!]));
/**
 * Makes a closed shape from the line and a shifted copy running back. The shift is 0 at both ends,
 * so the corners meet. Dip weakens the shift in the middle: -22 with a dip of 0.4 gives -17.6,
 * -13.2 and -17.6, the notch of an upper lip.
 */
const between = (places: Line, far: number, dip = 0) => {
  const back = places.toReversed().map(([x, y], i): [number, number] => {
    const part = [0, 0.8, 1 - dip, 0.8, 0][i]!;
    return [x, y + far * part];
  });
  // Dropping the first character removes the second path's move command, so L joins both curves
  // into one outline that can be filled.
  return `${smooth(
    places.map(([x, y]) => [x, y]),
    { closed: false },
  )}L${smooth(back, { closed: false }).slice(1)}Z`;
};

interface Manner {
  closed: (places: Line, mouth: Mouth) => string;
  /**
   * Wide and deep are scale factors for the shared open outlines, and the last two values choose
   * what shows inside.
   */
  open: readonly [wide: number, deep: number, teeth: 'upper' | 'all' | 'both' | 'none' | 'gap', hasTongue?: boolean];
}

const mouthsBy = {
  pen: { closed: (places, { ink }) => strokedPath(path(places), ink, 12), open: [1, 1, 'upper', true] },
  brush: {
    closed: (places, { ink, skin }) => {
      const [x, y] = places.at(-1)!;
      return (
        fill(brush(places, 18), ink) +
        strokedPath(`M${x + 8} ${y - 12}Q${x + 20} ${y} ${x + 10} ${y + 14}`, dimSkinColour(skin, 0.34), 8)
      );
    },
    open: [0.94, 0.9, 'all'],
  },
  lips: {
    closed: (places, { ink, red, skin, isPainted }) => {
      const own = narrowed(places, 0.86, 0.8);
      return (
        fill(between(own, -22, 0.4), isPainted ? red : mix(red, skin, 0.1)) +
        fill(between(own, 26), mix(red, isPainted ? '#FFFFFF' : skin, isPainted ? 0.14 : 0.4)) +
        fill(brush(own, 7), mix(ink, red, 0.3))
      );
    },
    open: [0.9, 1, 'upper'],
  },
  shade: {
    // The small shadow hangs 24 below the line's middle point, so it follows the lips: 41 for a
    // smile, 17 for a frown.
    closed: (places, { ink, skin }) => {
      const [, y] = places[2]!;
      return (
        fill(brush(narrowed(places, 0.9), 13), ink) +
        fill(`M-30 ${y + 24}Q0 ${y + 32} 30 ${y + 24}Q0 ${y + 48} -30 ${y + 24}Z`, dimSkinColour(skin, 0.3))
      );
    },
    open: [0.86, 0.8, 'all'],
  },
  cut: {
    closed: (places, { ink }) => {
      // Compares the middle with the left corner to thicken the mouth on its curved side. A smile
      // gives 31 and bulges down by 20, a frown gives -29 and bulges up by 18, and a nearly
      // straight line gets 14.
      const rise = places[2]![1] - places[0]![1];
      return fill(between(places, rise > 12 ? 20 : rise < -12 ? -18 : 14), ink);
    },
    open: [1.06, 0.84, 'none', true],
  },
  side: {
    // Leaves out the leftmost point, so four widths match the four remaining points, and shifts
    // the rest 6 to the right.
    closed: (places, { ink, skin }) =>
      fill(
        brushStrokePath(places.slice(1).map(([x, y], i): BrushPath[number] => [x + 6, y, [6, 12, 16, 7][i]!])),
        ink,
      ) + fill('M-14 34Q8 40 30 32Q8 54 -14 34Z', dimSkinColour(skin, 0.26)),
    open: [0.8, 0.8, 'all'],
  },
  doll: {
    closed: (places, { red, ink }) => {
      const own = narrowed(places, 0.52, 0.7);
      return (
        fill(between(own, -20, 0.5), red) + fill(between(own, 24), red) + strokedPath(path(own), mix(ink, red, 0.4), 5)
      );
    },
    open: [0.68, 0.9, 'upper'],
  },
  wide: {
    closed: (places, { ink, skin }) => {
      const own = narrowed(places, 1.36, 1.1);
      const [[lx, ly], [rx, ry]] = [own[0]!, own.at(-1)!];
      return (
        strokedPath(path(own), ink, 9) +
        strokedPath(`M${lx - 12} ${ly - 10}q-8 12 2 24M${rx + 12} ${ry - 10}q8 12 -2 24`, dimSkinColour(skin, 0.36), 7)
      );
    },
    open: [1.24, 0.9, 'both'],
  },
  lower: {
    closed: (places, { ink, red, skin }) => {
      const own = narrowed(places, 0.8);
      return fill(between(narrowed(own, 0.8), 30), mix(red, skin, 0.5)) + fill(brush(own, 11), ink);
    },
    open: [0.9, 1.04, 'upper'],
  },
  broken: {
    // Two strokes end 8 before and begin 12 after the middle point, which leaves a break of 20 in
    // the line.
    closed: (places, { ink }) => {
      const [a, b, c, d, e] = places as [Line[0], Line[0], Line[0], Line[0], Line[0]];
      return strokedPath(
        `M${a.join(' ')}Q${b.join(' ')} ${c[0] - 8} ${c[1]}M${c[0] + 12} ${c[1] + 2}Q${d.join(' ')} ${e.join(' ')}`,
        ink,
        10,
      );
    },
    open: [1, 0.9, 'gap'],
  },
} satisfies Record<string, Manner>;
export type MouthStyleName = keyof typeof mouthsBy;

const OPEN: Record<Open, string> = {
  grin: 'M-80 -24C-30 -8 30 -8 80 -24C70 50 -70 50 -80 -24Z',
  laugh: 'M-84 -30C-30 -16 30 -16 84 -30C80 84 -80 84 -84 -30Z',
  shout: 'M-62 -30C-20 -44 20 -44 62 -30C74 74 -74 74 -62 -30Z',
  wail: 'M-64 40C-60 -46 60 -46 64 40C30 24 -30 24 -64 40Z',
};
/**
 * Height at which the upper teeth end, per outline. The row is drawn from 4 above this value at
 * the sides and curves lower in the middle.
 */
const TEETH: Record<Open, number> = { grin: 14, laugh: 2, shout: -10, wail: -12 };

/**
 * Narrows the type as well: after gum, round and these four are gone, the compiler knows that only
 * keys of LINES are left.
 */
const isOpen = (lips: Lips): lips is Open => lips in OPEN;

/**
 * Returns markup centred on the origin, leaving the placing to the caller. The order of the early
 * returns matters, because LINES must be read only once every lip position it lacks has been dealt
 * with.
 */
export function drawStyledMouth(by: MouthStyleName, lips: Lips, mouth: Mouth): string {
  const { closed, open }: Manner = mouthsBy[by];
  if (lips === 'gum') return drawDot(16, 6, 62, '#FF8AC0') + strokedPath('M-14 -18q12 -20 32 -22', '#FFFFFF', 11);
  const [wide, deep, teeth, hasTongue] = open;
  const scaled = (drawing: string) => `<g transform="scale(${wide} ${deep})">${drawing}</g>`;
  // The width scale is halved towards 1, so a narrow style still gets a readable round mouth: 0.68
  // becomes 0.84. The paint lies beneath as a larger shape and shows as a ring.
  if (lips === 'round')
    return (
      (mouth.isPainted ? fill('M0 -50C52 -50 50 60 0 60C-50 60 -52 -50 0 -50Z', mouth.red) : '') +
      `<g transform="scale(${(0.5 + wide * 0.5).toFixed(2)} ${deep})">${fill('M0 -36C36 -36 36 46 0 46C-36 46 -36 -36 0 -36Z', MAW)}${teeth === 'upper' ? clipToPath('M0 -36C36 -36 36 46 0 46C-36 46 -36 -36 0 -36Z', fill('M-40 -40H40V-20H-40Z', WHITE)) : ''}</g>`
    );
  if (!isOpen(lips)) return closed(LINES[lips], mouth);
  const shape = OPEN[lips];
  const low = TEETH[lips];
  // A full white mouth is kept for the grin. With the same setting, a laugh, shout or wail falls
  // through to the ordinary upper row.
  const isAll = teeth === 'all' && lips === 'grin';
  const row = isAll
    ? fill(shape, WHITE)
    : teeth === 'none'
      ? ''
      : fill(`M-90 -50H90V${low - 4}C40 ${low + 10} -40 ${low + 10} -90 ${low - 4}Z`, WHITE);
  // Later pieces cover earlier ones. The gap is painted in the mouth's dark colour and reaches 12
  // below the teeth line, so it splits the row completely. A grin is too shallow for a tongue.
  const inner =
    row +
    (teeth === 'both' ? fill('M-90 70V44C-40 30 40 30 90 44V90H-90Z', WHITE) : '') +
    (teeth === 'gap' ? fill(`M-7 -50H9V${low + 12}H-7Z`, MAW) : '') +
    (hasTongue && lips !== 'grin' ? drawDot(0, 66, 36, '#E8606A') : '');
  // The paint's stroke of 20 shows about 10 beyond the outline once the dark mouth covers its
  // inner half. Everything inside is clipped to the outline, which lets teeth and tongue be drawn
  // oversized.
  return (
    (mouth.isPainted
      ? scaled(
          `<path d="${shape}" fill="${mouth.red}" stroke="${mouth.red}" stroke-width="20" stroke-linejoin="round"/>`,
        )
      : '') +
    scaled(fill(shape, MAW) + clipToPath(shape, inner)) +
    (isAll ? scaled(strokedPath(shape, mouth.ink, 7)) : '')
  );
}
