/*
 * Turns tied hair into SVG markup, returned as a near string for the left of the picture and a far
 * string for the right, so the two can be layered apart. drawBoundHair looks up where the hair
 * outline runs at a given height, then hands an anchor point and a side of 1 or -1 to plait, loc
 * or tail. These build tapering tubes from joints of x, y and thickness, with side mirroring the
 * sideways offsets. Irregularity comes from sines of an index, not from random numbers.
 */
import { type Joint, tubePath } from '../../bodies/limbs';
import { computeHairVolume, type HairColours } from './hair';
import type { HairstyleShape } from './hairstyles';
import { EYES as EYE_LEVEL_Y, HALF as HALF_HEAD_WIDTH, type HeadModel, type HeadSurfacePoint } from './headModel';
import { fill, strokedPath } from './lines';
import { strandLineColour } from './strands';

/**
 * Knots are tested in the order plait, plaits, ropes, tails and the first hit returns, so a style
 * that lists several gets one of them. With no hit both strings are empty.
 */
export function drawBoundHair(
  head: HeadModel,
  style: HairstyleShape,
  tones: HairColours,
  trim: string,
): { near: string; far: string } {
  const sides = head.outline(computeHairVolume(head, style), 0.9);
  // Here y counts half head widths from eye level, positive downwards. The nearest row wins and a
  // tie keeps the earlier one. The reduce has no start value, so the outline must hold at least
  // one row.
  const edge = (y: number) => {
    const row = EYE_LEVEL_Y + HALF_HEAD_WIDTH * y;
    return sides.reduce((best, one) => (Math.abs(one.row - row) < Math.abs(best.row - row) ? one : best));
  };
  if (style.knots?.includes('plait')) {
    const { left, row } = edge(0.42);
    return { near: plait([left + 50, row], -1, tones, trim), far: '' };
  }
  if (style.knots?.includes('plaits')) {
    const [near, far] = [edge(0.5), edge(0.3)];
    return {
      near: plait([near.left + 44, near.row], -1, tones, trim),
      far: plait([far.right - 26, far.row], 1, tones, trim),
    };
  }
  if (style.knots?.includes('ropes')) {
    // The distance in0 runs inwards from the outline on both sides: it is added to the left edge
    // and subtracted from the right one.
    const rope = (side: 1 | -1, in0: number, y: number, long: number, i: number) => {
      const { left, right, row } = edge(y);
      return loc([(side < 0 ? left : right) - side * in0, row], side, long, tones, i);
    };
    // Reversing paints the innermost rope first, so the outermost, i = 0, ends up on top.
    return {
      near: [0, 1, 2, 3, 4]
        .map(i => rope(-1, 14 + i * 32, -0.3 + i * 0.08, 1 - i * 0.07, i))
        .reverse()
        .join(''),
      far: [0, 1, 2].map(i => rope(1, 8 + i * 30, -0.1, 0.92 - i * 0.08, i)).join(''),
    };
  }
  if (!style.knots?.includes('tails')) return { near: '', far: '' };
  const [near, far] = [edge(-0.42), edge(-0.5)];
  return {
    near: tail([near.left + 18, near.row], -1, tones, trim),
    far: tail([far.right - 8, far.row], 1, tones, trim),
  };
}

const ribbon = ([x, y]: HeadSurfacePoint, wide: number, trim: string) =>
  fill(tubePath([x - wide, y, 15], [x + wide, y, 15]), trim);

function loc([x, y]: HeadSurfacePoint, side: 1 | -1, long: number, { colour }: HairColours, i: number): string {
  // Multiplied by down below, so the root stays on its anchor and the tip takes the whole shift.
  const sway = 12 * Math.sin(i * 2.1);
  const way: Joint[] = [0, 0.25, 0.5, 0.75, 1].map(down => [
    x + side * Math.sin(down * 2.4) * 26 + sway * down,
    y + down * 640 * long,
    down === 1 ? 11 : 20 - (i % 2) * 2,
  ]);
  const rings = Array.from({ length: 11 }, (_, k) => {
    // Spreads 11 marks over the 4 segments between joints, half a step in from each end: k = 0
    // gives 0.18, k = 5 gives exactly 2, the middle joint, and k = 10 gives 3.82.
    const part = ((k + 0.5) / 11) * 4;
    const [a, b] = [way[Math.floor(part)]!, way[Math.min(4, Math.floor(part) + 1)]!];
    const [cx, cy] = [a[0] + (b[0] - a[0]) * (part % 1), a[1] + (b[1] - a[1]) * (part % 1)];
    return `M${(cx - 15).toFixed(1)} ${(cy - 5).toFixed(1)}q15 13 30 2`;
  });
  return fill(tubePath(...way), colour) + strokedPath(rings.join(''), strandLineColour(colour), 6);
}

const ROWS = 6;

function plait([x, y]: HeadSurfacePoint, side: 1 | -1, { colour }: HairColours, trim: string): string {
  const dark = strandLineColour(colour);
  const at = (row: number): HeadSurfacePoint => [x + side * (8 + 30 * Math.sin((row / ROWS) * 2)), y + 74 + row * 66];
  const rows = Array.from({ length: ROWS }, (_, i) => {
    const [cx, cy] = at(i);
    // Rows narrow from 46 to 33, and lean alternates so that the strand on top changes sides from
    // row to row.
    const [w, lean] = [46 - i * 2.6, i % 2 ? 1 : -1];
    const strand = (way: number) =>
      `M${cx - way * w} ${cy - 12}C${cx - way * w * 1.3} ${cy + 34} ${cx - way * w * 0.4} ${cy + 74} ${cx + way * w * 0.42} ${cy + 82}C${cx + way * w * 0.6} ${cy + 44} ${cx + way * w * 0.2} ${cy + 6} ${cx - way * w} ${cy - 12}Z`;
    return (
      fill(strand(-lean), colour) +
      strokedPath(strand(-lean), dark, 6) +
      fill(strand(lean), colour) +
      strokedPath(strand(lean), dark, 6)
    );
  });
  const [ex, ey] = at(ROWS);
  const root = tubePath(
    [x + side * 44, y - 200, 3],
    [x + side * 34, y - 100, 22],
    [x + side * 14, y - 14, 42],
    [x + side * 4, y + 36, 46],
    [...at(0), 36],
  );
  // Paint order matters: the loose end goes first, then the rows from the bottom up, so each row
  // covers the top of the one below. The root hides the start of the first row, and the ribbon
  // covers the joint at the end.
  return (
    fill(tubePath([ex, ey + 8, 26], [ex - side * 4, ey + 44, 31], [ex + side * 8, ey + 108, 4]), colour) +
    rows.toReversed().join('') +
    fill(root, colour) +
    strokedPath(
      `M${x + side * 28} ${y - 90}Q${x + side * 4} ${y - 10} ${x + side * 2} ${y + 60}M${x + side * 44} ${y - 90}Q${x + side * 30} ${y - 10} ${x + side * 22} ${y + 50}`,
      dark,
      7,
    ) +
    ribbon([ex, ey + 6], 20, trim)
  );
}

function tail([x, y]: HeadSurfacePoint, side: 1 | -1, { colour }: HairColours, trim: string): string {
  const dark = strandLineColour(colour);
  // The first joint ignores out and long, so all locks spring from one point and fan out below it.
  const lock = (out: number, wide: number, long: number): Joint[] => [
    [x + side * 6, y, 26 * wide],
    [x + side * (66 + out), y + 8, 48 * wide],
    [x + side * (112 + out * 1.6), y + 150, 66 * wide],
    [x + side * (96 + out * 1.9), y + 330 * long, 52 * wide],
    [x + side * (66 + out * 1.5), y + 500 * long, 30 * wide],
    [x + side * (84 + out), y + 600 * long, 4],
  ];
  return (
    fill(
      tubePath(...lock(-24, 0.7, 0.86)) + tubePath(...lock(26, 0.66, 0.92)) + tubePath(...lock(0, 0.86, 1)),
      colour,
    ) +
    fill(tubePath(...lock(-16, 0.1, 0.9)) + tubePath(...lock(22, 0.08, 0.84)), dark) +
    `<g transform="rotate(${side * 62} ${x + side * 22} ${y + 2})">${ribbon([x + side * 22, y + 2], 22, trim)}</g>`
  );
}
