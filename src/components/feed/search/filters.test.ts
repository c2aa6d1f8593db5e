/*
 * Checks the rules for search filters: reading a sort choice from a query and writing it back,
 * remembering the sorting of each content type, listing and counting active filters, and grouping
 * tags. The functions are called directly with plain objects, so nothing is rendered or requested.
 */
import { listTagTabs, searchTags } from '@/helpers/text/tagGroups';
import { createSortMemoryPerContentType } from '../explore/sortMemory';
import { countTagAndCategoryFilters, listActiveSearchFilters } from './listActiveSearchFilters';
import { changeSortType, createQueryFromSortChoice, getSortChoiceFromQuery } from './searchSorting';

// 'trending' is not kept for characters: public searches fall back to 'publishedAt' and own
// content to 'createdAt'. 'mostLike' is valid for them and stays.
it.each([
  [{ type: 'character', sortType: 'trending' }, false, 'publishedAt'],
  [{ type: 'character', sortType: 'trending' }, true, 'createdAt'],
  [{ type: 'character', sortType: 'mostLike' }, false, 'mostLike'],
  [{ sortType: 'weeklyFeatured' }, false, 'weeklyFeatured'],
  [{}, false, 'relevance'],
])('selects for query %j (own content: %s) the sort order %s', (query, isOwn, sortType) => {
  expect(getSortChoiceFromQuery(query, isOwn).sortType).toBe(sortType);
});

it('keeps only parameters that apply to the sort order, and clears disabled filters', () => {
  const choice = getSortChoiceFromQuery({ sortType: 'createdAt', sortOrder: 'asc', dmReady: true, dmV2: true }, false);
  // 'random' takes neither order nor period, so 'asc' goes back to 'desc'.
  expect(changeSortType(choice, 'random')).toMatchObject({ sortOrder: 'desc', period: undefined });
  const liked = changeSortType({ ...choice, ready: ['dmV2'] }, 'mostLike');
  expect(createQueryFromSortChoice(liked, false)).toEqual({
    sortType: 'mostLike',
    sortOrder: 'asc',
    period: 'all',
    visualNovelReady: undefined,
    dmReady: undefined,
    dmV2: true,
  });
  // The same choice is turned into a character query here, so the feature flag is dropped although
  // it is set.
  expect(createQueryFromSortChoice(liked, true)).toMatchObject({ period: 'all', dmV2: undefined });
  // 'createdAt' takes no period, so the key is absent altogether, while 'mostLike' above gets
  // 'all'.
  expect(createQueryFromSortChoice(choice, false)).not.toHaveProperty('period');
});

it('restores the sort order and filters of a content type when the user returns to it', () => {
  const memory = createSortMemoryPerContentType();
  const stories = { type: 'storyline', sortType: 'mostLike', sortOrder: 'asc', period: 'week', dmV2: true };
  const people = memory.change({ ...stories, searchTerm: 'x' }, 'character');
  expect(people).toMatchObject({ type: 'character', sortType: 'publishedAt', period: 'all', dmV2: undefined });
  // The values come from the memory, since `people` no longer contains them. The search term 'x'
  // does not return with them.
  expect(memory.change(people, 'storyline')).toEqual({
    ...stories,
    visualNovelReady: undefined,
    dmReady: undefined,
  });
});

// In the first row 'discovery' suppresses the period 'today'. In the second, selecting the whole
// audience counts as no filter. In the third, a character query shows neither audience, category
// nor period.
it.each([
  [{ sortType: 'discovery', period: 'today', category: 'mecha' }, ['male'], 'audience category sort'],
  [{ sortType: 'mostLike', sortOrder: 'asc', period: 'week' }, ['male', 'female', 'all'], 'sort order period'],
  [{ type: 'character', sortType: 'publishedAt', period: 'all', category: 'mecha' }, ['male'], 'sort'],
])('lists the active filters of query %j for audience %j', (query, audience, kinds) => {
  expect(
    listActiveSearchFilters(query, { audience })
      .map(({ kind }) => kind)
      .join(' '),
  ).toBe(kinds);
});

// One category and two tags make 3; for characters only the two tags count.
it('counts the category and the tags as filters, but no category for characters', () => {
  const query = { category: 'mecha', tags: ['a', 'b'] };
  expect([countTagAndCategoryFilters(query), countTagAndCategoryFilters({ ...query, type: 'character' })]).toEqual([
    3, 2,
  ]);
});

it('groups tags by type, and finds tags by a part of their name', () => {
  const tags = [
    { _id: '1', name: 'Slow Burn', type: 'mood', order: 2 },
    { _id: '2', name: 'Train', type: 'place', order: 1 },
    { _id: '3', name: 'Odd' },
    { _id: '4', name: 'Tender', type: 'mood', order: 2 },
  ];
  // The `order` values decide, not the input order: 'place' has 1 and comes before 'mood' with 2.
  // The tag without a type goes to 'other' at the end.
  expect(listTagTabs(tags, true)).toEqual(['category', 'place', 'mood', 'other']);
  expect(listTagTabs(tags, false)[0]).toBe('place');
  // Case and surrounding spaces in the search text must not matter.
  expect(searchTags(tags, 'mood', ' BURN ').map(({ _id }) => _id)).toEqual(['1']);
});
