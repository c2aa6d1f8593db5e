import type { ThingName } from '../../art/things/drawings';
import { boxOf } from '../../art/things/drawn';
import { gripOf } from '../../art/things/grips';
import { isMeasured, tallOf } from '../../art/things/habits';

/** Whatever was asked for is seen, however small it is: so high beside people. */
export const LEAST = 0.13;

/**
 * How high something stands beside a grown person. What is for the hand is as large beside them as in it, so that a sword
 * on the ground is the one that they had.
 */
export function standingHeight(name: ThingName): number {
  if (isMeasured(name)) return tallOf(name);
  const { width, height } = boxOf({ name });
  return (gripOf(name).row[0] / 1000) * (height / Math.max(width, height));
}

/** The same from end to end, however it stands. */
export function lengthOf(name: ThingName): number {
  const { width, height } = boxOf({ name });
  return standingHeight(name) * Math.max(1, width / height);
}
