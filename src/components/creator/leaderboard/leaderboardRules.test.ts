/*
 * Checks the date rules of the leaderboards: which period is the latest, how a selection is read
 * from route parameters, and how dates are shifted and formatted. The current time is passed in as
 * a fixed UTC+8 moment, so the results don't depend on the day or time zone of the run.
 */
import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import {
  findLatestLeaderboardDate,
  formatLeaderboardDate,
  hasNextLeaderboardPeriod,
  type LeaderboardSelection,
  parseLeaderboardSelection,
  shiftLeaderboardDate,
} from './leaderboardRules';

// Setting an offset with utcOffset needs this plugin, so it has to be loaded before the first call
// of the helper below.
dayjs.extend(utc);
const at = (time: string) => dayjs(time).utcOffset(8);
/**
 * Midnight of 1 April in UTC+8, while it is still 31 March in UTC. Code that used UTC would get a
 * different day and month.
 */
const aprilFirst = at('2025-03-31T16:00:00Z');

test('on the first day of a month, the latest monthly leaderboard is that of the previous month', () => {
  expect(parseLeaderboardSelection({}, false, aprilFirst)).toEqual({ tab: 'total', type: 'monthly', date: '2025-03' });
  // April can be reached by the arrow although March is the default; May cannot.
  expect(hasNextLeaderboardPeriod({ tab: 'total', type: 'monthly', date: '2025-03' }, aprilFirst)).toBe(true);
  expect(hasNextLeaderboardPeriod({ tab: 'total', type: 'monthly', date: '2025-04' }, aprilFirst)).toBe(false);
  expect(findLatestLeaderboardDate('daily', aprilFirst)).toBe('2025-03-31');
  expect(hasNextLeaderboardPeriod({ tab: 'total', type: 'daily', date: '2025-03-31' }, aprilFirst)).toBe(false);
});

test.each<[string, Record<string, string>, LeaderboardSelection]>([
  [
    'the tab of mature stories while they are turned off',
    { tab: 'storyline-nsfw' },
    { tab: 'total', type: 'monthly', date: '2025-04' },
  ],
  [
    'a day in place of a month',
    { type: 'monthly', date: '2025-03-05' },
    { tab: 'total', type: 'monthly', date: '2025-04' },
  ],
  [
    'a day that doesn’t exist',
    { type: 'daily', date: '2025-02-30' },
    { tab: 'total', type: 'daily', date: '2025-04-14' },
  ],
  [
    'another parameter inside the date',
    { date: '2025-03&referralCode=EVIL' },
    { tab: 'total', type: 'monthly', date: '2025-04' },
  ],
  [
    'a valid tab and month',
    { tab: 'referral', date: '2024-12' },
    { tab: 'referral', type: 'monthly', date: '2024-12' },
  ],
])('reads the leaderboard selection from an address with %s', (_what, said, choice) => {
  // This moment is 11:00 on 15 April in UTC+8, so rejected dates fall back to 2025-04 or
  // 2025-04-14. Mature stories are off in every row.
  expect(parseLeaderboardSelection(said, false, at('2025-04-15T03:00:00Z'))).toEqual(choice);
});

test('shifts and formats leaderboard dates, across leap days and the turn of the year', () => {
  expect([shiftLeaderboardDate('daily', '2024-02-28', 1), shiftLeaderboardDate('daily', '2025-01-01', -1)]).toEqual([
    '2024-02-29',
    '2024-12-31',
  ]);
  expect([shiftLeaderboardDate('monthly', '2024-12', 1), shiftLeaderboardDate('monthly', '2025-01', -1)]).toEqual([
    '2025-01',
    '2024-12',
  ]);
  expect([formatLeaderboardDate('2025-03'), formatLeaderboardDate('2025-03-05')]).toEqual(['Mar 2025', '05 Mar 2025']);
});
