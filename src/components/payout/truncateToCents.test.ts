/*
 * Checks that fractions of a cent are dropped and negative amounts become 0.
 */
import { truncateToCents } from './truncateToCents';

test.each([
  [64.1, 64.1],
  [0.29, 0.29],
  [120.456, 120.45],
  [0.004, 0],
  [49.999999, 49.99],
  [-3, 0],
])('truncates %d dollars to whole cents: %d', (dollars, cents) => {
  expect(truncateToCents(dollars)).toBe(cents);
});
