/*
 * Checks the distance rules for a shelf 300 high in a window 1000 high, including that loaded
 * covers stay on farther out than unloaded ones come back.
 */
import { canRemoveEmptyShelf, shouldLoadCovers } from './lazyShelfRules';

it.each([
  ['unloaded three screens ahead', 3000, 0, true, false],
  ['kept less than three screens ahead', 2900, 0, true, true],
  ['not loaded yet more than two screens ahead', 2900, 0, false, false],
  ['loaded less than two screens ahead', 1900, 0, false, true],
  ['unloaded two screens behind', 0, 2300, true, false],
  ['kept one and a half screens behind', 0, 1800, true, true],
  ['not loaded again one and a half screens behind', 0, 1800, false, false],
])('decides by distance whether the covers of a shelf are loaded: %s', (_, top, offset, before, on) => {
  expect(shouldLoadCovers({ top, height: 300 }, offset, 1000, before)).toBe(on);
});

// With the window scrolled to 1000, the limit is 1000 + 0.6 * 1000 = 1600, so a shelf at 1200
// stays and one at 1700 may go.
it('removes an empty shelf only below the part of the screen that the user reads', () => {
  const at = (top: number) => canRemoveEmptyShelf({ top, height: 300 }, 1000, 1000);
  expect([at(500), at(1200), at(1700), at(2500)]).toEqual([false, false, true, true]);
});
