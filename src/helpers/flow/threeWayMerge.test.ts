import { hasMergeConflict, mergeThreeWay } from './threeWayMerge';

test.each([
  ['a list that was added to here and there', ['a', 'b'], ['a', 'b', 'c'], ['a', 'b', 'd'], ['a', 'b', 'c', 'd']],
  ['a list with an entry taken away there', ['a', 'b'], ['b'], ['a', 'b', 'c'], ['b', 'c']],
  ['a list with an entry taken away here', ['a', 'b'], ['a', 'b', 'c'], ['a'], ['a', 'c']],
  ['a text in whose place both sides wrote another', [''], ['The bell rings.'], ['It rains.'], ['It rains.']],
  ['texts of which each side changed another one', ['a', 'b'], ['A', 'b'], ['a', 'B'], ['A', 'B']],
  ['a text changed here, and one more there', ['a'], ['a', 'b'], ['A'], ['A', 'b']],
  ['a list that is new', undefined, ['a'], ['b'], ['a', 'b']],
  [
    'a record with members changed on either side',
    { look: 'dark', tools: ['a'], size: 1 },
    { look: 'light', tools: ['a', 'b'], size: 1 },
    { look: 'dark', tools: [], size: 2 },
    { look: 'light', tools: ['b'], size: 2 },
  ],
  [
    'entries that are known by a name, changed on either side',
    [{ name: 'Nerve', max: 5 }, { name: 'Luck' }, { name: 'Time' }],
    [{ name: 'Nerve', max: 9 }, { name: 'Luck' }, { name: 'Time', unit: 'h' }, { name: 'Gold' }],
    [{ name: 'Nerve', max: 5, bar: true }, { name: 'Mana' }],
    [{ name: 'Nerve', max: 9, bar: true }, { name: 'Mana' }, { name: 'Time', unit: 'h' }, { name: 'Gold' }],
  ],
  ['what was changed on both sides, as it was chosen here', { size: 1 }, { size: 2 }, { size: 3 }, { size: 3 }],
])('three-way merge of %s', (_, before, theirs, mine, merged) => {
  expect(mergeThreeWay<unknown>(before, theirs, mine)).toEqual(merged);
});

test.each([
  [
    'different entries of a list',
    [{ name: 'A', text: '1' }],
    [{ name: 'A', text: '1' }, { name: 'B' }],
    [{ name: 'A', text: '2' }],
    false,
  ],
  [
    'the same words of an entry',
    [{ name: 'A', text: '1' }],
    [{ name: 'A', text: '3' }],
    [{ name: 'A', text: '2' }],
    true,
  ],
  [
    'different members of a record',
    { look: 'dark', size: 1 },
    { look: 'light', size: 1 },
    { look: 'dark', size: 2 },
    false,
  ],
  ['mere words in the same place', ['a'], ['b'], ['c'], true],
  ['mere words in different places', ['a', 'b'], ['A', 'b'], ['a', 'B'], false],
  ['words that were added on both sides', ['a'], ['a', 'b'], ['a', 'c'], false],
  ['words changed here that were taken away there', ['a', 'b'], ['a'], ['a', 'c'], true],
])('merge conflict is reported only if both sides changed the same value: %s', (_, before, theirs, mine, isAsked) => {
  expect(hasMergeConflict(before, theirs, mine)).toBe(isAsked);
});
