import type { QueryParams } from '@/helpers/net/apiTypes';
import { buildQuery, DEFAULT_QUERY, isSameQuery, parseSearchRouteParams, type SearchQuery } from './searchQuery';

const build = (sources: Partial<Parameters<typeof buildQuery>[0]>) => {
  const query = buildQuery({ initial: DEFAULT_QUERY, current: DEFAULT_QUERY, route: {}, overrides: {}, ...sources });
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
  expect([query.dmReady, query.gender]).toEqual([undefined, undefined]);
});

it.each<[string, QueryParams, QueryParams, boolean]>([
  [
    'a list and a flag as text',
    { tags: ['a'], dmV2: true, pageSize: 20 },
    { tags: 'a', dmV2: 'true', pageSize: '20' },
    true,
  ],
  ['an empty list and nothing', { tags: [], category: undefined }, {}, true],
  ['fields in another order', { a: '1', b: '2' }, { b: '2', a: '1' }, true],
  ['one tag more', { tags: ['a', 'b'] }, { tags: ['a'] }, false],
  ['a flag taken back', { nsfw: false }, { nsfw: 'true' }, false],
])('compares queries: %s', (_, one, other, same) => {
  expect(isSameQuery(one, other)).toBe(same);
});

it.each<[string, Partial<Parameters<typeof buildQuery>[0]>, SearchQuery]>([
  [
    'the last query under what is asked now',
    { current: { ...DEFAULT_QUERY, tags: ['a'] }, overrides: { period: 'week' } },
    { ...DEFAULT_QUERY, tags: ['a'], period: 'week' },
  ],
  [
    'the route alone in a reset',
    { route: { type: 'storyline', sortType: 'createdAt' }, isReset: true },
    { type: 'storyline', sortType: 'createdAt' },
  ],
  [
    'chosen content without the last order',
    { route: { featured: 'true' } },
    { type: 'storyline', sortOrder: 'desc', featured: 'true' },
  ],
  [
    'chosen content in the order asked for',
    { overrides: { dmV2: true, sortType: 'random' } },
    { type: 'storyline', sortOrder: 'desc', dmV2: true, sortType: 'random' },
  ],
  [
    'characters without a category',
    { overrides: { type: 'character', category: 'mecha' } },
    { ...DEFAULT_QUERY, type: 'character' },
  ],
])('builds the search query: %s', (_, sources, query) => {
  expect(build(sources)).toEqual(query);
});
