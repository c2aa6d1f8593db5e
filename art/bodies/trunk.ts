/*
 * Draws the trunk of a figure as SVG from its measured frame: a closed outline with its fill, a
 * patch of skin at the nape and a collar. drawTorso works out half the throat width once and hands
 * it to outlineOf, which builds two flanks from slopeOf and rows of widths and joins them into one
 * path. findSleeveAttachment goes through the same slopeOf, so sleeves start on the shoulder line
 * that the outline uses.
 */
import { neckEdges } from '../heads/visage';
import { smoothPath } from './limbOutline';
import { fillAndOutlinePath, fillPath } from './limbs';
import { measureSkull, type PersonMeasurements } from './personMeasurements';
import type { Point } from './pose';

/**
 * part runs from the neck (0) to the hip (1) and may pass 1 below it; out is the distance from the
 * centre line to the edge.
 */
type Row = readonly [part: number, out: number];

const throatOf = ({ face, build, headed }: PersonMeasurements) => {
  const { left, right } = neckEdges(face);
  return ((right - left) / 2) * measureSkull({ ...face, build }).size * headed - 3;
};
const COLLAR = 8;

function slopeOf({ neck, l, r, k, body }: PersonMeasurements, side: -1 | 1, throat: number) {
  const shoulder = side < 0 ? l : r;
  const root: Point = [neck[0] + (side < 0 ? -throat : throat + 6), neck[1] - COLLAR * k];
  const [sx, sy] = [shoulder[0] - side * 17 * body.arm, shoulder[1] + 6 * k + 24 * body.arm];
  // Gives the root at (0, 0) and a point 27 * body.arm above (sx, sy) at (1, 1); unequal across
  // and drop let the slope curve.
  const at = (across: number, drop: number): Point => [
    root[0] + (sx - root[0]) * across,
    root[1] + (sy - 27 * body.arm - root[1]) * drop,
  ];
  return { root, sx, sy, at };
}

export function findSleeveAttachment(frame: PersonMeasurements, i: 0 | 1): readonly [at: Point, towards: Point] {
  const { at } = slopeOf(frame, i ? 1 : -1, throatOf(frame));
  // The first point is also a point of the flank in outlineOf, so changing it here alone parts the
  // sleeve from the shoulder.
  return [at(0.5, 0.72), at(1, 1)];
}

export function drawTorso(frame: PersonMeasurements) {
  const { face, neck, k, body } = frame;
  const long = Math.max(0, body.nape) * 1.2;
  const { colour, trim = '#D9C8F2', skin, dress } = face;
  const tone = dress === 'bare' ? skin : dress === 'dungarees' ? trim : colour;
  const [throat, rise] = [throatOf(frame), 15 * k];
  const trunk = outlineOf(frame, throat);
  const torso = fillAndOutlinePath(trunk, tone);
  const nape =
    face.machine || face.dragon || face.beast
      ? ''
      : fillPath(
          `M${neck[0] - throat} ${neck[1] + 4 * k - long}L${neck[0] - throat - 8 * k} ${neck[1] + 46 * k}H${neck[0] + throat + 12 * k}L${neck[0] + throat + 5} ${neck[1] + 4 * k - long}Z`,
          skin,
        );
  const collar = fillPath(
    `M${neck[0] - throat - 3} ${neck[1] - rise}Q${neck[0] + 3} ${neck[1] - rise - 10 * k} ${neck[0] + throat + 8} ${neck[1] - rise}Q${neck[0]} ${neck[1] + 60 * k} ${neck[0] - throat - 3} ${neck[1] - rise}Z`,
    tone,
  );
  return { throat, torso, trunk, nape, collar };
}

function outlineOf(frame: PersonMeasurements, throat: number): string {
  const {
    pose: { sway = 0 },
    neck,
    hip,
    k,
    low,
    body,
  } = frame;
  const { ribs, bust, waist, hips, back, rump } = body;
  const [belly, behindIt] = [body.belly * 0.56, body.belly * 0.42];
  const taper = body.belly > 10 ? 0.96 : 1;
  const front: readonly Row[] = [
    [0.34, ribs],
    [0.46, Math.max(ribs * 0.96 + bust, waist * 0.84)],
    ...(belly > 10 ? ([[0.58, (ribs + bust) * 0.34 + (waist + belly * 0.8) * 0.66]] as const) : []),
    [0.72, waist + belly * 0.74],
    [0.86, waist * 0.55 + hips * 0.45 + belly * 0.94],
    ...(belly > 10 ? ([[0.96, waist * 0.3 + hips * 0.7 + belly * 0.74]] as const) : []),
    [1.04, hips * taper + belly * 0.16],
    [1.4, hips * taper ** 5],
  ];
  const behind: readonly Row[] = [
    [0.34, ribs + back],
    [0.46, Math.max(ribs * 0.95 + back * 0.7, waist * 0.8)],
    [0.72, waist + behindIt],
    [0.86, waist * 0.55 + hips * 0.45 + rump * 0.5 + behindIt],
    [1.04, hips * taper + rump],
    [1.4, hips * taper ** 5],
  ];
  const long = hip[1] - neck[1];
  const sideOf = (side: -1 | 1, rows: readonly Row[]): Point[] => {
    const { root, sx, sy, at } = slopeOf(frame, side, throat);
    const hem = low - side * sway * k;
    const end = (hem - neck[1]) / long;
    const next = rows.findIndex(([part]) => part >= end);
    // Takes the rows on either side of the hem and interpolates: an end of 0.95 between rows at
    // 0.86 and 1.04 gives the mean of their widths. When the hem lies above the first row, both
    // picks are that row and || 1 avoids dividing by zero.
    const [[a, from], [b, to]] = [rows[next - 1] ?? rows[0]!, rows[next] ?? rows.at(-1)!];
    const last: Row = [end, from + ((to - from) * (end - a)) / (b - a || 1)];
    // Rows level with the arm are left to the shoulder points below; at least one row must remain
    // for lower[0].
    const lower = rows.filter(([part]) => neck[1] + long * part > sy + 34 * body.arm);
    const [part, out] = lower[0]!;
    const ribs = side * (neck[0] + (hip[0] - neck[0]) * part - sx) + out;
    const high = sy - 19 * body.arm;
    // Follows a straight line from the shoulder to the first remaining row and reads it at sy + 24
    // * body.arm, which is 19 + 24 = 43 arm units below its start.
    const passing =
      17 * body.arm + ((ribs - 17 * body.arm) * 43 * body.arm) / Math.max(43 * body.arm, neck[1] + long * part - high);
    return [
      root,
      at(0.14, 0.3),
      at(0.5, 0.72),
      [sx - side * 2 * body.arm, sy - 20 * body.arm],
      [sx + side * 9 * body.arm, sy],
      [sx + side * Math.max(9 * body.arm, passing), sy + 24 * body.arm],
      ...[...lower.filter(([part]) => part < end - 0.06), last].map(
        ([part, out]): Point => [neck[0] + (hip[0] - neck[0]) * Math.min(1, part) + side * out, neck[1] + long * part],
      ),
    ];
  };
  // One flank is reversed so that the path runs down one side, across the hem and up the other as
  // a single loop.
  const [far, near] = [sideOf(-1, behind), sideOf(1, front).toReversed()];
  return `M${far[0]!.join(' ')}${smoothPath(far)}Q${hip[0]} ${low + 15 * k} ${near[0]!.join(' ')}${smoothPath(near)}Q${neck[0] + 3} ${neck[1] + 30 * k} ${far[0]!.join(' ')}Z`;
}
