/*
 * Draws small synthetic scenes with details in chosen places and checks which side is picked for
 * each of the two character placements. The placements cover different heights, so one scene can
 * give two different answers.
 */
import { CHARACTER_PLACEMENTS } from './artFraming';
import { findLeastDetailedSide } from './characterSide';

const [COLUMNS, ROWS] = [36, 64];

function picture(isBusy: (x: number, y: number) => boolean, paper = 60) {
  const pixels: number[] = [];
  for (let row = 0; row < ROWS; row++)
    for (let column = 0; column < COLUMNS; column++) {
      // Busy areas get stripes one column wide, because detail is measured between neighbouring
      // pixels; an evenly filled area would count as empty.
      const value = isBusy(column / COLUMNS, row / ROWS) && column % 2 ? 220 : paper;
      pixels.push(value, value, value, 255);
    }
  return pixels;
}

it.each([
  ['an empty scene', () => false, 1, 1],
  ['a scene with the same details on both sides', () => true, 1, 1],
  ['a sign on the right', (x: number, y: number) => x > 0.6 && y < 0.4, -1, 1],
  ['a sign on the left', (x: number, y: number) => x < 0.4 && y < 0.4, 1, 1],
  [
    'an object at the bottom, which is visible only in a side panel',
    (x: number, y: number) => x > 0.6 && y > 0.6,
    1,
    -1,
  ],
  ['an object in the middle', (x: number) => Math.abs(x - 0.5) < 0.1, 1, 1],
] as const)('places the character on the side where it hides least of %s', (_, isBusy, above, beside) => {
  // Equal or missing details give 1: the left must hold less than 48% of the total to win.
  const pixels = picture(isBusy);
  expect(
    [CHARACTER_PLACEMENTS.above, CHARACTER_PLACEMENTS.beside].map(stand =>
      findLeastDetailedSide(pixels, COLUMNS, stand),
    ),
  ).toEqual([above, beside]);
});
