/*
 * Defines the routes that list stories, characters, creators and tags, and the one that records
 * which stories were shown. Several handlers filter and rank light summaries first, cut out a
 * page, and only then load full records to build cards, so the costly work follows the page size.
 * Two kinds of memory link the calls: the weekly and promoted routes note per device what they
 * showed, and reported events add to the list of seen stories kept for each user.
 */
import { STORYLINE_CATEGORIES } from '@/constants/explore';
import { type Call, defineApiArea } from '../../kit/area';
import { getPageOfList } from '../../kit/lists';
import { fields, flag, list, number, optional, shortText, text } from '../../kit/shape';
import { mapInSteps } from '../../kit/yieldToOtherTasks';
import { createBlockedUserFilter, createFilterOfUsersBlockedByOwners } from '../users/blocks';
import { interleaveAuthors } from '../users/published';
import { createCharacterCard, createHomePageHeroCard, createStorylineCard } from './cards';
import { countExposure, EXPOSURE_SOURCES } from './exposures';
import { rememberCardsShownInHomePageRow } from './homePageRows';
import { findPromotedStorylines } from './promoted';
import { findStorylines, search } from './search';
import { type SearchQuery, searchQuery } from './types';
import { canReadWork } from './visibility';
import type { StorylineSummary } from './workSummaries';

/**
 * Of a longer history, only the last 5000 ids are kept.
 */
const MAX_SEEN = 5000;

type Reader = Pick<Call, 'store' | 'user' | 'language'>;

interface EventGroup {
  source: string;
  storyline: string[];
  character: string[];
}

/**
 * Limits each list of ids in a report, and again the number of story events taken from all its
 * groups together.
 */
const MAX_EVENTS = 500;
const ids = list(shortText, MAX_EVENTS);
const groups = list(fields<EventGroup>({ source: shortText, storyline: ids, character: ids }), EXPOSURE_SOURCES.length);

const keptQuery = { ...searchQuery, liked: optional(flag), saved: optional(flag) };

export const feedRoutes = defineApiArea(({ get, post }) => {
  get('search', { access: 'anyone', query: searchQuery }, ({ query, ...call }) => search(call, query));

  get('storylines/weekly-featured', { access: 'anyone', query: searchQuery }, async ({ query, ...call }) => {
    // The fixed sort and period come after the caller's query and so replace whatever it asked
    // for. The loop below depends on this order: the first story met in a category is its most
    // played.
    const found = await findStorylines(call, { ...query, sortType: 'mostChat', period: 'week' });
    const firsts = new Map<string | undefined, StorylineSummary>();
    for (const one of found) {
      // If a category has A (featured), B and C in this order, A is stored, B replaces it, and C
      // changes nothing because B isn't featured. If all are featured, A stays.
      const first = firsts.get(one.category);
      // Of each category, prefers the first story that isn't featured, because featured stories are already promoted
      // elsewhere.
      if (!first || (first.featured && !one.featured)) firsts.set(one.category, one);
    }
    // Follows the order of the constant, not of play counts; a category without a story is left
    // out.
    const best = STORYLINE_CATEGORIES.flatMap(name => firsts.get(name) ?? []);
    // The application shuffles these stories, so any of them may be visible.
    rememberCardsShownInHomePageRow(call.deviceId, 'weekly', best, { seen: best.length });
    return { data: await mapInSteps(best, ({ _id }) => createStorylineCard(call.store.storylines.need(_id), call)) };
  });

  get(
    'storylines/promoted-hero',
    {
      access: 'anyone',
      query: {
        limit: optional(number),
        page: optional(number),
        seed: optional(text),
        nsfw: optional(flag),
        targetAudience: optional(text),
      },
    },
    async ({ query: { limit = 10, page = 0, seed, nsfw, targetAudience }, ...call }) => {
      const promoted = await findPromotedStorylines(call, { nsfw, targetAudience, randomSeed: seed });
      // Callers count pages from 0, `getPageOfList` from 1.
      const { data, hasNext } = getPageOfList(promoted, { page: page + 1, limit });
      // The application shows only one of these stories at a time.
      if (page === 0) rememberCardsShownInHomePageRow(call.deviceId, 'promoted', data.slice(0, 1));
      const cards = await mapInSteps(data, ({ _id }) => createHomePageHeroCard(call.store.storylines.need(_id), call));
      return { data: cards, hasMore: hasNext };
    },
  );

  get(
    'search/related/:category',
    {
      access: 'anyone',
      query: {
        _id: text,
        pageSize: optional(number),
        getCharacter: optional(flag),
        getStoryline: optional(flag),
        nsfw: optional(flag),
      },
    },
    async ({
      params,
      query: { _id, pageSize = 10, getCharacter, getStoryline = true, nsfw },
      store,
      user,
      language,
    }) => {
      // Any category other than `character` is looked up as a storyline.
      const from = params.category === 'character' ? store.characters.need(_id) : store.storylines.need(_id);
      // The tags of private works must not be revealed.
      const tags = new Set(canReadWork(user, from) ? from.tags?.map(({ name }) => name) : []);
      // Blocks are checked from two sides: this filter is made for the reader, the next one for
      // the owner of the work that the list belongs to.
      const isShown = createBlockedUserFilter({ store, user });
      const mayStand = createFilterOfUsersBlockedByOwners(store, [from._userId]);
      const { overview, storylines, characters } = store;
      // Each entry carries a function instead of a finished card, so only cards on the returned
      // page are built. If `from` may not be read, `tags` is empty, every entry shares 0 tags, and
      // the stable sort leaves the order as it was.
      const related = [
        ...(getStoryline ? overview.storylines() : []).map(one => ({
          one,
          card: () => createStorylineCard(storylines.need(one._id), { store, language }),
        })),
        ...(getCharacter ? overview.characters() : []).map(one => ({
          one,
          card: () => createCharacterCard(characters.need(one._id), { store, language }),
        })),
      ]
        .filter(({ one }) => isShown(one) && mayStand(one) && one._id !== _id && one.isOpen && (nsfw || !one.nsfw))
        .map(({ one, card }) => ({
          card,
          _userId: one._userId,
          shared: one.tags.filter(name => tags.has(name)).length,
        }))
        .sort((a, b) => b.shared - a.shared);
      // Authors are interleaved across the whole ranking before the cut, so the page itself is
      // already mixed.
      return {
        data: await mapInSteps(getPageOfList(interleaveAuthors(related), { limit: pageSize }).data, ({ card }) =>
          card(),
        ),
      };
    },
  );

  get(
    'search/creators',
    { access: 'anyone', query: { searchTerm: optional(text), page: optional(number), pageSize: optional(number) } },
    ({ query: { searchTerm = '', page, pageSize }, store, user }) => {
      // An empty term is contained in every name, so without one all writers that the reader may
      // see are listed. Only the term is put in lower case here; `name` is compared as the
      // overview holds it.
      const wanted = searchTerm.trim().toLowerCase();
      const isShown = createBlockedUserFilter({ store, user });
      // `filter` makes a new array, so sorting it in place doesn't reorder the overview's own
      // list.
      const found = store.overview
        .users()
        .filter(({ _id, isWriter, name }) => isWriter && name.includes(wanted) && isShown({ _userId: _id }))
        .sort((a, b) => b.followerCount - a.followerCount);
      const { data } = getPageOfList(found, { page, limit: pageSize ?? 10 });
      const people = data.map(one => store.users.need(one._id));
      // Fields are picked by name, so a new field of the user record isn't sent unless it is added
      // here.
      return {
        data: people.map(
          ({ _id, username, cover, verifiedCreator, bio, followerCount, characterCount, storylineCount }) => ({
            _id,
            username,
            cover,
            verifiedCreator,
            bio,
            followerCount,
            characterCount,
            storylineCount,
          }),
        ),
      };
    },
  );

  // Reads `user._id` without a check, so it may be called only from routes that require a user.
  function listLikedOrSavedWorks(
    caller: Reader,
    { liked, ...query }: SearchQuery & { liked?: boolean },
    type: 'storyline' | 'character',
  ) {
    const { store, user } = caller;
    // Anything but `liked=true` means saved works, even if neither flag is given.
    const acts = store.activities.where({ _userId: user._id, type: liked ? 'likes' : 'collects' });
    // Reversed to put the latest reaction first. The ids may belong to stories and characters
    // alike; the `type` given to `search` separates them.
    const ids = acts.map(({ _storylineId, _characterId }) => _storylineId ?? _characterId ?? '').reverse();
    // `nsfw: true` overrides the query, so a work that somebody kept isn't hidden by that filter.
    return search(caller, { ...query, type, nsfw: true }, ids);
  }
  get('users/storylines/saved', { query: keptQuery }, ({ query, ...call }) =>
    listLikedOrSavedWorks(call, query, 'storyline'),
  );
  get('users/characters/saved', { query: keptQuery }, ({ query, ...call }) =>
    listLikedOrSavedWorks(call, query, 'character'),
  );

  get('tags/list', { access: 'anyone' }, ({ store }) => store.tags.all());

  get(
    'search/tag',
    { access: 'anyone', query: { searchTerm: optional(text), page: optional(number), pageSize: optional(number) } },
    ({ query: { searchTerm = '', page, pageSize }, store }) => {
      // Unlike the search for creators, this lowers both the term and the name.
      const wanted = searchTerm.trim().toLowerCase();
      return getPageOfList(
        store.tags.filter(({ name }) => name.toLowerCase().includes(wanted)),
        { page, limit: pageSize ?? 10 },
      );
    },
  );

  post('userActivities/feed-events', { access: 'anyone', body: { groups } }, ({ body, store, user }) => {
    // Repeats within one group count once, but the same story in two groups counts for both
    // sources: `[a, a, b]` and `[a]` become a, b and a.
    const events = body.groups.flatMap(({ source, storyline }) => [...new Set(storyline)].map(id => ({ id, source })));
    const sources = new Map<string, string[]>();
    // The three events of that example give a two sources and b one.
    for (const { id, source } of events.slice(0, MAX_EVENTS)) sources.set(id, [...(sources.get(id) ?? []), source]);
    // Ids that the overview doesn't know are skipped, so they are neither counted nor remembered.
    const shown = [...sources].flatMap(([id, sources]) => {
      const found = store.overview.storyline(id);
      if (found) countExposure(store, found, { sources, what: 'impressions', reader: user?._id });
      return found ? id : [];
    });
    // Without a user the impressions above still count, but there is nobody to remember them for.
    if (!user) return;
    const before = store.seen.get(user._id) ?? store.seen.add({ _id: user._id, storylines: [], before: [], seed: '' });
    // A set keeps the first position of an id, so `[a, b]` and `[a, c]` give `[a, b, c]`: seeing a
    // again doesn't make it recent, and it is still the first to be dropped at the limit.
    store.seen.change(user._id, { storylines: [...new Set([...before.storylines, ...shown])].slice(-MAX_SEEN) });
  });

  // Removes the whole record; the next reported event creates an empty one again.
  post('search/discovery/reset-seen', ({ user, store }) => {
    store.seen.remove(user._id);
  });
});
