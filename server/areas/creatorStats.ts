/*
 * Answers one route with the insights of a storyline over 7, 30 or 90 days or its whole time, for
 * its author and for staff.
 */
import { insightsOf } from '../feeds/insights';
import { area } from '../kit/area';
import { forbidden } from '../kit/errors';
import { line, oneOf } from '../kit/shape';

/** How their work does, for those who made it. */
export const creatorStats = area(({ get }) => {
  get(
    'creator-stats/storyline-insights',
    { query: { _storylineId: line, period: oneOf('7', '30', '90', 'all') } },
    ({ query: { _storylineId, period }, store, user, language }) => {
      const storyline = store.storylines.need(_storylineId);
      const { admin, adminLevel = 0 } = user;
      // An admin without a level counts as level 0 and is treated like any other member.
      const isStaff = admin === true && adminLevel >= 1 && adminLevel <= 3;
      if (storyline._userId !== user._id && !isStaff) throw forbidden('Only its author sees how a story does.');
      return insightsOf(store, storyline, period === 'all' ? period : Number(period), language);
    },
  );
});
