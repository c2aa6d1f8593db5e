/*
 * Checks the pure functions behind the charts: axis steps, filling of gaps, the SVG path and the
 * chart's width.
 */
import { computeChartWidth, createChartLinePath, createChartScale, interpolateMissingValues } from './chartScale';

// For 0 to 101 in 5 sections, a step must be at least 20.2; the next round one is 25, so the axis
// ends at 125.
it.each([
  [[0, 12, 24], false, [0, 5, 10, 15, 20, 25]],
  [[0, 101], false, [0, 25, 50, 75, 100, 125]],
  [[0.0123], false, [0, 0.0025, 0.005, 0.0075, 0.01, 0.0125]],
  [[-30, 60], false, [-40, -20, 0, 20, 40, 60]],
  [[-30, 60], true, [0, 20, 40, 60, 80, 100]],
  [[0, 0], false, [0, 0.2, 0.4, 0.6, 0.8, 1]],
  [[], false, [0, 0.2, 0.4, 0.6, 0.8, 1]],
])('scales an axis for %j (only positive: %s) in round steps', (values, onlyPositive, ticks) => {
  expect(createChartScale(values, 5, onlyPositive).ticks).toEqual(ticks);
});

it('includes every value in the axis, whatever its magnitude', () => {
  for (let value = 0.0007; value < 1e9; value *= 1.37) {
    const { min, max } = createChartScale([-value / 3, value], 5);
    expect(min).toBeLessThanOrEqual(-value / 3);
    expect(max).toBeGreaterThanOrEqual(value);
    // Keeps the axis from being far too long for its values, which span 4/3 of `value`.
    expect(max - min).toBeLessThan(value * 6);
  }
});

it('interpolates missing values', () => {
  // The gap between 2 and 8 is filled evenly; missing values at the ends copy the nearest known
  // one.
  expect(interpolateMissingValues([undefined, 2, null, Number.NaN, 8, null])).toEqual([2, 2, 4, 6, 8, 8]);
  expect(interpolateMissingValues([null, null])).toEqual([0, 0]);
});

it('draws a smooth curve that is horizontal at its turning points', () => {
  const path = createChartLinePath(
    [
      { x: 0, y: 10 },
      { x: 30, y: 0 },
      { x: 60, y: 10 },
    ],
    true,
  );
  expect(path).toBe('M0,10C10,6.67 20,0 30,0C40,0 50,6.67 60,10');
  expect(createChartLinePath([], true)).toBe('');
});

it('fits a weekly chart into the width of a phone, and makes a monthly chart wider', () => {
  // 7 points need only 6 * 38 + 40 = 268 px, so the available 278 are used.
  expect([computeChartWidth(7, 278, 40), computeChartWidth(30, 278, 40)]).toEqual([278, 29 * 38 + 40]);
});
