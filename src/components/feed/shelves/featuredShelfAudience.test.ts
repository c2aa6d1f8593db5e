/*
 * Checks who sees the featured shelves against a fixed clock, so that accounts created 6 and 8
 * days earlier fall on either side of the one-week limit.
 */
import { canSeeFeaturedShelves } from './featuredShelfAudience';

const now = Date.parse('2030-01-10T00:00:00Z');

it.each([
  ['a visitor', null, true],
  ['a guest', { isAnonymous: true, createdAt: '2020-01-01T00:00:00Z' }, true],
  ['an account of 6 days', { createdAt: '2030-01-04T00:00:00Z' }, true],
  ['an account of 8 days', { createdAt: '2030-01-02T00:00:00Z' }, false],
  ['an account of unknown age', {}, false],
])('shows %s the shelves with advertised stories: %s', (_, user, sees) => {
  expect(canSeeFeaturedShelves(user, now)).toBe(sees);
});
