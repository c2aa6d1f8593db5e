/*
 * Models a head as stacked ellipses and projects it to flat drawing coordinates. Tables give
 * width, front and back at each height; a ridge for the nose and soft swellings are added, then
 * turn and nod are applied without perspective. Drawing code asks for single points on the surface
 * or for the whole silhouette, and may pass another cross-section, such as hair, in place of the
 * skin. Turn and nod are fixed when the model is made, so a new pose needs a new model.
 */
import { type Point, smooth } from '../../lib/path';
import type { FaceProportions } from './faceProportions';

export type HeadSurfacePoint = readonly [x: number, y: number];
export type HeadCrossSection = (y: number) => {
  wide: number;
  front: number;
  back: number;
  up?: number;
  form?: 'skin' | 'hair';
};

/** Centre line, height of the eyes, and half the width of a head, in its drawing. */
export const [MIDDLE, EYES, HALF] = [512, 462, 246] as const;
const RAD = Math.PI / 180;
const STEPS = 144;
const ROWS = 90;

/**
 * The entries pair by index with the amounts in `much`, so both lists must keep the same order and
 * length.
 */
const RELIEF = [
  { angle: 46, wide: 26, y: -0.27, tall: 0.13 },
  { angle: 48, wide: 26, y: 0, tall: 0.13 },
  { angle: 56, wide: 24, y: 0.3, tall: 0.17 },
  { angle: 52, wide: 24, y: 0.7, tall: 0.2 },
  { angle: 50, wide: 26, y: 1.02, tall: 0.15 },
];
/**
 * The sideways falloff is computed once for each whole degree from 0 to 180. Both halves of the
 * face share it through the absolute angle.
 */
const SWELLS = RELIEF.map(({ angle, wide }) =>
  Float64Array.from({ length: 181 }, (_, at) => Math.exp(-(((at - angle) / wide) ** 2))),
);

/** The table contains `[position, value]` and must be sorted by position. */
function createTableInterpolation(table: readonly HeadSurfacePoint[]) {
  // Draws a smooth cubic curve through every table point, with each slope taken from the two
  // neighbours. Outside the table the first or last value holds. Two equal positions would divide
  // by zero.
  return (at: number) => {
    const i = Math.max(
      1,
      table.findIndex(([x]) => x >= at),
    );
    if (at <= table[0]![0]) return table[0]![1];
    if (at >= table.at(-1)![0]) return table.at(-1)![1];
    const [[x0, y0], [x1, y1]] = [table[i - 1]!, table[i]!];
    const slope = (k: number) => {
      const [a, b] = [table[Math.max(0, k - 1)]!, table[Math.min(table.length - 1, k + 1)]!];
      return (b[1] - a[1]) / (b[0] - a[0]);
    };
    const [wide, t] = [x1 - x0, (at - x0) / (x1 - x0)];
    const [t2, t3] = [t * t, t * t * t];
    return (
      (2 * t3 - 3 * t2 + 1) * y0 +
      (t3 - 2 * t2 + t) * wide * slope(i - 1) +
      (3 * t2 - 2 * t3) * y1 +
      (t3 - t2) * wide * slope(i)
    );
  };
}

/**
 * Returns `count + 1` values, as both ends are included.
 */
export const createEvenSteps = (from: number, to: number, count: number) =>
  Array.from({ length: count + 1 }, (_, i) => from + ((to - from) * i) / count);

/**
 * 3D model of a head. Heights run from the crown (-1.25) past the eyes (0) to the chin; cross-sections are ellipses.
 */
export function createHeadModel({
  cheeks,
  jaw,
  chin,
  long,
  brow,
  nose,
  jut,
  turn,
  nod,
  skull,
  bone = 1,
  hollow = 0.5,
  jowl = 0,
  high = 1,
}: FaceProportions) {
  // Stretches the face below and above the eyes separately, so the eyes stay at 0. The tables are
  // read with the unstretched height, and only the final position is scaled.
  const low = (y: number) => (y > 0 ? y * long : y * high);
  // Positive amounts swell the surface and negative ones dent it.
  const much = [0.022 + brow * 0.3, -0.072, 0.034 * bone, -0.042 * hollow, 0.07 * jowl];
  const end = 1.32;
  const wide = createTableInterpolation([
    [-1.25, 0],
    [-1.2, 0.34],
    [-1.05, 0.66 * skull],
    [-0.75, 0.92 * skull],
    [-0.35, 1 * skull],
    [0, 0.98],
    [0.35, 0.95 * cheeks],
    [0.62, 0.86 * (cheeks * 0.5 + jaw * 0.5)],
    [0.85, 0.74 * jaw],
    [1.03, 0.57 * jaw],
    [1.18, 0.37 * chin],
    [1.28, 0.2 * chin],
    [end, 0],
  ]);
  const front = createTableInterpolation([
    [-1.25, 0],
    [-1.15, 0.46],
    [-0.9, 0.78],
    [-0.5, 0.93],
    [-0.22, 0.95],
    [0, 0.88],
    [0.5, 0.9],
    [0.8, 0.92],
    [1.1, 0.86 + jut * 0.5],
    [1.26, 0.76 + jut * 0.5],
    [end, 0.6],
  ]);
  const back = createTableInterpolation([
    [-1.25, 0],
    [-1.15, -0.5],
    [-0.9, -0.92],
    [-0.4, -1.16],
    [0, -1.12],
    [0.3, -0.7],
    [0.55, -0.3],
    [0.8, -0.14],
    [0.96, 0.08],
    [1.12, 0.4],
    [end, 0.62],
  ]);
  // How far the middle of the face stands out at each height. The points around `nose.tip` must
  // stay in order with the fixed ones, so the tip has to lie above 0.17 and below 0.55.
  const ridge = createTableInterpolation([
    [-0.5, 0],
    [-0.26, brow],
    [-0.06, nose.root],
    [0.14, nose.root * 0.4 + nose.out * 0.45 + nose.hump],
    [nose.tip - 0.03, nose.out],
    [nose.tip + 0.05, nose.out * 0.86],
    [nose.tip + 0.13, 0.02],
    [0.68, 0.05],
    [0.75, 0.02],
    [0.83, 0.05],
    [0.93, -0.03],
    [1.12, jut],
    [1.26, 0],
  ]);
  const [cos, sin, dip, rise] = [Math.cos(turn * RAD), Math.sin(turn * RAD), Math.cos(nod * RAD), Math.sin(nod * RAD)];
  // Turns around the vertical axis, then tilts about height 0.2. At turn 30 and nod 0, a point 1
  // in front of the centre moves right by half a unit, to x 635.
  const convertToDrawingPoint = (x: number, y: number, z: number): HeadSurfacePoint => {
    const [across, near] = [x * cos + z * sin, z * cos - x * sin];
    return [MIDDLE + HALF * across, EYES + HALF * (0.2 + (y - 0.2) * dip + near * rise)];
  };
  let face: ReturnType<typeof edges> | undefined;
  const own: HeadCrossSection = y => ({ wide: wide(y), front: front(y), back: back(y), form: 'skin' });
  const section = (round: HeadCrossSection, y: number) => {
    const { wide, front: f, back: b, up = 0, form } = round(y);
    // Hair follows the swellings of the head but not its dents, so the eye sockets leave no
    // hollows in it. A cross-section without a form gets no relief at all.
    const least = form === 'hair' ? 0 : Number.NEGATIVE_INFINITY;
    const forms = form
      ? RELIEF.map((one, i) => Math.max(least, much[i]! * Math.exp(-(((y - one.y) / one.tall) ** 2))))
      : undefined;
    return {
      wide,
      middle: (f + b) / 2,
      depth: (f - b) / 2,
      out: ridge(y),
      height: low(y) - up,
      forms: forms?.some(one => Math.abs(one) > 0.001) ? forms : undefined,
    };
  };
  /** 0 degrees is the middle of the face, 90 the ear on the right of the picture. */
  const findHeadSurfacePoint = (
    { wide, middle, depth, out, height, forms }: ReturnType<typeof section>,
    angle: number,
    own = 0,
  ): HeadSurfacePoint => {
    const a = angle * RAD;
    const away = Math.min(180, Math.round(Math.abs(angle)));
    let lift = own;
    if (forms) for (let i = 0; i < forms.length; i++) lift += forms[i]! * SWELLS[i]![away]!;
    const x = wide * Math.sin(a);
    // The ridge fades with distance from the middle, at a rate set by the nose's width, and is
    // limited to the front half.
    const stands = !own && Math.abs(angle) < 90 ? out * Math.exp(-((x / nose.wide) ** 2)) : 0;
    return convertToDrawingPoint(x * (1 + lift), height, (middle + depth * Math.cos(a)) * (1 + lift) + stands);
  };
  const around = (round: HeadCrossSection, angle: number, y: number, lift = 0) =>
    findHeadSurfacePoint(section(round, y), angle, lift);
  // Finds a surface point from a sideways distance instead of an angle: half the local width gives
  // 30 degrees. Angles are limited to the visible side, so features slide to the rim rather than
  // around it, and the minimum width avoids dividing by zero at crown and chin.
  const on = (x: number, y: number, lift = 0): HeadSurfacePoint => {
    const w = Math.max(0.05, wide(y));
    const [least, most] = [-87 - turn, 87 - turn];
    const angle = Math.min(most, Math.max(least, Math.asin(Math.max(-1, Math.min(1, x / w))) / RAD));
    return around(own, angle, y, lift);
  };
  // Tests just the right-hand rim, towards which a positive turn moves the face.
  const isSeen = (x: number, y = 0) => Math.asin(Math.max(-1, Math.min(1, x / wide(y)))) / RAD + turn < 74;
  return { around, on, own, seen: convertToDrawingPoint, low, isSeen, outline };

  // The head's own full outline is computed once and shared by later calls, so callers must copy
  // the array before changing it. Any other cross-section or end is computed anew.
  function outline(round = own, to = end) {
    if (round !== own || to !== end) return edges(round, to);
    face ??= edges(own, end);
    return face;
  }

  // Finds the silhouette by running 144 lines from crown to end and noting, for each horizontal
  // row, the leftmost and rightmost crossing. This also works for a tilted head, where the rows no
  // longer match single cross-sections.
  function edges(round: HeadCrossSection, to: number) {
    const heights = createEvenSteps(-1.25, to, 72);
    const sections = heights.map(y => section(round, y));
    const ring = Array.from({ length: STEPS }, (_, i) =>
      sections.map(one => findHeadSurfacePoint(one, (i * 360) / STEPS - 180)),
    );
    let [top, foot] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
    for (const way of ring)
      for (const one of way) {
        if (one[1] < top) top = one[1];
        if (one[1] > foot) foot = one[1];
      }
    // Moves the end rows slightly inwards, so they cross the shape instead of touching it at one
    // point.
    top += 0.5;
    foot -= 0.5;
    const rows = createEvenSteps(top, foot, ROWS).map(row => ({
      row,
      left: Number.POSITIVE_INFINITY,
      right: Number.NEGATIVE_INFINITY,
    }));
    const high = (foot - top) / ROWS;
    // These loops run for every turning head in every frame, so they must not allocate memory.
    for (const way of ring)
      for (let i = 1; i < way.length; i++) {
        const [a, b] = [way[i - 1]!, way[i]!];
        const [x0, y0, x1, y1] = [a[0], a[1], b[0], b[1]];
        const to = Math.max(y0, y1);
        for (let k = Math.max(0, Math.ceil((Math.min(y0, y1) - top) / high)); k <= ROWS; k++) {
          const one = rows[k]!;
          // Leaves before the division below when a segment is level, since its lower end is then
          // already reached.
          if (one.row >= to) break;
          const x = x0 + ((x1 - x0) * (one.row - y0)) / (y1 - y0);
          if (x < one.left) one.left = x;
          if (x > one.right) one.right = x;
        }
      }
    // Rows without a crossing still hold infinite limits and are dropped here.
    return rows.filter(({ left, right }) => left < right);
  }
}
export type HeadModel = ReturnType<typeof createHeadModel>;
type Edges = ReturnType<HeadModel['outline']>;

export const path = (spots: readonly HeadSurfacePoint[]) =>
  `M${spots.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;
/**
 * Goes down the right side and back up the left, so the two halves form one loop.
 */
export const closed = (edges: Edges) =>
  `${path([...edges.map(({ right, row }): HeadSurfacePoint => [right, row]), ...edges.map(({ left, row }): HeadSurfacePoint => [left, row]).reverse()])}Z`;

/**
 * Writes a feature once and mirrors it with `side`. The points are laid on the skin, so the shape
 * bends with the head and stays on its visible part.
 */
export const patch = (head: HeadModel, side: 1 | -1, places: readonly Point[]) =>
  smooth(places.map(([x, y, round]): Point => [...head.on(side * x, y), round]));
