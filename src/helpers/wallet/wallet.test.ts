/*
 * Pins down the wallet helpers with worked numbers: custom top-ups, ringgit prices, the return
 * from a checkout, payment options, the check-in week and the countdown to its reset. The helpers
 * are called directly, and the top-up cases share `terms` and `tiers`; the payment options get a
 * faked client in place of a request. Many cases sit right at a limit, where a small change of a
 * rule shows.
 */
import type { CustomTopupTerms, Product } from '@/types/wallet';
import { formatCountdown, listCheckInWeek, nextCheckInResetTime } from './checkInWeek';
import { parseCheckoutReturn } from './checkout';
import { fetchRevenueMonsterOptions } from './paymentMethods';
import { buildCustomTopupProduct, formatRevenueMonsterPrice, getRevenueMonsterPrice, quoteCustomTopup } from './topup';

const tiers = [
  { fromUsd: 50, rate: 0.2 },
  { fromUsd: 20, rate: 0.1 },
];
const terms: CustomTopupTerms = { minUsd: 1, maxUsd: 500, usdPer100Arcane: 1, bonusTiers: tiers };

// 25 dollars at 1 dollar per 100 credits give 2500 credits plus 1, and 10% of 2501 becomes 250.
// 19.99 stays just below the tier at 20. The last row reverses the tiers, and 60 dollars then get
// 0.1: the first tier that fits wins, so the highest must come first.
it.each([
  [25, terms, [2501, 250, 0.1]],
  [60, terms, [6001, 1200, 0.2]],
  [19.99, terms, [2000, 0, 0]],
  [10, { ...terms, usdPer100Arcane: 0.8 }, [1251, 0, 0]],
  [60, { ...terms, bonusTiers: tiers.toReversed() }, [6001, 600, 0.1]],
])('calculates the credits and the bonus for %s dollars', (amount, asked, [arcane, bonusArcane, bonusRate]) => {
  expect(quoteCustomTopup(amount, asked)).toEqual({ arcane, bonusArcane, bonusRate });
});

it('creates a top-up product for a custom amount, and formats prices in ringgit', () => {
  const custom = buildCustomTopupProduct(25, terms);
  expect([custom.balance, custom.offer]).toEqual([
    { $numberDecimal: '25.01' },
    { bonusBalance: { $numberDecimal: '2.5' } },
  ]);
  expect(buildCustomTopupProduct(5, terms)).not.toHaveProperty('offer');
  const pack = (price: string) => ({ revenueMonster: { priceUsd: { $numberDecimal: price } } }) as Product;
  // A price of 0 counts as no price; 4.99 × 4.47 = 22.3053 is cut to two decimals.
  expect([getRevenueMonsterPrice(pack('0')), formatRevenueMonsterPrice(pack('4.99'), 4.47)]).toEqual([
    null,
    'RM 22.30',
  ]);
});

const home = 'https://a.example/store';
// A slash after the path is accepted and an empty parameter becomes null. `/stores` merely starts
// like the store's path, so comparing the beginning of the address isn't enough.
it.each([
  [`${home}/?orderId=o&status=SUCCESS&provider=`, { orderId: 'o', status: 'SUCCESS', provider: null }],
  [home, { orderId: null, status: null, provider: null }],
  ['https://a.example/stores?orderId=o', null],
  ['https://b.example/store?orderId=o', null],
  ['bank://pay', null],
])('recognises a return from the checkout: %s', (url, found) => {
  expect(parseCheckoutReturn(url, home)).toEqual(found);
});

it('offers the known payment methods, or a card if there are none', async () => {
  const offer = async (options: object[]) =>
    (await fetchRevenueMonsterOptions({ get: async () => ({ data: { options } }) as never }, key => key)).options;
  // `shells` must be dropped, because `toMatchObject` also compares the length of the arrays.
  expect(
    await offer([{ key: 'ewallet', wallets: ['A', 'B'] }, { key: 'shells' }, { key: 'crypto', maxPriceUsd: 0 }]),
  ).toMatchObject([
    { label: 'store.payEwallet (A, B)', provider: 'revenue-monster', maxPriceUsd: null },
    { label: 'store.payCrypto', provider: 'nowpayments' },
  ]);
  expect(await offer([])).toMatchObject([{ key: 'card', icons: [expect.anything(), expect.anything()] }]);
});

// The columns after the input are the first day shown, the claimed days and today's day. A streak
// of 7 stays in days 1 to 7 while today is claimed; before the claim, the week already starts at
// day 8.
it.each([
  [0, false, 1, 0, 1],
  [3, false, 1, 3, 4],
  [7, true, 1, 7, undefined],
  [7, false, 8, 0, 8],
  [9, true, 8, 2, undefined],
])(
  'shows the check-in week for a streak of %i, with today claimed: %s',
  (currentStreak, hasCheckedInToday, first, claimed, today) => {
    const week = listCheckInWeek({ currentStreak, hasCheckedInToday });
    const found = [week[0]!.day, week.filter(day => day.claimed).length, week.find(({ isToday }) => isToday)?.day];
    expect([week.length, ...found]).toEqual([7, first, claimed, today]);
  },
);

it('counts down to the next check-in reset at 16:00 UTC', () => {
  const left = (time: string) => formatCountdown(nextCheckInResetTime(Date.parse(time)) - Date.parse(time));
  // At 16:00 sharp a full day is left, not zero. Leading units that are zero are left out, later
  // ones stay.
  expect([left('2026-01-01T15:59:30Z'), left('2026-01-01T16:00:00Z'), left('2026-01-01T10:56:51Z')]).toEqual([
    '30s',
    '24h 0m 0s',
    '5h 3m 9s',
  ]);
});
