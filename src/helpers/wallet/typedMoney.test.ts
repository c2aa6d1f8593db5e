import { cleanTypedAmount, cleanTypedAmountWithCents, parseDollars } from './typedMoney';

test.each([
  ['1,000', '.', '1000', 1000],
  ['12.34', '.', '12.34', 12.34],
  [' $1,250.50 ', '.', '1250.50', 1250.5],
  ['12,34', ',', '12.34', 12.34],
  ['1.250,50', ',', '1250.50', 1250.5],
  ['1.000.000,5', ',', '1000000.5', 1000000.5],
  ['1.000.000', ',', '1000000', 1000000],
  // The amount already has a point, so the comma after it has no effect.
  ['1.00,', ',', '1.00.', 1],
  // The keyboard has no comma, or the amount was copied from the page.
  ['12.34', ',', '12.34', 12.34],
  ['1,250.50', ',', '1250.50', 1250.5],
  ['-5e3', '.', '53', 53],
  ['1,250,000', '.', '1250000', 1250000],
  // Either an unfinished "1,000", or a European format on an English device.
  ['1,0', '.', '1,0', 1],
  ['12,50', '.', '12,50', 12.5],
  ['1.250,50', '.', '1250,50', 1250.5],
  ['', '.', '', 0],
  ['.', '.', '.', 0],
  ['.5', '.', '.5', 0.5],
  ['50.', '.', '50.', 50],
])('typed amount %j is parsed with the decimal separator %j', (typed, sign, digits, dollars) => {
  expect(cleanTypedAmount(typed, sign)).toBe(digits);
  expect(parseDollars(digits)).toBe(dollars);
});

test.each([
  ['12.345', '12.34'],
  ['1.2.3', '1.23'],
  ['12,5.0', '12,50'],
  ['1,000', '1000'],
  ['12', '12'],
])('typed amount %j keeps at most two decimal places', (typed, digits) => {
  expect(cleanTypedAmountWithCents(typed, '.')).toBe(digits);
});
