/*
 * Compares the results of placeOf for pairs of addresses, to check which callers count as one
 * place.
 */
import { placeOf } from './address';

// In the fourth group ab01 and ab00 are one home, but ab01 and ac01 are two.
it.each([
  ['a home that takes another part of its block each time', '2001:db8:7:ab01::1', '2001:db8:7:ab00:8::2', true],
  ['two homes side by side', '2001:db8:7:ab01::1', '2001:db8:7:ac01::1', false],
  ['an address written in full, and in short', '2001:db8::1', '2001:0DB8:0:0:0:0:0:1', true],
  ['a short address in the words of a long one', '::ffff:203.0.113.7', '203.0.113.7', true],
  ['two short addresses', '203.0.113.7', '203.0.113.8', false],
])('knows by where they call from: %s', (_what, one, other, isSame) => {
  expect(placeOf({ ip: one }) === placeOf({ ip: other })).toBe(isSame);
});
