/*
 * Sums up an author's statistics for the profile. Every figure is computed for the four periods of
 * `spansOf`, and `metric` turns the four numbers into a total, the current month and a trend. Both
 * must keep the same order of periods, since the numbers are matched by position only.
 */
import type { CreatorMetric, CreatorProfileStats } from '@/types/statistics';
import type { Store } from '../collections';
import type { User } from '../users/types';
import { groupCountsByDay, type StatisticsTotals, sumCountsOfPeriod, toDayNumber } from './dailyStatistics';

/**
 * First and last day of four periods: all time, this month, the complete days of this month, and the same number of
 * days in the last month.
 */
function spansOf(now: Date) {
  const [year, month, date] = [now.getFullYear(), now.getMonth(), now.getDate()];
  const first = toDayNumber(new Date(year, month, 1).getTime());
  // In January the month is -1, which Date reads as December of the year before.
  const firstBefore = toDayNumber(new Date(year, month - 1, 1).getTime());
  // On 3 March the third period is 1 to 2 March and the fourth 1 to 2 February. On the first of a
  // month both are empty. On 31 March the fourth stops at the end of February instead of running
  // into March.
  return [
    [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY],
    [first, Number.POSITIVE_INFINITY],
    [first, first + date - 2],
    [firstBefore, Math.min(firstBefore + date - 2, first - 1)],
  ] as const;
}

/** The current day isn't compared, because it isn't over. */
function metric([total = 0, currentMonth = 0, finished = 0, previousMonth = 0]: readonly number[]): CreatorMetric {
  // With 6 now and 4 before, the trend is 50. Growth from nothing counts as 100, and nothing in
  // both periods as 0.
  const growth = previousMonth > 0 ? (100 * (finished - previousMonth)) / previousMonth : finished > 0 ? 100 : 0;
  return { total, currentMonth, previousMonth, trend: Math.round(growth * 10) / 10, difference: currentMonth };
}

export async function getProfileStats(
  store: Store,
  { _id: _userId }: User,
  now = new Date(),
): Promise<CreatorProfileStats> {
  const spans = spansOf(now);
  // The author has tallies of their own, stored with the user's id as `_workId`.
  const days = groupCountsByDay(store.tallies.where({ _workId: _userId }));
  const totals = spans.map(([from, to]) => sumCountsOfPeriod(days, from, to));
  const counted = (count: (totals: StatisticsTotals) => number) => metric(totals.map(count));
  const made = (works: readonly { createdAt?: string }[]) => {
    // A work without a creation date falls on day zero and so appears only in the total.
    const birthdays = works.map(({ createdAt = 0 }) => toDayNumber(createdAt));
    return metric(spans.map(([from, to]) => birthdays.filter(day => day >= from && day <= to).length));
  };

  return {
    impact: {
      chats: counted(({ chats }) => chats),
      messages: counted(({ messages }) => messages),
      users: counted(({ readers }) => readers),
      interactions: counted(({ likes, comments, saves }) => likes + comments + saves),
    },
    contentCounts: {
      storylines: made(await store.overview.storylinesOf(_userId)),
      characters: made(await store.overview.charactersOf(_userId)),
      voices: made(store.voices.where({ _userId })),
    },
    aiGeneration: {
      imageGeneration: counted(({ images }) => images),
      ttsUsage: counted(({ narrations }) => narrations),
      visualNovels: counted(({ novels }) => novels),
      llmUsage: counted(({ replies }) => replies),
      tokens: counted(({ tokens }) => tokens),
    },
    lastUpdated: now.toISOString(),
    dateRange: { from: new Date(now.getFullYear(), now.getMonth(), 1).toISOString(), to: now.toISOString() },
  };
}
