export type Vector = readonly [x: number, y: number, z: number];

export const add = (a: Vector, b: Vector): Vector => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];
export const scale = (a: Vector, by: number): Vector => [a[0] * by, a[1] * by, a[2] * by];
export const minus = (a: Vector, b: Vector): Vector => add(a, scale(b, -1));
export const dot = (a: Vector, b: Vector) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const cross = (a: Vector, b: Vector): Vector => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const unit = (a: Vector): Vector => scale(a, 1 / Math.hypot(...a));
export const mix = (a: Vector, b: Vector, share: number): Vector => add(scale(a, 1 - share), scale(b, share));
/** Interpolates between two directions. */
export const between = (a: Vector, b: Vector, share: number): Vector => {
  const angle = Math.acos(Math.min(1, dot(a, b)));
  if (angle < 1e-9) return a;
  return unit(add(scale(a, Math.sin((1 - share) * angle)), scale(b, Math.sin(share * angle))));
};
export const middle = (points: readonly Vector[]) => scale(points.reduce(add), 1 / points.length);

/** A convex solid: each normal with the corners of its side, in order. */
export interface Solid {
  normals: readonly Vector[];
  corners: readonly Vector[];
  sides: readonly (readonly number[])[];
}

/** The solid between planes that all have the same distance from the centre. */
export function cutSolid(directions: readonly Vector[], distance = 1): Solid {
  const normals = directions.map(unit);
  const corners: Vector[] = [];
  normals.forEach((a, i) => {
    normals.slice(i + 1).forEach((b, j) => {
      for (const c of normals.slice(i + j + 2)) {
        const span = dot(a, cross(b, c));
        if (Math.abs(span) < 1e-6) continue;
        const point = scale(add(add(cross(b, c), cross(c, a)), cross(a, b)), distance / span);
        const isOutside = normals.some(normal => dot(normal, point) > distance + 1e-6);
        if (!isOutside && corners.every(known => Math.hypot(...minus(known, point)) > 1e-6)) corners.push(point);
      }
    });
  });
  const sides = normals.map(normal => {
    const own = corners.flatMap((corner, at) => (dot(normal, corner) > distance - 1e-6 ? [at] : []));
    return around(own, normal, at => corners[at]!);
  });
  return { normals, corners, sides };
}

/** Sorts counter-clockwise, as seen from the tip of `axis`. */
export function around<T>(things: readonly T[], axis: Vector, place: (thing: T) => Vector): T[] {
  const centre = middle(things.map(place));
  const right = unit(minus(place(things[0]!), centre));
  const up = cross(axis, right);
  const angle = (thing: T) => {
    const from = minus(place(thing), centre);
    return Math.atan2(dot(from, up), dot(from, right));
  };
  return [...things].sort((a, b) => angle(a) - angle(b));
}

/** Centre and radius of the largest circle that fits on a side. */
export function largestCircle(polygon: readonly Vector[], normal: Vector) {
  const inwards = polygon.map((corner, i) => {
    const edge = unit(minus(polygon[(i + 1) % polygon.length]!, corner));
    return { corner, direction: cross(normal, edge) };
  });
  const radiusAt = (point: Vector) =>
    Math.min(...inwards.map(({ corner, direction }) => dot(minus(point, corner), direction)));
  let centre = middle(polygon);
  const right = unit(minus(polygon[0]!, centre));
  const steps = [right, cross(normal, right)].flatMap(axis => [axis, scale(axis, -1)]);
  for (let step = 0.2; step > 1e-7; ) {
    const better = steps.map(axis => add(centre, scale(axis, step))).find(point => radiusAt(point) > radiusAt(centre));
    if (better) centre = better;
    else step /= 2;
  }
  return { centre, radius: radiusAt(centre) };
}
