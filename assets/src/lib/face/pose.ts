import type { Point } from '../path';
import type { Expression } from './expression';

/** Puts what is drawn on the front of a face onto a head that is turned. The eyes are at y 0, the chin at 112. */
export type Pose = {
  at: (x: number, y: number, depth?: number) => [number, number];
  all: (points: Point[]) => Point[];
  /** How narrow something looks at this place. */
  narrow: (x: number) => number;
};

export function poseOf({ turn = 0, nod = 0 }: Expression): Pose {
  const yaw = turn * 0.42;
  const depthAt = (x: number) => 74 * Math.sqrt(Math.max(0, 1 - (x / 96) ** 2));
  const at = (x: number, y: number, depth = depthAt(x)): [number, number] => [
    x * Math.cos(yaw) + depth * Math.sin(yaw),
    y + nod * depth * 0.16 * (1 - Math.abs(y) / 400),
  ];
  return {
    at,
    all: points => points.map(([x, y, roundness]): Point => [...at(x, y), roundness]),
    narrow: x => (at(x + 14, 0)[0] - at(x - 14, 0)[0]) / 28,
  };
}
