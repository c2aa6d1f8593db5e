/*
 * Draws a textured convex mesh in a given pose as a square grid of booleans, and offers the steps
 * to compare the shapes in it. The grid from renderEngraving has the form that findConnectedAreas
 * splits into pieces. A piece can be scaled to a fixed number of cells, and two such cell lists
 * give one similarity value. The caller joins these steps; they share no state.
 */
import { type BufferAttribute, type Mesh, type Quaternion, Vector2, Vector3 } from 'three';

/** Rows of pixels; true means that a pixel is engraved. */
export type EngravingPixels = boolean[][];

interface Texture {
  data: Buffer;
  width: number;
  channels: number;
}

const SIZE = 220;

export function renderEngraving(mesh: Mesh, pose: Quaternion, { data, width, channels }: Texture): EngravingPixels {
  const { geometry } = mesh;
  const positions = geometry.getAttribute('position');
  const uvs = geometry.getAttribute('uv') as BufferAttribute;
  const index = geometry.index!;
  geometry.computeBoundingSphere();
  // Makes the bounding sphere as wide as the picture: a radius of 1.1 gives 100 pixels per unit.
  // The mesh must be centred on its origin, because the sphere's own centre is not subtracted.
  const zoom = SIZE / 2 / geometry.boundingSphere!.radius;
  const places = Array.from({ length: positions.count }, (_, at) => {
    const { x, y, z } = new Vector3().fromBufferAttribute(positions, at).applyQuaternion(pose).multiplyScalar(zoom);
    // Rows count downwards, so y is turned over.
    return new Vector3(SIZE / 2 + x, SIZE / 2 - y, z);
  });
  const sight: EngravingPixels = Array.from({ length: SIZE }, () => Array(SIZE).fill(false));
  const isGold = ({ x, y }: Vector2) => {
    // Width serves for both axes, so the texture must be square. With width 100 and 4 channels,
    // the position 0.5, 0.25 is pixel 2550 and starts at byte 10200.
    const at = (Math.floor(y * width) * width + Math.floor(x * width)) * channels;
    return data[at]! > 225 && data[at + 1]! > 185;
  };
  // A die is convex, so every triangle that faces the camera is visible.
  for (let first = 0; first < index.count; first += 3) {
    const corners = [0, 1, 2].map(at => index.getX(first + at));
    const [a, b, c] = corners.map(at => places[at]!) as [Vector3, Vector3, Vector3];
    const [ua, ub, uc] = corners.map(at => new Vector2().fromBufferAttribute(uvs, at)) as [Vector2, Vector2, Vector2];
    const area = (b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y);
    // Turning y over also reverses the winding: triangles facing the camera have a negative area
    // here. Those seen from behind or exactly edge-on are skipped.
    if (area >= -1e-6) continue;
    const [xs, ys] = [
      [a.x, b.x, c.x],
      [a.y, b.y, c.y],
    ];
    for (let y = Math.ceil(Math.min(...ys)); y <= Math.max(...ys) && y < SIZE; y++) {
      for (let x = Math.ceil(Math.min(...xs)); x <= Math.max(...xs) && x < SIZE; x++) {
        // The weights of corners b and c at this pixel; a gets the rest. Numerator and area share
        // their sign inside the triangle, so the weights are positive there.
        const toB = ((x - a.x) * (c.y - a.y) - (c.x - a.x) * (y - a.y)) / area;
        const toC = ((b.x - a.x) * (y - a.y) - (x - a.x) * (b.y - a.y)) / area;
        if (toB < 0 || toC < 0 || toB + toC > 1 || x < 0 || y < 0) continue;
        const uv = ua
          .clone()
          .multiplyScalar(1 - toB - toC)
          .addScaledVector(ub, toB)
          .addScaledVector(uc, toC);
        sight[y]![x] = isGold(uv);
      }
    }
  }
  return sight;
}

/**
 * Flood fill in which diagonal neighbours count as connected. It works on a copy, so the caller's
 * grid stays as it is, and the areas come in the order in which their first pixel is met, row by
 * row.
 */
export function findConnectedAreas(sight: EngravingPixels): [x: number, y: number][][] {
  const left = sight.map(row => [...row]);
  const found: [number, number][][] = [];
  left.forEach((row, y) => {
    row.forEach((isSet, x) => {
      if (!isSet) return;
      const piece: [number, number][] = [];
      const open: [number, number][] = [[x, y]];
      left[y]![x] = false;
      while (open.length) {
        const [atX, atY] = open.pop()!;
        piece.push([atX, atY]);
        for (let nextY = atY - 1; nextY <= atY + 1; nextY++) {
          for (let nextX = atX - 1; nextX <= atX + 1; nextX++) {
            if (!left[nextY]?.[nextX]) continue;
            // Cleared when queued, not when taken out, so no pixel enters the list twice. The
            // outer loops read the same copy and skip it too.
            left[nextY]![nextX] = false;
            open.push([nextX, nextY]);
          }
        }
      }
      found.push(piece);
    });
  });
  return found;
}

/**
 * Both borders are included: columns 3 to 5 give a width of 3. The list needs at least one pixel,
 * as the minimum of nothing is Infinity.
 */
export const getBoundingBoxOfPixels = (pixels: [number, number][]) => {
  const [xs, ys] = [pixels.map(([x]) => x), pixels.map(([, y]) => y)];
  const [left, right, top, bottom] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  return { left, top, width: right - left + 1, height: bottom - top + 1 };
};

const GRID = 12;

export function scaleShapeToCells(pixels: [number, number][]): number[] {
  const { left, top, width, height } = getBoundingBoxOfPixels(pixels);
  const size = Math.max(width, height);
  const fill = Array(GRID * GRID).fill(0);
  // Fits the longer dimension to the grid and centres the shorter one. A shape 6 wide and 12 high
  // fills columns 3 to 8 of 12. The added half takes the pixel's middle and keeps the result below
  // GRID.
  const part = (value: number, from: number, length: number) =>
    Math.floor(((value - from + 0.5 + (size - length) / 2) / size) * GRID);
  for (const [x, y] of pixels) fill[part(y, top, height) * GRID + part(x, left, width)]++;
  // The number of pixels that fill a cell: a size of 60 gives 25. The lower limit of 1 keeps tiny
  // shapes from exceeding a full cell per pixel.
  const full = Math.max(1, (size / GRID) ** 2);
  return fill.map(count => Math.min(1, count / full));
}

/**
 * The cosine between two cell lists of equal length: 1 for the same proportions, 0 without a
 * common cell. [1, 1] and [1, 0] give 1 / √2, about 0.71. A list of zeros gives NaN.
 */
export const measureShapeSimilarity = (a: number[], b: number[]) => {
  const both = a.reduce((sum, value, i) => sum + value * b[i]!, 0);
  return (
    both / Math.sqrt(a.reduce((sum, value) => sum + value ** 2, 0) * b.reduce((sum, value) => sum + value ** 2, 0))
  );
};
