import { isContentNearViewport } from './ContentViewport';

it.each([
  ['keeps what is 2.5 screens ahead', 2500, 0, true, true],
  ['does not bring it back from there', 2500, 0, false, false],
  ['brings it back within 2 screens', 2500, 501, false, true],
  ['lets go at 3 screens ahead', 3000, 0, true, false],
  ['keeps what ended 1.5 screens behind', 0, 1600, true, true],
  ['does not bring that back either', 0, 1600, false, false],
  ['lets go 2 screens behind', 0, 2100, undefined, false],
])('decides whether content is near the viewport: %s', (_, top, offset, before, near) => {
  expect(isContentNearViewport({ top, height: 100 }, offset, 1000, before)).toBe(near);
});
