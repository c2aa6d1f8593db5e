/*
 * Checks how search queries are read from route parameters, compared and put together. Comparing
 * and building run from tables in which each row names a case, gives the inputs and states the
 * result. The building cases go through a helper that fills in the sources a case leaves out, so a
 * row shows only what matters to it.
 */
import type { QueryParams } from '@/helpers/net/apiTypes';
import { buildQuery, DEFAULT_QUERY, isSameQuery, parseSearchRouteParams, type SearchQuery } from './searchQuery';

/**
 * Sources that a case doesn't mention fall back to the default query or to an empty object; the
 * case's own sources are spread last and replace these.
 */
const build = (sources: Partial<Parameters<typeof buildQuery>[0]>) => {
  const query = buildQuery({ initial: DEFAULT_QUERY, current: DEFAULT_QUERY, route: {}, overrides: {}, ...sources });
  // The round trip through JSON drops fields that are undefined, such as the period cleared for
  // featured content, so the result holds just the fields with a value.
  return JSON.parse(JSON.stringify(query)) as SearchQuery;
};

it('parses route parameters from text, and ignores invalid ones', () => {
  const query = parseSearchRouteParams({
    tags: 'Mecha',
    _characterIds: ['1', '2'],
    dmV2: 'true',
    dmReady: 'yes',
    gender: 'male',
  });
  expect(query).toMatchObject({ tags: ['Mecha'], _characterIds: ['1', '2'], dmV2: true });
  // "yes" is neither "true" nor true, so the flag becomes undefined instead of false. The gender
  // is cleared whatever its value.
  expect([query.dmReady, query.gender]).toEqual([undefined, undefined]);
});

// Each row holds a title, two queries and whether they count as the same. Values are compared as
// lists of text, so 20 equals "20" and "a" equals ["a"], while false is a value of its own and not
// the same as an empty field.
it.each<[string, QueryParams, QueryParams, boolean]>([
  [
    'equal if one has lists and flags as text',
    { tags: ['a'], dmV2: true, pageSize: 20 },
    { tags: 'a', dmV2: 'true', pageSize: '20' },
    true,
  ],
  ['equal if one has empty fields that the other lacks', { tags: [], category: undefined }, {}, true],
  ['equal with fields in another order', { a: '1', b: '2' }, { b: '2', a: '1' }, true],
  ['different with an additional tag', { tags: ['a', 'b'] }, { tags: ['a'] }, false],
  ['different with another value of a flag', { nsfw: false }, { nsfw: 'true' }, false],
])('compares queries: %s', (_, one, other, same) => {
  expect(isSameQuery(one, other)).toBe(same);
});

// The expected queries show the precedence: overrides win over the route, the route over the
// current query, and that over the initial one. After a reset only the route and the overrides
// remain, so no default fills the missing fields.
it.each<[string, Partial<Parameters<typeof buildQuery>[0]>, SearchQuery]>([
  [
    'from the last query and the changed fields',
    { current: { ...DEFAULT_QUERY, tags: ['a'] }, overrides: { period: 'week' } },
    { ...DEFAULT_QUERY, tags: ['a'], period: 'week' },
  ],
  [
    'from the route alone after a reset',
    { route: { type: 'storyline', sortType: 'createdAt' }, isReset: true },
    { type: 'storyline', sortType: 'createdAt' },
  ],
  [
    'for featured content, without the previous sort type',
    { route: { featured: 'true' } },
    { type: 'storyline', sortOrder: 'desc', featured: 'true' },
  ],
  [
    'for featured content, with the selected sort type',
    { overrides: { dmV2: true, sortType: 'random' } },
    { type: 'storyline', sortOrder: 'desc', dmV2: true, sortType: 'random' },
  ],
  [
    'for characters, without a category',
    { overrides: { type: 'character', category: 'mecha' } },
    { ...DEFAULT_QUERY, type: 'character' },
  ],
])('builds the search query: %s', (_, sources, query) => {
  expect(build(sources)).toEqual(query);
});
