/*
 * Checks how typed text is cleaned and then read as an amount between 1 and 500 dollars.
 */
import { limitAmountDigits, parseTopUpAmount } from './topUpAmount';

// `1,000` cleans to 1000, which exceeds the maximum, so it gives null.
it.each([
  ['1,5', '1,5', 1.5],
  ['1,000', '1000', null],
  ['12.345', '12.34', 12.34],
  ['123456', '12345', null],
  ['1.2.3', '1.23', 1.23],
  ['12.', '12.', null],
  ['US$ 20', '20', 20],
  ['0.99', '0.99', null],
])('parses the typed amount %s as %s', (typed, clean, amount) => {
  expect(limitAmountDigits(typed)).toBe(clean);
  expect(parseTopUpAmount(clean, { minUsd: 1, maxUsd: 500, usdPer100Arcane: 1 })).toBe(amount);
});
