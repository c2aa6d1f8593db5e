/*
 * Keeps counts by day for works and authors, and sums them for periods. Writing merges new counts
 * into a record that covers a block of days. Reading goes the other way: `groupCountsByDay` merges
 * records into one map by day, and `sumCountsOfPeriod` reduces that map to totals. Both directions
 * add through `addDayCounts`, so nested counts are merged alike.
 */
import type { Store } from '../collections';
import { roundToMillionth } from '../users/ledger';
import type { CountsByKey, DailyMetric, DailyStatistics, DayCounts, StatisticsSubject } from './types';
import { DAILY_METRICS } from './types';

export type StatisticsTotals = Record<DailyMetric | 'readers' | 'impressions' | 'clicks', number>;

const DAY_MS = 86_400_000;
const DAYS_PER_RECORD = 32;

/** Day number in the time zone of this machine, which the application uses too. */
export function toDayNumber(when: string | number = Date.now()) {
  const date = new Date(when);
  // The local date is placed in UTC, where each day has 24 hours, so clock changes can't skip or
  // repeat a number.
  return Math.floor(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / DAY_MS);
}
/** Midnight UTC of a day, to be formatted in UTC. */
export const dayNumberToDate = (day: number) => new Date(day * DAY_MS);

export function addToDailyStatistics(
  store: Store,
  { _userId, _workId, kind }: StatisticsSubject,
  counts: DayCounts,
  day = toDayNumber(),
) {
  // Day 20,000 falls into block 625, which holds days 20,000 to 20,031.
  const _id = `${_workId}/${Math.floor(day / DAYS_PER_RECORD)}`;
  const days = store.tallies.get(_id)?.days;
  const now = { ...days, [day]: addDayCounts(days?.[day], counts) };
  if (days) store.tallies.change(_id, { days: now });
  else store.tallies.add({ _id, _userId, _workId, kind, days: now });
}

export const createStatisticsSubjectOfAuthor = (_userId: string): StatisticsSubject => ({
  _userId,
  _workId: _userId,
  kind: 'author',
});

type Sums = { readonly [name: string]: number | Sums | undefined };

/**
 * Adds nested groups name by name and returns a new object; names found only in `known` stay as
 * they are. Rounding after each step keeps floating-point remainders from building up.
 */
function added(known: Sums, news: Sums): Sums {
  const sums: Record<string, Sums[string]> = { ...known };
  for (const name of Object.keys(news)) {
    const [before, count] = [known[name], news[name]];
    sums[name] =
      typeof count === 'object'
        ? added((before ?? {}) as Sums, count)
        : roundToMillionth(Number(before ?? 0) + Number(count ?? 0));
  }
  return sums;
}

export const addDayCounts = (known: DayCounts = {}, counts: DayCounts): DayCounts => added(known, counts) as DayCounts;

export type CountsByDay = ReadonlyMap<number, DayCounts>;

export function groupCountsByDay(rows: readonly DailyStatistics[]): CountsByDay {
  const days = new Map<number, DayCounts>();
  for (const row of rows) {
    // Object keys are strings, so the day is turned back into a number. Rows of different works on
    // the same day are added together.
    for (const [day, counts] of Object.entries(row.days))
      days.set(Number(day), addDayCounts(days.get(Number(day)), counts));
  }
  return days;
}

const sum = (parts: CountsByKey = {}) => Object.values(parts).reduce((total, count) => total + count, 0);

/** Users who played on several days count as one reader. */
export function sumCountsOfPeriod(
  days: CountsByDay,
  from = Number.NEGATIVE_INFINITY,
  to = Number.POSITIVE_INFINITY,
): StatisticsTotals {
  const totals = { readers: 0, impressions: 0, clicks: 0 } as StatisticsTotals;
  for (const metric of DAILY_METRICS) totals[metric] = 0;
  for (const [day, counts] of days) {
    if (day < from || day > to) continue;
    for (const metric of DAILY_METRICS) totals[metric] += counts[metric] ?? 0;
    for (const [away, people] of Object.entries(counts.readers ?? {})) {
      // Counts a returning reader only if the previous visit lies before the period. With `from`
      // 100, a reader on day 103 who was away 2 days was already counted on day 101, but one away
      // 5 days is new to the period. Without a start, only first visits count.
      if (away === '0' || day - Number(away) < from) totals.readers += people;
    }
    totals.impressions += sum(counts.impressions);
    totals.clicks += sum(counts.clicks);
  }
  totals.earnings = roundToMillionth(totals.earnings);
  totals.referrals = roundToMillionth(totals.referrals);
  return totals;
}

export const listDailyTotals = (days: CountsByDay, from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => {
    // The day is also the start of its own period, so someone who plays on three days appears on
    // each, and the daily readers can add up to more than the period's total. Days without counts
    // give zeros.
    const day = from + i;
    return { day, ...sumCountsOfPeriod(new Map([[day, days.get(day) ?? {}]]), day) };
  });
