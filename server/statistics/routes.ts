/*
 * Defines the routes for creators' statistics and earnings. Each route checks its query with the
 * readers at the top, turns periods and dates into numbers, and leaves the counting to the
 * imported functions. Rankings are computed in full for every request and cut to the wanted part
 * afterwards.
 */
import type { StatisticsAnswers } from '@/types/answers/statistics';
import { defineApiArea } from '../../kit/area';
import { badRequest, forbidden } from '../../kit/errors';
import { getPageBounds } from '../../kit/lists';
import { type InputReader, number, oneOf, optional, shortText } from '../../kit/shape';
import { summarizeReferrals } from '../earning/friends';
import { toDayNumber } from './dailyStatistics';
import { getStorylineInsights } from './insights';
import { getProfileStats } from './profile';
import { getEarningTrends, getEngagementTrends } from './trends';
import { RANKING_MEASURES, type RankingMeasure, rankWorksOfUser, toContentStats } from './workRanking';

const period = oneOf('7', '30', '90');
/**
 * The accepted names come from the measures themselves, so a new measure can be requested without
 * a change here.
 */
const sortBy = oneOf(...(Object.keys(RANKING_MEASURES) as RankingMeasure[]));
const contentType = oneOf('all', 'storyline', 'character', 'voice');
const ALL = ['storyline', 'character', 'voice'] as const;

/**
 * A text that isn't a date gives NaN, which would make every later comparison of days false, so it
 * is refused here.
 */
const dayNumber: InputReader<number> = (value, name) => {
  const found = toDayNumber(shortText(value, name));
  if (Number.isNaN(found)) throw badRequest(`"${name}" must be a date.`);
  return found;
};

/**
 * The current day belongs to the period: if today is day 100, a period of 7 starts on day 94.
 */
const getFirstDayOfPeriod = (days: string | undefined) => (days ? toDayNumber() - Number(days) + 1 : undefined);

export const statistics = defineApiArea<StatisticsAnswers>(({ get }) => {
  get('creator-stats/profile', ({ store, user }) => getProfileStats(store, user));

  get(
    'creator-stats/engagement-trends',
    {
      query: {
        period,
        groupBy: optional(oneOf('day')),
        type: optional(oneOf('likes', 'comments', 'start-chat', 'collects', 'messages', 'users', 'earnings')),
      },
    },
    ({ query, store, user, language }) => getEngagementTrends(store, user, Number(query.period), language),
  );

  get(
    'creator-stats/top-content',
    {
      query: {
        limit: optional(number),
        period: optional(period),
        type: contentType,
        sortBy,
        voiceSortBy: optional(oneOf('users', 'voiceUsage')),
      },
    },
    async ({ query, store, user }) => {
      const { type } = query;
      const { limit } = getPageBounds({ limit: query.limit ?? 5 });
      // With type `voice`, stories and characters are listed too, ranked by the same measure as
      // the voices. Works with a value of zero are dropped before the limit applies, so a list can
      // be shorter than the limit or empty.
      const best = async (kind: (typeof ALL)[number], sortBy: RankingMeasure) =>
        type === 'all' || type === 'voice' || type === kind
          ? (await rankWorksOfUser(store, user, { kinds: [kind], sortBy, from: getFirstDayOfPeriod(query.period) }))
              .filter(({ totals }) => RANKING_MEASURES[sortBy](totals) > 0)
              .slice(0, limit)
              .map(toContentStats)
          : [];
      // When all types are wanted, voices have their own order, because `sortBy` then applies to
      // stories and characters.
      return {
        storylines: await best('storyline', query.sortBy),
        characters: await best('character', query.sortBy),
        voices: await best('voice', type === 'all' ? (query.voiceSortBy ?? 'voiceUsage') : query.sortBy),
      };
    },
  );

  get(
    'creator-stats/all-content',
    {
      query: {
        type: contentType,
        sortBy,
        sortOrder: optional(oneOf('desc', 'asc')),
        limit: optional(number),
        offset: optional(number),
        period: optional(period),
        dateFrom: optional(dayNumber),
        dateTo: optional(dayNumber),
      },
    },
    async ({ query, store, user }) => {
      const { type, sortBy, sortOrder, dateFrom, dateTo } = query;
      const { limit } = getPageBounds({ limit: query.limit });
      // An offset of 2.7 becomes 2, and a negative one 0.
      const offset = Math.max(0, Math.trunc(query.offset ?? 0));
      // A period takes precedence over `dateFrom`, while `dateTo` applies in both cases.
      const places = await rankWorksOfUser(store, user, {
        kinds: type === 'all' ? ALL : [type],
        sortBy,
        isRising: sortOrder === 'asc',
        from: getFirstDayOfPeriod(query.period) ?? dateFrom,
        to: dateTo,
      });
      // With three works and a limit of 2, there is more at offset 0 (3 > 2) but not at offset 2
      // (3 > 4 is false).
      return {
        items: places.slice(offset, offset + limit).map(toContentStats),
        hasMore: places.length > offset + limit,
      };
    },
  );

  get(
    'creator-stats/storyline-insights',
    { query: { _storylineId: shortText, period: oneOf('7', '30', '90', 'all') } },
    ({ query: { _storylineId, period }, store, user, language }) => {
      const storyline = store.storylines.need(_storylineId);
      const { admin, adminLevel = 0 } = user;
      // An admin without a level counts as level 0 and is refused like any other user.
      const isStaff = admin === true && adminLevel >= 1 && adminLevel <= 3;
      if (storyline._userId !== user._id && !isStaff)
        throw forbidden('Only the author can see the statistics of a story.');
      return getStorylineInsights(store, storyline, period === 'all' ? period : Number(period), language);
    },
  );

  get(
    'earnings/user/chart',
    { query: { period, type: optional(oneOf('referral', 'storyline', 'partner')) } },
    async ({ query: { period, type }, store, user, language }) => {
      const earned = getEarningTrends(store, user, { period: Number(period), source: type ?? 'all', language });
      // Only the chart of referrals needs the summary of invited users, so the other charts are
      // answered without loading it.
      if (type !== 'referral') return { data: earned };
      const { activeDownline, monthlyTop3Downline } = await summarizeReferrals(store, user);
      return { data: { ...earned, statistics: { ...earned.statistics, activeDownline }, monthlyTop3Downline } };
    },
  );
});
