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
])('writes a wait of %s seconds as %s', (seconds, text) => expect(formatWaitingTime(seconds)).toBe(text));

it('counts in the corner of a card only what is there', () => {
  expect([undefined, -1, 0, 3, 99, 150].map(count => formatBadgeCount(count))).toEqual([
    undefined,
    undefined,
    undefined,
    '3',
    '99',
    '99+',
  ]);
});

it.each([
  [{}, 1],
  [{ actualNextDay: 4 }, 1],
  [{ actualNextDay: 5 }, 2],
  [{ hasCheckedInToday: true, todayCheckIn: { streak: 4 }, actualNextDay: 5 }, 1],
])('offers for the day of %j a reward of %s', (status, reward) => expect(getCheckInReward(status)).toBe(reward));

it('says of ads how many are left, or when the next one comes', () => {
  const t = (key: string, values: object = {}) => [key, ...Object.values(values)].join(' ');
  expect(formatAdStatus({ canWatchAd: false, secondsUntilNextAd: 300, limit: 5 }, t)).toBe('earnHub.adsCooldown 5m');
  expect(formatAdStatus({ limit: 5, remainingAds: 3 }, t)).toBe('earnHub.adsRemaining 3 5');
  expect(formatAdStatus({}, t)).toBe('earnHub.adsSubtitle');
});

it('counts friends’ first purchases only for the user who referred them', () => {
  const rankings = [
    { rank: 1, amount: '12.5', firstPurchaseBonus: 0.5, user: { _id: 'a', username: 'ada' } },
    { rank: 2, amount: 'much' },
    { rank: 3, amount: 1 },
    { rank: 4, amount: 1 },
  ];
  expect(listTopThreeEarners(rankings, true).map(({ value }) => value)).toEqual([13, 0, 1]);
  expect(listTopThreeEarners(rankings, false)[0]).toMatchObject({ id: 'a', username: 'ada', value: 12.5 });
});
