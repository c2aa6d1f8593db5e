/*
 * Checks the layout arithmetic at the edges of its ranges, where a changed comparison or rounding
 * shows first. The functions run with the real layout constants, so the expected card sizes also
 * change when those constants do. Each window case goes from flags to layout info, while cards,
 * padding and buckets are computed directly from numbers.
 */
import { autoPadData, createCardLayout, createLayoutInfo, getLayoutFlagsOfWindow, getWindowSizeBucket } from './layout';

/**
 * Flags and layout info get the same size, as in a real window.
 */
const modeOf = (width: number, height: number) =>
  createLayoutInfo(width, height, getLayoutFlagsOfWindow(width, height)).layoutMode;

it.each([
  [767, 1024, 'mobile'],
  [768, 1024, 'tablet'],
  [768, 768, 'tablet'],
  [800, 1280, 'tablet'],
  [915, 412, 'tablet'], // A phone in landscape.
  [1024, 599, 'tablet'],
  [1024, 600, 'desktop'],
  [1280, 800, 'desktop'],
])('lays out a window of %i by %i pixels as %s', (width, height, mode) => {
  expect(modeOf(width, height)).toBe(mode);
});

it('splits large windows from an aspect ratio of 9:8, and shows settings inline from 16:10', () => {
  // The ratio is 1.25, which is above 9:8, so only the minimum width keeps this window from being
  // split.
  expect(getLayoutFlagsOfWindow(320, 256).split).toBe(false);
  // 1125 / 1000 is exactly 9 / 8 and still counts; one pixel less doesn't.
  expect([getLayoutFlagsOfWindow(1125, 1000).split, getLayoutFlagsOfWindow(1124, 1000).split]).toEqual([true, false]);
  expect([
    getLayoutFlagsOfWindow(1600, 1000).inlineSettings,
    getLayoutFlagsOfWindow(1599, 1000).inlineSettings,
  ]).toEqual([true, false]);
});

it.each([
  // Columns: window, desktop, padding, available width; then the expected columns, card width and card height.
  [
    [390, false],
    [2, 175, 291],
  ],
  [
    [360, false],
    [2, 160, 266],
  ],
  [
    [768, false],
    [4, 178, 296],
  ],
  [
    [1440, true],
    [5, 227, 378],
  ],
  [
    [1920, true],
    [8, 200, 333],
  ],
  [
    [150, false],
    [1, 150, 250],
  ],
  [
    [390, false, 0, 1000],
    [6, 154, 256],
  ],
] as [Parameters<typeof createCardLayout>, number[]][])(
  'computes the columns and the card size for a window of %j',
  (window, expected) => {
    // Each tuple is spread into the arguments. In the last case the padding of 0 counts as not
    // given, so the default applies, and the available width of 1000 replaces the window's 390.
    const { numColumns, cardWidth, cardHeight, rowHeight } = createCardLayout(...window);
    expect([numColumns, cardWidth, cardHeight]).toEqual(expected);
    expect(rowHeight).toBe(cardHeight + 8);
  },
);

it('pads the last row of a grid with placeholder items', () => {
  const seven = Array.from({ length: 7 }, (_, i) => i);
  expect(autoPadData(seven, 3).slice(7)).toEqual([
    { _id: 'padding-0', isPadding: true },
    { _id: 'padding-1', isPadding: true },
  ]);
  // `toBe` requires the same array, not a copy: 7 items fill rows of 1 or 7, and 0 columns must
  // not lead to a division by zero.
  for (const columns of [1, 7, 0]) expect(autoPadData(seven, columns)).toBe(seven);
  expect(autoPadData(undefined, 3)).toEqual([]);
});

it('assigns window widths to size buckets', () => {
  expect([379, 380, 767, 768, 1023, 1024].map(getWindowSizeBucket)).toEqual(['sm', 'md', 'md', 'lg', 'lg', 'xl']);
});
