import type { Point } from './body';
import { smooth } from './flesh';
import { flat, solid } from './limbs';
import { type Frame, skullOf } from './stature';
import { neckOf } from './visage';

type Row = readonly [part: number, out: number];

/** The body from the neck to the belt, in what it wears. */
export function trunkOf(frame: Frame) {
  const { face, build, neck, k, headed, body } = frame;
  // A long neck goes on farther up, and a short one ends lower.
  const [long, short] = [Math.max(0, body.nape) * 1.2, Math.max(0, -body.nape - 14) * 1.6];
  const { colour, trim = '#D9C8F2', skin, dress } = face;
  const tone = dress === 'bare' ? skin : dress === 'dungarees' ? trim : colour;
  const { left: nearSide, right: farSide } = neckOf(face);
  const [throat, rise] = [((farSide - nearSide) / 2) * skullOf({ ...face, build }).size * headed - 3, 15 * k];
  const trunk = outlineOf(frame, throat, 8 * k);
  const torso = solid(trunk, tone);
  // The neck goes on below the collar.
  const nape =
    face.machine || face.dragon || face.beast
      ? ''
      : flat(
          `M${neck[0] - throat} ${neck[1] + 4 * k - long}L${neck[0] - throat - 8 * k} ${neck[1] + 46 * k}H${neck[0] + throat + 12 * k}L${neck[0] + throat + 5} ${neck[1] + 4 * k - long}Z`,
          skin,
        );
  /** Seen from behind, the collar lies on the neck. */
  const collar = flat(
    `M${neck[0] - throat - 3} ${neck[1] - rise}Q${neck[0] + 3} ${neck[1] - rise - 10 * k} ${neck[0] + throat + 8} ${neck[1] - rise}Q${neck[0]} ${neck[1] + 60 * k} ${neck[0] - throat - 3} ${neck[1] - rise}Z`,
    tone,
  );
  /** The same as it stands, for whoever looks round: their whole neck is seen. */
  const ring = solid(
    `M${neck[0] - throat - 10} ${neck[1] - rise - 8}Q${neck[0]} ${neck[1] + 4 * k} ${neck[0] + throat + 14} ${neck[1] - rise - 8}L${neck[0] + throat + 22} ${neck[1] + 34 * k + short}Q${neck[0]} ${neck[1] + 60 * k + short} ${neck[0] - throat - 18} ${neck[1] + 34 * k + short}Z`,
    trim,
    4,
  );
  return { throat, torso, trunk, nape, collar, ring };
}

/** Neck, shoulders, ribs, waist and hips; what stands out in front does so on the side to which they look. */
function outlineOf({ pose: { sway = 0 }, neck, hip, l, r, k, low, body }: Frame, throat: number, rise: number): string {
  const { ribs, bust, waist, belly, hips, back, rump } = body;
  const front: readonly Row[] = [
    [0.34, ribs],
    [0.46, ribs * 0.96 + bust],
    [0.72, waist + belly * 0.8],
    [0.86, waist * 0.55 + hips * 0.45 + belly],
    [1.04, hips + belly * 0.3],
    [1.4, hips],
  ];
  const behind: readonly Row[] = [
    [0.34, ribs + back],
    [0.46, ribs * 0.95 + back * 0.7],
    [0.72, waist],
    [0.86, waist * 0.55 + hips * 0.45 + rump * 0.5],
    [1.04, hips + rump],
    [1.4, hips],
  ];
  const long = hip[1] - neck[1];
  const sideOf = (side: -1 | 1, rows: readonly Row[]): Point[] => {
    const shoulder = side < 0 ? l : r;
    const root: Point = [neck[0] + (side < 0 ? -throat : throat + 6), neck[1] - rise];
    // The hem goes with the hips.
    const hem = low - side * sway * k;
    const end = (hem - neck[1]) / long;
    const next = rows.findIndex(([part]) => part >= end);
    const [[a, from], [b, to]] = [rows[next - 1] ?? rows[0]!, rows[next] ?? rows.at(-1)!];
    const last: Row = [end, from + ((to - from) * (end - a)) / (b - a || 1)];
    // The shoulder goes on into the arm, and is as round as that.
    const [sx, sy] = [shoulder[0] - side * 17 * body.arm, shoulder[1] + 6 * k + 24 * body.arm];
    const slope = (across: number, drop: number): Point => [
      root[0] + (sx - root[0]) * across,
      root[1] + (sy - 27 * body.arm - root[1]) * drop,
    ];
    return [
      root,
      slope(0.14, 0.3),
      slope(0.5, 0.72),
      [sx, sy - 27 * body.arm],
      [sx + side * 17 * body.arm, sy - 19 * body.arm],
      [sx + side * 12 * body.arm, sy + 24 * body.arm],
      ...[...rows.filter(([part]) => part < end - 0.06), last].map(
        ([part, out]): Point => [neck[0] + (hip[0] - neck[0]) * Math.min(1, part) + side * out, neck[1] + long * part],
      ),
    ];
  };
  const [far, near] = [sideOf(-1, behind), sideOf(1, front).toReversed()];
  return `M${far[0]!.join(' ')}${smooth(far)}Q${hip[0]} ${low + 15 * k} ${near[0]!.join(' ')}${smooth(near)}Q${neck[0] + 3} ${neck[1] + 30 * k} ${far[0]!.join(' ')}Z`;
}
