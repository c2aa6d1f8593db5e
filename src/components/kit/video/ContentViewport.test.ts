/*
 * Checks the two distances of isContentNearViewport with a block 100 high and a screen of 1000.
 */
import { isContentNearViewport } from './ContentViewport';

it.each([
  ['keeps content mounted 2.5 screens ahead', 2500, 0, true, true],
  ['does not mount content 2.5 screens ahead', 2500, 0, false, false],
  ['mounts content less than 2 screens ahead', 2500, 501, false, true],
  ['unmounts content 3 screens ahead', 3000, 0, true, false],
  ['keeps content mounted 1.5 screens behind', 0, 1600, true, true],
  ['does not mount content 1.5 screens behind', 0, 1600, false, false],
  ['does not mount new content 2 screens behind', 0, 2100, undefined, false],
])('decides whether content is near the viewport: %s', (_, top, offset, before, near) => {
  // With before false, an offset of 501 leaves 2500 - 501 = 1999, just under 2000. In the last row
  // 0 - 2100 + 100 = -2000 lies exactly on the wider limit, which an undefined before also uses,
  // and so fails.
  expect(isContentNearViewport({ top, height: 100 }, offset, 1000, before)).toBe(near);
});
