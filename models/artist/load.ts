import { boxOf, standing, type Thing } from '../../art/things/drawn';
import { handOf, isSmall, type Posture } from './acts/postures';
import type { Seen } from './poised';

/** Maximum height of a load for two adults, and for children. */
const HIGHEST = { grown: 0.62, small: 0.38 };
const GRASP = 90;

/**
 * Thing that two people carry between them. `closer` is how much each of them moves towards the other, in heights of a
 * person.
 */
export function loadBetween(thing: Thing, faces: readonly [Seen, Seen], pose: Posture, apart: number) {
  const given = boxOf(thing).height > boxOf(thing).width * 1.5 ? { ...thing, turn: 90 } : thing;
  const box = boxOf(given);
  const [near, far] = [handOf(pose, isSmall(faces[0])), handOf(pose, isSmall(faces[1]))];
  const room = apart * 1000 - near[0] - far[0] + GRASP;
  const high = HIGHEST[faces.some(isSmall) ? 'small' : 'grown'] * 1000;
  const scale = Math.min(room / box.width, high / box.height);
  const closer = (room - box.width * scale) / 2000;
  const middle = (near[0] - far[0]) / 2;
  const low = (near[1] + far[1]) / 2 + box.height * scale * 0.62;
  return {
    given,
    closer,
    /** Draws it around the point on the ground between them. */
    at: (x: number, foot: number, size: number) =>
      standing(given, x * 1000 + middle * size, foot * 1000 + Math.min(0, low) * size, scale * size),
  };
}
