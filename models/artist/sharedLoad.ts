/*
 * Fits a load between the hands of two people by turning, scaling and placing it, and reports how
 * far they must step together; lengths are in thousandths of a person's height.
 */
import { type DrawnThing, measureThing, placeThingOnGround } from '../../art/things/drawThing';
import { handPositionInPosture, isSmall, type Posture } from './acts/postures';
import type { PersonInPair } from './pairPose';

const MAX_LOAD_HEIGHT = { grown: 0.62, small: 0.38 };
const GRASP = 90;

/** `closer` is how far each person must move towards the other, in heights of a person. */
export function drawLoadCarriedByTwoPeople(
  thing: DrawnThing,
  faces: readonly [PersonInPair, PersonInPair],
  pose: Posture,
  apart: number,
) {
  const given = measureThing(thing).height > measureThing(thing).width * 1.5 ? { ...thing, turn: 90 } : thing;
  const box = measureThing(given);
  const [near, far] = [handPositionInPosture(pose, isSmall(faces[0])), handPositionInPosture(pose, isSmall(faces[1]))];
  const room = apart * 1000 - near[0] - far[0] + GRASP;
  const high = MAX_LOAD_HEIGHT[faces.some(isSmall) ? 'small' : 'grown'] * 1000;
  const scale = Math.min(room / box.width, high / box.height);
  // If the height limit sets the scale, the load is narrower than the room. With 500 of room and a
  // scaled width of 300, 200 is left over, so each person moves 0.1.
  const closer = (room - box.width * scale) / 2000;
  const middle = (near[0] - far[0]) / 2;
  const low = (near[1] + far[1]) / 2 + box.height * scale * 0.62;
  return {
    given,
    closer,
    at: (x: number, foot: number, size: number) =>
      placeThingOnGround(given, x * 1000 + middle * size, foot * 1000 + Math.min(0, low) * size, scale * size),
  };
}
