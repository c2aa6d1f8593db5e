/*
 * Answers a search for characters or storylines with one page of cards. The finders filter the
 * light summaries in `store.overview`, order them and mix authors; full records are read only for
 * the works on the page. Storyline searches without `among` are also filled up from related
 * categories and take account of what other home page rows have shown. Two kinds of state outlive
 * a request: the cards remembered per device and row, and the stories a user had seen when a seed
 * was first used.
 */
import type { Call } from '../../kit/area';
import { getPageOfList } from '../../kit/lists';
import { parseSearchWords } from '../../kit/searchWords';
import { table } from '../../kit/table';
import { iterateInSteps, mapInSteps } from '../../kit/yieldToOtherTasks';
import type { Store } from '../collections';
import { createBlockedUserFilter, createFilterOfUsersBlockedByOwners } from '../users/blocks';
import { interleaveAuthors } from '../users/published';
import { createCharacterCard, createStorylineCard } from './cards';
import {
  createHomePageRowKey,
  findWorksSeenInRowsAbove,
  isHomePageRow,
  isVisibleInNeighbouringRow,
  moveSeenWorksToEnd,
  rememberCardsShownInHomePageRow,
} from './homePageRows';
import { getSearchRelevance, isSortTypeMixingAuthors, removeCommonWords, sortWorks } from './ranking';
import type { SearchQuery } from './types';
import type { StorylineSummary, WorkSummary } from './workSummaries';

type Caller = Pick<Call<string, object, object, 'anyone'>, 'store' | 'user' | 'language'> & {
  deviceId?: string | null;
};

/** `among` limits the search to these ids; sorting by "createdAt" keeps their order. */
export async function search(caller: Caller, query: SearchQuery, among?: readonly string[]) {
  const { store, language } = caller;
  const to = { store, language, own: isOwnSearch(caller, query) };
  const [found, card] =
    query.type === 'character'
      ? [await findCharacters(caller, query), (id: string) => cardOf(store.characters.get(id), createCharacterCard)]
      : [
          await (among ? findStorylines(caller, query) : addRelatedStories(caller, query)),
          (id: string) => cardOf(store.storylines.get(id), createStorylineCard),
        ];
  const { data, hasNext, total } = getPageOfList<WorkSummary>(among ? keptOf(found, query, among) : found, {
    page: query.page,
    limit: query.pageSize,
  });
  return { data: await mapInSteps(data, ({ _id }) => card(_id)), hasNextPage: hasNext, totalCount: total };

  /** Works that were deleted while other requests ran are left out. */
  function cardOf<T>(record: T | undefined, show: (record: T, how: typeof to) => object) {
    return record ? [show(record, to)] : [];
  }
}

/**
 * With `among` = [a, b, c], a "createdAt" search yields a, b, c, or c, b, a if `sortOrder` is
 * "asc". A search term or another sort type keeps the order of `found`. `filter` makes a new
 * array, so sorting in place doesn't touch `found`.
 */
function keptOf(found: WorkSummary[], { sortType, sortOrder, searchTerm }: SearchQuery, among: readonly string[]) {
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
  const found = all.filter(matches(query, isOwn)).filter(createBlockedUserFilter(caller));
  // Mixes the authors, because an author often publishes all characters of a story at once.
  return mixAuthorsInPublicLists(caller, query, await order(found, query));
};

const mixAuthorsInPublicLists = <T extends WorkSummary>(caller: Caller, query: SearchQuery, all: T[]) =>
  isOwnSearch(caller, query) || query.searchTerm?.trim() || !isSortTypeMixingAuthors(query.sortType)
    ? all
    : interleaveAuthors(all);

export async function findStorylines(caller: Caller, query: SearchQuery): Promise<StorylineSummary[]> {
  const { store, user } = caller;
  const isOwn = isOwnSearch(caller, query);
  const { sortType = query.featured ? 'promoted' : undefined } = query;
  const all = isOwn ? await store.overview.storylinesOf(query._userId!) : store.overview.storylines();
  const authors = (query._characterIds ?? []).map(id => store.overview.glance('characters', id)?._userId);
  const mayStand = createFilterOfUsersBlockedByOwners(store, authors);
  const matching = all
    .filter(matchStoryline(query, isOwn))
    .filter(createBlockedUserFilter(caller))
    .filter(one => isOwn || mayStand(one));
  const ordered = await order(matching, { ...query, sortType });
  const found = mixAuthorsInPublicLists(caller, query, ordered);
  // Seen stories sink only in an unfiltered "discovery" list of a signed-in user. Both groups keep
  // their order: a, b, c, d with b seen becomes a, c, d, b.
  if (query.sortType !== 'discovery' || !user || isSpecificSearch(query)) return found;
  const seen = new Set(seenBefore(store, user._id, query.randomSeed));
  return [...found.filter(({ _id }) => !seen.has(_id)), ...found.filter(({ _id }) => seen.has(_id))];
}

/**
 * Rows are filled up to this number. Twice as many own matches (14) make related stories
 * unnecessary, and collecting them stops at four times as many (28).
 */
const MIN_STORIES_IN_ROW = 7;

/**
 * Order counts, because stories of the first category named are tried first. Links needn't be
 * mutual: academy names sliceOfLife, but not the reverse.
 */
const RELATED_CATEGORIES: Readonly<Record<string, readonly string[]>> = table({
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
 * Without a category `near` is empty, so only the order of `all` can change. Outside the home page
 * `met` is empty and every work counts as new.
 */
async function addRelatedStories(caller: Caller, query: SearchQuery) {
  const all = await findStorylines(caller, query);
  const near = await findRelatedCategoryStories(caller, query, all);
  const { deviceId = null } = caller;
  const name = isHomePageRow(query) ? createHomePageRowKey(query) : null;
  // There must be no `await` between here and `rememberCardsShownInHomePageRow`, because several rows may be requested at once.
  const met = name ? findWorksSeenInRowsAbove(deviceId, name) : new Map<string, number>();
  const isNew = ({ _id }: WorkSummary) => !met.has(_id);
  // Say the category has 3 stories, 1 of them new, and `near` has 2 new ones. Then 6 are missing,
  // `more` gets 2, and `rest` is 7 - 3 - 2 = 2, so up to 2 works already shown elsewhere are
  // repeated.
  const missing = Math.max(0, MIN_STORIES_IN_ROW - all.filter(isNew).length);
  const more = near.filter(isNew).slice(0, missing);
  // Repeats works from other rows if the row would otherwise not fill the window.
  const again = moveSeenWorksToEnd(near, met).filter(one => !isNew(one));
  // Never negative, because `slice` would then count its end from the back.
  const rest = Math.max(0, MIN_STORIES_IN_ROW - all.length - more.length);
  const others = moveSeenWorksToEnd([...more, ...again.slice(0, rest)], met);
  const own = moveSeenWorksToEnd(all, met);
  // Works of the category come first, except those visible in a neighbouring row.
  const isFar = ({ _id }: WorkSummary) => !isVisibleInNeighbouringRow(met.get(_id));
  const found = query.category ? [...own.filter(isFar), ...others, ...own.filter(one => !isFar(one))] : own;
  if (name && (query.page ?? 1) === 1) rememberCardsShownInHomePageRow(deviceId, name, found, query);
  return found;
}

/**
 * Takes `category` out of the query, because `matchStoryline` would otherwise demand it of the
 * related stories too.
 */
async function findRelatedCategoryStories(
  caller: Caller,
  { category = '', ...query }: SearchQuery,
  own: readonly StorylineSummary[],
) {
  if (own.length >= 2 * MIN_STORIES_IN_ROW || query.searchTerm?.trim() || query._userId) return [];
  const near = listRelatedCategories(category);
  if (!near.length) return [];
  const all = caller.store.overview
    .storylines()
    .filter(matchStoryline(query, false))
    .filter(createBlockedUserFilter(caller));
  const found: StorylineSummary[] = [];
  // The limit is checked between categories, so none is cut short: 20 stories from the first and
  // 15 from the second make 35, and the third is skipped.
  for (const name of near) {
    // Finds more than needed, because the rows above may show some of them.
    if (found.length >= 4 * MIN_STORIES_IN_ROW) break;
    // `category` is a single value and the names are unique, so no story is picked for two names.
    // `includes` compares by identity, which needs `own` to hold the same summary objects as the
    // overview.
    const more = all.filter(one => one.category === name && !own.includes(one));
    found.push(...(await order(more, query)));
  }
  return found;
}

function listRelatedCategories(category: string) {
  const near = RELATED_CATEGORIES[category] ?? [];
  // Direct neighbours come first, then theirs. For academy that gives sliceOfLife, comedy, drama,
  // romance; academy itself returns through comedy and is deleted below.
  const around = new Set([...near, ...near.flatMap(name => RELATED_CATEGORIES[name] ?? [])]);
  around.delete(category);
  return [...around];
}

const isSpecificSearch = ({ searchTerm, tags, _characterIds, ...query }: SearchQuery) =>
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

/**
 * The stories that the user had seen when this list was first loaded. Later pages need the same state, otherwise they
 * would skip stories.
 */
function seenBefore(store: Store, userId: string, seed = '') {
  const row = store.seen.get(userId);
  if (!row) return [];
  // If seed x was first used when `storylines` was [a], `before` stays [a] for x while
  // `storylines` grows to [a, b]. Seed y then stores [a, b] as its own starting point.
  if (row.seed === seed) return row.before;
  return store.seen.change(userId, { seed, before: row.storylines }).before;
}

async function order<T extends WorkSummary>(records: T[], query: SearchQuery): Promise<T[]> {
  const words = removeCommonWords(parseSearchWords(query.searchTerm ?? ''));
  // A term made up of common words counts as no search, so it lists all records instead of none.
  if (!words.length) return sortWorks(records, query);
  const found: { record: T; value: number }[] = [];
  for await (const record of iterateInSteps(records)) {
    const value = getSearchRelevance(words, record);
    if (value > 0) found.push({ record, value });
  }
  found.sort((a, b) => b.value - a.value);
  // The "discovery" order makes no sense for a text search, so the best matches come first.
  if (['relevance', 'discovery', ''].includes(query.sortType ?? '')) return found.map(({ record }) => record);
  // In any other order, only works with the most matching words are listed; partial matches could come first otherwise.
  const max = Math.floor(found[0]?.value ?? 0);
  const best = found.filter(({ value }) => value >= max);
  return sortWorks(
    best.map(({ record }) => record),
    query,
  );
}

/**
 * Own searches skip the checks of `isOpen` and `nsfw`; otherwise `nsfw` must be exactly true to
 * let such works in. A work needs all given tags, and an empty list lets everything pass.
 */
const matches =
  ({ _userId, nsfw, tags }: SearchQuery, isOwn: boolean) =>
  (record: WorkSummary) =>
    (!_userId || record._userId === _userId) &&
    (isOwn || (record.isOpen && (nsfw === true || !record.nsfw))) &&
    (!tags || tags.every(name => record.tags.includes(name)));

/**
 * Flags only narrow the search: false or missing lets both kinds through. "a,,b" gives the
 * audiences a and b, and works for "all" fit either. A story needs every character asked for, not
 * just one.
 */
function matchStoryline(query: SearchQuery, isOwn: boolean) {
  const { category, _characterIds, targetAudience, excludeDemonetized } = query;
  const audiences = targetAudience?.split(',').filter(Boolean);
  const isMatch = matches(query, isOwn);
  return (storyline: StorylineSummary) =>
    isMatch(storyline) &&
    (!category || storyline.categories.includes(category)) &&
    (!audiences?.length || storyline.audience === 'all' || audiences.includes(storyline.audience)) &&
    (!query.featured || storyline.featured) &&
    (!query.visualNovelReady || storyline.visualNovelReady) &&
    (!query.dmV2 || storyline.dmV2) &&
    (!query.dmReady || storyline.dmReady) &&
    (!excludeDemonetized || !storyline.isDemonetized) &&
    (!_characterIds || _characterIds.every(id => storyline.cast.includes(id)));
}
