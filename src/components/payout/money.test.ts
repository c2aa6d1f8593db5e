/*
 * Pins down how typed amounts become digits, how digits become dollars, and how fractions of a
 * cent are dropped.
 */
import { digitsIn, dollarsIn, wholeCents } from './money';

test.each([
  ['1,000', '.', '1000'],
  ['12.34', '.', '12.34'],
  [' $1,250.50 ', '.', '1250.50'],
  ['12,34', ',', '12.34'],
  ['1.250,50', ',', '1250.50'],
  ['1.000.000,5', ',', '1000000.5'],
  // The field itself writes points: another sign is one too many.
  ['1.00,', ',', '1.00.'],
  // A keyboard without a comma.
  ['12.34', ',', '12.34'],
  ['-5e3', '.', '53'],
  ['1,250,000', '.', '1250000'],
  ['12,50', '.', '12,50'],
])('reads %j as people write it who set off cents by %j', (typed, sign, digits) => {
  expect(digitsIn(typed, sign)).toBe(digits);
});

// 120.456 rounds to 120.46, which is too high, so a cent comes off; -3 is raised to 0.
test.each([
  [64.1, 64.1],
  [0.29, 0.29],
  [120.456, 120.45],
  [0.004, 0],
  [49.999999, 49.99],
  [-3, 0],
])('of %d dollars, %d are whole cents', (dollars, cents) => {
  expect(wholeCents(dollars)).toBe(cents);
});

// A comma that survives digitsIn, as in 12,50, counts as 0 here.
test('a text without a number is no money', () => {
  expect(['', '.', '.5', '50.', '12,50'].map(dollarsIn)).toEqual([0, 0, 0.5, 50, 0]);
});
