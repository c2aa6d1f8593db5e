import type { Call } from '../../kit/area';
import { pageOf } from '../../kit/lists';
import { table } from '../../kit/table';
import { wordsOf } from '../../kit/words';
import { inSteps, mapInSteps } from '../../kit/yieldToOthers';
import type { Store } from '../collections';
import { isNotBlocked, mayInteract } from '../users/blocks';
import { interleaveAuthors } from '../users/published';
import type { Brief, StorylineBrief } from './briefs';
import { characterCard, storylineCard } from './cards';
import { isForAll, ranked, relevance, tellingWords } from './ranking';
import { isClose, isRow, metAbove, newToThem, noteRow, rowName } from './rows';
import type { SearchQuery } from './types';

type Caller = Pick<Call<string, object, object, 'anyone'>, 'store' | 'user' | 'language'> & {
  deviceId?: string | null;
};

/** One page of storylines or characters, as cards; of `among` only, which "createdAt" leaves in its order. */
export async function search(caller: Caller, query: SearchQuery, among?: readonly string[]) {
  const { store, language } = caller;
  const to = { store, language, own: isOwnSearch(caller, query) };
  const [found, card] =
    query.type === 'character'
      ? [await findCharacters(caller, query), (id: string) => cardOf(store.characters.get(id), characterCard)]
      : [
          await (among ? findStorylines(caller, query) : filledUp(caller, query)),
          (id: string) => cardOf(store.storylines.get(id), storylineCard),
        ];
  const { data, hasNext, total } = pageOf<Brief>(among ? keptOf(found, query, among) : found, {
    page: query.page,
    limit: query.pageSize,
  });
  return { data: await mapInSteps(data, ({ _id }) => card(_id)), hasNextPage: hasNext, totalCount: total };

  /** Whatever was removed during a pause is no longer listed. */
  function cardOf<T>(record: T | undefined, show: (record: T, how: typeof to) => object) {
    return record ? [show(record, to)] : [];
  }
}

function keptOf(found: Brief[], { sortType, sortOrder, searchTerm }: SearchQuery, among: readonly string[]) {
  const places = new Map(among.map((id, place) => [id, place]));
  const kept = found.filter(({ _id }) => places.has(_id));
  if (sortType !== 'createdAt' || searchTerm) return kept;
  const direction = sortOrder === 'asc' ? -1 : 1;
  return kept.sort((a, b) => direction * (places.get(a._id)! - places.get(b._id)!));
}

const isOwnSearch = ({ user }: Caller, { _userId }: SearchQuery) => user !== null && _userId === user._id;

const findCharacters = async (caller: Caller, query: SearchQuery) => {
  const { overview } = caller.store;
  const isOwn = isOwnSearch(caller, query);
  const all = isOwn ? await overview.charactersOf(query._userId!) : overview.characters();
  const found = all.filter(matches(query, isOwn)).filter(isNotBlocked(caller));
  // A story brings its whole cast with it.
  return shared(caller, query, await order(found, query));
};

/** What all can find is shared by all who make it, unless somebody looks for words. */
const shared = <T extends Brief>(caller: Caller, query: SearchQuery, all: T[]) =>
  isOwnSearch(caller, query) || query.searchTerm?.trim() || !isForAll(query.sortType) ? all : interleaveAuthors(all);

/** All that answer the query, in its order. */
export async function findStorylines(caller: Caller, query: SearchQuery): Promise<StorylineBrief[]> {
  const { store, user } = caller;
  const isOwn = isOwnSearch(caller, query);
  const { sortType = query.featured ? 'promoted' : undefined } = query;
  const all = isOwn ? await store.overview.storylinesOf(query._userId!) : store.overview.storylines();
  // Whoever opens a character finds the stories that have them.
  const authors = (query._characterIds ?? []).map(id => store.overview.glance('characters', id)?._userId);
  const mayStand = mayInteract(store, authors);
  const matching = all
    .filter(matchStoryline(query, isOwn))
    .filter(isNotBlocked(caller))
    .filter(one => isOwn || mayStand(one));
  const ordered = await order(matching, { ...query, sortType });
  const found = shared(caller, query, ordered);
  if (query.sortType !== 'discovery' || !user || isNarrow(query)) return found;
  const seen = new Set(seenBefore(store, user._id, query.randomSeed));
  return [...found.filter(({ _id }) => !seen.has(_id)), ...found.filter(({ _id }) => seen.has(_id))];
}

/** How many stories a shelf needs to look like one: as many as a wide window shows. */
const SHELF = 7;

/** Where else to look for whoever likes a category that few people write in: the nearest first. */
const NEAR: Readonly<Record<string, readonly string[]>> = table({
  academy: ['sliceOfLife', 'comedy'],
  action: ['thriller', 'martialArts', 'adventure'],
  adventure: ['action', 'fantasy', 'historical'],
  betrayal: ['thriller', 'drama'],
  comedy: ['sliceOfLife', 'academy'],
  cultivation: ['martialArts', 'fantasy', 'romantasy'],
  drama: ['romance', 'betrayal', 'sliceOfLife'],
  fantasy: ['romantasy', 'cultivation', 'adventure'],
  historical: ['adventure', 'drama'],
  horror: ['supernatural', 'thriller', 'psychological'],
  martialArts: ['cultivation', 'sports', 'action'],
  mecha: ['sciFi', 'action'],
  mystery: ['thriller', 'psychological'],
  psychological: ['thriller', 'mystery', 'horror'],
  romance: ['romantasy', 'drama'],
  romantasy: ['romance', 'fantasy'],
  sciFi: ['mecha', 'adventure'],
  sliceOfLife: ['drama', 'comedy', 'romance'],
  sports: ['martialArts', 'cultivation', 'action'],
  supernatural: ['horror', 'fantasy', 'mystery'],
  thriller: ['mystery', 'psychological', 'action'],
});

/**
 * A category of few stories goes on with those of its neighbours. A row of the start page begins with what its reader has
 * not just met in those above it.
 */
async function filledUp(caller: Caller, query: SearchQuery) {
  const all = await findStorylines(caller, query);
  const near = await neighbours(caller, query, all);
  const { deviceId = null } = caller;
  const name = isRow(query) ? rowName(query) : null;
  // Rows may be asked for at once: nothing waits between what this one knows of the others and what they know of it.
  const met = name ? metAbove(deviceId, name) : new Map<string, number>();
  const isNew = ({ _id }: Brief) => !met.has(_id);
  const missing = Math.max(0, SHELF - all.filter(isNew).length);
  const more = near.filter(isNew).slice(0, missing);
  // Rather something again than a row that ends in the middle of the window.
  const again = newToThem(near, met).filter(one => !isNew(one));
  const rest = Math.max(0, SHELF - all.length - more.length);
  const others = newToThem([...more, ...again.slice(0, rest)], met);
  const own = newToThem(all, met);
  // What the row is named after comes first, unless it stands right above.
  const isFar = ({ _id }: Brief) => !isClose(met.get(_id));
  const found = query.category ? [...own.filter(isFar), ...others, ...own.filter(one => !isFar(one))] : own;
  if (name && (query.page ?? 1) === 1) noteRow(deviceId, name, found, query);
  return found;
}

/** What else there is for whoever likes this category, the nearest first. */
async function neighbours(caller: Caller, { category = '', ...query }: SearchQuery, own: readonly StorylineBrief[]) {
  // Whoever looks for words or for somebody's work wants nothing else.
  if (own.length >= 2 * SHELF || query.searchTerm?.trim() || query._userId) return [];
  const near = aroundOf(category);
  if (!near.length) return [];
  const all = caller.store.overview.storylines().filter(matchStoryline(query, false)).filter(isNotBlocked(caller));
  const found: StorylineBrief[] = [];
  for (const name of near) {
    // Some of them stand in the rows above.
    if (found.length >= 4 * SHELF) break;
    // What only touches the neighbour is too far away.
    const more = all.filter(one => one.category === name && !own.includes(one));
    found.push(...(await order(more, query)));
  }
  return found;
}

/** The categories around one, and those around them. */
function aroundOf(category: string) {
  const near = NEAR[category] ?? [];
  const around = new Set([...near, ...near.flatMap(name => NEAR[name] ?? [])]);
  around.delete(category);
  return [...around];
}

/** Whether somebody looks for something: then it may be what they have seen. */
const isNarrow = ({ searchTerm, tags, _characterIds, ...query }: SearchQuery) =>
  Boolean(
    searchTerm?.trim() ||
      tags?.length ||
      _characterIds?.length ||
      query.category ||
      query.featured ||
      query.visualNovelReady ||
      query.dmReady ||
      query.dmV2 ||
      query._userId,
  );

/** "Discovery" begins with what somebody has not seen: as of its first page, or the next ones would skip as many. */
function seenBefore(store: Store, userId: string, seed = '') {
  const row = store.seen.get(userId);
  if (!row) return [];
  if (row.seed === seed) return row.before;
  return store.seen.change(userId, { seed, before: row.storylines }).before;
}

async function order<T extends Brief>(records: T[], query: SearchQuery): Promise<T[]> {
  const words = tellingWords(wordsOf(query.searchTerm ?? ''));
  if (!words.length) return ranked(records, query);
  const found: { record: T; value: number }[] = [];
  for await (const record of inSteps(records)) {
    const value = relevance(words, record);
    if (value > 0) found.push({ record, value });
  }
  found.sort((a, b) => b.value - a.value);
  // "Discovery" is for whoever looks for nothing: somebody who typed words wants what answers them best.
  if (['relevance', 'discovery', ''].includes(query.sortType ?? '')) return found.map(({ record }) => record);
  // In another order, what has only some of the words would stand above what has them all.
  const max = Math.floor(found[0]?.value ?? 0);
  const best = found.filter(({ value }) => value >= max);
  return ranked(
    best.map(({ record }) => record),
    query,
  );
}

const matches =
  ({ _userId, nsfw, tags }: SearchQuery, isOwn: boolean) =>
  (record: Brief) =>
    (!_userId || record._userId === _userId) &&
    (isOwn || (record.isOpen && (nsfw === true || !record.nsfw))) &&
    (!tags || tags.every(name => record.tags.includes(name)));

function matchStoryline(query: SearchQuery, isOwn: boolean) {
  const { category, _characterIds, targetAudience, excludeDemonetized } = query;
  const audiences = targetAudience?.split(',').filter(Boolean);
  const isMatch = matches(query, isOwn);
  return (storyline: StorylineBrief) =>
    isMatch(storyline) &&
    (!category || storyline.categories.includes(category)) &&
    // What is for everybody is for men, and for women.
    (!audiences?.length || storyline.audience === 'all' || audiences.includes(storyline.audience)) &&
    (!query.featured || storyline.featured) &&
    (!query.visualNovelReady || storyline.visualNovelReady) &&
    (!query.dmV2 || storyline.dmV2) &&
    (!query.dmReady || storyline.dmReady) &&
    (!excludeDemonetized || !storyline.isDemonetized) &&
    (!_characterIds || _characterIds.every(id => storyline.cast.includes(id)));
}
