import type { ThingName } from '../../art/things/drawings';
import { boxOf } from '../../art/things/drawn';
import { gripOf } from '../../art/things/grips';
import { isMeasured, tallOf } from '../../art/things/habits';

/** Minimum height of a requested thing, in heights of a person. */
export const LEAST = 0.13;

/** Height of a thing beside a grown person. Small things have the same size on the ground as in a hand. */
export function standingHeight(name: ThingName): number {
  if (isMeasured(name)) return tallOf(name);
  const { width, height } = boxOf({ name });
  return (gripOf(name).row[0] / 1000) * (height / Math.max(width, height));
}

export function lengthOf(name: ThingName): number {
  const { width, height } = boxOf({ name });
  return standingHeight(name) * Math.max(1, width / height);
}
