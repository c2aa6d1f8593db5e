import { type BufferAttribute, Matrix4, type Mesh, type Object3D, Quaternion, Vector2, Vector3 } from 'three';
import type { DieFaceNumbering } from './dieFaceNumberings';

export interface DieFaceOrientation {
  normal: Vector3;
  up: Vector3 | null;
}

interface Cluster {
  normal: Vector3;
  normals: Vector3;
  ups: Vector3;
  area: number;
}

/** Cosine of about 10 degrees: triangles whose normals differ by less belong to the same side. */
const SAME_SIDE = 0.985;
const NOTHING = 1e-12;

/** Finds the sides of a die from its triangles, largest first. Rounded edges count as many small sides. */
export function computeFaceFrames(model: Object3D, count: number): DieFaceOrientation[] {
  model.updateWorldMatrix(true, true);
  const toModel = model.matrixWorld.clone().invert();
  const clusters: Cluster[] = [];
  model.traverse(object => {
    const mesh = object as Mesh;
    if (!mesh.isMesh || !mesh.geometry.getAttribute('position')) return;
    for (const { normal, area, up } of trianglesOf(mesh, toModel.clone().multiply(mesh.matrixWorld))) {
      let cluster = clusters.find(one => one.normal.dot(normal) > SAME_SIDE);
      if (!cluster) {
        cluster = { normal: normal.clone(), normals: new Vector3(), ups: new Vector3(), area: 0 };
        clusters.push(cluster);
      }
      cluster.area += area;
      cluster.normals.addScaledVector(normal, area);
      cluster.normal.copy(cluster.normals).normalize();
      if (up) cluster.ups.add(up);
    }
  });
  return clusters
    .sort((a, b) => b.area - a.area)
    .slice(0, count)
    .map(({ normal, ups }) => ({ normal, up: ups.lengthSq() > NOTHING ? projectOntoPlane(ups, normal) : null }));
}

function* trianglesOf({ geometry }: Mesh, matrix: Matrix4) {
  const positions = geometry.getAttribute('position');
  const uvs = (geometry.getAttribute('uv1') ?? geometry.getAttribute('uv')) as BufferAttribute | undefined;
  const { index } = geometry;
  const vertices = index?.count ?? positions.count;
  for (let first = 0; first + 2 < vertices; first += 3) {
    const corners = [first, first + 1, first + 2].map(at => index?.getX(at) ?? at);
    const [a, b, c] = corners.map(at => new Vector3().fromBufferAttribute(positions, at).applyMatrix4(matrix));
    const ab = b!.sub(a!);
    const ac = c!.sub(a!);
    const normal = ab.clone().cross(ac);
    const area = normal.length() / 2;
    if (area < NOTHING) continue;
    yield { normal: normal.normalize(), area, up: uvs ? getTextureUpDirection(ab, ac, uvs, corners) : null };
  }
}

function getTextureUpDirection(ab: Vector3, ac: Vector3, uvs: BufferAttribute, corners: number[]) {
  const [a, b, c] = corners.map(at => new Vector2().fromBufferAttribute(uvs, at));
  const first = b!.sub(a!);
  const second = c!.sub(a!);
  const span = first.cross(second);
  if (Math.abs(span) <= NOTHING) return null;
  return ac
    .clone()
    .multiplyScalar(first.x)
    .addScaledVector(ab, -second.x)
    .multiplyScalar(-1 / span);
}

const projectOntoPlane = (direction: Vector3, normal: Vector3) =>
  direction.clone().addScaledVector(normal, -direction.dot(normal)).normalize();

const UP = new Vector3(0, 1, 0);

/** Returns null if no side has that value. */
export function findRotationShowingValue(
  frames: readonly DieFaceOrientation[],
  table: DieFaceNumbering | undefined,
  value: number,
  camera: Vector3,
): Quaternion | null {
  const rank = table ? table.numbers.indexOf(value) : value - 1;
  const face = frames[rank];
  if (!face) return null;
  const towards = camera.clone().normalize();
  // A die that is read at its top corner (d4): the side with its value is at the bottom, facing away from the camera.
  if (table?.invert) towards.addScaledVector(UP, 2.828).normalize().negate();

  const normal = face.normal.clone().normalize();
  const spare = Math.abs(normal.y) < 0.9 ? UP : new Vector3(1, 0, 0);
  const up = face.up?.clone() ?? projectOntoPlane(spare, normal);
  const turn = table?.rots[rank];
  if (turn) up.applyAxisAngle(normal, (turn * Math.PI) / 180);
  return basis(towards, UP).multiply(basis(normal, up).invert());
}

/** The rotation that turns the z axis to `normal` and the y axis as close to `up` as possible. */
function basis(normal: Vector3, up: Vector3) {
  const top = projectOntoPlane(up, normal);
  const right = top.clone().cross(normal).normalize();
  return new Quaternion().setFromRotationMatrix(new Matrix4().makeBasis(right, top, normal));
}
