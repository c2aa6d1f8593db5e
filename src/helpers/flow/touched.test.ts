/*
 * Checks `withTouched` with rows of base, server version, own version and expected merge. Lists of
 * plain texts are matched by content, records by field.
 */
import { withTouched } from './touched';

test.each([
  ['a list that was added to here and there', ['a', 'b'], ['a', 'b', 'c'], ['a', 'b', 'd'], ['a', 'b', 'c', 'd']],
  ['a list with an entry taken away there', ['a', 'b'], ['b'], ['a', 'b', 'c'], ['b', 'c']],
  ['a list with an entry taken away here', ['a', 'b'], ['a', 'b', 'c'], ['a'], ['a', 'c']],
  ['a list that is new', undefined, ['a'], ['b'], ['a', 'b']],
  [
    'a record with members changed on either side',
    { look: 'dark', tools: ['a'], size: 1 },
    { look: 'light', tools: ['a', 'b'], size: 1 },
    { look: 'dark', tools: [], size: 2 },
    { look: 'light', tools: ['b'], size: 2 },
  ],
  ['what was changed on both sides, as it was chosen here', { size: 1 }, { size: 2 }, { size: 3 }, { size: 3 }],
])('%s', (_, before, theirs, mine, merged) => {
  // For texts, the server's remaining entries come first and those added here follow, so c
  // precedes d in the first row.
  expect(withTouched<unknown>(before, theirs, mine)).toEqual(merged);
});
