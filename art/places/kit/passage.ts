import { shade } from '../../lib/colour';
import { bent } from './bending';
import { quad } from './sheet';

interface Passage {
  /** Where it leads to, as one sees it. */
  x?: number;
  y?: number;
  /** How far its walls, its floor and its ceiling are from the eye. */
  half?: number;
  low?: number;
  high?: number;
  long?: number;
  wall: string;
  right?: string;
  floor: string;
  roof: string;
}

/** At so much depth everything is half as large; the walls begin beside the eye. */
const HALF = 620;
const NEAR = -500;

/** A corridor or an alley that one looks along. What is on a wall or the floor is drawn unfolded: 0 is nearest to the eye. */
export function passage({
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
    const size = HALF / Math.max(60, HALF + deep);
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
    return quad([at(a, b, NEAR), at(c, d, NEAR), at(c, d, long), at(a, b, long)], colour);
  };
  return {
    at,
    /** How large something is so far away. */
    size: (deep: number) => HALF / (HALF + deep),
    shell: side(0, floor) + side(1, right) + side(2, roof) + side(3, wall),
    end: (colour: string) =>
      quad(
        corners.map(([across, up]) => at(across, up, long)),
        colour,
      ),
    /** Along a wall: how far away, and how high (upwards is less than 0). */
    beside: (way: -1 | 1, drawing: string) => bent(drawing, (u, v) => at(way * half, -v, u)),
    /** On the floor: how far from the middle, and how far away. */
    lying: (drawing: string) => bent(drawing, (u, v) => at(u, 0, v)),
  };
}
