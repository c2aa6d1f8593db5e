import { canRemoveEmptyShelf, shouldLoadCovers } from './lazyShelfRules';

it.each([
  ['ahead', 3000, 0, true, false],
  ['nearly as far ahead', 2900, 0, true, true],
  ['there, but off before', 2900, 0, false, false],
  ['within two screens', 1900, 0, false, true],
  ['two screens behind', 0, 2300, true, false],
  ['one and a half behind', 0, 1800, true, true],
  ['one and a half behind, but off before', 0, 1800, false, false],
])('decides by distance whether the covers of a shelf are loaded: %s', (_, top, offset, before, on) => {
  expect(shouldLoadCovers({ top, height: 300 }, offset, 1000, before)).toBe(on);
});

it('removes an empty shelf only below the part of the screen that the user reads', () => {
  const at = (top: number) => canRemoveEmptyShelf({ top, height: 300 }, 1000, 1000);
  expect([at(500), at(1200), at(1700), at(2500)]).toEqual([false, false, true, true]);
});
