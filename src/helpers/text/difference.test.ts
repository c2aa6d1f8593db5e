/*
 * Checks which excerpt is shown for two differing texts: 60 characters on each side, ellipses only
 * where something was cut, and no letter counted twice in "aaa" against "aa".
 */
import { difference } from './difference';

const before = 'a'.repeat(100);
const after = 'z'.repeat(100);

it.each([
  ['The sea is calm.', 'The sea is wild.', 'The sea is calm.'],
  [`${before} calm ${after}`, `${before} wild ${after}`, `…${'a'.repeat(59)} calm ${'z'.repeat(59)}…`],
  ['Same, and more', 'Same', 'Same, and more'],
  [before, `${before} and more`, `…${'a'.repeat(60)}`],
  ['', 'Something', ''],
  ['aaa', 'aa', 'aaa'],
])('returns the part of a text around its difference from another: %s', (text, other, part) =>
  expect(difference(text, other)).toBe(part),
);
