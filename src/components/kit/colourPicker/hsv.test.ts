/*
 * Checks hex to HSV with fixed cases, including greys and rejected text, and the way back by round
 * trips.
 */
import { hexToHsv, hsvToHex } from './hsv';

it.each([
  ['#FF00FF', { h: 300, s: 1, v: 1 }],
  ['808080', { h: 0, s: 0, v: 128 / 255 }],
  ['#000000', { h: 0, s: 0, v: 0 }],
  ['#0000ff', { h: 240, s: 1, v: 1 }],
  ['#fff', null],
  ['#11223344', null],
  ['', null],
  [undefined, null],
])('converts the hex colour %j to HSV', (text, colour) => {
  expect(hexToHsv(text)).toEqual(colour);
});

it('converts HSV back to the same hex colour, and treats a hue of 360 as 0', () => {
  // In #ff0080 red leads and blue exceeds green, so its hue is negative before it wraps to about
  // 330.
  for (const hex of ['#61aaf2', '#e18a24', '#010203', '#ff0080', '#fe0100']) expect(hsvToHex(hexToHsv(hex)!)).toBe(hex);
  expect(hsvToHex({ h: 210, s: 0.6, v: 0.95 })).toBe('#61aaf2');
  expect(hsvToHex({ h: 360, s: 1, v: 1 })).toBe('#ff0000');
});
