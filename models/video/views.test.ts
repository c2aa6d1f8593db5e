/*
 * Checks that computeVisibleArea keeps the main figures inside the view from the first to the last
 * step of a movement, and that it enlarges small figures unless the whole picture comes first.
 */
import { computeVisibleArea } from './views';

const steps = [0, 0.25, 0.5, 0.75, 1];
const rider = { left: 0.3, right: 0.9, top: 0.15, low: 0.8 };
const mouse = { left: 0.15, right: 0.3, top: 0.7, low: 0.85 };

test.each([
  ['drift', rider],
  ['in', rider],
  ['out', rider],
  ['left', rider],
  ['right', rider],
  ['drift', mouse],
  ['out', mouse],
  ['right', mouse],
] as const)('the main figures stay visible while the camera moves: %s, %j', (camera, main) => {
  for (const way of steps) {
    const { zoom, x, y } = computeVisibleArea({ camera, isShaky: false, beginsWhole: false }, way, 0, main);
    // x is measured from the picture's centre: zoom 0.8 with x 0.1 shows 0.2 to 1 of the width.
    expect(0.5 + x - zoom / 2).toBeLessThanOrEqual(main.left);
    expect(0.5 + x + zoom / 2).toBeGreaterThanOrEqual(main.right);
    expect(0.5 + y - zoom / 2).toBeLessThanOrEqual(main.top);
    expect(0.5 + y + zoom / 2).toBeGreaterThanOrEqual(main.low);
  }
});

test('small figures are shown larger, but a picture of the user is first shown whole', () => {
  const zoomOf = (beginsWhole: boolean) =>
    computeVisibleArea({ camera: 'drift', isShaky: false, beginsWhole }, 0, 0, mouse).zoom;
  // The mouse needs only 0.25 of the picture, so the lower limit of 0.64 decides.
  expect(zoomOf(false)).toBeLessThan(0.7);
  expect(zoomOf(true)).toBe(1);
});
