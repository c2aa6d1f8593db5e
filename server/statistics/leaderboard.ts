import { area } from '../../kit/area';
import { notFound } from '../../kit/errors';
import { flag, line, optional } from '../../kit/shape';
import { boardOf, type Segment } from '../earning/boards';

const SEGMENTS: readonly string[] = ['total', 'storyline', 'referral', 'donation', 'messages'] satisfies Segment[];

export const leaderboard = area(({ get }) => {
  get(
    'leaderboard/:segment/:period',
    { access: 'anyone', query: { date: optional(line), includeNsfw: optional(flag) } },
    async ({ params: { segment, period }, query, store, user }) => {
      if (!SEGMENTS.includes(segment) || (period !== 'daily' && period !== 'monthly')) throw notFound('This board');
      return {
        rankings: await boardOf({ store, user }, { ...query, segment: segment as Segment, period }),
        lastUpdatedAt: new Date().toISOString(),
      };
    },
  );
});
