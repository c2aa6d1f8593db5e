/*
 * Runs both darkening effects on small RGB buffers, which they change in place, and counts burning
 * candles through the moments of a told film.
 */
import { blackout, darkening } from './blackout';
import { worldsOf } from './testing';

test('the windows of a city go dark, and the moon does not', () => {
  const [width, height] = [44, 2];
  const data = Buffer.alloc(width * height * 3);
  // A row of lit windows below a moon.
  for (let i = 0; i < width; i++) {
    // The moon's channels differ by 26, below the 44 that a lamp must exceed; the windows' differ
    // by 105.
    data.set([252, 246, 226], i * 3);
    data.set([255, 226, 150], (width + i) * 3);
  }
  blackout({ data, width, height, left: 0, top: 0 }, 1);
  const [moon, windows] = [data.subarray(0, width * 3), data.subarray(width * 3)];
  expect(Math.min(...moon)).toBeGreaterThan(120);
  expect(Math.max(...windows)).toBeLessThan(80);
});

test('the lamps of a corridor go out from its end to whoever watches', () => {
  const [width, height] = [40, 20];
  const halfway = Buffer.alloc(width * height * 3, 200);
  darkening({ data: halfway, width, height, left: 0, top: 0 }, 0.5);
  // At 0.5 the first three of five lamps are out, and the corner belongs to the last.
  const [end, near] = [halfway[(9 * width + 20) * 3]!, halfway[0]!];
  expect(end).toBeLessThan(100);
  expect(near).toBe(200);
});

test('candles that go out one after another are not out at once', () => {
  const litAt = worldsOf('three candles go out one after another').map(
    ({ bodies, roles }) =>
      bodies.filter(({ look }, id) => roles[id]!.name === 'candle' && !look.less?.includes('flame')).length,
  );
  // A Set keeps the order of first sight, so skipped counts would show.
  expect([...new Set(litAt)]).toEqual([3, 2, 1, 0]);
});
