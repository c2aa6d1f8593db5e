/*
 * Turns a die into the number lists of a triangle mesh with rounded edges and corners, and gives
 * each side's picture one cell of a square texture. createDieMesh lays the shrunken flat sides
 * first, then strips between neighbouring sides, then caps at the corners. Strips and caps start
 * from the same arcs, so their seams meet. Its triangles go through one helper that sets their
 * winding and texture cell, and another that gives equal points one index.
 */
import type { Die, DieSide } from './die';
import {
  addVectors,
  crossProduct,
  dotProduct,
  interpolateDirections,
  interpolateVectors,
  scale,
  sortAroundAxis,
  subtractVectors,
  unit,
  type Vector3D,
} from './solid';

/**
 * Grows with the distance from the centre to the first corner: 1.73 gives about 0.112. It serves
 * both as a length and as the share by which corners shrink.
 */
const getEdgeRadius = ({ solid }: Die) => 0.065 * Math.hypot(...solid.corners[0]!);
const STEPS = 6;
const SIZE_STEP_BETWEEN_SIDES = 0.002;

/**
 * The smallest square grid with a cell for each side: 6 sides give 3 columns, 20 give 5.
 */
export const getTextureGridSize = ({ sides }: Die) => Math.ceil(Math.sqrt(sides.length));

/** Texture position of a point on or near a side, in cells. */
export function getTexturePosition(die: Die, side: DieSide, point: Vector3D): [x: number, y: number] {
  const columns = getTextureGridSize(die);
  // Found by identity, so the side must be the die's own object. Index 7 in 3 columns has its cell
  // centre at 1.5, 2.5.
  const at = die.sides.indexOf(side);
  const polygon = die.solid.sides[at]!.map(corner => die.solid.corners[corner]!);
  const reach = Math.max(...polygon.map(corner => Math.hypot(...subtractVectors(corner, side.centre))));
  // The farthest corner lands 0.47 from the cell's centre, which leaves 0.03 for points just
  // beyond the side.
  const from = scale(subtractVectors(point, side.centre), 0.47 / reach);
  const right = crossProduct(side.pictureUp, side.normal);
  return [
    (at % columns) + 0.5 + dotProduct(from, right),
    Math.floor(at / columns) + 0.5 - dotProduct(from, side.pictureUp),
  ];
}

export function getFlatPartOfSide(die: Die, at: number): Vector3D[] {
  const { solid, sides } = die;
  const round = getEdgeRadius(die);
  const { normal, centre, rank } = sides[at]!;
  return solid.sides[at]!.map(corner => {
    // If the side's plane lies at distance 1, the corner stays in it: the shrunken corner reaches
    // 1 - round along the normal, and round is added back.
    const inner = addVectors(scale(solid.corners[corner]!, 1 - round), scale(normal, round));
    // A rank of 5 moves each corner 1% of the way to the centre, so sides of different rank differ
    // slightly in size.
    return interpolateVectors(inner, centre, rank * SIZE_STEP_BETWEEN_SIDES);
  });
}

export function createDieMesh(die: Die) {
  const { solid, sides } = die;
  const round = getEdgeRadius(die);
  const columns = getTextureGridSize(die);
  const known = new Map<string, number>();
  const positions: number[] = [];
  const normals: number[] = [];
  const uvs: number[] = [];
  const indices: number[] = [];

  type Point = { place: Vector3D; normal: Vector3D };
  const put = (side: DieSide, { place, normal }: Point) => {
    const [x, y] = getTexturePosition(die, side, place);
    const numbers = [...place, ...normal, x / columns, y / columns];
    // Points merge only if place, normal and texture position agree to five decimals. A place used
    // by two cells therefore gets two entries.
    const key = numbers.map(value => value.toFixed(5)).join();
    if (!known.has(key)) {
      known.set(key, known.size);
      positions.push(...place);
      normals.push(...normal);
      uvs.push(x / columns, y / columns);
    }
    return known.get(key)!;
  };
  const triangle = (a: Point, b: Point, c: Point, own?: DieSide) => {
    const face = crossProduct(subtractVectors(b.place, a.place), subtractVectors(c.place, a.place));
    // The innermost ring of a corner cap shrinks to one point, which yields triangles without
    // area; they are dropped here.
    if (Math.hypot(...face) < 1e-9) return;
    const out = addVectors(addVectors(a.normal, b.normal), c.normal);
    // One side is chosen for the whole triangle, the one its normals favour most, so that its
    // three texture positions lie around the same cell.
    const side =
      own ?? sides.reduce((best, one) => (dotProduct(one.normal, out) > dotProduct(best.normal, out) ? one : best));
    // Swaps two points if needed, so that callers may pass them in either direction and the face
    // still points outwards.
    const inOrder = dotProduct(face, out) > 0 ? [a, b, c] : [a, c, b];
    indices.push(...inOrder.map(point => put(side, point)));
  };
  const strip = (first: readonly Point[], second: readonly Point[]) => {
    for (let i = 1; i < first.length; i++) {
      triangle(first[i - 1]!, first[i]!, second[i]!);
      triangle(first[i - 1]!, second[i]!, second[i - 1]!);
    }
  };

  // The sides come before the edges, so that applications find them first.
  const flats = sides.map((_, at) => getFlatPartOfSide(die, at));
  sides.forEach((side, at) => {
    const points = flats[at]!.map(place => ({ place, normal: side.normal }));
    for (let i = 2; i < points.length; i++) triangle(points[0]!, points[i - 1]!, points[i]!, side);
  });

  const connectSidesAroundCorner = (from: number, to: number, corner: number): Point[] => {
    // The centre of the rounding for one side at this corner. Both sides must contain the corner,
    // or indexOf finds nothing.
    const base = (at: number) =>
      subtractVectors(flats[at]![solid.sides[at]!.indexOf(corner)]!, scale(sides[at]!.normal, round));
    return Array.from({ length: STEPS + 1 }, (_, i) => {
      const share = i / STEPS;
      const normal = interpolateDirections(sides[from]!.normal, sides[to]!.normal, share);
      // Different ranks make the two centres differ. The shift between them happens in the middle
      // third: shares 1/3, 1/2 and 2/3 give 0, 0.5 and 1, so both ends still touch their flat
      // sides.
      const blend = Math.min(1, Math.max(0, share * 3 - 1));
      return { place: addVectors(interpolateVectors(base(from), base(to), blend), scale(normal, round)), normal };
    });
  };
  sides.forEach((_, from) => {
    for (let to = from + 1; to < sides.length; to++) {
      // Sides with two common corners share an edge. Those that meet in a single corner are left
      // to the caps below.
      const shared = solid.sides[from]!.filter(corner => solid.sides[to]!.includes(corner));
      if (shared.length === 2)
        strip(connectSidesAroundCorner(from, to, shared[0]!), connectSidesAroundCorner(from, to, shared[1]!));
    }
  });

  solid.corners.forEach((corner, at) => {
    const touching = sides.flatMap((_, side) => (solid.sides[side]!.includes(at) ? [side] : []));
    const axis = unit(corner);
    const ring = sortAroundAxis(touching, axis, side => sides[side]!.normal);
    const tip = scale(corner, 1 - round);
    ring.forEach((side, i) => {
      let outer = connectSidesAroundCorner(side, ring[(i + 1) % ring.length]!, at);
      // With 6 steps along the arc there are 3 rings inwards. At share 1 each normal equals the
      // axis and each base the tip, so the cap closes in one point.
      for (let step = 1; step <= STEPS / 2; step++) {
        const share = step / (STEPS / 2);
        const inner = outer.map((_, j) => {
          const start = connectSidesAroundCorner(side, ring[(i + 1) % ring.length]!, at)[j]!;
          const normal = interpolateDirections(start.normal, axis, share);
          const base = interpolateVectors(subtractVectors(start.place, scale(start.normal, round)), tip, share);
          return { place: addVectors(base, scale(normal, round)), normal };
        });
        strip(outer, inner);
        outer = inner;
      }
    });
  });
  return { positions, normals, uvs, indices };
}
