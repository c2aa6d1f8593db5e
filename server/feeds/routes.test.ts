/*
 * Calls the feed endpoints on a test server and checks the lists that come back: their filters,
 * orders and paging, and how they react to what a guest or member has seen, liked or saved. Many
 * expected values are taken from a second, wider request instead of fixed numbers, so the checks
 * hold when sample stories are added; a few tests name sample titles. Tests about history depend
 * on the order of their calls, because each report or reaction changes what later lists contain.
 */
import { STORYLINE_CATEGORIES } from '@/constants/explore';
import type { Storyline } from '@/types/storyline';
import { createSampleId } from '../../world/ids';
import { findSampleStory } from '../../world/sampleStories';
import { openTestServer, type TestServer } from '../testing';

const server = openTestServer();

type Card = Storyline & { type: string; name?: string };

/**
 * Anything in `query` replaces the defaults, so `type=character&pageSize=20` overrides both. A
 * page of 100 is meant to hold the whole list, and tests that compare it with `totalCount` rely on
 * that. A key given twice keeps its last value.
 */
async function search(query: string, options?: Parameters<TestServer['call']>[1]) {
  const asked = { type: 'storyline', pageSize: '100', ...Object.fromEntries(new URLSearchParams(query)) };
  const { body } = await server.call(`search?${new URLSearchParams(asked)}`, options);
  return body.data as { data: Card[]; hasNextPage: boolean; totalCount: number };
}

// Each row pairs a filter with a test of one card that decides independently whether the card
// belongs. A story without a target audience passes for either gender. The last row asks for a
// character that no story has, so the right answer is an empty list.
it.each<[string, (card: Card) => unknown]>([
  ['category=comedy', ({ _id, category }) => [category, ...findSampleStory(_id)!.alsoIn].includes('comedy')],
  ['featured=true', ({ featured }) => featured],
  ['visualNovelReady=true', ({ visualNovelReady }) => visualNovelReady],
  ['targetAudience=female', ({ targetAudience }) => targetAudience?.gender !== 'male'],
  ['targetAudience=male,all', ({ targetAudience }) => targetAudience?.gender !== 'female'],
  ['nsfw=false', ({ nsfw }) => !nsfw],
  [`_characterIds=${createSampleId('character', 'orrin-deep/none')}`, () => false],
])('returns exactly the stories that match %s', async (filter, holds) => {
  // The widest list is the basis for the expected count. In the row `nsfw=false` the later value
  // wins over the `nsfw=true` put before it.
  const all = (await search('nsfw=true')).data;
  const { data, totalCount } = await search(`nsfw=true&${filter}`);
  expect(data.every(holds)).toBe(true);
  // Without the count, a filter that drops matching stories, or returns none, would still pass the
  // check above.
  expect(totalCount).toBe(all.filter(holds).length);
});

it('returns every story once across the pages of a random order', async () => {
  // Four pages of 12 hold at most 48 stories, so a larger catalogue needs more pages here. All
  // pages share one seed, since another seed would mean another order.
  const pages = await Promise.all(
    [1, 2, 3, 4].map(page => search(`sortType=random&randomSeed=a&pageSize=12&page=${page}`)),
  );
  const ids = pages.flatMap(({ data }) => data.map(({ _id }) => _id));
  // A story that appears twice takes the place of another, which makes the set smaller than the
  // total.
  expect(new Set(ids).size).toBe(pages[0]!.totalCount);
  expect(pages.map(({ hasNextPage }) => hasNextPage).at(-1)).toBe(false);
});

it('finds a story by its translated title, and returns only the translation in the user’s language', async () => {
  const all = (await search('', { headers: { 'X-LANGUAGE-CODE': 'es' } })).data;
  const translated = all.find(({ searchFields }) => searchFields?.es)!;
  expect(Object.keys(translated.searchFields!)).toEqual(['es']);
  const title = encodeURIComponent(String(translated.searchFields!.es!.title).toLowerCase());
  // This search sends no language header, yet must find the Spanish title, and in lower case.
  const { data } = await search(`sortType=relevance&searchTerm=${title}`);
  expect(data[0]!._id).toBe(translated._id);
  expect((await search(`sortType=discovery&searchTerm=${title}`)).data[0]!._id).toBe(translated._id);
  expect(data[0]).not.toHaveProperty('plot');
});

it('finds stories by related tags and categories, and lists those that match all words first', async () => {
  const titles = async (words: string, sort = 'relevance') => {
    const { data } = await search(`sortType=${sort}&searchTerm=${words}`);
    return data.map(({ title }) => title);
  };
  expect(await titles('space')).toContain('The Quiet Between Stars');
  expect(await titles('ghost')).toContain('The House Keeps the Count');
  const [first, ...others] = await titles('a detective on the train');
  expect(first).toBe('Murder on the Snow Line');
  expect(others).toContain('The Keeper’s Ninth Log');
  // Sorted by likes, partial matches disappear altogether, whereas relevance only puts them behind
  // the full match.
  expect(await titles('a detective on the train', 'mostLike')).toEqual([first]);
  expect(await titles('xyzzy')).toEqual([]);
});

it('shows a story’s English title if there is no translation into the user’s language', async () => {
  const path = `storylines/${createSampleId('storyline', 'amayadori')}`;
  // Gives the title for one language twice, from the search card and from the story's own page, so
  // that both ways of building it are compared.
  const copies = async (language: string) => {
    const options = { headers: { 'X-LANGUAGE-CODE': language } };
    const { data } = await search('searchTerm=rainfall', options);
    return [data[0], (await server.call(path, options)).body.data].map(story => story.searchFields?.[language]?.title);
  };
  const english = 'Lost Property at Rainfall Station';
  expect(await copies('de')).toEqual([english, english]);
  expect((await copies('zh-Hant'))[0]).toBe(english);
  // For Japanese no title is filled in at all, so the English one must not appear there.
  expect((await copies('ja'))[0]).toBeUndefined();
});

const idsOf = ({ data }: { data: Card[] }) => data.map(({ _id }) => _id);

/**
 * Reports stories as shown to the owner of the token, which is what later discovery lists take
 * into account.
 */
const see = (storyline: string[], token: string) =>
  server.call('userActivities/feed-events', {
    body: { groups: [{ source: 'discovery', storyline, character: [] }] },
    token,
  });

it('starts discovery with unseen stories, keeps the order across pages, and never runs out of stories', async () => {
  const token = await server.guest();
  const page = async (number: number, seed: string) =>
    idsOf(await search(`sortType=discovery&randomSeed=${seed}&pageSize=5&page=${number}`, { token }));
  const all = async (seed: string) => idsOf(await search(`sortType=discovery&randomSeed=${seed}`, { token }));
  const first = await page(1, 'a');
  await see(first, token);
  // The five stories just seen must fill the last five places under a new seed. Both sides are
  // sorted because their order among themselves is left open.
  expect((await all('b')).slice(-5).sort()).toEqual(first.sort());
  const before = await page(2, 'b');
  await see(before, token);
  // The second page was seen in the meantime, but the order under seed `b` must stay, or a reader
  // who scrolls would miss or repeat stories.
  expect(await page(2, 'b')).toEqual(before);
  await see(await all('b'), token);
  // By now every story has been seen, and a new seed must still return as many as before.
  expect(new Set(await all('c')).size).toBe((await all('a')).length);
});

it('doesn’t hide already seen stories from searches and filtered lists', async () => {
  const token = await server.guest();
  const queries = ['searchTerm=the', 'category=fantasy', 'featured=true', 'visualNovelReady=true'];
  const found = () =>
    Promise.all(queries.map(async query => idsOf(await search(`sortType=discovery&randomSeed=x&${query}`, { token }))));
  const before = await found();
  await see(before.flat(), token);
  expect(await found()).toEqual(before);
  // Two empty lists would be equal too, so each query has to find something.
  expect(before.every(({ length }) => length > 0)).toBe(true);
});

it('selects each category’s most played story of the week, if possible one that isn’t promoted', async () => {
  const { body } = await server.call('storylines/weekly-featured?nsfw=false');
  const best = await Promise.all(
    STORYLINE_CATEGORIES.map(category => search(`nsfw=false&sortType=mostChat&period=week&category=${category}`)),
  );
  const own = best.map(({ data }, i) => {
    // A category search also returns stories that have it as a further category, while the weekly
    // list goes by the main one.
    const all = data.filter(({ category }) => category === STORYLINE_CATEGORIES[i]);
    return all.find(({ featured }) => !featured) ?? all[0];
  });
  expect(idsOf(body.data)).toEqual(own.map(card => card!._id));
});

it.each(STORYLINE_CATEGORIES)(
  'returns at least six stories for the category "%s", each with only its main category',
  async name => {
    const { data } = await search(`nsfw=false&sortType=trending&period=today&category=${name}`);
    expect(new Set(idsOf({ data })).size).toBeGreaterThanOrEqual(6);
    expect(data.some(({ category }) => category === name)).toBe(true);
    // Searching the serialized answer finds these keys at any depth, not just on the cards
    // themselves.
    expect(JSON.stringify(data)).not.toMatch(/alsoIn|"categories"/);
  },
);

it('doesn’t repeat stories in the visible home page rows, nor while the user scrolls a row', async () => {
  const row = async (query: string, device: string) => {
    const asked = `excludeDemonetized=true&nsfw=false&pageSize=12&period=today&${query}`;
    return idsOf(await search(asked, { headers: { 'X-Device-Id': device } }));
  };
  const rows = ['featured=true', 'sortType=trending', 'sortType=calendarMostMessage', 'sortType=calendarMostLike'];
  // The rows are requested one after another, because each leaves out of sight what the rows
  // before it showed. In parallel the result would depend on timing.
  const read = async (device: string) => {
    const shown: string[][] = [];
    for (const query of [...rows, 'sortType=random&randomSeed=a']) shown.push(await row(query, device));
    return shown;
  };
  const first = await read('phone');
  // The first seven cards of five rows make 35, and none of them may repeat.
  const inSight = first.flatMap(ids => ids.slice(0, 7));
  expect(inSight).toHaveLength(35);
  expect(new Set(inSight).size).toBe(35);
  // A second device gets the same rows, so what the phone was shown must not affect it.
  expect(await read('tablet')).toEqual(first);
  const more = await Promise.all([2, 3, 4].map(page => row(`sortType=calendarMostLike&page=${page}`, 'phone')));
  // `first[3]` is page one of the row sorted by likes; with pages two to four it must cover the
  // whole catalogue without repeats.
  const all = [first[3]!, ...more].flat();
  expect(new Set(all).size).toBe(all.length);
  expect(all.length).toBe((await search('nsfw=false')).totalCount);
  expect(await read('phone')).toEqual(first);
});

it('returns each promoted storyline only once across all pages', async () => {
  const ids: string[] = [];
  for (let page = 0, hasMore = true; hasMore; page++) {
    const { body } = await server.call(`storylines/promoted-hero?limit=4&nsfw=false&seed=x&page=${page}`);
    ids.push(...body.data.data.map(({ _id }: Card) => _id));
    hasMore = body.data.hasMore;
  }
  // With a limit of four, more than four ids prove that the loop went past the first page.
  expect(ids.length).toBeGreaterThan(4);
  expect(new Set(ids).size).toBe(ids.length);
});

it('lists only the user’s own likes and saved stories, newest first', async () => {
  const { token } = await server.member('keeper');
  const [one, two, three] = (await search('nsfw=true')).data.map(({ _id }) => _id);
  // Reactions are awaited singly so that their order of creation is certain: `one` before `two`.
  const react = (_storylineId: string | undefined, type: string) =>
    server.call('userActivities', { body: { _storylineId, type }, token });
  await react(one, 'likes');
  await react(two, 'likes');
  await react(three, 'collects');
  // The argument starts with the sort order and may carry further parameters, as in
  // `desc&liked=true`.
  const kept = async (query: string) => {
    const { body } = await server.call(`users/storylines/saved?sortType=createdAt&sortOrder=${query}`, { token });
    return body.data.data.map(({ _id }: Card) => _id);
  };
  expect(await kept('desc&liked=true')).toEqual([two, one]);
  expect(await kept('asc&liked=true')).toEqual([one, two]);
  expect(await kept('desc&saved=true')).toEqual([three]);
  const { body } = await server.call('users/characters/saved?liked=true', { token });
  // The liked stories must not turn up in the list of characters.
  expect(body.data).toMatchObject({ data: [], totalCount: 0 });
  expect((await server.call('users/storylines/saved?saved=true')).status).toBe(401);
});

it('limits how many characters of one author appear on a page of new, random or trending ones', async () => {
  // Published just now, these 60 characters would fill a page of 20 by themselves if nothing
  // limited them.
  const row = { _userId: 'crowd', visibility: 'public', status: 'approved', publishedAt: new Date().toISOString() };
  for (let i = 0; i < 60; i++)
    await server.call('/control/records', { body: { collection: 'characters', row: { ...row, name: `Crowd ${i}` } } });
  for (const sortType of ['publishedAt', 'random', 'trending']) {
    const { data, totalCount } = await search(`type=character&pageSize=20&sortType=${sortType}`);
    // The sort type is part of the compared value so that a failure tells which order broke the
    // limit.
    expect([sortType, data.filter(({ name }) => name?.startsWith('Crowd')).length <= 4]).toEqual([sortType, true]);
    // The limit applies to the page; the total still counts the whole crowd.
    expect(totalCount).toBeGreaterThan(60);
  }
});
