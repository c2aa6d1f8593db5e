/** Point of a path, and how round the corner there is: 1 is soft (the default), 0 is sharp. */
export type Point = [x: number, y: number, roundness?: number];

/** Points written as "x y, x y roundness, …". */
export const parsePathPoints = (text: string): Point[] =>
  text.split(',').map(point => point.trim().split(/\s+/).map(Number) as Point);

const short = (value: number) => String(Math.round(value * 100) / 100);
/**
 * Writes absolute "x y" pairs, the form that `warpPaths` and `convertPathToLottie` read.
 */
const at = (x: number, y: number) => `${short(x)} ${short(y)}`;

/**
 * Draws a curve through every point. The handles at a point run parallel to the line between its
 * two neighbours, which makes the curve pass without a kink unless the roundness is 0. At least
 * one point is needed.
 */
export function smooth(points: Point[], { closed = true }: { closed?: boolean } = {}): string {
  const count = points.length;
  // A closed path wraps around; an open one repeats its end points as the missing neighbours.
  const get = (i: number) => (closed ? points[(i + count) % count]! : points[Math.min(count - 1, Math.max(0, i))]!);
  const handle = (i: number, towards: 1 | -1): [number, number] => {
    const [x, y, roundness = 1] = get(i);
    const before = get(i - 1);
    const after = get(i + 1);
    const next = towards === 1 ? after : before;
    const reach = Math.hypot(next[0] - x, next[1] - y);
    // If both neighbours coincide, the direction is zero; the 1 avoids a division by zero, and the
    // handle ends on the point itself.
    const span = Math.hypot(after[0] - before[0], after[1] - before[1]) || 1;
    // Makes the handle a third of the distance to the next point, times the roundness: 10 long for
    // a neighbour 30 away.
    const pull = (towards * roundness * reach) / span / 3;
    return [x + (after[0] - before[0]) * pull, y + (after[1] - before[1]) * pull];
  };
  let d = `M${at(points[0]![0], points[0]![1])}`;
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const next = get(i + 1);
    d += `C${at(...handle(i, 1))} ${at(...handle(i + 1, -1))} ${at(next[0], next[1])}`;
  }
  return closed ? `${d}Z` : d;
}

export const polygon = (points: Point[]) => `M${points.map(([x, y]) => at(x, y)).join('L')}Z`;

/** The points are returned in reverse order, so that they complete a symmetrical outline. */
export const mirrorPoints = (points: Point[], axis = 0): Point[] =>
  points.map(([x, y, roundness]): Point => [2 * axis - x, y, roundness]).reverse();

export type BrushPath = [x: number, y: number, width: number][];

/** Brush path written as "x y width, x y width, …". */
export const parseBrushPath = (text: string) => parsePathPoints(text) as BrushPath;

/**
 * Runs along one edge of the stroke and back along the other, which is why the second edge is
 * reversed.
 */
export function brushStrokePath(spine: BrushPath): string {
  const samples = smoothBrushPath(spine);
  return smooth([...beside(samples, 1), ...beside(samples, -1).reverse()]);
}

/** `offset` -1 is one edge of the outer stroke, 1 the opposite edge. */
export const innerBrushPath = (spine: BrushPath, offset: number, width: number): BrushPath => {
  const samples = smoothBrushPath(spine, 3);
  const line = beside(samples, offset);
  // The width swells from a tenth at the ends to the full value in the middle: with nine samples
  // the factors begin with 0.1 and 0.54. The spine needs at least two points.
  return line.map(([x, y], i) => [
    x,
    y,
    width * Math.min(1, (4 * i * (line.length - 1 - i)) / (line.length - 1) ** 2 + 0.1),
  ]);
};

/**
 * Gives `fine` samples per stretch plus the last point, so three points with the default give
 * nine. Two points stay as they are, a straight line.
 */
export function smoothBrushPath(spine: BrushPath, fine = 4): BrushPath {
  const get = (i: number) => spine[Math.min(spine.length - 1, Math.max(0, i))]!;
  const steps = spine.length > 2 ? fine : 1;
  const samples: BrushPath = [];
  for (let i = 0; i < spine.length - 1; i++) {
    for (let step = 0; step < steps; step++)
      samples.push(between(get(i - 1), get(i), get(i + 1), get(i + 2), step / steps));
  }
  return [...samples, get(spine.length - 1)];
}

/**
 * Moves each sample sideways by `offset` times half its width, at right angles to the line between
 * its neighbours.
 */
const beside = (samples: BrushPath, offset: number): Point[] =>
  samples.map(([x, y, width], i) => {
    const [x0, y0] = samples[Math.max(0, i - 1)]!;
    const [x1, y1] = samples[Math.min(samples.length - 1, i + 1)]!;
    const reach = (offset * width) / 2 / (Math.hypot(x1 - x0, y1 - y0) || 1);
    return [x - (y1 - y0) * reach, y + (x1 - x0) * reach];
  });

/**
 * Catmull-Rom spline from `b` at t = 0 to `c` at t = 1; `a` and `d` only shape the bend.
 */
function between(a: number[], b: number[], c: number[], d: number[], t: number): [number, number, number] {
  const value = (k: number) => {
    const [p0, p1, p2, p3] = [a[k]!, b[k]!, c[k]!, d[k]!];
    return (
      0.5 * (2 * p1 + (p2 - p0) * t + (2 * p0 - 5 * p1 + 4 * p2 - p3) * t * t + (3 * p1 - p0 - 3 * p2 + p3) * t * t * t)
    );
  };
  // The spline can swing below zero between narrow points, and a negative width would swap the two
  // edges.
  return [value(0), value(1), Math.max(0, value(2))];
}

export function circle(x: number, y: number, r: number, ry = r): string {
  // With handles of 0.5523 times the radius, a cubic curve comes very close to a quarter circle.
  const [k, ky] = [r * 0.5523, ry * 0.5523];
  return (
    `M${at(x - r, y)}C${at(x - r, y - ky)} ${at(x - k, y - ry)} ${at(x, y - ry)}` +
    `C${at(x + k, y - ry)} ${at(x + r, y - ky)} ${at(x + r, y)}C${at(x + r, y + ky)} ${at(x + k, y + ry)} ${at(x, y + ry)}` +
    `C${at(x - k, y + ry)} ${at(x - r, y + ky)} ${at(x - r, y)}Z`
  );
}

/**
 * Uses relative commands and arcs, so the result isn't suitable for `warpPaths` or
 * `convertPathToLottie`.
 */
export function box(x: number, y: number, width: number, height: number, radius = 0): string {
  // A radius of 50 on a box of 100 by 20 becomes 10, which makes the ends half circles.
  const r = Math.min(radius, width / 2, height / 2);
  const turn = (dx: number, dy: number) => `a${short(r)} ${short(r)} 0 0 1 ${short(dx)} ${short(dy)}`;
  return `M${at(x + r, y)}h${short(width - 2 * r)}${turn(r, r)}v${short(height - 2 * r)}${turn(-r, r)}h${short(2 * r - width)}${turn(-r, -r)}v${short(2 * r - height)}${turn(r, -r)}Z`;
}

/**
 * Star with four tips, whose sides bend inwards towards the centre: a smaller `waist` makes it
 * thinner, and `narrow` shortens only the left and right tips.
 */
export function sparkPath(x: number, y: number, size: number, waist = 0.16, narrow = 1): string {
  const w = size * waist;
  const n = size * narrow;
  return (
    `M${at(x, y - size)}Q${at(x + w * 0.6, y - w * 0.6)} ${at(x + n, y)}Q${at(x + w * 0.6, y + w * 0.6)} ${at(x, y + size)}` +
    `Q${at(x - w * 0.6, y + w * 0.6)} ${at(x - n, y)}Q${at(x - w * 0.6, y - w * 0.6)} ${at(x, y - size)}Z`
  );
}

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}
