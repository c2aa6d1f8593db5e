/*
 * Checks when the first screen may appear, and which pages get a desktop layout or a limited
 * width. Fake timers replace the clock, so the waiting times can be compared exactly and without
 * delay.
 */
import { hasPageDesktopLayout, isPageLimitedToColumn } from '../contentWidth';
import { waitForStartAssets } from './waitForStartAssets';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
});

/**
 * Builds a loader that settles after the given time: after(100, true) rejects after 100 ms.
 */
const after =
  (milliseconds: number, fails = false) =>
  () =>
    new Promise((resolve, reject) => setTimeout(fails ? () => reject(new Error('gone')) : resolve, milliseconds));

test.each([
  ['the fonts and pictures are loaded', after(100), after(200), 200],
  ['the fonts failed', after(100, true), after(200), 200],
  ['the pictures failed', after(200), after(100, true), 200],
  ['the timeout expires before the pictures are loaded', after(100), after(1e9), 300],
])('shows the first screen when %s', async (_when, loadFonts, loadPictures, expected) => {
  const began = Date.now();
  const started = waitForStartAssets({ loadFonts, loadPictures, timeoutMs: 300 }).then(() => Date.now() - began);
  // Moves well past the 300 ms timeout. The async variant also lets promise callbacks run between
  // the timers.
  await jest.advanceTimersByTimeAsync(1000);
  expect(await started).toBe(expected);
});

/**
 * The entry with a parameter has to match a real id, as in "/storylines/7/edit".
 */
const routes = ['index', 'creation', 'store', 'storylines/[_storylineId]/edit', 'account/importFromNuvo'];
test.each([
  ['/', true],
  ['/creation/gallery', true],
  ['/creation/gallery/7', false],
  ['/history/store', true],
  ['/storylines/7/edit', true],
  ['/storylines/7', false],
  ['/account/importFromNuvo/likes', true],
  ['/account', false],
])('%s has a desktop layout: %s', (path, ready) => {
  expect(hasPageDesktopLayout(path, routes)).toBe(ready);
});

test('limits the width of a page only in wide windows, and never that of a tab', () => {
  expect([
    isPageLimitedToColumn('/account/setting', true),
    isPageLimitedToColumn('/account/setting', false),
    isPageLimitedToColumn('/chats', true),
  ]).toEqual([true, false, false]);
});
