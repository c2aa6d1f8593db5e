/*
 * Turns an author's daily counts into chart points and sums. Both functions read the rows stored
 * under the author's own id instead of adding up the works, so a reader of two works counts once.
 * The period ends with today and includes it: with period 7 and today 20000, it runs from 19994 to
 * 20000.
 */
import type { EarningsChart, EngagementTrends } from '@/types/statistics';
import type { Store } from '../collections';
import { roundToMillionth } from '../users/ledger';
import type { User } from '../users/types';
import {
  dayNumberToDate,
  groupCountsByDay,
  listDailyTotals,
  type StatisticsTotals,
  sumCountsOfPeriod,
  toDayNumber,
} from './dailyStatistics';

/**
 * UTC keeps the label on the same calendar day as the ISO date made from the same value; a zone
 * further west could name the day before.
 */
const nameIn = (language: string) =>
  new Intl.DateTimeFormat(language, { day: 'numeric', month: 'short', timeZone: 'UTC' });

const breakdownOf = ({ likes, comments, chats, saves, messages, readers, earnings }: StatisticsTotals) => ({
  likes,
  comments,
  'start-chat': chats,
  collects: saves,
  messages,
  users: readers,
  earnings,
});

/**
 * The value of a point adds up actions only; readers and earnings appear just in the breakdown.
 */
export function getEngagementTrends(store: Store, { _id }: User, period: number, language: string): EngagementTrends {
  const days = groupCountsByDay(store.tallies.where({ _workId: _id }));
  const today = toDayNumber();
  const name = nameIn(language);
  return {
    trends: listDailyTotals(days, today - period + 1, today).map(({ day, ...totals }) => ({
      value: totals.likes + totals.comments + totals.chats + totals.saves + totals.messages,
      label: name.format(dayNumberToDate(day)),
      date: dayNumberToDate(day).toISOString().slice(0, 10),
      breakdown: breakdownOf(totals),
    })),
    breakdown: breakdownOf(sumCountsOfPeriod(days, today - period + 1, today)),
  };
}

/** Earnings from `partner` are always 0, because there is no partner programme. */
const EARNINGS_BY_SOURCE = {
  // Adding fractions can leave stray digits, as 0.1 + 0.2 gives 0.30000000000000004, hence the
  // rounding.
  all: ({ earnings, referrals }: StatisticsTotals) => roundToMillionth(earnings + referrals),
  storyline: ({ earnings }: StatisticsTotals) => earnings,
  referral: ({ referrals }: StatisticsTotals) => referrals,
  partner: () => 0,
};
export type EarningSource = keyof typeof EARNINGS_BY_SOURCE;

export function getEarningTrends(
  store: Store,
  { _id, earningsBalance = 0 }: User,
  { period, source, language }: { period: number; source: EarningSource; language: string },
): EarningsChart {
  const days = groupCountsByDay(store.tallies.where({ _workId: _id }));
  const today = toDayNumber();
  const name = nameIn(language);
  // The chosen source decides the points and the first three sums, while `overallRevenue` includes
  // referrals whatever was chosen.
  const earned = EARNINGS_BY_SOURCE[source];
  return {
    chartData: listDailyTotals(days, today - period + 1, today).map(({ day, ...totals }) => ({
      value: earned(totals),
      label: name.format(dayNumberToDate(day)),
    })),
    statistics: {
      currentPeriodTotal: earned(sumCountsOfPeriod(days, today - period + 1, today)),
      todayEarnings: earned(sumCountsOfPeriod(days, today, today)),
      totalRevenue: earned(sumCountsOfPeriod(days)),
      overallRevenue: EARNINGS_BY_SOURCE.all(sumCountsOfPeriod(days)),
      availableWithdrawal: { earningsBalance: { $numberDecimal: String(Number(earningsBalance)) } },
    },
  };
}
