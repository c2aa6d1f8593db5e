import type { EarningsChart, EngagementTrends } from '@/types/statistics';
import type { Store } from '../collections';
import { exact } from '../users/ledger';
import type { User } from '../users/types';
import { dateOf, dayByDay, dayOf, daysIn, type Totals, totalsOf } from './tallies';

const nameIn = (language: string) =>
  new Intl.DateTimeFormat(language, { day: 'numeric', month: 'short', timeZone: 'UTC' });

const breakdownOf = ({ likes, comments, chats, saves, messages, readers, earnings }: Totals) => ({
  likes,
  comments,
  'start-chat': chats,
  collects: saves,
  messages,
  users: readers,
  earnings,
});

/** Readers' activity for all of a user's works on each of the last days, including today. */
export function trendsOf(store: Store, { _id }: User, period: number, language: string): EngagementTrends {
  const days = daysIn(store.tallies.where({ _workId: _id }));
  const today = dayOf();
  const name = nameIn(language);
  return {
    trends: dayByDay(days, today - period + 1, today).map(({ day, ...totals }) => ({
      value: totals.likes + totals.comments + totals.chats + totals.saves + totals.messages,
      label: name.format(dateOf(day)),
      date: dateOf(day).toISOString().slice(0, 10),
      breakdown: breakdownOf(totals),
    })),
    breakdown: breakdownOf(totalsOf(days, today - period + 1, today)),
  };
}

/** Earnings by source. There is no partner programme here. */
const ROADS = {
  all: ({ earnings, referrals }: Totals) => exact(earnings + referrals),
  storyline: ({ earnings }: Totals) => earnings,
  referral: ({ referrals }: Totals) => referrals,
  partner: () => 0,
};
export type Road = keyof typeof ROADS;

/** A user's earnings on each of the last days, including today. */
export function earningsOf(
  store: Store,
  { _id, earningsBalance = 0 }: User,
  { period, road, language }: { period: number; road: Road; language: string },
): EarningsChart {
  const days = daysIn(store.tallies.where({ _workId: _id }));
  const today = dayOf();
  const name = nameIn(language);
  const earned = ROADS[road];
  return {
    chartData: dayByDay(days, today - period + 1, today).map(({ day, ...totals }) => ({
      value: earned(totals),
      label: name.format(dateOf(day)),
    })),
    statistics: {
      currentPeriodTotal: earned(totalsOf(days, today - period + 1, today)),
      todayEarnings: earned(totalsOf(days, today, today)),
      totalRevenue: earned(totalsOf(days)),
      overallRevenue: ROADS.all(totalsOf(days)),
      availableWithdrawal: { earningsBalance: { $numberDecimal: String(Number(earningsBalance)) } },
    },
  };
}
