/*
 * Checks where the music button and the player bar come to rest. Offsets count from the starting
 * side: the button starts at the right, so its x is 0 or negative, and the bar at the left, so its
 * x is 0 or positive.
 */
import { musicButtonPositionRules, playerBarPositionRules } from './floatingPosition';

const phone = { width: 390, height: 844, left: 0, top: 20, bottom: 10, foot: 0 };
const desk = { width: 1440, height: 900, left: 0, top: 0, bottom: 0, foot: 0 };
const bar = { width: 380, height: 104 };

// The button's center is at 390 - 16 - 28 + x = 346 + x, which is left of the middle (195) from x
// = -152 on. The limits for y are 80 - 680 = -600 and 98 - 8 = 90; a foot of 180 lowers the latter
// to 90 - 170 = -80.
test.each([
  ['is released in the middle', { x: -151, y: -50 }, phone, { x: 0, y: -50 }],
  ['is released just left of the middle', { x: -152, y: -50 }, phone, { x: -302, y: -50 }],
  ['is dragged beyond the top edge', { x: 0, y: -2000 }, phone, { x: 0, y: -600 }],
  ['is dragged beyond the bottom edge', { x: 0, y: 2000 }, phone, { x: 0, y: 90 }],
  ['would cover the buttons at the bottom of a screen', { x: 0, y: 90 }, { ...phone, foot: 180 }, { x: 0, y: -80 }],
])('the music button stays at a side, on screen and clear of controls when it %s', (_, place, room, expected) =>
  expect(musicButtonPositionRules.rest(place, room)).toEqual(expected),
);

test('the player bar keeps its side when folded, and the music button when the window is rotated', () => {
  const right = playerBarPositionRules.rest({ x: 900, y: -100 }, desk, bar);
  expect(right).toEqual({ x: 1028, y: -100 });
  const folded = playerBarPositionRules.refit(right, desk, { width: 56, height: 56 });
  // The right side is at 1440 - 56 - 32 = 1352 for the folded bar, and at 1440 - 380 - 32 = 1028
  // for the full one.
  expect(folded).toEqual({ x: 1352, y: -100 });
  expect(playerBarPositionRules.refit(folded, desk, bar)).toEqual(right);
  expect(musicButtonPositionRules.refit({ x: -302, y: 0 }, { ...phone, width: 844, height: 390 })).toEqual({
    x: -756,
    y: 0,
  });
});
