/*
 * Checks the rules for a sheet's position and size with plain numbers, without rendering anything.
 * Most cases share one set of stops and lie just beside a limit, so a shifted threshold makes them
 * fail.
 */
import {
  computeAutoHeightSheetTop,
  computeDialogWidth,
  computeSheetBounds,
  dampenOverdrag,
  findSheetPositionAfterRelease,
  isFullWidthSheetPage,
} from './sheetRules';

/**
 * These stops put the closing limit at 400 + 100 = 500 and the midpoint between both positions at
 * 250.
 */
const stops = { windowHeight: 1000, initial: 400, highest: 100 };

// The velocities 700 and -500 lie exactly on the limits and must not count as flings, while 701
// and -501 must.
it.each([
  ['closes after a fling down, wherever it is', 150, 701, 'closed'],
  ['moves to its highest position after a fling up', 480, -501, 100],
  ['closes if released more than 100 px below its initial position', 501, 0, 'closed'],
  ['returns if released less than 100 px below its initial position', 499, 700, 400],
  ['moves to its highest position if released closer to it', 249, -500, 100],
  ['returns to its initial position if released closer to it', 251, 0, 400],
])('chooses the position of a released sheet: %s', (_, top, velocity, target) => {
  expect(findSheetPositionAfterRelease(top, velocity, stops)).toBe(target);
});

// With a keyboard of 350 the top would rise to 50 but is held at 100, which leaves 1000 - 350 -
// 100 = 550.
it.each([
  ['at rest', 400, 400, 0, { height: 600, slide: 0 }],
  ['stretches when dragged up', 300, 400, 0, { height: 700, slide: 0 }],
  ['moves without a change of height when dragged down', 500, 400, 0, { height: 600, slide: 100 }],
  ['keeps its height above a low keyboard', 400, 400, 200, { height: 600, slide: 0 }],
  ['shrinks above a high keyboard', 400, 400, 350, { height: 550, slide: 0 }],
])('computes the height and offset of a sheet: %s', (_, top, rest, keyboard, box) => {
  expect(computeSheetBounds(top, rest, keyboard, stops)).toEqual(box);
});

it('makes a sheet as tall as its content, up to its maximum height', () => {
  expect([300, 2000].map(height => computeAutoHeightSheetTop(height, stops))).toEqual([700, 100]);
});

it('dampens a drag beyond the highest position, up to a limit', () => {
  // A pull of 50 gives about 6.2, one of 200 about 11.4 and one of 10,000 about 15.9.
  const [none, some, more, max] = [-50, 50, 200, 10_000].map(dampenOverdrag) as [number, number, number, number];
  expect(none).toBe(0);
  expect(some).toBeGreaterThan(4);
  expect(more - some).toBeLessThan(some);
  expect(max).toBeLessThan(16);
});

it('makes a dialog half as wide as the window, within limits', () => {
  // The arrow function is needed, because map would otherwise pass the index as the maximum width.
  // Half of 780 is raised to 400, and half of 1600 is cut to 720.
  expect([1000, 780, 1600].map(width => computeDialogWidth(width))).toEqual([500, 400, 720]);
  expect(computeDialogWidth(1600, 320)).toBe(320);
});

it.each([
  ['/', true],
  ['/music', true],
  ['/music/track/7', true],
  ['/chats/7/search', true],
  ['/chats/7/settings', false],
  ['/old/history/list', true],
  ['/account/setting', false],
])('decides for %s whether a sheet is as wide as the window: %s', (path, isWide) => {
  expect(isFullWidthSheetPage(path, ['index', 'music', 'chats/[_chatId]/search', 'history/list'])).toBe(isWide);
});
