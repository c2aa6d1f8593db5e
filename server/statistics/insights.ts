/*
 * Builds the insights of one story from its tallies: totals with ratios, a series for a chart, and
 * a split by source. The tallies are grouped by day number once, and all three parts read that
 * same map for the same span of days, with both ends included.
 */
import type { StorylineInsights } from '@/types/insights';
import type { Storyline } from '@/types/storyline';
import type { Row } from '../../kit/row';
import type { Store } from '../collections';
import {
  type CountsByDay,
  dayNumberToDate,
  groupCountsByDay,
  type StatisticsTotals,
  sumCountsOfPeriod,
  toDayNumber,
} from './dailyStatistics';

const MAX_CHART_POINTS = 30;

export function getStorylineInsights(
  store: Store,
  { _id, publishedAt, createdAt }: Storyline & Row,
  period: number | 'all',
  language: string,
): StorylineInsights {
  const days = groupCountsByDay(store.tallies.where({ _workId: _id }));
  // The span ends yesterday, so the unfinished current day is left out.
  const last = toDayNumber() - 1;
  // Counts can be older than the publication, so the earliest day with counts matters too. The
  // limit `last` leaves at least one day for a story published today.
  const first = Math.min(last, toDayNumber(publishedAt ?? createdAt), ...days.keys());
  const from = period === 'all' ? first : Math.max(first, last + 1 - period);
  const totals = sumCountsOfPeriod(days, from, last);
  return {
    totals: {
      ...shown(totals),
      ctr: ratio(totals.clicks, totals.impressions),
      playRate: ratio(totals.chats, totals.clicks),
      messagesPerChatter: ratio(totals.messages, totals.readers),
    },
    series: groupDaysIntoSections(days, from, last, language),
    bySource: countByPlace(days, from, last),
  };
}

const shown = ({ impressions, clicks, chats, messages, likes, saves, comments, earnings }: StatisticsTotals) => ({
  impressions,
  feedClicks: clicks,
  chats,
  messages,
  likes,
  saves,
  comments,
  earnings,
});

/**
 * Without a whole there is no ratio, and dividing would give NaN or Infinity.
 */
const ratio = (part: number, whole: number) => (whole > 0 ? part / whole : undefined);

function groupDaysIntoSections(days: CountsByDay, from: number, last: number, language: string) {
  // Rounding up keeps the series within 30 points: 100 days become 25 sections of 4 days, and 31
  // days become 16 sections, the last with a single day.
  const length = Math.ceil((last + 1 - from) / MAX_CHART_POINTS);
  const name = new Intl.DateTimeFormat(language, { day: 'numeric', month: 'short', timeZone: 'UTC' });
  return Array.from({ length: Math.ceil((last + 1 - from) / length) }, (_, i) => {
    const day = from + i * length;
    return {
      label: name.format(dayNumberToDate(day)),
      ...shown(sumCountsOfPeriod(days, day, Math.min(last, day + length - 1))),
    };
  });
}

function countByPlace(days: CountsByDay, from: number, last: number) {
  const sources: Record<string, { impressions: number; clicks: number; ctr?: number }> = {};
  for (const [day, counts] of days) {
    if (day < from || day > last) continue;
    for (const what of ['impressions', 'clicks'] as const) {
      for (const [source, count] of Object.entries(counts[what] ?? {})) {
        sources[source] ??= { impressions: 0, clicks: 0 };
        sources[source][what] += count;
      }
    }
  }
  // This waits until all days are added, because daily rates can't be summed.
  for (const seen of Object.values(sources)) seen.ctr = ratio(seen.clicks, seen.impressions);
  return sources;
}
