/*
 * Returns a copy of a face whose head and eyes turn from one point towards another, within fixed
 * limits.
 */
import type { Point } from '../bodies/pose';
import type { Face } from './face';
import { eyeKinds } from './visage/look';

const within = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/**
 * Eyes larger than 1 reduce the greatest turn: size 1.2 gives 44 - 10 = 34.
 */
const farthest = ({ look }: Face) => 44 - Math.max(0, (look?.eyes ? eyeKinds[look.eyes].size : 1) - 1) * 50;

export function turnGazeTo(face: Face, [x, y]: Point, [tx, ty]: Point, tilt: number): Face {
  const [across, down] = [tx - x, ty - y];
  // Counting at least 40 across softens the angle when the target is almost straight above or
  // below.
  const low = (Math.atan2(down, Math.max(40, Math.abs(across))) * 180) / Math.PI - tilt;
  const look = {
    turn: within(across > 0 ? 18 + across / 7 : 8 + across / 9, -16, farthest(face)),
    nod: within(low * 0.32, -14, 18),
    gaze: [within(across / 260, -0.5, 0.55), within(low / 34, -1, 1)] as const,
  };
  return { ...face, look: { ...face.look, ...look } };
}
