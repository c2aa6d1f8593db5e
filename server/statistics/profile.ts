import type { CreatorMetric, CreatorProfileStats } from '@/types/statistics';
import type { Store } from '../collections';
import type { User } from '../users/types';
import { dayOf, daysIn, type Totals, totalsOf } from './tallies';

/** This month up to today, and the same days of the month before. */
function monthsUpTo(now: Date) {
  const [year, month, date] = [now.getFullYear(), now.getMonth(), now.getDate()];
  const lastOfBefore = new Date(year, month, 0).getDate();
  return {
    begin: new Date(year, month, 1),
    before: { from: new Date(year, month - 1, 1), to: new Date(year, month - 1, Math.min(date, lastOfBefore)) },
  };
}

function metric(total: number, currentMonth: number, previousMonth: number): CreatorMetric {
  const growth =
    previousMonth > 0 ? (100 * (currentMonth - previousMonth)) / previousMonth : currentMonth > 0 ? 100 : 0;
  return { total, currentMonth, previousMonth, trend: Math.round(growth * 10) / 10, difference: currentMonth };
}

/** What somebody's work has come to, all in all. */
export async function profileStatsOf(
  store: Store,
  { _id: _userId }: User,
  now = new Date(),
): Promise<CreatorProfileStats> {
  const { begin, before } = monthsUpTo(now);
  const days = daysIn(store.tallies.where({ _workId: _userId }));
  const [all, current, previous] = [
    totalsOf(days),
    totalsOf(days, dayOf(begin.getTime())),
    totalsOf(days, dayOf(before.from.getTime()), dayOf(before.to.getTime())),
  ];
  const counted = (count: (totals: Totals) => number) => metric(count(all), count(current), count(previous));

  const made = (works: readonly { createdAt?: string }[]) => {
    const birthdays = works.map(({ createdAt = '' }) => dayOf(createdAt));
    const bornIn = (from: Date, to: Date) => {
      const [first, last] = [dayOf(from.getTime()), dayOf(to.getTime())];
      return birthdays.filter(day => day >= first && day <= last).length;
    };
    return metric(works.length, bornIn(begin, now), bornIn(before.from, before.to));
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
    dateRange: { from: begin.toISOString(), to: now.toISOString() },
  };
}
