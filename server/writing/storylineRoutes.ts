import { area } from '../../kit/area';
import { pageOf } from '../../kit/lists';
import { count, flag, line, optional } from '../../kit/shape';
import { storylinePage } from '../feeds/cards';
import { countExposure } from '../feeds/exposures';
import { giftersOf } from '../feeds/gifters';
import { storylineFor } from '../feeds/reading';
import { aiTools } from '../seed';

/** One storyline, as whoever wants to play it reads it. */
export const storylines = area(({ get }) => {
  get(
    'storylines/:storylineId',
    { access: 'anyone', query: { draft: optional(flag), src: optional(line) } },
    ({ params: { storylineId }, query, store, user, language }) => {
      const storyline = storylineFor({ store, user }, storylineId, query.draft);
      // Sent with the first look only.
      if (query.src) countExposure(store, storyline, { sources: [query.src], what: 'clicks', reader: user?._id });
      return storyline._userId === user?._id ? storyline : storylinePage(storyline, { language });
    },
  );

  /** Who has given most to a story. */
  get(
    'storylines/:storylineId/tips/leaderboard',
    { access: 'anyone', query: { page: optional(count), limit: optional(count) } },
    ({ params, query, store, user }) => {
      const { _id } = storylineFor({ store, user }, params.storylineId);
      const { data, page, totalPages } = pageOf(giftersOf({ store, user }, _id!), query);
      return { leaderboard: data, pagination: { page, totalPages } };
    },
  );

  /** What the caller has done with a story and its creator. */
  get('storylines/:storylineId/engagement-status', ({ params, store, user }) => {
    const { liked, saved, user: creator } = storylineFor({ store, user }, params.storylineId);
    const commented = store.comments.count({ _userId: user._id, _storylineId: params.storylineId }) > 0;
    return { liked, saved, commented, following: creator?.followed ?? false };
  });

  get('ai-tools', { access: 'anyone' }, () => aiTools);
});
