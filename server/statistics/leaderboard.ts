/*
 * Answers requests for a leaderboard, which anyone may read, by checking the segment and period of
 * the path and passing them on with the query.
 */
import { defineApiArea } from '../../kit/area';
import { notFound } from '../../kit/errors';
import { flag, optional, shortText } from '../../kit/shape';
import { type LeaderboardKind, loadLeaderboard } from '../earning/leaderboards';

/**
 * The wide type lets `includes` take any string, while `satisfies` still rejects names that aren't
 * kinds of leaderboard.
 */
const SEGMENTS: readonly string[] = [
  'total',
  'storyline',
  'referral',
  'donation',
  'messages',
] satisfies LeaderboardKind[];

export const leaderboard = defineApiArea(({ get }) => {
  get(
    'leaderboard/:segment/:period',
    { access: 'anyone', query: { date: optional(shortText), includeNsfw: optional(flag) } },
    async ({ params: { segment, period }, query, store, user }) => {
      // The cast below relies on this check.
      if (!SEGMENTS.includes(segment) || (period !== 'daily' && period !== 'monthly')) throw notFound('This board');
      return {
        rankings: await loadLeaderboard({ store, user }, { ...query, segment: segment as LeaderboardKind, period }),
        lastUpdatedAt: new Date().toISOString(),
      };
    },
  );
});
