/*
 * Checks that the message menu stays inside its column, points at the press and flips below it
 * near the top edge.
 */
import { computeMessageMenuPosition } from './messageMenuPosition';

// For y = 400 the top is 400 - 15 + 1 - 101 = 285; for y = 80 it would be -35, so the menu goes
// below.
it.each([
  ['near the left edge', { x: 20, y: 400, left: 0, right: 400 }, { left: 10, top: 285, arrowLeft: 15, arrowTop: 385 }],
  ['near the right edge', { x: 380, y: 400, left: 0, right: 400 }, { left: 70, arrowLeft: 355 }],
  ['beside the art', { x: 520, y: 400, left: 506.25, right: 1600 }, { left: 516.25 }],
  [
    'higher if a button is highlighted',
    { x: 200, y: 400, left: 0, right: 400, isHighlighted: true },
    { top: 135, arrowTop: 235 },
  ],
  [
    'below the pressed point near the top edge',
    { x: 200, y: 80, left: 0, right: 400 },
    { top: 94, arrowTop: 80, isBelow: true },
  ],
])('places the message menu %s', (_name, press, expected) => {
  expect(computeMessageMenuPosition(press)).toMatchObject(expected);
});
