/*
 * Answers requests for a storyline's page, its top gifters, the reader's own relation to it, and
 * the list of AI tools. The storyline routes first fetch the record with `getStorylineForReader`,
 * which is given the reader, and continue only with what it returns.
 */
import { defineApiArea } from '../../kit/area';
import { getPageOfList } from '../../kit/lists';
import { count, flag, optional, shortText } from '../../kit/shape';
import { translateLabel } from '../../kit/translations';
import { createStorylinePageData } from '../feeds/cards';
import { countExposure } from '../feeds/exposures';
import { listTopGifters } from '../feeds/giftLeaderboard';
import { getStorylineForReader } from '../feeds/workPages';
import { aiTools } from '../seed';

export const storylines = defineApiArea(({ get }) => {
  get(
    'storylines/:storylineId',
    { access: 'anyone', query: { draft: optional(flag), src: optional(shortText) } },
    ({ params: { storylineId }, query, store, user, language }) => {
      const storyline = getStorylineForReader({ store, user }, storylineId, query.draft);
      // The application sends the source only when the page is first opened.
      if (query.src) countExposure(store, storyline, { sources: [query.src], what: 'clicks', reader: user?._id });
      // The owner gets the record itself, for example for editing. Other readers get the page data
      // made from it, in their language.
      return storyline._userId === user?._id ? storyline : createStorylinePageData(storyline, { language });
    },
  );

  get(
    'storylines/:storylineId/tips/leaderboard',
    { access: 'anyone', query: { page: optional(count), limit: optional(count) } },
    ({ params, query, store, user }) => {
      // Fetched before the gifts are listed, so the leaderboard goes through the same access
      // decision as the page.
      const { _id } = getStorylineForReader({ store, user }, params.storylineId);
      const { data, page, totalPages } = getPageOfList(listTopGifters({ store, user }, _id!), query);
      return { leaderboard: data, pagination: { page, totalPages } };
    },
  );

  // Without `access: 'anyone'`, the handler relies on a signed-in user and reads `user._id`
  // directly.
  get('storylines/:storylineId/engagement-status', ({ params, store, user }) => {
    const { liked, saved, user: creator } = getStorylineForReader({ store, user }, params.storylineId);
    const commented = store.comments.count({ _userId: user._id, _storylineId: params.storylineId }) > 0;
    // Without creator data there is nobody to follow, so the answer is false.
    return { liked, saved, commented, following: creator?.followed ?? false };
  });

  // Each tool is spread into a new object, so the translation doesn't change the shared `aiTools`
  // list. A tool without a description stays without one.
  get('ai-tools', { access: 'anyone' }, ({ language }) =>
    aiTools.map(tool => ({
      ...tool,
      name: translateLabel(language, tool.name),
      description: tool.description && translateLabel(language, tool.description),
    })),
  );
});
