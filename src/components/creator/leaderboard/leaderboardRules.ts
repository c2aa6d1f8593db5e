/*
 * Holds the rules of the leaderboards that need no rendering: which tabs exist, which periods can
 * be chosen, and how an entry is described. Dates travel as plain strings, a day or a month, and
 * the period type tells which form is meant. Parsing route parameters relies on the same shifting
 * function as the arrows, so both agree on which dates are real.
 */
import type { TFunction } from 'i18next';
import { LEADERBOARD_TABS } from '@/constants/statistics';
import { formatDate, keepDateLeftToRight, momentGMT8 } from '@/helpers/text/dates';
import { formatAmount, formatMessageCount } from '@/helpers/text/format';
import { getAvatarColor } from '@/helpers/text/markdownToPlainText';
import type { LeaderboardEntry, LeaderboardPeriod, LeaderboardTab } from '@/types/leaderboard';

export interface LeaderboardSelection {
  tab: LeaderboardTab;
  type: LeaderboardPeriod;
  /** Day or month in UTC+8, the time zone of the creator statistics. */
  date: string;
}

/**
 * The lengths matter too: 10 and 7 characters are used to cut and to check dates.
 */
const FORMS = { daily: 'YYYY-MM-DD', monthly: 'YYYY-MM' } as const;
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

export const listLeaderboardTabs = (isMature: boolean) =>
  LEADERBOARD_TABS.filter(tab => isMature || tab !== 'storyline-nsfw');
export const isStoryLeaderboard = (tab: LeaderboardTab) => tab === 'storyline' || tab === 'storyline-nsfw';

export const getLeaderboardApiName = (tab: LeaderboardTab) => (tab === 'storyline-nsfw' ? 'storyline' : tab);

/** A month that has just begun has no data. */
export function findLatestLeaderboardDate(type: LeaderboardPeriod, now = momentGMT8()) {
  // Days end with yesterday. Months end with the current one, except on its first day: 2025-04-01
  // gives 2025-03, and 2025-04-02 gives 2025-04.
  const day = type === 'daily' ? now.subtract(1, 'day') : now.date() === 1 ? now.subtract(1, 'month') : now;
  return day.format(FORMS[type]);
}

const findLatestSelectableDate = (type: LeaderboardPeriod, now = momentGMT8()) =>
  type === 'daily' ? findLatestLeaderboardDate(type, now) : now.format(FORMS.monthly);

export function shiftLeaderboardDate(type: LeaderboardPeriod, date: string, by: number) {
  const [year = 0, month = 1, day = 1] = date.split('-').map(Number);
  // Date.UTC carries overflow into the next unit: month index -1 of 2025 becomes December 2024.
  // Monthly steps use day 1, so a short month is never skipped.
  const next = type === 'daily' ? Date.UTC(year, month - 1, day + by) : Date.UTC(year, month - 1 + by, 1);
  return new Date(next).toISOString().slice(0, FORMS[type].length);
}

/**
 * Comparing strings is enough, since both have the same zero-padded form, largest unit first.
 */
export const hasNextLeaderboardPeriod = ({ type, date }: LeaderboardSelection, now = momentGMT8()) =>
  shiftLeaderboardDate(type, date, 1) <= findLatestSelectableDate(type, now);

const isDate = (type: LeaderboardPeriod, date: string | undefined): date is string =>
  date !== undefined && /^\d{4}-\d\d(-\d\d)?$/.test(date) && date.length === FORMS[type].length && isReal(type, date);
const isReal = (type: LeaderboardPeriod, date: string) => {
  const [, month = 0] = date.split('-').map(Number);
  // A shift by 0 normalises the date, so 2025-02-30 comes back as 2025-03-02 and is rejected.
  return month >= 1 && month <= 12 && shiftLeaderboardDate(type, date, 0) === date;
};

export function parseLeaderboardSelection(
  said: Partial<Record<keyof LeaderboardSelection, string>>,
  isMature: boolean,
  now = momentGMT8(),
) {
  // The type is settled first because the date is checked against it. Anything but "daily" means
  // monthly.
  const type = said.type === 'daily' ? 'daily' : 'monthly';
  const date = isDate(type, said.date) ? said.date : findLatestLeaderboardDate(type, now);
  return {
    tab: listLeaderboardTabs(isMature).find(tab => tab === said.tab) ?? 'total',
    type,
    date,
  } satisfies LeaderboardSelection;
}

/** Text such as "Mar 2025" or "05 Mar 2025", the same in every language. */
export function formatLeaderboardDate(date: string) {
  const [year, month = 1, day] = date.split('-');
  return keepDateLeftToRight([day, MONTHS[Number(month) - 1], year].filter(Boolean).join(' '));
}

/** Date and time, with a line break allowed only between them. */
export const formatUpdateTime = (at: string | undefined) =>
  at ? formatDate(at, 'DD\u00a0MMM\u00a0YYYY h:mm\u00a0A') : undefined;

/**
 * The number selects the plural form, while "replace" puts the formatted text into the sentence.
 */
export const formatLeaderboardMessageCount = ({ messageCount = 0 }: LeaderboardEntry, t: TFunction) =>
  t('leaderboard.messageCount', { count: messageCount, replace: { count: formatMessageCount(messageCount) } });

export function describeLeaderboardEntry(
  entry: LeaderboardEntry,
  tab: LeaderboardTab,
  unknown: { story: string; creator: string },
) {
  const { rank, user, storyline, amount } = entry;
  const { username } = user ?? {};
  const creator = {
    cover: user?.cover,
    letter: username?.[0]?.toUpperCase() ?? '?',
    color: getAvatarColor(username, rank),
  };
  // A story entry without its story falls back to the creator's name, and one without a cover to
  // the creator's portrait.
  const isStory = isStoryLeaderboard(tab);
  return {
    name: isStory && storyline ? storyline.title || unknown.story : username || unknown.creator,
    portrait: isStory && storyline?.cover?.url ? { ...creator, cover: storyline.cover } : creator,
    maker: isStory ? { ...creator, name: username || unknown.creator } : undefined,
    value: tab === 'messages' ? undefined : formatAmount(amount ?? 0, tab === 'donation' ? 2 : 4),
  };
}
