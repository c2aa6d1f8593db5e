import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { Store } from '../collections';
import type { Call } from '../kit/area';
import { pageOf } from '../kit/lists';
import { flag, list, maybe, number, oneOf, text } from '../kit/shape';
import { characterCard, storylineCard } from './cards';
import { isTagged, ranked, relevance } from './ranking';
import { isOpen, isWelcome } from './reading';

export const searchQuery = {
  type: maybe(text),
  page: maybe(number),
  pageSize: maybe(number),
  sortType: maybe(text),
  sortOrder: maybe(oneOf('asc', 'desc')),
  period: maybe(text),
  randomSeed: maybe(text),
  searchTerm: maybe(text),
  tags: maybe(list(text)),
  category: maybe(text),
  featured: maybe(flag),
  visualNovelReady: maybe(flag),
  dmReady: maybe(flag),
  dmV2: maybe(flag),
  _characterIds: maybe(list(text)),
  nsfw: maybe(flag),
  /** Keys joined by commas. */
  targetAudience: maybe(text),
  /** Whose work: their own list when it is the caller, what everybody may see otherwise. */
  _userId: maybe(text),
  excludeDemonetized: maybe(flag),
};

export type SearchQuery = { -readonly [K in keyof typeof searchQuery]?: ReturnType<(typeof searchQuery)[K]> };
type Caller = Pick<Call<string, object, object, 'anyone'>, 'store' | 'user' | 'language'>;

/** One page of storylines or characters, as cards; of `among` only, which "createdAt" leaves in its order. */
export function search(caller: Caller, query: SearchQuery, among?: readonly string[]) {
  const to = { language: caller.language, own: isOwnSearch(caller, query) };
  const [found, card] =
    query.type === 'character'
      ? [findCharacters(caller, query), characterCard]
      : [findStorylines(caller, query), storylineCard];
  const { data, hasNext, total } = pageOf<Storyline | Character>(among ? keptOf(found, query, among) : found, {
    page: query.page,
    limit: query.pageSize,
  });
  return { data: data.map(record => card(record, to)), hasNextPage: hasNext, totalCount: total };
}

function keptOf(
  found: (Storyline | Character)[],
  { sortType, sortOrder, searchTerm }: SearchQuery,
  among: readonly string[],
) {
  const places = new Map(among.map((id, place) => [id, place]));
  const kept = found.filter(({ _id }) => places.has(_id ?? ''));
  if (sortType !== 'createdAt' || searchTerm) return kept;
  const direction = sortOrder === 'asc' ? -1 : 1;
  return kept.sort((a, b) => direction * (places.get(a._id!)! - places.get(b._id!)!));
}

const isOwnSearch = ({ user }: Caller, { _userId }: SearchQuery) => user !== null && _userId === user._id;

const findCharacters = (caller: Caller, query: SearchQuery) => {
  const found = caller.store.characters.filter(matchCharacter(query, isOwnSearch(caller, query)));
  return order(found.filter(isWelcome(caller)), query, wordsOfCharacter);
};

/** All that answer the query, in its order. */
export function findStorylines(caller: Caller, query: SearchQuery): Storyline[] {
  const { store, user } = caller;
  const found = store.storylines.filter(matchStoryline(query, isOwnSearch(caller, query))).filter(isWelcome(caller));
  const seen = query.sortType === 'discovery' && user ? seenBefore(store, user._id, query.randomSeed) : [];
  const fresh = found.filter(({ _id }) => !seen.includes(_id));
  return order(fresh.length ? fresh : found, query, wordsOfStoryline);
}

/** "Discovery" leaves out what somebody has seen: as of its first page, or the next ones would skip as many. */
function seenBefore(store: Store, userId: string, seed = '') {
  const row = store.seen.get(userId);
  if (!row) return [];
  if (row.seed === seed) return row.before;
  return store.seen.change(userId, { seed, before: row.storylines }).before;
}

type Words = [names: (string | undefined)[], texts: (string | undefined)[]];

function order<T extends Storyline | Character>(records: T[], query: SearchQuery, wordsOf: (record: T) => Words): T[] {
  const { searchTerm = '' } = query;
  if (!searchTerm.trim()) return ranked(records, query);
  const found = records
    .map(record => ({ record, value: relevance(searchTerm, ...wordsOf(record)) }))
    .filter(({ value }) => value > 0);
  const best = found.sort((a, b) => b.value - a.value).map(({ record }) => record);
  return query.sortType && query.sortType !== 'relevance' ? ranked(best, query) : best;
}

const copies = ({ searchFields = {} }: Storyline | Character, field: string) =>
  Object.values(searchFields).map(copy => copy[field] as string | undefined);

const wordsOfStoryline = (one: Storyline): Words => [
  [one.title, ...copies(one, 'title'), ...(one.characterSnapshots ?? []).map(({ name }) => name)],
  [one.plotSummary, one.creatorUsername, one.category, ...(one.tagSnapshots ?? []).map(({ name }) => name)],
];
const wordsOfCharacter = (one: Character): Words => [
  [one.name, ...copies(one, 'name')],
  [one.descriptionSummary, one.creatorUsername, ...(one.tags ?? []).map(({ name }) => name)],
];

function matches(record: Storyline | Character, { _userId, nsfw }: SearchQuery, isOwn: boolean) {
  if (_userId && record._userId !== _userId) return false;
  return isOwn || (isOpen(record) && (nsfw === true || !record.nsfw));
}

const matchCharacter = (query: SearchQuery, isOwn: boolean) => (character: Character) =>
  matches(character, query, isOwn) && isTagged(character.tags, query.tags);

function matchStoryline(query: SearchQuery, isOwn: boolean) {
  const { category, tags, _characterIds, targetAudience, excludeDemonetized } = query;
  const audiences = targetAudience?.split(',').filter(Boolean);
  return (storyline: Storyline) =>
    matches(storyline, query, isOwn) &&
    (!category || storyline.category === category) &&
    isTagged(storyline.tagSnapshots, tags) &&
    (!audiences?.length || audiences.includes(storyline.targetAudience?.gender ?? 'all')) &&
    (!query.featured || storyline.featured === true) &&
    (!query.visualNovelReady || storyline.visualNovelReady === true) &&
    (!query.dmV2 || storyline.dmV2Ready === true) &&
    (!query.dmReady || Boolean(storyline._dmConfigId || storyline.dmV2Ready)) &&
    (!excludeDemonetized || storyline.monetized !== false) &&
    (!_characterIds || _characterIds.every(id => storyline.characterSnapshots?.some(({ _id }) => _id === id)));
}
