import type { Point } from './body';
import type { Face } from './people';

const within = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));

/** The head turns towards what somebody looks at, and the eyes go the rest of the way; `tilt` is how far it is bent. */
export function gazing(face: Face, [x, y]: Point, [tx, ty]: Point, tilt: number): Face {
  const [across, down] = [tx - x, ty - y];
  const low = (Math.atan2(down, Math.max(40, Math.abs(across))) * 180) / Math.PI - tilt;
  const look = {
    turn: within(across > 0 ? 18 + across / 7 : 8 + across / 9, -16, 44),
    nod: within(low * 0.32, -14, 18),
    gaze: [within(across / 260, -0.5, 0.55), within(low / 34, -1, 1)] as const,
  };
  return { ...face, look: { ...face.look, ...look } };
}
