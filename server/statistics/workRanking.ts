/*
 * Ranks a user's works by one measure over a period. The daily rows are grouped by work first,
 * then the works of each wanted kind are listed and given their totals, and sorting comes last.
 * Since the list of works leads, a work without rows still gets a place, and rows that match no
 * listed work are ignored. `toContentStats` shapes a place for the client.
 */
import type { ContentKind, ContentStats } from '@/types/statistics';
import { iterateInSteps } from '../../kit/yieldToOtherTasks';
import type { Store } from '../collections';
import type { User } from '../users/types';
import { type CountsByDay, groupCountsByDay, type StatisticsTotals, sumCountsOfPeriod } from './dailyStatistics';
import type { DailyStatistics } from './types';

export const RANKING_MEASURES = {
  chatCount: ({ chats }: StatisticsTotals) => chats,
  messages: ({ messages }: StatisticsTotals) => messages,
  users: ({ readers }: StatisticsTotals) => readers,
  likeCount: ({ likes }: StatisticsTotals) => likes,
  commentCount: ({ comments }: StatisticsTotals) => comments,
  collectCount: ({ saves }: StatisticsTotals) => saves,
  earnings: ({ earnings }: StatisticsTotals) => earnings,
  voiceUsage: ({ voiceUses }: StatisticsTotals) => voiceUses,
  duration: ({ voiceMs }: StatisticsTotals) => voiceMs,
};
export type RankingMeasure = keyof typeof RANKING_MEASURES;

interface Wish {
  kinds: readonly ContentKind[];
  sortBy: RankingMeasure;
  /**
   * Left out, the highest value comes first.
   */
  isRising?: boolean;
  /** First day of the period, as a day number. Without `from` and `to`, the whole time counts. */
  from?: number;
  /**
   * Last day, itself included: the same number in both fields covers a single day.
   */
  to?: number;
}

type Work = Pick<ContentStats, '_id' | 'title' | 'name' | 'cover' | 'imageUrl'>;

interface Place {
  work: Work;
  kind: ContentKind;
  totals: StatisticsTotals;
}

/**
 * Shared by all works without rows, so it must stay empty.
 */
const NOTHING: CountsByDay = new Map();

export async function rankWorksOfUser(
  store: Store,
  { _id: _userId }: User,
  { kinds, sortBy, isRising, from, to }: Wish,
): Promise<Place[]> {
  // One pass over the rows saves a query for each work; a work may have several rows.
  const rows = new Map<string, DailyStatistics[]>();
  for await (const row of store.tallies.gently({ _userId })) {
    const own = rows.get(row._workId);
    if (own) own.push(row);
    else rows.set(row._workId, [row]);
  }
  // Functions, so that only the wanted kinds are loaded.
  const works: Record<ContentKind, () => Work[] | Promise<Work[]>> = {
    storyline: () => store.overview.storylinesOf(_userId),
    character: () => store.overview.charactersOf(_userId),
    voice: () => store.voices.where({ _userId }),
  };
  const value = RANKING_MEASURES[sortBy];
  const places: Place[] = [];
  for (const kind of kinds)
    for await (const work of iterateInSteps(await works[kind]())) {
      const days = rows.has(work._id) ? groupCountsByDay(rows.get(work._id)!) : NOTHING;
      places.push({ work, kind, totals: sumCountsOfPeriod(days, from, to) });
    }
  // With 5 and 9 the difference is -4, which becomes 4 when falling, so 9 goes first. Equal values
  // keep the order of `kinds` and of their lists.
  return places.sort((a, b) => (isRising ? 1 : -1) * (value(a.totals) - value(b.totals)));
}

/**
 * Only storylines have a title. Characters and voices fall back to `imageUrl` when their cover is
 * undefined.
 */
export const toContentStats = ({ work: { _id, title, name, cover, imageUrl }, kind, totals }: Place): ContentStats => ({
  _id,
  contentType: kind,
  ...(kind === 'storyline' ? { title } : { name }),
  ...(cover === undefined && kind !== 'storyline' ? { imageUrl } : { cover }),
  engagement: {
    chatCount: totals.chats,
    likeCount: totals.likes,
    commentCount: totals.comments,
    collectCount: totals.saves,
  },
  totalMessages: totals.messages,
  uniqueUsers: totals.readers,
  totalEarnings: totals.earnings,
  voiceUsageCount: totals.voiceUses,
  voiceDurationMs: totals.voiceMs,
});
