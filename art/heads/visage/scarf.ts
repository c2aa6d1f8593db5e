/*
 * Draws a headscarf in layers that the caller places around the head: a part behind it, a part
 * before it and a separate knot. The hem is cut to the visible angles, projected onto the hair
 * volume and joined with the head's outline to form the cap. Straps run from the jaw to a point
 * computed by knotOf, which drawScarfKnot uses too, so both need the same head, turn and throat to
 * meet.
 */
import { deepenColour, mix } from '../../lib/colour';
import { type BrushPath, brushStrokePath } from '../../lib/path';
import { computeHairVolume, computeVisibleHairline } from './hair';
import type { HairstyleShape } from './hairstyles';
import { closed, createEvenSteps, type HeadModel, type HeadSurfacePoint, path } from './headModel';
import { clipToPath, fill, shadowPath, skinShadowColour, strokedPath } from './lines';

/**
 * Pairs of angle in degrees and height, where angle 0 is the middle of the face. They must stay in
 * order of angle, because the first and last visible points serve as the two ends of the hem.
 */
const HEM: readonly HeadSurfacePoint[] = [
  [-180, 0.8],
  [-120, 0.9],
  [-88, 0.98],
  [-74, 0.84],
  [-62, 0.56],
  [-58, 0],
  [-52, -0.42],
  [-36, -0.64],
  [0, -0.72],
  [36, -0.64],
  [52, -0.42],
  [58, 0],
  [62, 0.56],
  [74, 0.84],
  [88, 0.98],
  [120, 0.9],
  [180, 0.8],
];

/**
 * Matches the points of HEM at 62 degrees and height 0.56, where the straps begin. A change here
 * needs the same change there.
 */
const JAW = 62;

interface Throat {
  left: number;
  right: number;
}

export function drawHeadscarf(head: HeadModel, style: HairstyleShape, colour: string, turn: number, throat: Throat) {
  const round = computeHairVolume(head, style);
  const side = (angle: number, y: number) => head.around(round, angle, y);
  // Keeps the same indices as hem, which the filter for edge relies on.
  const seen = computeVisibleHairline(HEM, turn);
  const hem = seen.map(([angle, y]) => side(angle, y));
  const [nape, far] = [hem[0]!, hem.at(-1)!];
  const outline = head.outline(round, 1.1);
  // Runs up the left side and down the right side above the ends of the hem; the reversed hem then
  // closes the ring.
  const over = [
    ...outline
      .filter(({ row }) => row < nape[1])
      .map(({ left, row }): HeadSurfacePoint => [left, row])
      .reverse(),
    ...outline.filter(({ row }) => row < far[1]).map(({ right, row }): HeadSurfacePoint => [right, row]),
  ];
  const cap = `${path([...over, ...hem.toReversed()])}Z`;
  const [knotX, knotY] = knotOf(head, turn, throat);
  // Both straps show for turns between -20 and 20. At a turn of 30 the far one is left out.
  const [isNearTied, isFarTied] = [turn > -20, turn < 20];
  const jaws = [side(-JAW, 0.56), side(JAW, 0.56)] as const;
  // Gives just a curve segment, so the path must already stand at the jaw point.
  const toKnot = ([x, y]: HeadSurfacePoint) =>
    `C${x + (x - knotX) * 0.04} ${y + (knotY - y) * 0.5} ${x * 0.62 + knotX * 0.38} ${knotY - 50} ${knotX} ${knotY - 16}`;
  const strap = ([x, y]: HeadSurfacePoint, end: HeadSurfacePoint) =>
    `M${x} ${y}${toKnot([x, y])}V${knotY + 20}Q${(end[0] + knotX) / 2} ${knotY + 26} ${end[0]} ${end[1] - 4}V${end[1] - 60}Z`;
  // The border later compares jaw with jaws[0] by identity, so these pairs must hold the same
  // arrays and not copies.
  const tied = [...(isNearTied ? [[jaws[0], nape] as const] : []), ...(isFarTied ? [[jaws[1], far] as const] : [])];
  // Leaves out points that the turn has moved out of view: at a turn of 40, angle 52 becomes 92
  // and is dropped, while -52 becomes -12 and stays.
  const edge = hem.filter((_, i) => Math.abs(seen[i]![0]) < JAW && Math.abs(seen[i]![0] + turn) < 78);
  const border =
    path(edge) + tied.map(([jaw]) => `${path([edge.at(jaw === jaws[0] ? 0 : -1)!, jaw])}${toKnot(jaw)}`).join('');
  const dark = deepenColour(colour, 0.2);
  const back = -88 - turn;
  // The folds fan out from the knot to angles between -72 and the back edge, at turn 0 to about
  // -76 and -82.
  const folds = [0.28, 0.62].map((part, i) => {
    const angle = -72 + (back + 72) * part;
    const [x, y] = side(angle, 0.8);
    return brushStrokePath([
      [knotX + (x - knotX) * 0.2, knotY + (y - knotY) * 0.1, 3],
      [knotX + (x - knotX) * 0.66, knotY + (y - knotY) * (0.4 - i * 0.12), 10],
      [x, y, 13],
      ...[0.4, 0, -0.4 - i * 0.3].map((high, k): BrushPath[number] => [...side(angle + k * 3, high), 10 - k * 4.5]),
    ]);
  });
  const turned = createEvenSteps(-1.2, 0.9, 12).map(y => side(back + 24 + turn * 0.2, y));
  const shade = `${path([...turned, [-300, turned.at(-1)![1] + 60], [-300, turned[0]![1]]])}Z`;
  const own = head.outline();
  // On a side without a strap, the cloth ends 8 inside the nearest row of the bare head, so it
  // does not stick out beyond the face.
  const behind = head.outline(round, 0.95).map(one => {
    const skin = own.reduce((best, row) => (Math.abs(row.row - one.row) < Math.abs(best.row - one.row) ? row : best));
    return {
      row: one.row,
      left: isNearTied ? one.left : Math.max(one.left, skin.left + 8),
      right: isFarTied ? one.right : Math.min(one.right, skin.right - 8),
    };
  });
  const inside = [closed(behind), ...tied.map(([jaw]) => `M${jaw.join(' ')}${toKnot(jaw)}V${jaw[1]}Z`)];
  const corner = `M${nape[0] + 4} ${nape[1] - 160}Q${nape[0] - 24} ${nape[1] + 40} ${nape[0] - 50} ${nape[1] + 210}Q${nape[0] + 120} ${nape[1] + 150} ${throat.left + 60} ${nape[1]}Z`;
  return {
    behind:
      inside.map(one => shadowPath(one, deepenColour(colour, 0.3), colour)).join('') +
      (isNearTied ? shadowPath(corner, dark, colour) : ''),
    // The cap's shadow is clipped to the face and must come first, so that straps and cap cover
    // its upper part.
    before: (skin: string) =>
      clipToPath(closed(own), `<g transform="translate(8 20)">${fill(cap, skinShadowColour(skin, 1.4))}</g>`) +
      tied.map(ends => fill(strap(...ends), colour)).join('') +
      fill(cap, colour) +
      clipToPath(cap, shadowPath(shade, dark, colour)) +
      (isNearTied ? fill(folds.join(''), dark) : '') +
      strokedPath(border, mix(colour, '#FFFFFF', 0.45), 13),
  };
}

/**
 * The sine moves the knot around the throat: between 400 and 600, a turn of 0 gives 500 and a turn
 * of 30 gives 550.
 */
const knotOf = (head: HeadModel, turn: number, { left, right }: Throat): HeadSurfacePoint => [
  (left + right) / 2 + ((right - left) / 2) * Math.sin((turn * Math.PI) / 180),
  head.outline().at(-1)!.row + 34,
];

/**
 * The shapes are drawn around the origin and then moved to the knot. The loose ends come first, so
 * the knot hides where they start.
 */
export function drawScarfKnot(head: HeadModel, colour: string, turn: number, throat: Throat): string {
  const [x, y] = knotOf(head, turn, throat);
  const dark = deepenColour(colour, 0.2);
  const ends =
    fill('M-8 0C-40 50 -110 130 -130 210L-30 236C-10 150 10 80 14 10Z', dark) +
    fill('M-6 6C10 80 30 170 34 250L126 206C110 130 60 50 16 -4Z', colour) +
    fill('M10 20C30 90 56 160 66 234L34 250C30 170 10 80 -6 6Z', dark);
  const knot = fill('M-42 -22C-20 -40 30 -38 44 -18C56 4 44 34 16 38C-16 42 -46 30 -50 6Z', colour);
  return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)})">${ends}${knot}${fill('M-50 6C-30 20 10 24 50 6C48 26 36 36 16 38C-16 42 -46 30 -50 6Z', dark)}</g>`;
}
