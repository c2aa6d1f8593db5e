import { DIE_FACE_NUMBERINGS, type PresetDieType } from '../../../src/components/dice/three/dieFaceNumberings';
import {
  addVectors,
  type ConvexSolid,
  createSolidFromPlanes,
  crossProduct,
  dotProduct,
  findLargestCircleInPolygon,
  getCentreOfPoints,
  scale,
  subtractVectors,
  unit,
  type Vector3D,
} from './solid';

export type DieName = PresetDieType | 'd20';

export interface EngravedNumber {
  value: number;
  place: Vector3D;
  up: Vector3D;
  size: number;
}

export interface DieSide {
  normal: Vector3D;
  /** The result when this side is up; for the four-sided die, when it is at the bottom. */
  value: number;
  up: Vector3D;
  marks: readonly EngravedNumber[];
  centre: Vector3D;
  /**
   * Position of this side when all sides are sorted by size; 0 is the largest. The sizes differ slightly, so that
   * applications can identify each side.
   */
  rank: number;
  pictureUp: Vector3D;
}

export interface Die {
  name: DieName;
  solid: ConvexSolid;
  sides: readonly DieSide[];
}

const signs = [1, -1];
const corners = signs.flatMap(x => signs.flatMap(y => signs.map((z): Vector3D => [x, y, z])));
const getCornersOfThreeRectangles = (a: number, b: number) =>
  signs.flatMap(s =>
    signs.flatMap((t): Vector3D[] => [
      [0, s * a, t * b],
      [s * a, t * b, 0],
      [t * b, 0, s * a],
    ]),
  );
const onRing = (degrees: number, y: number): Vector3D => {
  const angle = (degrees * Math.PI) / 180;
  return [Math.cos(angle), y, Math.sin(angle)];
};
const golden = (1 + Math.sqrt(5)) / 2;

const NORMALS: Record<DieName, Vector3D[]> = {
  d4: [[0, -1, 0], ...[90, 210, 330].map((angle): Vector3D => onRing(angle, Math.SQRT1_2 / 2))] as Vector3D[],
  d6: [0, 1, 2].flatMap(axis =>
    signs.map(sign => [0, 1, 2].map(at => (at === axis ? sign : 0)) as unknown as Vector3D),
  ),
  d8: corners,
  d10: Array.from({ length: 10 }, (_, i) => onRing(i * 36, i % 2 ? -0.86 : 0.86)),
  d12: getCornersOfThreeRectangles(1, golden),
  d20: [...corners, ...getCornersOfThreeRectangles(1 / golden, golden)],
};

/** The sides are at distance 1 from the centre of the die. */
export function createDie(name: DieName): Die {
  const solid = createSolidFromPlanes(NORMALS[name]);
  const values = spread(solid.normals);
  const table = name === 'd20' ? null : DIE_FACE_NUMBERINGS[name];
  const sides = solid.normals.map((normal, i): DieSide => {
    const value = values[i]!;
    const polygon = solid.sides[i]!.map(at => solid.corners[at]!);
    const { centre, radius } = findLargestCircleInPolygon(polygon, normal);
    const rank = table ? table.numbers.indexOf(value) : 0;
    const up = name === 'd4' ? turn(heading(polygon, centre), normal, D4_TURN) : headOf(name, polygon, centre);
    const marks =
      name === 'd4'
        ? solid.sides[i]!.map((at): EngravedNumber => {
            const towards = subtractVectors(solid.corners[at]!, centre);
            // On the four-sided die, each corner has the value of the opposite side.
            const across = solid.sides.findIndex(side => !side.includes(at));
            return {
              value: values[across]!,
              place: addVectors(centre, scale(towards, 0.42)),
              up: unit(towards),
              size: radius * 0.5,
            };
          })
        : [{ value, place: centre, up, size: radius * SIZES[name] }];
    return { normal, value, up, marks, centre, rank, pictureUp: turn(up, normal, -(table?.rots[rank] ?? 0)) };
  });
  return { name, solid, sides };
}

/** Height of the digits relative to the largest circle on a side. */
const SIZES: Record<DieName, number> = { d4: 0, d6: 1.05, d8: 0.92, d10: 0.8, d12: 0.92, d20: 0.84 };

/** Rotation in degrees, so that more than one side of a four-sided die is visible. */
const D4_TURN = 22;

const heading = (polygon: readonly Vector3D[], centre: Vector3D) => {
  const far = polygon.map(corner => Math.hypot(...subtractVectors(corner, centre)));
  const reach = Math.max(...far) - 1e-6;
  const tips = polygon.filter((_, i) => far[i]! > reach);
  return unit(
    subtractVectors(
      tips.reduce((best, tip) => (tip[1] > best[1] + 1e-6 ? tip : best)),
      centre,
    ),
  );
};

const headOf = (name: DieName, polygon: readonly Vector3D[], centre: Vector3D) =>
  name === 'd6' ? unit(subtractVectors(getCentreOfPoints(polygon.slice(0, 2)), centre)) : heading(polygon, centre);

/** Rotates around an axis, counter-clockwise as seen from its tip. */
function turn(direction: Vector3D, axis: Vector3D, degrees: number): Vector3D {
  const angle = (degrees * Math.PI) / 180;
  return addVectors(scale(direction, Math.cos(angle)), scale(crossProduct(axis, direction), Math.sin(angle)));
}

/**
 * Distributes the numbers: opposite sides add up to the number of sides plus one, and high values are next to low ones.
 */
function spread(normals: readonly Vector3D[]): number[] {
  const values: number[] = [];
  const half = Math.ceil(normals.length / 2);
  let pair = 0;
  normals.forEach((normal, i) => {
    if (values[i]) return;
    const across = normals.findIndex(other => dotProduct(normal, other) < -0.999);
    if (across < 0) {
      values[i] = i + 1;
      return;
    }
    const low = 1 + ((pair * 7) % half);
    const [here, there] = pair % 2 ? [low, normals.length + 1 - low] : [normals.length + 1 - low, low];
    values[i] = here;
    values[across] = there;
    pair++;
  });
  return values;
}
