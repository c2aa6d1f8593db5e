/*
 * Checks `heroLayout` at phone and wide widths and around the limit of 720.
 */
import { heroLayout } from './heroLayout';

// With the flag set, 30 is taken off the width: 820 becomes 790, and the page is another 128
// narrower.
it.each([
  [390, false, { width: 390, isWide: false, pageWidth: 390, cardWidth: 360, height: 368 }],
  [820, true, { width: 790, isWide: true, isWidest: false, pageWidth: 662, height: 340 }],
  [1200, true, { width: 1170, isWidest: true, pageWidth: 1042, cardWidth: 1042, height: 380 }],
  [719, false, { isWide: false }],
  [720, false, { isWide: true }],
])('lays the promoted card out on %i points', (bodyWidth, isWideLayout, expected) => {
  expect(heroLayout(bodyWidth, isWideLayout)).toMatchObject(expected);
});
