/*
 * Checks the merge and the conflict report with tables whose rows give the common base, the
 * server's version, this page's version and the expected result. The lists of plain texts go
 * through the matching by position or range, the lists of named entries through the matching by
 * name.
 */
import { hasMergeConflict, mergeThreeWay } from './threeWayMerge';

// In the row of named entries, Luck disappears because it was removed here and is unchanged on the
// server, while Time stays because the server gave it a unit. Entries of this page come first,
// then those only the server has.
test.each([
  ['a list with a new entry on each side', ['a', 'b'], ['a', 'b', 'c'], ['a', 'b', 'd'], ['a', 'b', 'c', 'd']],
  ['a list with an entry removed on the server and one added here', ['a', 'b'], ['b'], ['a', 'b', 'c'], ['b', 'c']],
  ['a list with an entry added on the server and one removed here', ['a', 'b'], ['a', 'b', 'c'], ['a'], ['a', 'c']],
  [
    'a list entry replaced on both sides, which keeps this page’s text',
    [''],
    ['The bell rings.'],
    ['It rains.'],
    ['It rains.'],
  ],
  ['a list with a different text changed on each side', ['a', 'b'], ['A', 'b'], ['a', 'B'], ['A', 'B']],
  ['a list with a text added on the server and one changed here', ['a'], ['a', 'b'], ['A'], ['A', 'b']],
  ['a list created on both sides', undefined, ['a'], ['b'], ['a', 'b']],
  [
    'an object with fields changed on both sides',
    { look: 'dark', tools: ['a'], size: 1 },
    { look: 'light', tools: ['a', 'b'], size: 1 },
    { look: 'dark', tools: [], size: 2 },
    { look: 'light', tools: ['b'], size: 2 },
  ],
  [
    'a list of named entries changed on both sides',
    [{ name: 'Nerve', max: 5 }, { name: 'Luck' }, { name: 'Time' }],
    [{ name: 'Nerve', max: 9 }, { name: 'Luck' }, { name: 'Time', unit: 'h' }, { name: 'Gold' }],
    [{ name: 'Nerve', max: 5, bar: true }, { name: 'Mana' }],
    [{ name: 'Nerve', max: 9, bar: true }, { name: 'Mana' }, { name: 'Time', unit: 'h' }, { name: 'Gold' }],
  ],
  ['a field changed on both sides, which keeps this page’s value', { size: 1 }, { size: 2 }, { size: 3 }, { size: 3 }],
])('three-way merge of %s', (_, before, theirs, mine, merged) => {
  // The type argument is needed because the columns of a row differ in type, for example
  // `undefined` beside a list.
  expect(mergeThreeWay<unknown>(before, theirs, mine)).toEqual(merged);
});

// Two additions at the same place are no conflict, since both can be kept. Changing 'b' to 'c'
// here while the server removes it is one, because both sides touch the same range of the old
// list.
test.each([
  [
    'one list entry changed and another one added',
    [{ name: 'A', text: '1' }],
    [{ name: 'A', text: '1' }, { name: 'B' }],
    [{ name: 'A', text: '2' }],
    false,
  ],
  [
    'the same field of a named list entry',
    [{ name: 'A', text: '1' }],
    [{ name: 'A', text: '3' }],
    [{ name: 'A', text: '2' }],
    true,
  ],
  [
    'different fields of an object',
    { look: 'dark', size: 1 },
    { look: 'light', size: 1 },
    { look: 'dark', size: 2 },
    false,
  ],
  ['the same text in a list of texts', ['a'], ['b'], ['c'], true],
  ['different texts in a list of texts', ['a', 'b'], ['A', 'b'], ['a', 'B'], false],
  ['texts added to a list on both sides', ['a'], ['a', 'b'], ['a', 'c'], false],
  ['a text changed here and removed on the server', ['a', 'b'], ['a'], ['a', 'c'], true],
])('merge conflict is reported only if both sides changed the same value: %s', (_, before, theirs, mine, isAsked) => {
  expect(hasMergeConflict(before, theirs, mine)).toBe(isAsked);
});
