/*
 * Checks the rewriting done by snug, from plain "too big for" to a mere "elephant in a phone box".
 * The last three wishes fit a pattern or come close, yet have to stay as typed.
 */
import { snug } from './snug';

test.each([
  ['the dragon trying to fit in a tiny barn', 'the dragon gets stuck under a barn'],
  ['a giant too big for his house', 'a giant gets stuck under a house'],
  ["a giraffe that doesn't fit in the elevator", 'a giraffe gets stuck in a door'],
  ['a centaur trying to get into a small car', 'a centaur gets stuck in a small car'],
  ['elephant in a phone box', 'elephant gets stuck in a phone box'],
  ['a man in a car', 'a man in a car'],
  ['a cat sits in a box', 'a cat sits in a box'],
  ['a key fits in the lock', 'a key fits in the lock'],
])('has whoever is too large for something stuck in it: %s', (told, seen) => expect(snug(told)).toBe(seen));
