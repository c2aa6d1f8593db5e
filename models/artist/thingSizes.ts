import type { ThingName } from '../../art/things/drawings';
import { measureThing } from '../../art/things/drawThing';
import { findGripOfThing } from '../../art/things/grips';
import { hasKnownHeight, thingHeight } from '../../art/things/thingProperties';

/** In heights of a person. */
export const MIN_THING_HEIGHT = 0.05;

/** Small things have the same size on the ground as in a hand. */
export function thingHeightBesidePerson(name: ThingName): number {
  if (hasKnownHeight(name)) return thingHeight(name);
  const { width, height } = measureThing({ name });
  return (findGripOfThing(name).row[0] / 1000) * (height / Math.max(width, height));
}

export function thingLengthBesidePerson(name: ThingName): number {
  const { width, height } = measureThing({ name });
  return thingHeightBesidePerson(name) * Math.max(1, width / height);
}
