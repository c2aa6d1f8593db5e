/*
 * Checks what searching, discovery, the promoted storylines and the saved lists send back, all
 * against one test server. The search helper asks for storylines, a hundred to a page, unless a
 * query says otherwise, so a test can take one answer as the whole list. Tests that depend on what
 * somebody has seen or liked use a guest or member of their own, which keeps them apart from the
 * others.
 */
import type { Storyline } from '@/types/storyline';
import { openTestServer, type TestServer } from '../testing';
import { idOf } from '../world/ids';

const server = openTestServer();

type Card = Storyline & { type: string; name?: string };

async function search(query: string, options?: Parameters<TestServer['call']>[1]) {
  // Turning the query into an object keeps the last of two equal names. So the filter nsfw=false
  // below wins over the nsfw=true put before it.
  const asked = { type: 'storyline', pageSize: '100', ...Object.fromEntries(new URLSearchParams(query)) };
  const { body } = await server.call(`search?${new URLSearchParams(asked)}`, options);
  return body.data as { data: Card[]; hasNextPage: boolean; totalCount: number };
}

it.each<[string, (card: Card) => unknown]>([
  ['category=romance', ({ category }) => category === 'romance'],
  ['featured=true', ({ featured }) => featured],
  ['visualNovelReady=true', ({ visualNovelReady }) => visualNovelReady],
  ['targetAudience=female', ({ targetAudience }) => targetAudience?.gender === 'female'],
  ['targetAudience=male,all', ({ targetAudience }) => targetAudience?.gender !== 'female'],
  ['nsfw=false', ({ nsfw }) => !nsfw],
  [`_characterIds=${idOf('character', 'orrin-deep/none')}`, () => false],
])('lists what answers %s, and nothing else', async (filter, holds) => {
  const all = (await search('nsfw=true')).data;
  const { data, totalCount } = await search(`nsfw=true&${filter}`);
  // This alone would pass on an empty answer; the count taken from the unfiltered list then shows
  // that nothing is missing.
  expect(data.every(holds)).toBe(true);
  expect(totalCount).toBe(all.filter(holds).length);
});

it('pages a random order without repeating or leaving out any', async () => {
  const pages = await Promise.all(
    [1, 2, 3, 4].map(page => search(`sortType=random&randomSeed=a&pageSize=9&page=${page}`)),
  );
  const ids = pages.flatMap(({ data }) => data.map(({ _id }) => _id));
  // A storyline shown twice would push another out of the four pages, and the ids would be fewer
  // than totalCount.
  expect(new Set(ids).size).toBe(pages[0]!.totalCount);
  expect(pages.map(({ hasNextPage }) => hasNextPage).at(-1)).toBe(false);
});

it('finds a storyline by its title in another language and sends that copy only', async () => {
  const all = (await search('', { headers: { 'X-LANGUAGE-CODE': 'es' } })).data;
  const translated = all.find(({ searchFields }) => searchFields?.es)!;
  expect(Object.keys(translated.searchFields!)).toEqual(['es']);
  const title = encodeURIComponent(String(translated.searchFields!.es!.title).toLowerCase());
  // Asked without the language header: the Spanish title must be found all the same.
  const { data } = await search(`sortType=relevance&searchTerm=${title}`);
  expect(data[0]!._id).toBe(translated._id);
  expect(data[0]).not.toHaveProperty('plot');
});

it('shows in discovery what somebody has not seen, and keeps to it while they page on', async () => {
  const token = await server.guest();
  const page = (number: number, seed: string) =>
    search(`sortType=discovery&randomSeed=${seed}&pageSize=5&page=${number}`, { token });
  const first = await page(1, 'a');
  const idsOf = ({ data }: typeof first) => data.map(({ _id }) => _id);
  await server.call('userActivities/feed-events', {
    body: { groups: [{ source: 'discovery', storyline: idsOf(first), character: [] }] },
    token,
  });
  // A new seed starts a new list, now without the five just seen.
  expect((await page(1, 'b')).totalCount).toBe(first.totalCount - 5);
  const before = await page(2, 'b');
  await server.call('userActivities/feed-events', {
    body: { groups: [{ source: 'discovery', storyline: idsOf(before), character: [] }] },
    token,
  });
  // The same seed keeps its list, though the five of this page have been seen since; otherwise
  // paging on would skip storylines.
  expect(idsOf(await page(2, 'b'))).toEqual(idsOf(before));
  await server.call('search/discovery/reset-seen', { method: 'POST', token });
  expect((await page(1, 'c')).totalCount).toBe(first.totalCount);
});

it('promotes each storyline once over all pages', async () => {
  const ids: string[] = [];
  for (let page = 0, hasMore = true; hasMore; page++) {
    const { body } = await server.call(`storylines/promoted-hero?limit=4&nsfw=false&seed=x&page=${page}`);
    ids.push(...body.data.data.map(({ _id }: Card) => _id));
    hasMore = body.data.hasMore;
  }
  // More than one page of 4 was needed, so the check for repeats does compare pages.
  expect(ids.length).toBeGreaterThan(4);
  expect(new Set(ids).size).toBe(ids.length);
});

it('lists what somebody has liked and saved, each newest first, and nobody else’s', async () => {
  const { token } = await server.member('keeper');
  const [one, two, three] = (await search('nsfw=true')).data.map(({ _id }) => _id);
  const react = (_storylineId: string | undefined, type: string) =>
    server.call('userActivities', { body: { _storylineId, type }, token });
  await react(one, 'likes');
  await react(two, 'likes');
  await react(three, 'collects');
  const kept = async (query: string) => {
    const { body } = await server.call(`users/storylines/saved?sortType=createdAt&sortOrder=${query}`, { token });
    return body.data.data.map(({ _id }: Card) => _id);
  };
  // The order is that of the likes: two was liked after one.
  expect(await kept('desc&liked=true')).toEqual([two, one]);
  expect(await kept('asc&liked=true')).toEqual([one, two]);
  expect(await kept('desc&saved=true')).toEqual([three]);
  // Likes of storylines must not turn up among the characters.
  const { body } = await server.call('users/characters/saved?liked=true', { token });
  expect(body.data).toMatchObject({ data: [], totalCount: 0 });
  expect((await server.call('users/storylines/saved?saved=true')).status).toBe(401);
});
