/*
 * Formats dates for display and handles date ranges whose ends may each be missing. Dates with
 * English month names are wrapped in direction marks when the interface runs from right to left.
 * Range labels and recent times use translated words, while range parameters become ISO timestamps
 * for whole days.
 */
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { i18n } from '@/config/i18n';

// Without this plugin, utcOffset only reads the offset, and momentGMT8 would return a number
// instead of a date.
dayjs.extend(utc);

type DateLike = Date | string | number;

/** Keeps an English date in left-to-right order within right-to-left text. */
export const keepDateLeftToRight = (date: string) => (i18n.dir() === 'rtl' ? `\u2066${date}\u2069` : date);

/**
 * dayjs takes undefined as the current moment, so a missing date is shown as now.
 */
export const formatDate = (date: DateLike | undefined, form: string) => keepDateLeftToRight(dayjs(date).format(form));

export function timeAgo(date: DateLike | null | undefined) {
  const then = date ? new Date(date) : null;
  if (!then || Number.isNaN(then.getTime())) return '';
  // The device's clock may be behind the server's.
  const seconds = Math.max(0, Math.round((Date.now() - then.getTime()) / 1000));
  // Each unit is rounded from the rounded one before: 90 seconds are 2 minutes.
  const minutes = Math.round(seconds / 60);
  const hours = Math.round(minutes / 60);
  const days = Math.round(hours / 24);
  const weeks = Math.round(days / 7);
  const steps = [
    ['seconds', seconds, 60],
    ['minutes', minutes, 60],
    ['hours', hours, 24],
    ['days', days, 7],
    ['weeks', weeks, 5],
  ] as const;
  // The first unit below its limit wins: 6 days stay days, 7 become 1 week. From 32 days on, the
  // weeks round to 5 and the date is shown instead.
  const step = steps.find(([, count, limit]) => count < limit);
  if (step) return i18n.t(`common.timeAgo.${step[0]}`, { count: step[1] });
  // The year is left out while the date is recent enough to be clear without it.
  const year = days < 350 ? undefined : 'numeric';
  return then.toLocaleDateString(i18n.language, { month: 'short', day: 'numeric', year });
}

export type DateRange = { startDate?: DateLike | null; endDate?: DateLike | null };

export const hasDateRange = ({ startDate, endDate }: DateRange) => Boolean(startDate || endDate);

export function dateRangeLabel({ startDate, endDate }: DateRange, t: (key: string) => string) {
  const day = (date: DateLike) => formatDate(date, 'DD MMM YYYY');
  if (startDate && endDate) return `${day(startDate)} - ${day(endDate)}`;
  if (startDate) return `${t('transaction.fromDate')} ${day(startDate)}`;
  return endDate ? `${t('transaction.toDate')} ${day(endDate)}` : '';
}

/** Both days are included completely, in the device's time zone. */
export const dateRangeParams = ({ startDate, endDate }: DateRange) => ({
  startDate: startDate ? dayjs(startDate).startOf('day').toISOString() : undefined,
  endDate: endDate ? dayjs(endDate).endOf('day').toISOString() : undefined,
});

/** Moves the other end of the range if the order would be wrong. */
export function setStartOrEndOfDateRange<Range extends { startDate: Date | null; endDate: Date | null }>(
  range: Range,
  end: 'startDate' | 'endDate',
  day: Date,
): Range {
  const next = { ...range, [end]: day };
  const { startDate, endDate } = next;
  // With a range of 5 to 10 March, a new start on 12 March gives 12 to 12 March. An open end is
  // never moved.
  return startDate && endDate && startDate > endDate ? { ...next, startDate: day, endDate: day } : next;
}

/** Leaderboard periods end at midnight in this time zone. */
export const momentGMT8 = () => dayjs().utcOffset(8);

export function formatReferralJoinDate(date: DateLike) {
  const joined = new Date(date);
  // The language is fixed, so the text stays English in every interface language, but day and hour
  // follow the device's time zone.
  const day = joined.toLocaleDateString('en-US', { day: '2-digit', month: 'short', year: 'numeric' });
  const time = joined.toLocaleTimeString('en-US', { hour: '2-digit', minute: '2-digit', hour12: true });
  return keepDateLeftToRight(`${day}, ${time}`);
}
