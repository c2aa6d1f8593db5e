/*
 * Pins down the exact output of the number, money, size and duration formatters. The first table
 * compares finished results, and the second passes arguments to the balance shortener.
 */
import {
  formatAmount,
  formatCompactNumber,
  formatCompactUSD,
  formatCredits,
  formatDecimal,
  formatDuration,
  formatNumber,
  formatPlaybackTime,
  formatTotalSize,
  formatUsd,
  minimizeBalance,
} from './format';

// The formatters run while this table is built, so one that throws stops the whole table and not
// just its row. Numbers and texts are told apart: formatDecimal gives the number 1.01 but the text
// "0".
it.each([
  [formatNumber(1234567.891), '1,234,567.891'],
  [formatNumber(-1234), '-1,234'],
  [formatNumber('12345'), '12,345'],
  [formatNumber(null), '0'],
  [formatDecimal({ $numberDecimal: '12.3456789' }, 4), 12.3457],
  [formatDecimal(1.005, 2), 1.01],
  [formatDecimal(-0.125, 2), -0.12],
  [formatDecimal(0), '0'],
  [formatCredits(12.345), '1,234.5'],
  [formatCredits(0.001234), '0.1234'],
  [formatCredits(0.001234, { balance: true }), '0.12'],
  [formatCredits('0.0000001'), '0'],
  [formatCredits(-0.5), '50'],
  [formatCredits(100), '10,000'],
  [formatCredits('none'), '0'],
  [formatUsd(-1234.5), '$-1,234.50'],
  [formatUsd('none'), '$0.00'],
  [formatAmount(12.34), '$12.3400'],
  [formatAmount(0, 2), '$0.00'],
  [formatCompactNumber(1_200_000), '1.2M'],
  [formatCompactNumber(1999), '1k'],
  [formatCompactUSD(2000), '2k'],
  [formatCompactUSD(999.96), '999'],
  [formatCompactUSD(99.96), '100'],
  [formatTotalSize([]), '0 KB'],
  [formatTotalSize([{ fileSize: 1048576 }, { size: 524288 }]), '1.5 MB'],
  [formatDuration(3_723_000), '1h 2m'],
  [formatDuration(65_000), '1m 5s'],
  [formatDuration(null), '0s'],
  [formatPlaybackTime(125.7), '2:05'],
  [formatPlaybackTime(3600), '60:00'],
  [formatPlaybackTime(Number.NaN, '--'), '--'],
])('formats numbers, amounts, sizes and durations: %s', (shown, expected) => {
  expect(shown).toBe(expected);
});

// 1.11505 and 10.004375 can't be stored exactly, but must be rounded like exact halves.
it.each([
  [12.345, 6, false, '1,234.5'],
  [123.456, 6, false, '12.3k'],
  [12345.678, 6, false, '1.2m'],
  [12345.678, 9, false, '1,234,567.8'],
  [-123.456, 6, false, '-12.3k'],
  [1234.5, 6, true, '123,450'],
  [1.11505, 6, false, '111.51'],
  ['none', 6, false, '0'],
  [undefined, 6, false, '0'],
])('shortens a balance of %s to %s characters', (balance, length, floor, expected) => {
  // The limit applies to the digits before commas are added: 1234567.8 has 9 characters and fits
  // into 9, though it is shown with 11. Negative balances are shortened by their size and get
  // their sign back.
  expect(minimizeBalance(balance, length, floor)).toBe(expected);
});
