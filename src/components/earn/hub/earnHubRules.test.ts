/*
 * Checks the pure helpers of the earn hub with plain values, without rendering components or
 * making requests. The cases concentrate on missing data, limits and fallbacks, since the hub
 * calls these helpers before its statuses have loaded.
 */
import {
  formatAdStatus,
  formatBadgeCount,
  formatWaitingTime,
  getCheckInReward,
  listTopThreeEarners,
} from './earnHubRules';

it.each([
  [undefined, '1m'],
  [59, '1m'],
  [7 * 60 + 30, '7m'],
  [61 * 60, '1h 1m'],
  [2 * 3600, '2h 1m'],
])('formats a waiting time of %s seconds as %s', (seconds, text) => expect(formatWaitingTime(seconds)).toBe(text));

// An undefined count behaves like 0, and 99 itself is still shown in full.
it('shows a badge only for positive counts, and 99+ for counts over 99', () => {
  expect([undefined, -1, 0, 3, 99, 150].map(count => formatBadgeCount(count))).toEqual([
    undefined,
    undefined,
    undefined,
    '3',
    '99',
    '99+',
  ]);
});

// The second and third cases show that the reward depends on the coming day until the check-in is
// done. In the last case it is done, so the streak of 4 decides and the next day of 5 is ignored.
it.each([
  [{}, 1],
  [{ actualNextDay: 4 }, 1],
  [{ actualNextDay: 5 }, 2],
  [{ hasCheckedInToday: true, todayCheckIn: { streak: 4 }, actualNextDay: 5 }, 1],
])('computes the check-in reward for status %j as %s', (status, reward) =>
  expect(getCheckInReward(status)).toBe(reward),
);

it('shows how many ads are left, or when the next one is available', () => {
  const t = (key: string, values: object = {}) => [key, ...Object.values(values)].join(' ');
  expect(formatAdStatus({ canWatchAd: false, secondsUntilNextAd: 300, limit: 5 }, t)).toBe('earnHub.adsCooldown 5m');
  expect(formatAdStatus({ limit: 5, remainingAds: 3 }, t)).toBe('earnHub.adsRemaining 3 5');
  expect(formatAdStatus({}, t)).toBe('earnHub.adsSubtitle');
});

it('adds bonuses for friends’ first purchases only on referral leaderboards', () => {
  // Covers an amount given as text, one that is not a number, one given as a number, and a fourth
  // entry that has to be cut off.
  const rankings = [
    { rank: 1, amount: '12.5', firstPurchaseBonus: 0.5, user: { _id: 'a', username: 'ada' } },
    { rank: 2, amount: 'much' },
    { rank: 3, amount: 1 },
    { rank: 4, amount: 1 },
  ];
  // On a referral board the first value is 12.5 + 0.5 = 13, and the unreadable amount counts as 0.
  expect(listTopThreeEarners(rankings, true).map(({ value }) => value)).toEqual([13, 0, 1]);
  expect(listTopThreeEarners(rankings, false)[0]).toMatchObject({ id: 'a', username: 'ada', value: 12.5 });
});
