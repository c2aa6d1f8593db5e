/**
 * Vector arithmetic on read-only triples, with the geometry of convex solids built on top. A solid
 * starts as plane directions; triples of planes are intersected to find its corners, and the
 * corners on each plane are then sorted into a polygon. The circle search relies on that
 * counter-clockwise order to know which way is inwards. No function changes its arguments, and no
 * state is kept between calls.
 */
export type Vector3D = readonly [x: number, y: number, z: number];

export const addVectors = (a: Vector3D, b: Vector3D): Vector3D => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];
export const scale = (a: Vector3D, by: number): Vector3D => [a[0] * by, a[1] * by, a[2] * by];
export const subtractVectors = (a: Vector3D, b: Vector3D): Vector3D => addVectors(a, scale(b, -1));
export const dotProduct = (a: Vector3D, b: Vector3D) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const crossProduct = (a: Vector3D, b: Vector3D): Vector3D => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const unit = (a: Vector3D): Vector3D => scale(a, 1 / Math.hypot(...a));
export const interpolateVectors = (a: Vector3D, b: Vector3D, share: number): Vector3D =>
  addVectors(scale(a, 1 - share), scale(b, share));
/**
 * Turns from a to b at an even angle; both must have length 1 and must not be opposite. At 90
 * degrees and share 1/3 the weights are 0.87 and 0.5, which lies 30 degrees from a.
 */
export const interpolateDirections = (a: Vector3D, b: Vector3D, share: number): Vector3D => {
  // Rounding can lift the product of equal directions just above 1, where acos would give NaN.
  const angle = Math.acos(Math.min(1, dotProduct(a, b)));
  if (angle < 1e-9) return a;
  return unit(addVectors(scale(a, Math.sin((1 - share) * angle)), scale(b, Math.sin(share * angle))));
};
export const getCentreOfPoints = (points: readonly Vector3D[]) => scale(points.reduce(addVectors), 1 / points.length);

/**
 * The same index in normals and sides means the same plane. Sides hold indices into corners,
 * counter-clockwise as seen from outside.
 */
export interface ConvexSolid {
  normals: readonly Vector3D[];
  corners: readonly Vector3D[];
  sides: readonly (readonly number[])[];
}

export function createSolidFromPlanes(directions: readonly Vector3D[], distance = 1): ConvexSolid {
  const normals = directions.map(unit);
  const corners: Vector3D[] = [];
  normals.forEach((a, i) => {
    normals.slice(i + 1).forEach((b, j) => {
      // b is entry i + j + 1, so starting one later visits each triple of planes once.
      for (const c of normals.slice(i + j + 2)) {
        const span = dotProduct(a, crossProduct(b, c));
        // Without a span, as with two parallel planes, the three planes have no single common
        // point.
        if (Math.abs(span) < 1e-6) continue;
        const point = scale(
          addVectors(addVectors(crossProduct(b, c), crossProduct(c, a)), crossProduct(a, b)),
          distance / span,
        );
        const isOutside = normals.some(normal => dotProduct(normal, point) > distance + 1e-6);
        // Where more than three planes meet, several triples yield the same point. Only the first
        // is kept.
        if (!isOutside && corners.every(known => Math.hypot(...subtractVectors(known, point)) > 1e-6))
          corners.push(point);
      }
    });
  });
  const sides = normals.map(normal => {
    const own = corners.flatMap((corner, at) => (dotProduct(normal, corner) > distance - 1e-6 ? [at] : []));
    return sortAroundAxis(own, normal, at => corners[at]!);
  });
  return { normals, corners, sides };
}

/** Sorts counter-clockwise, as seen from the tip of `axis`. */
export function sortAroundAxis<T>(things: readonly T[], axis: Vector3D, place: (thing: T) => Vector3D): T[] {
  const centre = getCentreOfPoints(things.map(place));
  // The first thing sets angle zero but need not come first: angles of 0, 90 and -90 degrees are
  // returned as -90, 0, 90. It must not lie on the centre.
  const right = unit(subtractVectors(place(things[0]!), centre));
  const up = crossProduct(axis, right);
  const angle = (thing: T) => {
    const from = subtractVectors(place(thing), centre);
    return Math.atan2(dotProduct(from, up), dotProduct(from, right));
  };
  return [...things].sort((a, b) => angle(a) - angle(b));
}

export function findLargestCircleInPolygon(polygon: readonly Vector3D[], normal: Vector3D) {
  const inwards = polygon.map((corner, i) => {
    const edge = unit(subtractVectors(polygon[(i + 1) % polygon.length]!, corner));
    return { corner, direction: crossProduct(normal, edge) };
  });
  // The distance to the nearest edge line, negative outside the polygon.
  const radiusAt = (point: Vector3D) =>
    Math.min(...inwards.map(({ corner, direction }) => dotProduct(subtractVectors(point, corner), direction)));
  let centre = getCentreOfPoints(polygon);
  const right = unit(subtractVectors(polygon[0]!, centre));
  const steps = [right, crossProduct(normal, right)].flatMap(axis => [axis, scale(axis, -1)]);
  // Takes the first of four directions that enlarges the radius, and halves the step when none
  // does. From 0.2 that makes 21 halvings until the step is below 1e-7.
  for (let step = 0.2; step > 1e-7; ) {
    const better = steps
      .map(axis => addVectors(centre, scale(axis, step)))
      .find(point => radiusAt(point) > radiusAt(centre));
    if (better) centre = better;
    else step /= 2;
  }
  return { centre, radius: radiusAt(centre) };
}
