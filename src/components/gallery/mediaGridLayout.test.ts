/*
 * Checks the layout arithmetic of the media grid with plain numbers. The expected card heights
 * rely on the measures in the constants, so changing those means changing the rows here.
 */
import { arrangeCardsInColumns, cardHeight, computeMediaGridSize } from './mediaGridLayout';

test.each([
  [320, 3],
  [767, 3],
  [768, 4],
  [1024, 5],
  [1280, 6],
])('a media grid of width %i has %i columns, which fill it', (width, count) => {
  // Column widths are usually fractions, so the sum is compared approximately.
  const { columns, columnWidth, side, gap } = computeMediaGridSize(width);
  expect(columns).toBe(count);
  expect(columns * columnWidth + (columns - 1) * gap + 2 * side).toBeCloseTo(width);
});

// In a column of 120, 1920 × 1080 would give 68 and is raised to 100, while 100 × 1920 would give
// 2304 and is cut to 400. Items without a size, or that failed, get the default of 200.
test.each([
  [{ url: 'a', width: 1920, height: 1080 }, 100],
  [{ url: 'a', width: 1080, height: 1920 }, 213],
  [{ url: 'a', width: 100, height: 1920 }, 400],
  [{ url: 'a' }, 200],
  [{ width: 1080, height: 1920, status: 'failed' as const }, 200],
])('the card of %j in a column of width 120 has a height of %i', (item, height) => {
  expect(cardHeight({ _id: 'a', ...item }, 120)).toBe(height);
});

test('fills the columns evenly, and keeps the position of cards when more are added', () => {
  const { places, height } = arrangeCardsInColumns([100, 200, 50, 60], 2, 10);
  expect(places.map(({ column, top }) => [column, top])).toEqual([
    [0, 0],
    [1, 0],
    [0, 110],
    [0, 170],
  ]);
  // The last card ends at 170 + 60 = 230; the height also includes the gap of 10 below it.
  expect(height).toBe(240);
  expect(arrangeCardsInColumns([100, 200, 50, 60, 300], 2, 10).places.slice(0, 4)).toEqual(places);
});
