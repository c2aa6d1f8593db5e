import { shade } from '../../lib/colour';
import { drawInPerspective } from './perspective';
import { fillPolygon } from './placeDrawing';

interface Passage {
  x?: number;
  y?: number;
  half?: number;
  low?: number;
  high?: number;
  long?: number;
  wall: string;
  right?: string;
  floor: string;
  roof: string;
}

const HALF_SIZE_DISTANCE = 620;
const NEAR = -500;

/** In drawings on the walls and the floor, 0 is nearest to the viewer. */
export function drawCorridor({
  x = 500,
  y = 430,
  half = 560,
  low = 1350,
  high = 900,
  long = 3000,
  wall,
  right = shade(wall, 0.16),
  floor,
  roof,
}: Passage) {
  const at = (across: number, up: number, deep: number): [number, number] => {
    const size = HALF_SIZE_DISTANCE / Math.max(60, HALF_SIZE_DISTANCE + deep);
    return [x + across * size, y + (low - up) * size];
  };
  const tall = low + high;
  const corners = [
    [-half, 0],
    [half, 0],
    [half, tall],
    [-half, tall],
  ] as const;
  const side = (i: number, colour: string) => {
    const [[a, b], [c, d]] = [corners[i]!, corners[(i + 1) % 4]!];
    return fillPolygon([at(a, b, NEAR), at(c, d, NEAR), at(c, d, long), at(a, b, long)], colour);
  };
  return {
    at,
    size: (deep: number) => HALF_SIZE_DISTANCE / (HALF_SIZE_DISTANCE + deep),
    shell: side(0, floor) + side(1, right) + side(2, roof) + side(3, wall),
    end: (colour: string) =>
      fillPolygon(
        corners.map(([across, up]) => at(across, up, long)),
        colour,
      ),
    /** Puts a drawing on a wall: x is the distance from the viewer, y the height (upwards is negative). */
    beside: (way: -1 | 1, drawing: string) => drawInPerspective(drawing, (u, v) => at(way * half, -v, u)),
    /** Puts a drawing on the floor: x is the offset from the middle, y the distance from the viewer. */
    lying: (drawing: string) => drawInPerspective(drawing, (u, v) => at(u, 0, v)),
  };
}
